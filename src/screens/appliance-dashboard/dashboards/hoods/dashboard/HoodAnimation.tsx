/*
 * Draws the hood in its current state on a round halo, with its lights, its speed and a badge when
 * it isn't connected. The status and speed come from the parent, while the light settings and the
 * watchdog are read here. getHoodAnimation turns them into the props of the drawing.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppSelector } from '@/app/core/hooks';
import { useParameter } from '@/appliances/hooks/useParameter';
import { HoodOffline } from '@/generated/icons/kitchen';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { colouredLightOf } from '../model/colouredLight';
import { getHoodAnimation } from '../model/getHoodAnimation';
import { HoodStatus } from '../model/HoodStatus';
import { temperatureOf } from '../model/whiteLight';
import { hoodSlice } from '../state/hoodSlice';

/**
 * Side of the square stage. The drawing is 24 smaller, so 176, which leaves 12 of the halo visible
 * on each side.
 */
const SIZE = 200;

interface HoodAnimationProps {
  status: HoodStatus;
  speed: number;
  isStill: boolean;
}

export function HoodAnimation({ status, speed, isStill }: HoodAnimationProps) {
  const watchdog = useAppSelector(hoodSlice.selectors.getWatchdog);
  // Parameters are strings, so an unreported light compares as off.
  const isWhiteOn = useParameter('lightStatus') === '1';
  const isColouredOn = useParameter('rgbLightStatus') === '1';
  const temperature = temperatureOf(useParameter('whiteLightTemp'));
  const colour = useParameter('rgbLightColors');
  // A light that is off is passed as undefined. A white light that is on without a recognised
  // temperature falls back to the Natural beam.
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

/**
 * The keys must match the names that temperatureOf returns.
 */
const beams = { Cold: colors.solidWhite, Natural: '#FFF3C4', Warm: '#FFD27A' };

/**
 * Half of SIZE as the radius makes the halo a circle. guarded comes after halo in the style array,
 * so its colour wins.
 */
const styles = StyleSheet.create({
  stage: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  halo: { ...StyleSheet.absoluteFill, borderRadius: SIZE / 2, backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  guarded: { backgroundColor: colors.darkGrayRed },
  badge: { position: 'absolute', top: 0, end: -12, padding: 8, borderRadius: 26, backgroundColor: colors.red },
});
