import type { HeatPumpSchedule, Room, WeeklySchedule, ZoneKey, Zones } from '@/services/model/records/heatPump';
import { isZoneSchedule } from './kinds';

const ZONE_KEYS: readonly ZoneKey[] = ['zone1', 'zone2'];

const zonesOf = ({ zones }: WeeklySchedule): Zones => zones?.[0] ?? {};

const roomsOf = (zones: Zones): readonly Room[] => ZONE_KEYS.flatMap((key) => zones[key]?.rooms ?? []);

const holds = (schedule: HeatPumpSchedule, id: Room['id']) =>
  isZoneSchedule(schedule) && scheduledRooms(schedule).includes(String(id));

/** The ids of a schedule's rooms. */
export const scheduledRooms = (schedule: WeeklySchedule): string[] =>
  roomsOf(zonesOf(schedule)).map(({ id }) => String(id));

export const hasMultipleRooms = (schedule: WeeklySchedule): boolean => scheduledRooms(schedule).length > 1;

/** The schedule that contains a room; if there are several, the first one. */
export const scheduleOfRoom = (schedules: readonly HeatPumpSchedule[], id: Room['id']): WeeklySchedule | undefined =>
  schedules.filter(isZoneSchedule).find((schedule) => holds(schedule, id));

interface Thermostat extends Room {
  zoneName: string;
  /** The name of another schedule that already contains the room. */
  scheduledBy?: string;
}

/** The rooms that can be selected for a schedule. `edited` is its own key. */
export const getThermostats = (
  zones: Zones,
  schedules: readonly HeatPumpSchedule[],
  edited?: string,
): readonly Thermostat[] => {
  const others = schedules.filter(({ SK }) => !edited || SK !== edited);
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
      const rooms = zone?.rooms.filter(({ id }) => ids.includes(String(id))) ?? [];
      return rooms.length > 0 ? [[key, { ...zone, rooms }]] : [];
    }),
  );

export const removeRoomInSchedule = (schedule: WeeklySchedule, room: Pick<Room, 'id'>): WeeklySchedule => ({
  ...schedule,
  zones: [
    zonesWith(
      zonesOf(schedule),
      scheduledRooms(schedule).filter((id) => id !== String(room.id)),
    ),
  ],
});

/** `zones` are the heat pump's zones. */
export const addRoomToZoneInSchedule = (
  schedule: WeeklySchedule,
  room: Pick<Room, 'id'>,
  zones: Zones,
): WeeklySchedule => ({ ...schedule, zones: [zonesWith(zones, [...scheduledRooms(schedule), String(room.id)])] });
