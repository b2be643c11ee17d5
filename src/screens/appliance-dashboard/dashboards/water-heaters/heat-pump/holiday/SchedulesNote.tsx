import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useSchedulesOnCard } from '@/scheduling/useSchedulesOnCard';
import { Note, NoteButton } from '../../../../components/Note';
import { useNextSchedule } from '../../useNextSchedule';

/** A warning while the heater has a schedule that is going to start: each start ends its holiday mode. */
export function SchedulesNote({ macAddress }: { macAddress: string }) {
  useSchedulesOnCard(macAddress);
  if (!useNextSchedule(macAddress)) return null;
  return (
    <Note title="HPWH.VAC_MODE.SCHEDULES_TITLE" description="HPWH.VAC_MODE.SCHEDULES_DESCRIPTION">
      <NoteButton
        label="ATW.MODES.SCHEDULES.SEE"
        onPress={() => NavigationService.navigate(Screen.ProgramsScheduled)}
        testID="see-schedules"
      />
    </Note>
  );
}
