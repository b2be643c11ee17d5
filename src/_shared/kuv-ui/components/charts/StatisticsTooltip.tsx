/*
 * Draws the box with the label, value, note and glyph of one point. Its width depends on the text,
 * so it is first placed with an assumed width, then measured by `onLayout` and placed again.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, sizes } from '@/_shared/design-system/model/legacyTheme';
import { Glyph } from '../visuals/Glyph';
import type { StatisticsPoint } from './StatisticsChartProps';

interface StatisticsTooltipProps extends StatisticsPoint {
  /** The position of the point. The box is shown in the other half of the chart. */
  x: number;
  /**
   * True for a point in the upper half, which sends the box to the bottom edge, away from the
   * point.
   */
  isHigh: boolean;
  /** The width of the chart, which limits the box. */
  width: number;
}

/** The value of the point that is touched. */
export function StatisticsTooltip({
  label,
  value,
  text = String(value),
  note,
  glyph,
  x,
  isHigh,
  width,
}: StatisticsTooltipProps) {
  // Starts with the `minWidth` of the box, the smallest width that layout can report.
  const [ownWidth, setOwnWidth] = useState(77);
  // Centres the box on the point but keeps it inside the chart. With a chart of 300 and a box of
  // 100, x = 20 gives 0 instead of -30, and x = 290 gives 200 instead of 240.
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
});
