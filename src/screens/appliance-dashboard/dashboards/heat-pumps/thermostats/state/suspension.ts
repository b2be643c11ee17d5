import type { HeatPumpSchedule, Room, WeeklySchedule, Zones } from '@/services/model/records/heatPump';
import { isZoneSchedule } from '../../schedules/model/kinds';
import {
  addRoomToZoneInSchedule,
  givingWay,
  removeRoomInSchedule,
  rivalsOf,
  roomsOfSchedule,
  scheduledRooms,
  scheduleOfRoom,
} from '../../schedules/model/scheduledRooms';
import { airToWaterSlice, type SuspendedSchedule } from '../../state/airToWaterSlice';

const { updateAtwSchedule } = airToWaterSlice.actions;

type Schedules = readonly HeatPumpSchedule[];
type Suspended = readonly SuspendedSchedule[];

/** The enabled schedule that contains the room; undefined if there is none. */
export const scheduleInForce = (schedules: Schedules, id: Room['id']) =>
  scheduleOfRoom(
    schedules.filter(({ active }) => active),
    id,
  );

/**
 * The schedule to which a room without one can return: the latest that was suspended on this phone, or else a disabled
 * one that still contains the room, as another phone leaves it.
 */
export const suspendedOf = (suspended: Suspended, id: Room['id'], schedules: Schedules): WeeklySchedule | undefined =>
  suspended.findLast(({ idRoom }) => idRoom === String(id)) ?? scheduleOfRoom(schedules, id);

/** Removes a room from its schedule. If it's the only one, the schedule keeps it and is disabled. */
export const leave = (schedule: WeeklySchedule, room: Pick<Room, 'id'>) =>
  updateAtwSchedule(givingWay(schedule, [String(room.id)]));

/** Removes the entry for one room and one schedule. */
export const without = (suspended: Suspended, { SK, idRoom }: Pick<SuspendedSchedule, 'SK' | 'idRoom'>) =>
  suspended.filter((entry) => entry.SK !== SK || entry.idRoom !== idRoom);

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
 * The suspended schedule with the room, enabled. If it still exists, its current version is used. Otherwise the copy is
 * restored, without other rooms that have been removed from it since.
 */
export function restored(
  entry: WeeklySchedule,
  room: Pick<Room, 'id'>,
  { suspended, ...present }: Present & { suspended: Suspended },
): WeeklySchedule {
  const stored = present.schedules.filter(isZoneSchedule).find(({ SK }) => SK === entry.SK);
  const away = suspended.filter(({ SK, idRoom }) => SK === entry.SK && idRoom !== String(room.id));
  const copy = away.reduce<WeeklySchedule>((rest, { idRoom }) => removeRoomInSchedule(rest, { id: idRoom }), entry);
  return { ...entry, ...joined(stored ?? copy, room, present) };
}

/**
 * The requests that move a room to the selected schedule. It's first added there, and then removed from the others, so
 * that it's never without a schedule.
 */
export const movesTo = (chosen: WeeklySchedule, room: Room, { schedules, zones }: Present) => [
  updateAtwSchedule(joined(chosen, room, { schedules, zones })),
  ...rivalsOf(chosen, [String(room.id)], schedules).map((schedule) => leave(schedule, room)),
];
