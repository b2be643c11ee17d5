import type { GlobalSchedule, HeatPumpSchedule, Room, WeeklySchedule, Zones } from '@/services/model/records/heatPump';
import { isTankSchedule, isZoneSchedule } from '../../schedules/model/kinds';
import {
  addRoomToZoneInSchedule,
  givingWay,
  removeRoomInSchedule,
  rivalsOf,
  roomsOfSchedule,
  scheduledRooms,
  scheduleOfRoom,
} from '../../schedules/model/scheduledRooms';
import { formOfSchedule, getPayload } from '../../schedules/model/weeklyForm';
import { airToWaterSlice, type ScheduleChange, type SuspendedSchedule } from '../../state/airToWaterSlice';

const { changeAtwSchedule, deleteAtwSchedule } = airToWaterSlice.actions;

type Schedules = readonly HeatPumpSchedule[];
type Suspended = readonly SuspendedSchedule[];

/** The enabled schedule that contains the room; undefined if there is none. */
export const scheduleInForce = (schedules: Schedules, id: Room['id']) =>
  scheduleOfRoom(
    schedules.filter(({ active }) => active),
    id,
  );

/**
 * The schedule to which a room without one can return: the latest that was suspended on this phone and hasn't been
 * deleted since, or else a disabled one that still contains the room, as another phone leaves it.
 */
export function suspendedOf(suspended: Suspended, id: Room['id'], schedules: Schedules): WeeklySchedule | undefined {
  const left = suspended
    .filter(({ idRoom }) => idRoom === String(id))
    .flatMap((entry) => schedules.filter(({ SK }) => SK === entry.SK).map((stored) => ({ ...entry, ...stored })));
  return left.findLast(isZoneSchedule) ?? scheduleOfRoom(schedules, id);
}

/**
 * Removes rooms from their schedule. If it has no others, the schedule keeps them and is disabled, like one for hot
 * water.
 */
export function leave(schedule: WeeklySchedule, ...rooms: readonly Room['id'][]) {
  const { SK, macAddress } = schedule;
  return isTankSchedule(schedule)
    ? changeAtwSchedule({ SK, macAddress, active: false })
    : changeAtwSchedule({ SK, macAddress, leaving: rooms.map(String) });
}

/** Removes the entries of the rooms that follow a changed schedule again. */
export const stillSuspended = (suspended: Suspended, changed: HeatPumpSchedule) =>
  suspended.filter(({ SK, idRoom }) => SK !== changed.SK || !scheduleInForce([changed], idRoom));

interface Present {
  schedules: Schedules;
  zones: Zones;
}

/** The enabled schedule with the room. Its other rooms stay in it, unless they follow another schedule by now. */
export function joined(schedule: WeeklySchedule, room: Pick<Room, 'id'>, { schedules, zones }: Present) {
  const others = schedules.filter(({ SK }) => SK !== schedule.SK);
  const gone = scheduledRooms(schedule).filter((id) => scheduleInForce(others, id));
  const kept = gone.reduce((rest, id) => removeRoomInSchedule(rest, { id }), schedule);
  return { ...addRoomToZoneInSchedule(kept, room, zones), active: true };
}

/** The other rooms for which a schedule is enabled by this change. */
export const alsoEnabledFor = (changed: WeeklySchedule, room: Pick<Room, 'id'>, schedules: Schedules) =>
  schedules.some(({ SK, active }) => active && SK === changed.SK)
    ? []
    : roomsOfSchedule(changed).filter(({ id }) => String(id) !== String(room.id));

/**
 * The suspended schedule with the room, enabled. A disabled one still contains the room that left it last: if that was
 * on this phone, it can return by itself.
 */
export function restored(
  schedule: WeeklySchedule,
  room: Pick<Room, 'id'>,
  { suspended, ...present }: Present & { suspended: Suspended },
): WeeklySchedule {
  const away = schedule.active ? [] : suspended.filter(({ SK }) => SK === schedule.SK);
  const kept = away.reduce((rest, { idRoom }) => removeRoomInSchedule(rest, { id: idRoom }), schedule);
  return joined(kept, room, present);
}

/** The request for what `joined` or `restored` has returned. */
export function join(changed: WeeklySchedule, { id }: Pick<Room, 'id'>, { schedules, zones }: Present) {
  const { SK, macAddress } = changed;
  const along = alsoEnabledFor(changed, { id }, schedules).map((other) => String(other.id));
  return changeAtwSchedule({ SK, macAddress, joining: id, zones, along });
}

/**
 * The schedule after a change. `schedules` is what the service has now. One that is gone only comes back if it's saved in
 * the editor; otherwise it's undefined.
 */
export function withChange(schedules: Schedules, change: ScheduleChange): HeatPumpSchedule | undefined {
  const stored = schedules.find(({ SK }) => SK === change.SK);
  if ('edited' in change) {
    const { edited, shown } = change;
    if (!stored || !('days' in stored)) return shown;
    // Hot water has none.
    const zones = (shown.zones && !edited.rooms && stored.zones) || shown.zones;
    return getPayload({ ...formOfSchedule(stored), ...edited }, { stored, zones: zones?.[0] });
  }
  if ('parts' in change) {
    const { parts, shown } = change;
    // One that was made elsewhere may lack its zone.
    return stored ? ({ timezone: shown.timezone, ...stored, ...parts } as GlobalSchedule) : shown;
  }
  if (!stored) return undefined;
  if ('active' in change) return { ...stored, active: change.active };
  if (!isZoneSchedule(stored)) return undefined;
  if ('leaving' in change) return givingWay(stored, change.leaving);
  const { joining: id, zones, along } = change;
  // A schedule that was switched off meanwhile isn't enabled for rooms that nobody has asked about.
  const out = stored.active ? [] : scheduledRooms(stored).filter((other) => !along.includes(other));
  const kept = out.reduce((rest, other) => removeRoomInSchedule(rest, { id: other }), stored);
  return joined(kept, { id }, { schedules, zones });
}

/** The schedules that lose their last room if it moves to the selected one. */
export const emptiedBy = (chosen: WeeklySchedule, { id }: Pick<Room, 'id'>, schedules: Schedules) =>
  rivalsOf(chosen, [String(id)], schedules).filter((schedule) => scheduledRooms(schedule).length === 1);

/**
 * The requests that move a room to the selected schedule. It's first added there, and then removed from the others, so
 * that it's never without a schedule. A schedule without any room left is deleted.
 */
export function movesTo(chosen: WeeklySchedule, room: Room, present: Present) {
  const emptied = emptiedBy(chosen, room, present.schedules);
  return [
    join(joined(chosen, room, present), room, present),
    ...rivalsOf(chosen, [String(room.id)], present.schedules).map((schedule) => {
      const { SK, macAddress } = schedule;
      return SK && emptied.includes(schedule) ? deleteAtwSchedule({ SK, macAddress }) : leave(schedule, room.id);
    }),
  ];
}
