import type { HeatPumpSchedule, Room, WeeklySchedule, Zones } from '@/services/model/records/heatPump';
import { isZoneSchedule } from '../../schedules/model/kinds';
import {
  addRoomToZoneInSchedule,
  hasMultipleRooms,
  removeRoomInSchedule,
  scheduledRooms,
  scheduleOfRoom,
} from '../../schedules/model/scheduledRooms';
import { airToWaterSlice, type SuspendedSchedule } from '../../state/airToWaterSlice';

const { deleteAtwSchedule, updateAtwSchedule } = airToWaterSlice.actions;

type Schedules = readonly HeatPumpSchedule[];
type Suspended = readonly SuspendedSchedule[];

/** The enabled schedule that contains the room; undefined if there is none. */
export const scheduleInForce = (schedules: Schedules, id: Room['id']) =>
  scheduleOfRoom(
    schedules.filter(({ active }) => active),
    id,
  );

/**
 * The suspended schedule that can be restored for a room: the latest one. It's ignored if the room has never left the
 * schedule, because the cloud has refused that.
 */
export const suspendedOf = (suspended: Suspended, id: Room['id'], schedules: Schedules) =>
  suspended.findLast(
    ({ idRoom, SK }) =>
      idRoom === String(id) &&
      !scheduleOfRoom(
        schedules.filter((schedule) => schedule.SK === SK),
        id,
      ),
  );

/** Removes a room from its schedule. A schedule without rooms is deleted. */
export const leave = (schedule: WeeklySchedule, room: Pick<Room, 'id'>) =>
  hasMultipleRooms(schedule)
    ? updateAtwSchedule(removeRoomInSchedule(schedule, room))
    : deleteAtwSchedule({ SK: schedule.SK ?? '' });

/** Removes the entry for one room and one schedule. */
export const without = (suspended: Suspended, { SK, idRoom }: Pick<SuspendedSchedule, 'SK' | 'idRoom'>) =>
  suspended.filter((entry) => entry.SK !== SK || entry.idRoom !== idRoom);

/**
 * Adds the room to its schedule again. If the schedule still exists, its current version is used. If it was deleted,
 * the copy is restored, without other rooms that have been removed from it since.
 */
export function restored(
  entry: SuspendedSchedule,
  { schedules, suspended, zones }: { schedules: Schedules; suspended: Suspended; zones: Zones },
): WeeklySchedule {
  const room = { id: entry.idRoom };
  const running = schedules.filter(isZoneSchedule).find(({ SK }) => SK === entry.SK);
  if (running) return { ...entry, ...addRoomToZoneInSchedule(running, room, zones), active: true };
  const away = without(suspended, entry).filter(({ SK }) => SK === entry.SK);
  return away.reduce<WeeklySchedule>(
    (schedule, { idRoom }) =>
      scheduledRooms(schedule).includes(idRoom) ? removeRoomInSchedule(schedule, { id: idRoom }) : schedule,
    { ...entry, active: true },
  );
}

/**
 * The requests that move a room to the selected schedule. It's first added there, and then removed from the others, so
 * that it's never without a schedule. A disabled schedule is enabled.
 */
export const movesTo = (chosen: WeeklySchedule, room: Room, schedules: Schedules, zones: Zones) => [
  updateAtwSchedule({ ...addRoomToZoneInSchedule(chosen, room, zones), active: true }),
  ...schedules
    .filter(isZoneSchedule)
    .filter((schedule) => schedule.SK !== chosen.SK && scheduledRooms(schedule).includes(String(room.id)))
    .map((schedule) => leave(schedule, room)),
];
