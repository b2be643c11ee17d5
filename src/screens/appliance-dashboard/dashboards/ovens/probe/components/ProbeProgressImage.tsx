/*
 * Combines the probe's drawing with a ring that shows how far the core has come. The cooking and
 * the temperature are read from the probe's `id`; without a cooking there is no ring, and the
 * drawing fills the frame.
 */
import { StyleSheet, View } from 'react-native';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import type { ApplianceState } from '@/media/appliances/model/Drawing';
import { hasWarmedTo, MARGIN_DEGREES, progressOf } from '../model/followReading';
import { ProgressCircle } from './ProgressCircle';
import { useCooking, useTemperature } from './useProbe';

interface ProbeProgressImageProps {
  id: string;
  state: ApplianceState;
  isSmall?: boolean;
}

/** A picture of the probe in a progress ring. */
export function ProbeProgressImage({ id, state, isSmall }: ProbeProgressImageProps) {
  const cooking = useCooking(id);
  const temperature = useTemperature(id);
  // During cooking the drawing shrinks to 62 percent to leave room for the ring: about 43 of 70
  // when small, about 90 of 145 when large.
  const size = isSmall ? (cooking ? 70 : 80) : 145;
  return (
    <View style={[styles.frame, { width: size, height: size }]}>
      <ApplianceDrawing type="SP" state={state} size={cooking ? size * 0.62 : size} />
      {cooking && (
        <View style={StyleSheet.absoluteFill}>
          <ProgressCircle
            progress={temperature === undefined ? 0 : progressOf(cooking, temperature)}
            isOverCooking={hasWarmedTo(cooking.targetTemperature + MARGIN_DEGREES, cooking, temperature)}
            radius={size / 2}
            stroke={isSmall ? 3 : 5}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Centres the smaller drawing, while the ring lies over the full frame.
 */
const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } });
