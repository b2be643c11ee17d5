import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import { translate } from '@/app/core/translate';
import type { Room, WeeklySchedule } from '@/services/model/records/heatPump';
import { comingSlotOf, nextSlotText } from '../schedules/model/comingSlot';
import { useHeatPumpSchedules } from '../schedules/useHeatPumpSchedules';
import { airToWaterSlice } from '../state/airToWaterSlice';
import {
  alsoEnabledFor,
  join,
  leave,
  restored,
  scheduleInForce,
  stillSuspended,
  suspendedOf,
} from './state/suspension';

const { actions, selectors } = airToWaterSlice;

/** The schedule's next change; undefined if there is none. */
function nextChange(schedule: WeeklySchedule, now: Date) {
  const slot = comingSlotOf(schedule, now);
  return slot && nextSlotText(slot);
}

/** A room's schedule, or the one that is suspended because the temperature was set manually. A whole zone has none. */
export function useRoomSchedule(idZone: string, room: Room | undefined) {
  const dispatch = useAppDispatch();
  const { schedules, page } = useHeatPumpSchedules();
  const allSuspended = useAppSelector(selectors.getSchedulesManuals);
  const zones = useAppSelector(selectors.getZones);
  const now = new Date(usePresentMinute());
  const { submit, ...change } = useScheduleChange();
  const schedule = room && scheduleInForce(schedules, room.id);
  const suspended = room && !schedule ? suspendedOf(allSuspended, room.id, schedules) : undefined;
  const back = room && suspended && zones && restored(suspended, room, { schedules, suspended: allSuspended, zones });

  return {
    ...change,
    isLoading: page.status === 'loading',
    schedule,
    suspended,
    /** As translated text. */
    state: schedule
      ? nextChange(schedule, now)
      : page.status
        ? undefined
        : translate(`ATW.THERMOSTAT_SCHEDULING.${suspended ? 'PAUSED' : 'NONE'}`, { name: suspended?.name ?? '' }),

    /**
     * `onLeft` is called when the room has left its schedule. The copy is stored before, so that the room can return.
     */
    suspend(onLeft: () => void) {
      // The schedule may have been switched off since the temperature was chosen.
      if (!schedule || !room) return onLeft();
      const entry = { ...schedule, idRoom: String(room.id), idZone, deleteAt: new Date().toISOString() };
      dispatch(actions.storeSchedulesManuals([...stillSuspended(allSuspended, schedule), entry]));
      submit(leave(schedule, room.id), undefined, onLeft);
    },

    /** The other rooms for which `restore` enables the suspended schedule too. */
    alsoRestored: room && back ? alsoEnabledFor(back, room, schedules) : [],

    restore: () => back && submit(join(back, room, { schedules, zones })),
  };
}
