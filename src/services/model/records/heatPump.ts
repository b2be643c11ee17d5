/** A room with a thermostat. Its id is the thermostat's number, as in `tempTempCon1`. */
export interface Room {
  id: string;
  /** As the person has typed it. */
  roomName: string;
  category: string;
}

export interface Zone {
  /** "1" or "2", as in `tempZ1`. */
  id: string;
  zoneName: string;
  rooms: readonly Room[];
}

export type ZoneKey = 'zone1' | 'zone2';
export type Zones = { [Key in ZoneKey]?: Zone };

/** A new name or category for a room; `zone` is its zone's id. */
export interface RoomChange extends Omit<Room, 'id'> {
  zone: string;
  roomId: string;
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
  /** Its key at the cloud. One that was never saved has none. */
  SK?: string;
  macAddress?: string;
  name: string;
  active: boolean;
  /** IANA name. */
  timezone?: string;
}

/** Set temperatures by the day of the week: for rooms, or for the hot water. */
export interface WeeklySchedule extends KeptSchedule {
  days: readonly DayPlan[];
  /** One record, with just the rooms that follow the schedule. */
  zones?: readonly Zones[];
  isWaterTank?: boolean;
}

/** A mode, by its code, with the set temperatures that it needs. */
export interface ScheduledMode {
  machMode?: string;
  tempSelZ1?: string;
  tempSelZ2?: string;
  tempSelDhw?: string;
}

/** A mode of the whole heat pump, at the same time of each day of a period. */
export interface GlobalSchedule extends KeptSchedule {
  /** ISO 8601 dates; both days belong to it. */
  period: { startDate: string; endDate: string };
  timeSlots: TimeWindow;
  command: ScheduledMode;
  /** The one day on which it runs instead. */
  once?: string;
  /** Empty where nothing was chosen. */
  intensity?: { [Key in ZoneKey]?: string };
}

export type HeatPumpSchedule = WeeklySchedule | GlobalSchedule;
