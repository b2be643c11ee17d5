/*
 * Switches between the list of hot water schedules and the slots of one of them, by a key held in
 * local state. Opened with `showInfo`, it starts at the slots of the given schedule, and closing
 * them leaves the screen instead of returning to the list.
 */
import { useState } from 'react';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { NavigationService } from '@/app/core/NavigationService';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { ScheduleSlots } from './ScheduleSlots';
import { ScheduleChoice } from './ScheduleChoice';
import { useTankSchedules } from './useTankSchedules';

/** The schedules for hot water: selects the active one, and shows their slots. */
export function DHWScheduleScreen() {
  const { showInfo, SK } = useKuvRoute<'DHWSchedule'>().params;
  const [shownKey, setShownKey] = useState(showInfo ? SK : undefined);
  const tank = useTankSchedules();
  // Looked up on each render, so a schedule that is no longer in the list brings back the choice.
  const shown = tank.schedules.find((schedule) => schedule.SK === shownKey);
  const close = () => setShownKey(undefined);
  useStepBack(!!shown && !showInfo, close);
  if (!shown || shownKey === undefined) return <ScheduleChoice {...tank} onShow={setShownKey} />;
  return <ScheduleSlots schedule={shown} onClose={showInfo ? NavigationService.goBack : close} />;
}
