import type { HeatPumpSchedule, Room, WeeklySchedule, ZoneKey, Zones } from '@/services/model/records/heatPump';
import { isTankSchedule, isZoneSchedule } from './kinds';

const ZONE_KEYS: readonly ZoneKey[] = ['zone1', 'zone2'];

const zonesOf = ({ zones }: WeeklySchedule): Zones => zones?.[0] ?? {};

const roomsOf = (zones: Zones): readonly Room[] => ZONE_KEYS.flatMap((key) => zones[key]?.rooms ?? []);

const holds = (schedule: HeatPumpSchedule, id: Room['id']) =>
  isZoneSchedule(schedule) && scheduledRooms(schedule).includes(String(id));

export const roomsOfSchedule = (schedule: WeeklySchedule): readonly Room[] => roomsOf(zonesOf(schedule));

/** The ids of a schedule's rooms. */
export const scheduledRooms = (schedule: WeeklySchedule): string[] =>
  roomsOfSchedule(schedule).map(({ id }) => String(id));

/** The schedule that contains a room; if there are several, the first one. */
export const scheduleOfRoom = (schedules: readonly HeatPumpSchedule[], id: Room['id']): WeeklySchedule | undefined =>
  schedules.filter(isZoneSchedule).find((schedule) => holds(schedule, id));

/** The other enabled schedules that contain one of these rooms, or that heat the same water. */
export const rivalsOf = (
  schedule: HeatPumpSchedule,
  rooms: readonly string[],
  schedules: readonly HeatPumpSchedule[],
): WeeklySchedule[] =>
  schedules
    .filter(isTankSchedule(schedule) ? isTankSchedule : isZoneSchedule)
    .filter((other) => other.active && other.SK !== schedule.SK)
    .filter((other) => isTankSchedule(other) || rooms.some((id) => holds(other, id)));

/** Enabled schedules that share a room, although it should follow only one; empty if there are none. */
export function sharingRooms(schedules: readonly HeatPumpSchedule[]): readonly WeeklySchedule[] {
  const rivals = (schedule: WeeklySchedule) => rivalsOf(schedule, scheduledRooms(schedule), schedules);
  const first = schedules.filter(isZoneSchedule).find((schedule) => schedule.active && rivals(schedule).length > 0);
  return first ? [first, ...rivals(first)] : [];
}

interface Thermostat extends Room {
  zoneName: string;
  /** The name of another enabled schedule that already contains the room. */
  scheduledBy?: string;
}

/** The rooms that can be selected for a schedule. `edited` is its own key. */
export const getThermostats = (
  zones: Zones,
  schedules: readonly HeatPumpSchedule[],
  edited?: string,
): readonly Thermostat[] => {
  const others = schedules.filter(({ SK, active }) => active && (!edited || SK !== edited));
  return ZONE_KEYS.flatMap((key) => {
    const { zoneName = '', rooms = [] } = zones[key] ?? {};
    return rooms.map((room) => ({ ...room, zoneName, scheduledBy: scheduleOfRoom(others, room.id)?.name }));
  });
};

/** Reduces the zones to these rooms. Zones without any of them are left out. */
export const zonesWith = (zones: Zones, ids: readonly string[]): Zones =>
  Object.fromEntries(
    ZONE_KEYS.flatMap((key) => {
      const zone = zones[key];
      const rooms = zone?.rooms?.filter(({ id }) => ids.includes(String(id))) ?? [];
      return rooms.length > 0 ? [[key, { ...zone, rooms }]] : [];
    }),
  );

function withoutRooms(schedule: WeeklySchedule, ids: readonly string[]): WeeklySchedule {
  const kept = scheduledRooms(schedule).filter((id) => !ids.includes(id));
  return { ...schedule, zones: [zonesWith(zonesOf(schedule), kept)] };
}

/** The schedule without these rooms. If it has no others, it keeps them and is disabled. */
export const givingWay = (schedule: WeeklySchedule, taken: readonly string[]): WeeklySchedule =>
  scheduledRooms(schedule).every((id) => taken.includes(id))
    ? { ...schedule, active: false }
    : withoutRooms(schedule, taken);

export const removeRoomInSchedule = (schedule: WeeklySchedule, room: Pick<Room, 'id'>) =>
  withoutRooms(schedule, [String(room.id)]);

/** `zones` are the heat pump's zones. */
export const addRoomToZoneInSchedule = (
  schedule: WeeklySchedule,
  room: Pick<Room, 'id'>,
  zones: Zones,
): WeeklySchedule => ({ ...schedule, zones: [zonesWith(zones, [...scheduledRooms(schedule), String(room.id)])] });
