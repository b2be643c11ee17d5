import type { AncillaryValues } from '@/appliances/model/CommandPayload';

/** A program that an appliance starts by itself. */
export interface ScheduledProgram {
  /** The time of its creation. */
  id?: string | number;
  macAddress?: string;
  /** The appliance's. */
  type?: string;
  programName?: string;
  temperature?: number;
  options?: { powerMode?: string; fullAndGo?: boolean; edgeStatus?: boolean };
  /** Of a robot: places in its list of rooms, the key of its rhythm, and its first and last day: "YYYY-MM-DD" or "". */
  rooms?: readonly number[];
  weeks?: string;
  startDate?: string;
  endDate?: string;
  /** The local start. */
  hours?: number;
  minutes?: number;
  hasScheduleRange?: boolean;
  hoursEnd?: number;
  minutesEnd?: number;
  /** Monday is "0". */
  days?: readonly (string | number)[];
  /** Text keys, both. */
  frequency?: string;
  frequencyName?: string;
  smartTariff?: boolean;
  active?: boolean;
  isActive?: boolean;
  /** Minutes, UTC less local time. */
  timezoneOffset?: number;
  [detail: string]: unknown;
}

/** The command that a schedule sends when its time has come. */
export interface ScheduledCommand {
  parameters?: Readonly<Record<string, string | undefined>>;
  ancillaryParameters?: AncillaryValues;
  attributes?: { prStr?: string };
  favouriteName?: string;
}

/** Of an air conditioner. */
export interface AirConditionerSchedule {
  id?: string;
  macAddress?: string;
  scheduledProgram?: string;
  setupStart?: ScheduledCommand;
  frequency?: string;
  /** Monday is 0. */
  days?: readonly number[];
  /** "HH:mm". */
  start?: string;
  end?: string | null;
  dateISOstart?: string | null;
  dateISOend?: string | null;
  isActive?: boolean;
  /** It cleans the unit. */
  maintenance?: boolean;
  /** It's the timer that ends what runs now. */
  scheduleEnd?: boolean;
  timezoneOffset?: number;
}

/** While it lasts, an air conditioner's schedules rest. */
export interface HolidayMode {
  isActive?: boolean;
  dateISOstart?: string;
  dateISOend?: string;
}

export interface AirConditionerSchedules {
  scheduledPrograms: readonly AirConditionerSchedule[];
  scheduledProgramsMaintenance: readonly AirConditionerSchedule[];
}

/** Of a group of air conditioners. */
export interface GroupSchedule extends Omit<AirConditionerSchedule, 'macAddress' | 'scheduledProgram' | 'setupStart'> {
  groupId?: string;
  scheduleId?: string;
  /** The parameters, with `programName`. That of an end timer holds the timer's `id`. */
  command?: Readonly<Record<string, string | undefined>>;
  dateISO?: string;
  SK?: string;
}

export interface GroupSchedules {
  scheduledGroupPrograms: readonly GroupSchedule[];
  scheduledGroupProgramEnd: readonly GroupSchedule[];
}
