import type { HeatPumpSchedule, Room, WeeklySchedule, ZoneKey, Zones } from '@/services/model/records/heatPump';
import { isZoneSchedule } from './kinds';

const ZONE_KEYS: readonly ZoneKey[] = ['zone1', 'zone2'];

const zonesOf = ({ zones }: WeeklySchedule): Zones => zones?.[0] ?? {};

const roomsOf = (zones: Zones): readonly Room[] => ZONE_KEYS.flatMap((key) => zones[key]?.rooms ?? []);

const holds = (schedule: HeatPumpSchedule, id: string) =>
  isZoneSchedule(schedule) && roomsOf(zonesOf(schedule)).some((room) => room.id === id);

/** The ids of the rooms that follow a schedule. */
export const scheduledRooms = (schedule: WeeklySchedule): string[] => roomsOf(zonesOf(schedule)).map(({ id }) => id);

export const hasMultipleRooms = (schedule: WeeklySchedule): boolean => scheduledRooms(schedule).length > 1;

/** The schedule that holds a room; the first, where there are several. */
export const scheduleOfRoom = (schedules: readonly HeatPumpSchedule[], id: string): WeeklySchedule | undefined =>
  schedules.filter(isZoneSchedule).find((schedule) => holds(schedule, id));

interface Thermostat extends Room {
  zoneName: string;
  /** The name of another schedule that holds the room. */
  scheduledBy?: string;
}

/** The rooms that a schedule can be for; `edited` is its own key. */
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

/** The zones with just these rooms. A zone that has none of them is left out. */
export const zonesWith = (zones: Zones, ids: readonly string[]): Zones =>
  Object.fromEntries(
    ZONE_KEYS.flatMap((key) => {
      const zone = zones[key];
      const rooms = zone?.rooms.filter(({ id }) => ids.includes(id)) ?? [];
      return rooms.length > 0 ? [[key, { ...zone, rooms }]] : [];
    }),
  );

export const removeRoomInSchedule = (schedule: WeeklySchedule, room: Pick<Room, 'id'>): WeeklySchedule => ({
  ...schedule,
  zones: [
    zonesWith(
      zonesOf(schedule),
      scheduledRooms(schedule).filter((id) => id !== room.id),
    ),
  ],
});

/** `zones` are those of the heat pump. */
export const addRoomToZoneInSchedule = (
  schedule: WeeklySchedule,
  room: Pick<Room, 'id'>,
  zones: Zones,
): WeeklySchedule => ({ ...schedule, zones: [zonesWith(zones, [...scheduledRooms(schedule), room.id])] });
