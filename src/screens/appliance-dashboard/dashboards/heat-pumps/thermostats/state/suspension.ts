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

/** What a room's temperature follows, if anything. */
export const scheduleInForce = (schedules: Schedules, id: string) =>
  scheduleOfRoom(
    schedules.filter(({ active }) => active),
    id,
  );

/** The schedule to which a room can return: the one that it has left last. */
export const suspendedOf = (suspended: Suspended, id: string) => suspended.findLast(({ idRoom }) => idRoom === id);

/** Takes a room out of its schedule, which ends with its last room. */
export const leave = (schedule: WeeklySchedule, room: Pick<Room, 'id'>) =>
  hasMultipleRooms(schedule)
    ? updateAtwSchedule(removeRoomInSchedule(schedule, room))
    : deleteAtwSchedule({ SK: schedule.SK ?? '' });

/** All that is suspended, but for one room's share of one schedule. */
export const without = (suspended: Suspended, { SK, idRoom }: Pick<SuspendedSchedule, 'SK' | 'idRoom'>) =>
  suspended.filter((entry) => entry.SK !== SK || entry.idRoom !== idRoom);

/**
 * The schedule with the room back in it. Where it has gone on for other rooms, it stays as it is now; where it has
 * ended, the copy brings it back, without the rooms that have left it too.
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
 * The changes, in their order, after which a room follows just the chosen schedule: nothing is taken away before. One
 * that was off is switched on, or the room would follow nothing.
 */
export const movesTo = (chosen: WeeklySchedule, room: Room, schedules: Schedules, zones: Zones) => [
  updateAtwSchedule({ ...addRoomToZoneInSchedule(chosen, room, zones), active: true }),
  ...schedules
    .filter(isZoneSchedule)
    .filter((schedule) => schedule.SK !== chosen.SK && scheduledRooms(schedule).includes(room.id))
    .map((schedule) => leave(schedule, room)),
];
