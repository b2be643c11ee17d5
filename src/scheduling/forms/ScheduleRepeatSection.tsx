/*
 * Lets the person pick weekdays and sums up the choice in words. The caller owns the days, so a
 * change shows once it passes the new list back in.
 */
import { WeekdayPicker } from '@/_shared/blocks/schedule/WeekdayPicker';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { WEEKDAYS, weekdayName } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { checkDaysArray } from '../model/vocabulary';

function summaryOf(days: readonly number[]) {
  if (checkDaysArray(days, WEEKDAYS)) return translate('AC.PROGRAM_SCHEDULE.EVERY_DAY');
  // Goes through `WEEKDAYS` and not through `days`, so the names keep the order of the week and a
  // duplicate counts once: [5, 1, 5] names day 1 and day 5 a single time each.
  const names = WEEKDAYS.filter((day) => days.includes(day)).map((day) => weekdayName(day, 'short'));
  // With no days, a non-breaking space keeps the line's height, so the layout doesn't jump.
  return names.length > 0 ? translate('SCHEDULES.EVERY', { days: names.join(', ') }) : '\u00A0';
}

interface Props {
  days: readonly number[];
  onChangeDays: (days: number[]) => void;
}

/** The days on which a schedule repeats, also in words. */
export const ScheduleRepeatSection = ({ days, onChangeDays }: Props) => (
  <Box gap={12}>
    <WeekdayPicker days={days} onChange={onChangeDays} hasInitials />
    <Typography variant="body_md_regular" textAlign="center">
      {summaryOf(days)}
    </Typography>
  </Box>
);
