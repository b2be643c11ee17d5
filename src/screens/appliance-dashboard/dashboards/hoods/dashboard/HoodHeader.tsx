import { ButtonTextTransparentUnderlined } from '@/_shared/kuv-ui/components/text-buttons/ButtonTextTransparentUnderlined';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { getHoodStatus, getStatusText, HoodStatus } from '../model/HoodStatus';
import { drawingStates } from '../model/getHoodAnimation';
import { getHoodSettings } from '../state/hoodSelectors';
import { HoodAnimation } from './HoodAnimation';
import { levelText } from '../model/levelText';
import { useSpeed } from './useSpeed';

interface HoodHeaderProps {
  isStale: boolean;
  setShowNotImplemented: (isShown: true) => void;
}

export function HoodHeader({ isStale, setShowNotImplemented }: HoodHeaderProps) {
  const speed = useSpeed();
  const hasOnlySpeeds = useAppSelector((state) => Object.keys(getHoodSettings(state) ?? {}).join() === 'windSpeed');
  const status = useFromAppliance((hood) => {
    const isConnected = hood?.connectionStatus?.category === 'CONNECTED';
    // The last speed of a hood that is gone says nothing.
    const speedOnly = hasOnlySpeeds && isConnected;
    return getHoodStatus(hood?.lastShadow?.parameters ?? {}, isConnected, speedOnly, speed ?? '0', hood?.brand);
  });

  return (
    <ApplianceHero
      type="HO"
      state={drawingStates[status]}
      status={translate(getStatusText(status))}
      figure={status === HoodStatus.Working ? levelText(speed) : undefined}
      isStale={isStale}
      drawing={<HoodAnimation status={status} speed={Number(speed) || 0} isStill={isStale} />}
    >
      {status === HoodStatus.Error && (
        <ButtonTextTransparentUnderlined
          testID="TroubleShooting"
          accessibilityLabel="TroubleShooting"
          onPress={() => setShowNotImplemented(true)}
        >
          {translate('GLOBALS.GENERAL.TROUBLESHOOTING')}
        </ButtonTextTransparentUnderlined>
      )}
    </ApplianceHero>
  );
}
