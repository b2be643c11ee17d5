/*
 * Draws a value as a filled bar with its name above and the labels of its bounds below. The value
 * and the optional medium bound go through the same conversion to a share of the range, so the
 * fill and the mark use one scale. That share also feeds the percentage read out by screen
 * readers.
 */
import { StyleSheet, View } from 'react-native';
import type { LevelBarData, LevelBound } from '../../model/ChartProps';
import { LevelBarType } from '../../model/LevelBarType';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';

interface LevelBarProps extends LevelBarData {
  /**
   * Types other than STANDARD hide the number beside the name; the bar stays the same.
   */
  type?: LevelBarType;
  min: LevelBound;
  medium?: LevelBound;
  max: LevelBound;
}

/** The position of a value between two bounds, from 0 to 1. */
function levelShare(value = 0, min = 0, max = 0) {
  // Missing arguments count as 0. A value of 30 between 20 and 60 gives 10 / 40 = 0.25, a bar of
  // 25%.
  const share = (value - min) / (max - min);
  // Equal bounds divide by zero, and the resulting NaN or infinity becomes 0, which keeps the
  // widths built from it valid. Values outside the bounds are clamped: 70 between 20 and 60 gives
  // 1.25 and ends as 1.
  return Number.isFinite(share) ? Math.max(0, Math.min(share, 1)) : 0;
}

/** A value as a bar between its bounds. */
export function LevelBar({ x, y, color, type = LevelBarType.STANDARD, min, medium, max }: LevelBarProps) {
  const { colors, borders, sizes, spacing } = useDesignSystem().semanticTkn;
  const share = levelShare(y, min.value, max.value);
  // A medium bound may have a label but no value; its mark then stands in the middle. With a value
  // of 50 between 20 and 60 it stands at 75%.
  const mark = medium?.value === undefined ? 0.5 : levelShare(medium.value, min.value, max.value);
  // The array order is the order on screen. Without a medium bound the two labels sit at both
  // ends.
  const bounds = [min, ...(medium ? [medium] : []), max];

  return (
    <Box gap={spacing.kuv_sem_spacing_xxs}>
      <View style={styles.row}>
        <Typography variant="body_md_bold" style={styles.name}>
          {x}
        </Typography>
        {type === LevelBarType.STANDARD && Number.isFinite(y) && <Typography variant="body_md_regular">{y}</Typography>}
      </View>
      <Box
        height={sizes.kuv_sem_size_16}
        borderRadius={borders.kuv_sem_border_radius_round}
        backgroundColorKey="kuv_sem_color_surface_mid"
        overflow="hidden"
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={x}
        accessibilityValue={{ min: 0, max: 100, now: Math.round(share * 100) }}
      >
        <Box
          height="100%"
          width={`${share * 100}%`}
          backgroundColor={color}
          borderRadiusKey="kuv_sem_border_radius_round"
        />
        {medium && (
          <View
            style={[
              styles.mark,
              { left: `${mark * 100}%`, backgroundColor: colors.kuv_sem_color_stroke_outline_primary },
            ]}
          />
        )}
      </Box>
      <View style={styles.row}>
        {bounds.map(({ label }, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- the bounds are their places
          <Typography key={index} variant="body_xs_regular" color={colors.kuv_sem_color_onSurface_secondary}>
            {label}
          </Typography>
        ))}
      </View>
    </Box>
  );
}

LevelBar.displayName = 'LevelBar';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1 },
  mark: { position: 'absolute', top: 0, bottom: 0, width: 1 },
});
