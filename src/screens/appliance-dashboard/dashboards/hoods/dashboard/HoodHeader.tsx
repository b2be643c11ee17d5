/*
 * Shows the hood's status at the top of the dashboard, with the drawing, the level while it's
 * working and a link to the help on an error. The status is derived from the last reported
 * parameters, the connection, the speed and the brand, and the drawing, text and link all follow
 * from it.
 */
import { ButtonTextTransparentUnderlined } from '@/_shared/kuv-ui/components/text-buttons/ButtonTextTransparentUnderlined';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { getErrorCode } from '@/appliances/model/applianceErrors';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import { getHoodStatus, getStatusText, HoodStatus } from '../model/HoodStatus';
import { drawingStates } from '../model/getHoodAnimation';
import { getHoodSettings } from '../state/hoodSelectors';
import { HoodAnimation } from './HoodAnimation';
import { levelText } from '../model/levelText';
import { useSpeed } from './useSpeed';

export function HoodHeader({ isStale }: { isStale: boolean }) {
  const speed = useSpeed();
  const errorCode = useFromAppliance(getErrorCode);
  // True if windSpeed is the one and only setting. With delayTime as well the joined keys contain
  // a comma, and without settings they are an empty string, so neither matches.
  const hasOnlySpeeds = useAppSelector((state) => Object.keys(getHoodSettings(state) ?? {}).join() === 'windSpeed');
  // A missing hood is treated as not connected and without parameters. An unknown speed counts as
  // 0 here, and again for the animation, where Number(speed) would be NaN.
  const status = useFromAppliance((hood) => {
    const isConnected = hood?.connectionStatus?.category === 'CONNECTED';
    // For an offline hood the last reported speed is meaningless.
    const speedOnly = hasOnlySpeeds && isConnected;
    return getHoodStatus(hood?.lastShadow?.parameters ?? {}, isConnected, speedOnly, speed ?? '0', hood?.brand);
  });

  // The error code goes along so that the help can open for this error.
  const openHelp = () =>
    NavigationService.navigate(Screen.ApplianceHelp, {
      tutorial: TutorialParamsApplianceHelp.TROUBLESHOOTING,
      errorCode,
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
        <ButtonTextTransparentUnderlined testID="TroubleShooting" onPress={openHelp}>
          {translate('GLOBALS.GENERAL.TROUBLESHOOTING')}
        </ButtonTextTransparentUnderlined>
      )}
    </ApplianceHero>
  );
}
