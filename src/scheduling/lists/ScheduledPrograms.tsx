import { ScheduleRow } from '@/_shared/blocks/schedule/ScheduleRow';
import { dayText, isoDay } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { localTemperature } from '@/app/core/localDegrees';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { ScheduledProgram } from '@/services/model/records/schedules';
import { endOfProgram, withTimes } from '../forms/model/programForm';
import { programTitle } from '../forms/model/stepValues';
import { startOfProgram } from '../model/firings';
import { repeatText } from '../model/repeatText';
import type { Timed } from '../model/Timed';
import { scheduleSlice } from '../state/scheduleSlice';
import { ScheduleList } from './ScheduleList';
import { useScheduleSwitch, type ScheduleSwitch } from './useScheduleSwitch';

const { actions, selectors } = scheduleSlice;

/** Robots have schedules for a season. */
const endText = (day: string, today: Date) =>
  translate(day < isoDay(today) ? 'SCHEDULES.ENDED' : 'SCHEDULES.ENDS', { day: dayText(day, today) });

interface Props {
  item: ScheduledProgram;
  toggle: ScheduleSwitch;
}

/** A schedule of a water heater or a robot. */
function ProgramsScheduledListItem({ item, toggle }: Props) {
  const { programName, temperature, frequencyName, frequency, days, weeks, endDate, timezoneOffset } = item;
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

function Row({ item, all }: { item: ScheduledProgram; all: readonly Timed[] }) {
  const macAddress = useAppSelector(appliancesSlice.selectors.getActiveApplianceId) ?? undefined;
  const toggle = useScheduleSwitch(withTimes(item), all, (isActive) =>
    actions.editScheduledProgram({ id: item.id, payload: { macAddress }, isActive }),
  );
  return <ProgramsScheduledListItem item={item} toggle={toggle} />;
}

/** The schedules of the active water heater or robot, by time of day. */
export function ScheduledPrograms({ onAdd }: { onAdd?: () => void }) {
  const programs = useAppSelector(selectors.scheduledPrograms);
  const all = programs.map(withTimes);
  const rows = [...programs]
    .sort((a, b) => startOfProgram(a).localeCompare(startOfProgram(b)))
    .map((item) => <Row key={item.id} item={item} all={all} />);
  return <ScheduleList rows={rows} onAdd={onAdd ?? (() => NavigationService.navigate(Screen.AddProgramSchedule))} />;
}
