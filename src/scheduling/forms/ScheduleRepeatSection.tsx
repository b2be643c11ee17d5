import { WeekdayPicker } from '@/_shared/blocks/schedule/WeekdayPicker';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Typography } from '@/_shared/design-system/components/Typography';
import { WEEKDAYS } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { formatTimeString } from '../model/scheduleRows';
import { checkDaysArray, daysIndex, RepeatChoice } from '../model/vocabulary';

const timeRows = [
  { side: 'startTime', title: 'AC.PROGRAM_SCHEDULE.START_BETWEEN', initialChoice: 'AC.FREQUENCY_LIST.START_AT' },
  { side: 'endTime', title: 'AC.PROGRAM_SCHEDULE.AND', initialChoice: 'AC.FREQUENCY_LIST.END_AT' },
] as const;

interface Props {
  choice: RepeatChoice;
  days: readonly number[];
  onChangeDays: (days: number[], choice: RepeatChoice) => void;
  /** Shows the days also for "every day", and never the times. */
  asksForWeekCard?: boolean;
  time?: { startTime?: string; endTime?: string };
  /** Opens the drawer of the times, with that choice. */
  onPressTime?: (initialChoice: (typeof timeRows)[number]['initialChoice']) => void;
}

function summaryOf(days: readonly number[]) {
  if (checkDaysArray(days, WEEKDAYS)) return translate('AC.PROGRAM_SCHEDULE.EVERY_DAY');
  const names = daysIndex.filter((_, day) => days.includes(day)).map((key) => translate(key).slice(0, 3));
  return names.length > 0 ? `${translate('AC.PROGRAM_SCHEDULE.EVERY')} ${names.join(', ')}` : '\u00A0';
}

/** The days on which a schedule repeats, or the window within which it starts. */
export function ScheduleRepeatSection({ choice, days, onChangeDays, asksForWeekCard, time, onPressTime }: Props) {
  if (choice === RepeatChoice.WEEKLY || (choice === RepeatChoice.EVERY_DAY && asksForWeekCard)) {
    const change = (chosen: number[]) =>
      onChangeDays(chosen, checkDaysArray(chosen, WEEKDAYS) ? RepeatChoice.EVERY_DAY : RepeatChoice.WEEKLY);
    return (
      <Box gap={12}>
        <WeekdayPicker days={days} onChange={change} hasInitials />
        <Typography variant="body_md_regular" textAlign="center">
          {summaryOf(days)}
        </Typography>
      </Box>
    );
  }
  if (choice !== RepeatChoice.MANUAL || asksForWeekCard) return null;
  return (
    <List.Item>
      {timeRows.map(({ side, title, initialChoice }) => (
        <Item.Semantic
          key={side}
          title={translate(title)}
          feedback={{ label: formatTimeString(time?.[side] || '00:00') }}
          interactionType="navigation"
          onPress={() => onPressTime?.(initialChoice)}
        />
      ))}
    </List.Item>
  );
}
