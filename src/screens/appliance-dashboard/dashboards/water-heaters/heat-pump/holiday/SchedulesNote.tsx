import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { useSchedulesOnCard } from '@/scheduling/useSchedulesOnCard';
import { Note } from '../../../../components/Note';
import { extractWHNextSchedule } from '../../model/nextSchedule';

/** A warning while the heater has a schedule that is going to start: each start ends its holiday mode. */
export function SchedulesNote({ macAddress }: { macAddress: string }) {
  useSchedulesOnCard(macAddress);
  const minute = usePresentMinute();
  const schedules = useAppSelector((state) => scheduleSlice.selectors.getScheduledAllPrograms(state)[macAddress]);
  if (!extractWHNextSchedule(schedules ?? [], minute)) return null;
  return (
    <Note title="HPWH.VAC_MODE.SCHEDULES_TITLE" description="HPWH.VAC_MODE.SCHEDULES_DESCRIPTION">
      <Button.Action
        size="sm"
        variant="secondary"
        label={translate('ATW.MODES.SCHEDULES.SEE')}
        onPress={() => NavigationService.navigate(Screen.ProgramsScheduled)}
        testID="see-schedules"
      />
    </Note>
  );
}
