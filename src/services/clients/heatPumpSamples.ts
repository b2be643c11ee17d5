/*
 * Builds sample data for a heat pump: room categories, zones with rooms, schedules and an error
 * log. The zones come first, derived from the pump's status parameters; the schedules are then
 * built from those zones, since which of them exist decides what is scheduled and what is active.
 */
import type { HeatPumpErrorLog, HeatPumpSchedule, RoomCategory, TimeSlot, Zones } from '../model/records/heatPump';
import { WEEK_DAYS } from '../model/records/heatPump';

export const roomCategories: readonly RoomCategory[] = [
  'LIVING_ROOM',
  'KITCHEN',
  'BEDROOM',
  'KIDS_ROOM',
  'BATHROOM',
  'HALLWAY',
  'OFFICE',
].map((id) => ({ id }));

const rooms = [
  { id: '1', zone: '1', roomName: 'Living room', category: 'LIVING_ROOM' },
  { id: '2', zone: '1', roomName: 'Kitchen', category: 'KITCHEN' },
  { id: '3', zone: '2', roomName: 'Bedroom', category: 'BEDROOM' },
];

/**
 * The zones of a heat pump with their rooms. The status parameters `zoneTempCon1` and so on assign the thermostats to
 * them. `named` may translate their names.
 */
export function sampleZones(
  status: Readonly<Record<string, string | undefined>>,
  named = (english: string) => english,
): Zones {
  // The status parameter with the room's id decides the zone, not the `zone` in the table, which
  // is left out of the result. If `zoneTempCon2` is '2', the kitchen is listed in zone 2; a room
  // without a parameter is listed nowhere.
  const roomsOf = (zone: string) =>
    rooms
      .filter(({ id }) => status[`zoneTempCon${id}`] === zone)
      .map(({ zone: _zone, ...room }) => ({ ...room, roomName: named(room.roomName) }));
  // `in` tests only whether the key exists, so a zone appears even if its temperature is
  // undefined. Spreading `false` adds nothing, so a missing zone leaves no key behind.
  return {
    ...('tempZ1' in status && { zone1: { id: '1', zoneName: named('Ground floor'), rooms: roomsOf('1') } }),
    ...('tempZ2' in status && { zone2: { id: '2', zoneName: named('First floor'), rooms: roomsOf('2') } }),
  };
}

/**
 * The days share one `timeSlots` array, so changing a slot of one day in place would change the
 * others too.
 */
const everyDay = (...timeSlots: TimeSlot[]) => WEEK_DAYS.map((day) => ({ day, timeSlots }));
const slot = (startTime: string, endTime: string, temperature: number): TimeSlot => ({
  startTime,
  endTime,
  temperature,
});

/** Sample schedules for these zones. */
export function sampleSchedules({ zone1, zone2 }: Zones): HeatPumpSchedule[] {
  const bedroom = zone2 && {
    name: 'Cool nights',
    active: true,
    days: everyDay(slot('06:30', '08:00', 20), slot('20:00', '22:30', 18)),
    zones: [{ zone2 }],
  };
  // Active only if the pump has no zone 1, that is, if the status had no `tempZ1`.
  const water = {
    name: 'Morning showers',
    active: !zone1,
    days: everyDay(slot('05:30', '08:00', 52), slot('18:00', '20:00', 48)),
    isWaterTank: true,
  };
  return [...(bedroom ? [bedroom] : []), water];
}

/** An error log with one fault that has been repaired. */
export const sampleErrorLog = (): HeatPumpErrorLog => ({
  currentError: [],
  errorLogs: [
    {
      createdAt: new Date(Date.now() - 40 * 24 * 3_600_000).toISOString(),
      errorCode: '04',
      title: 'SMART_CHECK_UP.FAULT.REFRIGERANT.TITLE',
    },
  ],
});
