import { useState } from 'react';
import { StyleSheet, Text, View, type GestureResponderEvent } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, sizes } from '@/_shared/design-system/model/legacyTheme';
import { Glyph } from '../visuals/Glyph';
import { curveChartStyles } from './curveChartStyles';
import type { StatisticsChartProps, StatisticsPoint } from './StatisticsChartProps';

interface StatisticsTooltipProps extends StatisticsPoint {
  /** The position of the point. The box is shown in the other half of the chart. */
  x: number;
  isHigh: boolean;
  /** The width of the chart, which limits the box. */
  width: number;
}

/** The value of the point that is touched. */
function StatisticsTooltip({
  label,
  value,
  text = String(value),
  note,
  glyph,
  x,
  isHigh,
  width,
}: StatisticsTooltipProps) {
  const [ownWidth, setOwnWidth] = useState(77);
  const left = Math.max(0, Math.min(x - ownWidth / 2, width - ownWidth));
  return (
    <View
      testID="statistics-tooltip"
      style={[styles.box, isHigh ? { bottom: 0 } : { top: 0 }, { left, maxWidth: width }]}
      onLayout={(event) => setOwnWidth(event.nativeEvent.layout.width)}
    >
      <Text style={styles.text}>{`${label}: ${text}`}</Text>
      {(note || glyph) && (
        <View style={styles.row}>
          {note && <Text style={[styles.text, styles.note]}>{note}</Text>}
          {glyph && <Glyph name={glyph} style={styles.glyph} />}
        </View>
      )}
    </View>
  );
}

interface StatisticsTouchProps extends Pick<StatisticsChartProps, 'Mark'> {
  /** From left to right. */
  points: readonly { x: number; y: number; datum: StatisticsPoint }[];
  width: number;
  height: number;
}

/** An overlay on the curve that shows the value closest to the finger. */
export function StatisticsTouch({ points, width, height, Mark }: StatisticsTouchProps) {
  const [touchedX, setTouchedX] = useState<number>();
  const touch = ({ nativeEvent }: GestureResponderEvent) => setTouchedX(nativeEvent.locationX);
  const distance = ({ x }: { x: number }) => Math.abs(x - touchedX!);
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

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    justifyContent: 'space-between',
    minWidth: 77,
    minHeight: 45,
    padding: 8,
    borderRadius: 8,
    backgroundColor: colors.mineShaft,
  },
  text: { fontFamily: families.bold, fontSize: sizes.small, color: colors.solidWhite },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 7 },
  note: { flexShrink: 1 },
  glyph: { fontSize: 22, color: colors.solidWhite },
  marks: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  line: { position: 'absolute', top: 0, bottom: 0, width: 1, backgroundColor: colors.mineShaft },
  circle: { position: 'absolute' },
});
