import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMinute } from '@/screens/home/cards/useMinute';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import { translate } from '@/app/core/translate';
import type { Room, WeeklySchedule } from '@/services/model/records/heatPump';
import { comingSlotOf } from '../schedules/model/comingSlot';
import { useHeatPumpSchedules } from '../schedules/useHeatPumpSchedules';
import { airToWaterSlice } from '../state/airToWaterSlice';
import { leave, restored, scheduleInForce, suspendedOf, without } from './state/suspension';

const { actions, selectors } = airToWaterSlice;

/** What the schedule does next; nothing when it does nothing more. */
function nextChange({ days }: WeeklySchedule, now: Date) {
  const slot = comingSlotOf(days, now);
  if (!slot) return undefined;
  const { temperature: temp, startTime: time, day } = slot;
  return `${translate('ATW.THERMOSTAT_TEMP_SEL.SCHEDULING_NEXT', { temp, time })} ${day}`;
}

/** The schedule that a room follows, or has left for a temperature set by hand. The whole zone has none. */
export function useRoomSchedule(idZone: string, room: Room | undefined) {
  const dispatch = useAppDispatch();
  const { schedules, page } = useHeatPumpSchedules();
  const allSuspended = useAppSelector(selectors.getSchedulesManuals);
  const zones = useAppSelector(selectors.getZones);
  const now = new Date(useMinute());
  const { submit, ...change } = useScheduleChange();
  const schedule = room && scheduleInForce(schedules, room.id);
  const suspended = room && !schedule ? suspendedOf(allSuspended, room.id) : undefined;

  return {
    ...change,
    isLoading: page.status === 'loading',
    schedule,
    suspended,
    /** In words. */
    state: schedule
      ? nextChange(schedule, now)
      : translate(`ATW.THERMOSTAT_SCHEDULING.${suspended ? 'PAUSED' : 'NONE'}`, { name: suspended?.name ?? '' }),

    /** The copy is kept first: the schedule may end with this room. */
    suspend(onLeft: () => void) {
      if (!schedule || !room) return;
      const entry = { ...schedule, idRoom: room.id, idZone, deleteAt: new Date().toISOString() };
      dispatch(actions.storeSchedulesManuals([...without(allSuspended, entry), entry]));
      submit(leave(schedule, room), onLeft);
    },

    /** The copy goes when the cloud has the schedule. */
    restore() {
      if (!suspended || !zones) return;
      submit(actions.updateAtwSchedule(restored(suspended, { schedules, suspended: allSuspended, zones })), () =>
        dispatch(actions.storeSchedulesManuals(without(allSuspended, suspended))),
      );
    },
  };
}
