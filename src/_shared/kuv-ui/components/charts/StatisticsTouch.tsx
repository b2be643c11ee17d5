/*
 * Lies over the curve and takes the touch as soon as it starts, so a tap works as well as a drag.
 * Each touch stores only its x; the nearest point is derived from that on every render, and the
 * line, circle and tooltip are placed by it.
 */
import { useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { curveChartStyles } from './curveChartStyles';
import type { StatisticsChartProps, StatisticsPoint } from './StatisticsChartProps';
import { StatisticsTooltip } from './StatisticsTooltip';

interface StatisticsTouchProps extends Pick<StatisticsChartProps, 'Mark'> {
  /** From left to right. */
  points: readonly { x: number; y: number; datum: StatisticsPoint }[];
  /**
   * Must be the size for which `points` were calculated, or touches and points no longer share one
   * scale.
   */
  width: number;
  height: number;
}

/** An overlay on the curve that shows the value closest to the finger. */
export function StatisticsTouch({ points, width, height, Mark }: StatisticsTouchProps) {
  // Undefined until the first touch. Lifting the finger doesn't clear it, so the last point stays
  // marked.
  const [touchedX, setTouchedX] = useState<number>();
  const touch = ({ nativeEvent }: GestureResponderEvent) => setTouchedX(nativeEvent.locationX);
  // The assertion holds because this is called only once `touchedX` is set.
  const distance = ({ x }: { x: number }) => Math.abs(x - touchedX!);
  // Sorts a copy, as `sort` would reorder the caller's points. On a tie the left one wins: a touch
  // at 50 between points at 0 and 100 picks 0. Without points nothing is marked.
  const point = touchedX === undefined ? undefined : [...points].sort((a, b) => distance(a) - distance(b))[0];

  return (
    <View
      testID="statistics-chart"
      style={{ width, height }}
      onStartShouldSetResponder={() => true}
      onResponderGrant={touch}
      onResponderMove={touch}
    >
      {/* Touch positions are relative to the touched view, so that has to be the outer one. */}
      <View style={styles.marks}>
        {Mark && points.map((place) => <Mark key={place.x} {...place} />)}
        {point && (
          <>
            <View style={[styles.line, { left: point.x }]} />
            <View style={[curveChartStyles.circle, styles.circle, { left: point.x - 7, top: point.y - 7 }]} />
            <StatisticsTooltip {...point.datum} x={point.x} isHigh={point.y < height / 2} width={width} />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * `marks` ignores pointers; otherwise a mark under the finger could become the touched view, and
 * `locationX` would count from its edge.
 */
const styles = StyleSheet.create({
  marks: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  line: { position: 'absolute', top: 0, bottom: 0, width: 1, backgroundColor: colors.mineShaft },
  circle: { position: 'absolute' },
});
