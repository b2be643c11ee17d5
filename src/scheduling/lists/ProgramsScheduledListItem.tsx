/*
 * Turns one stored program schedule into a list row with title, start, end, repeat text and a
 * switch. It holds no state of its own: the switch arrives ready-made as `toggle`, and a press
 * opens the form with the same record as its parameter. Parts of the title and of the days text
 * that have no value are dropped before joining, so no stray separator appears.
 */
import { ScheduleRow } from '@/_shared/blocks/schedule/ScheduleRow';
import { dayText, isoDay } from '@/app/core/dates';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { localTemperature } from '@/app/core/localDegrees';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import type { ScheduledProgram } from '@/services/model/records/schedules';
import { endOfProgram } from '../forms/model/programForm';
import { programTitle } from '../forms/model/stepValues';
import { startOfProgram } from '../model/firings';
import { repeatText } from '../model/repeatText';
import type { ScheduleSwitch } from './useScheduleSwitch';

interface Props {
  item: ScheduledProgram;
  toggle: ScheduleSwitch;
}

/** Robots have schedules for a season. */
const endText = (day: string, today: Date) =>
  translate(day < isoDay(today) ? 'SCHEDULES.ENDED' : 'SCHEDULES.ENDS', { day: dayText(day, today) });

/** A schedule of a water heater or a robot. */
export function ProgramsScheduledListItem({ item, toggle }: Props) {
  const { programName, temperature, frequencyName, frequency, days, weeks, endDate, timezoneOffset } = item;
  // The end date is compared with this day as ISO text, so a schedule whose last day is today
  // still reads as ending, and only an earlier one as ended.
  const today = useToday();
  const open = () =>
    NavigationService.navigate(Screen.AddProgramSchedule, { item, headerName: 'AC.PROGRAM_SCHEDULE.DETAILS_TITLE' });
  return (
    <ScheduleRow
      title={[programTitle(programName), temperature && localTemperature(temperature)].filter(Boolean).join(' · ')}
      start={startOfProgram(item)}
      end={endOfProgram(item)}
      days={[
        repeatText({ frequency: frequencyName ?? frequency, days, timezoneOffset }, today),
        weeks && translate(weeks),
        endDate && endText(endDate, today),
      ]
        .filter(Boolean)
        .join(' · ')}
      onPress={open}
      toggle={toggle}
      testID="schedule"
    />
  );
}
