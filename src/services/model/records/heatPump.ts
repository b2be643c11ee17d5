/**
 * Rooms and zones keep their ids as they come, since schedules carry the whole records back to the service. Routes and
 * comparisons use texts.
 */
type PlaceId = string | number;

/** A room with a thermostat. Its id is the thermostat's number, as in `tempTempCon1`. */
export interface Room {
  id: PlaceId;
  /** Entered by the person, so it isn't a text key. */
  roomName: string;
  category: string;
}

export interface Zone {
  /** "1" or "2", as in `tempZ1`. */
  id: PlaceId;
  zoneName: string;
  rooms: readonly Room[];
}

export type ZoneKey = 'zone1' | 'zone2';
export type Zones = { [Key in ZoneKey]?: Zone };

/** A new name or category for a room; `zone` is its zone's id. */
export interface RoomChange extends Omit<Room, 'id'> {
  zone: string;
  roomId: PlaceId;
}

export interface ZoneChange {
  zoneId: string;
  zoneName: string;
}

export interface RoomCategory {
  id: string;
}

export interface HeatPumpError {
  /** ISO 8601. */
  createdAt: string;
  errorCode: string;
  /** A text key. */
  title: string;
}

export interface HeatPumpErrorLog {
  currentError?: readonly HeatPumpError[];
  errorLogs?: readonly HeatPumpError[];
}

/** Times of one day, "HH:mm". */
export interface TimeWindow {
  startTime: string;
  endTime: string;
}

export interface TimeSlot extends TimeWindow {
  /** °C. */
  temperature: number;
}

export const WEEK_DAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'] as const;

export interface DayPlan {
  day: (typeof WEEK_DAYS)[number];
  timeSlots: readonly TimeSlot[];
}

interface KeptSchedule {
  /** The key in the cloud's database. Undefined until the schedule is saved. */
  SK?: string;
  macAddress?: string;
  name: string;
  active: boolean;
  /** IANA name. */
  timezone?: string;
}

/** Target temperatures for each day of the week, for rooms or for the hot water. */
export interface WeeklySchedule extends KeptSchedule {
  days: readonly DayPlan[];
  /** An array with one record, which only contains the rooms of this schedule. */
  zones?: readonly Zones[];
  isWaterTank?: boolean;
}

/** The code of a mode, with its target temperatures. */
export interface ScheduledMode {
  machMode?: string;
  tempSelZ1?: string;
  tempSelZ2?: string;
  tempSelDhw?: string;
}

/** A mode of the whole heat pump, at the same time of each day of a period. */
export interface GlobalSchedule extends KeptSchedule {
  /** ISO 8601 dates, both inclusive. */
  period: { startDate: string; endDate: string };
  timeSlots: TimeWindow;
  command: ScheduledMode;
  /** If set, the schedule only runs on this day instead of in the period. */
  once?: string;
  /** Empty if nothing was selected. */
  intensity?: { [Key in ZoneKey]?: string };
}

export type HeatPumpSchedule = WeeklySchedule | GlobalSchedule;
