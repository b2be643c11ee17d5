/*
 * Draws the days of a week or month as a calendar, coloured by whether the goal was reached, with
 * the two counts below. The bars carry level and today's mark but no date, so day numbers are
 * worked out from `from` and a bar's place in the list. Empty cells move the first day under its
 * weekday. `looks` gives days and counts the same colours, which makes the counts the legend too.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { dateOf, shownWeekdays, weekdayName, weekdayOf } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { BarLevel, type Bar, type Tabs } from '../model/statistics';
import { goalColors } from '../model/waterColors';

const ACHIEVED = 'WIDGET.WATER_TRACKING_STATISTICS.GOAL_ACHIEVED_TITLE';
const MISSED = 'WIDGET.WATER_TRACKING_STATISTICS.GOAL_NOT_ACHIEVED_TITLE';

/**
 * Has an entry for each level that a bar is drawn with, and `name` is a text key that is
 * translated where it's used.
 */
const looks = {
  [BarLevel.NO_DATA]: { ground: colors.transparent, ink: colors.dimGrey, name: 'BLOCKS.STATISTICS.NOTHING' },
  [BarLevel.MISSED]: { ground: goalColors.missed, ink: colors.mineShaft, name: MISSED },
  [BarLevel.ACHIEVED]: { ground: goalColors.achieved, ink: colors.solidWhite, name: ACHIEVED },
};

/**
 * The cell is a single element for screen readers and is read as number and result, since the
 * colour alone would tell them nothing.
 */
function Day({ bar, number }: { bar: Bar; number: number }) {
  const { ground, ink, name } = looks[bar.level];
  return (
    <View role="img" accessible accessibilityLabel={`${number}: ${translate(name)}`} style={styles.cell}>
      <View style={[styles.day, { backgroundColor: ground }, bar.isToday && styles.today]}>
        <Typography variant="body_sm_bold" color={ink}>
          {number}
        </Typography>
      </View>
    </View>
  );
}

function Count({ level, count }: { level: Bar['level']; count: number }) {
  const { ground, name } = looks[level];
  return (
    <Box flexDirection="row" alignItems="center" gap={12}>
      <Box width={16} height={16} borderRadius={4} backgroundColor={ground} />
      <Box flex={1}>
        <Typography variant="body_md_regular">{translate(name)}</Typography>
      </Box>
      <Typography variant="body_md_bold">{count}</Typography>
    </Box>
  );
}

interface GoalCalendarProps {
  tab: Tabs;
  /** The day of the first bar. */
  from: string;
  /**
   * One bar for each day, in order and without gaps, or the numbers after a gap would be wrong.
   * Titles serve as keys and must be unique.
   */
  bars: readonly Bar[];
  goalAchieved: number;
  goalNotAchieved: number;
}

export function GoalCalendar({ tab, from, bars, goalAchieved, goalNotAchieved }: GoalCalendarProps) {
  const first = dateOf(from);
  // In the order of display. The place of the first day's weekday in this list is the number of
  // empty cells: if weeks start on Monday and `from` is a Wednesday, the index is 2 and two cells
  // stay empty.
  const weekdays = shownWeekdays();
  // `Date` carries days beyond the end of a month into the next: from 29 January, place 5 asks for
  // 34 January and gives 3. Counting in calendar days also avoids the errors that adding 24 hours
  // brings when the clocks change.
  const numberAt = (place: number) =>
    new Date(first.getFullYear(), first.getMonth(), first.getDate() + place).getDate();
  return (
    <CardFrame padding={16} gap={12} borderRadiusKey="kuv_sem_border_radius_lg">
      <Typography variant="body_md_bold" headingLevel={3}>
        {translate(`WIDGET.WATER_TRACKING_STATISTICS.${tab}_GOAL_CALENDAR_TITLE`)}
      </Typography>
      <View style={styles.grid}>
        {weekdays.map((weekday) => (
          <View key={weekday} style={styles.cell}>
            <Typography variant="body_xs_regular" color={colors.dimGrey}>
              {weekdayName(weekday, 'short')}
            </Typography>
          </View>
        ))}
        {weekdays.slice(0, weekdays.indexOf(weekdayOf(first))).map((weekday) => (
          <View key={weekday} style={styles.cell} />
        ))}
        {bars.map((bar, place) => (
          <Day key={bar.title} bar={bar} number={numberAt(place)} />
        ))}
      </View>
      <Count level={BarLevel.ACHIEVED} count={goalAchieved} />
      <Box height={StyleSheet.hairlineWidth} backgroundColor={colors.alto} />
      <Count level={BarLevel.MISSED} count={goalNotAchieved} />
    </CardFrame>
  );
}

/**
 * Seven cells of 14.28% make 99.96%, so a week fits in one row. At 14.29% they would exceed 100%
 * and the seventh day would wrap.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 6 },
  cell: { width: '14.28%', alignItems: 'center' },
  day: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  today: { borderWidth: 2, borderColor: colors.mineShaft },
});
