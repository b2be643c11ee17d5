/*
 * Draws the week as rows of hours and columns of days, and turns each press into a new set of
 * hours. Nothing is stored here: toggled computes a whole new week from value, onChange hands it
 * to the owner, and the owner's next value redraws the cells. A day's header, an hour's label and
 * a single cell differ only in the block they pass to toggled: one day with 24 hours, each day
 * with one hour, or one day with one hour.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { RepeatedTaps } from '@/_shared/design-system/components/taps/RepeatedTaps';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors as legacyColors } from '@/_shared/design-system/model/legacyColors';
import { twoDigits, weekdayName } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { days, daysIndex, HOURS_OF_DAY } from '../model/vocabulary';
import { hoursOn, toggled, type WeekHours } from '../model/weekHours';

interface Props {
  /**
   * Days may be missing; their cells count as off.
   */
  value: WeekHours;
  /**
   * Gets the complete week, not just the cells that changed.
   */
  onChange: (hours: WeekHours) => void;
}

/**
 * The labels don't depend on props, so they are built once at load. Hour 7 runs from 07:00 to
 * 07:59, and the last row ends at 23:59.
 */
const hours = HOURS_OF_DAY.map((value) => ({ value, from: `${twoDigits(value)}:00`, to: `${twoDigits(value)}:59` }));

/** The header row with the days. Separate from the other rows, so that it can stay fixed while those scroll. */
export function GridDays({ value, onChange }: Props) {
  // The empty view in the corner keeps the place of the hour labels. As index starts at 1, index -
  // 1 gives 0 for Monday. Pressing a day with 23 of its 24 hours on switches the last one on; the
  // next press clears the day.
  return (
    <View style={styles.row}>
      <View style={styles.hour} />
      {days.map(({ day, title, index }) => (
        <CustomPressable
          key={day}
          accessibilityLabel={translate(title)}
          onPress={() => onChange(toggled(value, [day], HOURS_OF_DAY))}
          style={styles.cell}
        >
          <Typography variant="body_sm_bold" textAlign="center" numberOfLines={1}>
            {weekdayName(index - 1, 'short')}
          </Typography>
        </CustomPressable>
      ))}
    </View>
  );
}

/** A grid to toggle every hour of the week. Pressing an hour's label toggles its whole row. */
export function GridItemsSelector({ value, onChange }: Props) {
  const { colors } = useDesignSystem().semanticTkn;
  const fills = { on: legacyColors.green, off: colors.kuv_sem_color_surface_high };
  return (
    <RepeatedTaps>
      <View style={styles.grid}>
        {hours.map(({ value: hour, from, to }) => (
          <View key={hour} style={styles.row}>
            <CustomPressable
              accessibilityLabel={`${from} – ${to}`}
              onPress={() => onChange(toggled(value, daysIndex, [hour]))}
              style={styles.hour}
            >
              <Typography variant="body_xs_regular">{from}</Typography>
              <View style={[styles.line, { backgroundColor: colors.kuv_sem_color_stroke_divider_primary }]} />
              <Typography variant="body_xs_regular">{to}</Typography>
            </CustomPressable>
            {days.map(({ day, title }) => {
              // Also passed on as the accessibility state, since the cell has no text and would
              // otherwise show its state by colour alone.
              const checked = hoursOn(value, day).includes(hour);
              return (
                <CustomPressable
                  key={day}
                  accessibilityRole="checkbox"
                  accessibilityLabel={`${translate(title)} ${from}`}
                  accessibilityState={{ checked }}
                  onPress={() => onChange(toggled(value, [day], [hour]))}
                  style={[styles.cell, { backgroundColor: checked ? fills.on : fills.off }]}
                />
              );
            })}
          </View>
        ))}
      </View>
    </RepeatedTaps>
  );
}

/**
 * Used between rows and between cells, so that the grid is spaced evenly both ways.
 */
const GAP = 4;

/**
 * The hour column has a fixed width and the cells share the rest equally. The header uses the same
 * styles as the rows, which keeps its days above their columns although it's rendered apart from
 * them.
 */
const styles = StyleSheet.create({
  grid: { gap: GAP },
  row: { flexDirection: 'row', gap: GAP },
  hour: { width: 44, alignItems: 'center', justifyContent: 'center' },
  line: { width: 28, height: 1 },
  cell: { flex: 1, minHeight: 40, justifyContent: 'center', borderRadius: 8 },
});
