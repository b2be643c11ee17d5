import { StyleSheet, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { ButtonTextTransparentUnderlined } from '@/_shared/kuv-ui/components/text-buttons/ButtonTextTransparentUnderlined';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useParameter } from '@/appliances/hooks/useParameter';
import { getErrorCode } from '@/appliances/model/applianceErrors';
import { HoodOffline } from '@/generated/icons/kitchen';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import { colouredLightOf } from '../model/colouredLight';
import { getHoodStatus, getStatusText, HoodStatus } from '../model/HoodStatus';
import { drawingStates, getHoodAnimation } from '../model/getHoodAnimation';
import { temperatureOf } from '../model/whiteLight';
import { getHoodSettings } from '../state/hoodSelectors';
import { levelText } from '../model/levelText';
import { hoodSlice } from '../state/hoodSlice';
import { useSpeed } from './useSpeed';

const SIZE = 200;
const beams = { Cold: colors.solidWhite, Natural: '#FFF3C4', Warm: '#FFD27A' };

interface HoodAnimationProps {
  status: HoodStatus;
  speed: number;
  isStill: boolean;
}

function HoodAnimation({ status, speed, isStill }: HoodAnimationProps) {
  const watchdog = useAppSelector(hoodSlice.selectors.getWatchdog);
  const isWhiteOn = useParameter('lightStatus') === '1';
  const isColouredOn = useParameter('rgbLightStatus') === '1';
  const temperature = temperatureOf(useParameter('whiteLightTemp'));
  const colour = useParameter('rgbLightColors');
  const animation = getHoodAnimation(status, speed, {
    white: isWhiteOn ? beams[temperature?.name ?? 'Natural'] : undefined,
    coloured: isColouredOn ? colouredLightOf(colour)?.color : undefined,
  });

  return (
    <View style={styles.stage}>
      <View style={[styles.halo, watchdog && styles.guarded]} />
      <ApplianceDrawing type="HO" {...animation} size={SIZE - 24} isStill={isStill} />
      {status === HoodStatus.NotConnected && (
        <View style={styles.badge}>
          <HoodOffline />
        </View>
      )}
    </View>
  );
}

export function HoodHeader({ isStale }: { isStale: boolean }) {
  const speed = useSpeed();
  const errorCode = useFromAppliance(getErrorCode);
  const hasOnlySpeeds = useAppSelector((state) => Object.keys(getHoodSettings(state) ?? {}).join() === 'windSpeed');
  const status = useFromAppliance((hood) => {
    const isConnected = hood?.connectionStatus?.category === 'CONNECTED';
    // For an offline hood the last reported speed is meaningless.
    const speedOnly = hasOnlySpeeds && isConnected;
    return getHoodStatus(hood?.lastShadow?.parameters ?? {}, isConnected, speedOnly, speed ?? '0', hood?.brand);
  });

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

const styles = StyleSheet.create({
  stage: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  halo: { ...StyleSheet.absoluteFill, borderRadius: SIZE / 2, backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  guarded: { backgroundColor: colors.darkGrayRed },
  badge: { position: 'absolute', top: 0, end: -12, padding: 8, borderRadius: 26, backgroundColor: colors.red },
});
