import type { AncillaryValues, CommandPayload } from '@/appliances/model/CommandPayload';

/** A scheduled program. */
export interface ScheduledProgram {
  /** The time of creation. */
  id?: string | number;
  macAddress?: string;
  /** The appliance's type. */
  type?: string;
  programName?: string;
  temperature?: number;
  options?: { powerMode?: string; fullAndGo?: boolean; edgeStatus?: boolean };
  /**
   * For a robot: indexes in its list of rooms, the text key of the frequency, and the first and last day ("YYYY-MM-DD"
   * or "").
   */
  rooms?: readonly number[];
  weeks?: string;
  startDate?: string;
  endDate?: string;
  /** The start in local time. */
  hours?: number;
  minutes?: number;
  hasScheduleRange?: boolean;
  hoursEnd?: number;
  minutesEnd?: number;
  /** Monday is "0". */
  days?: readonly (string | number)[];
  /** Both are text keys. */
  frequency?: string;
  frequencyName?: string;
  smartTariff?: boolean;
  active?: boolean;
  isActive?: boolean;
  /** UTC minus local time, in minutes. */
  timezoneOffset?: number;
  [detail: string]: unknown;
}

/** The command that is sent at the scheduled time. */
export interface ScheduledCommand {
  parameters?: Readonly<Record<string, string | undefined>>;
  ancillaryParameters?: AncillaryValues;
  attributes?: Partial<CommandPayload['attributes']>;
  favouriteName?: string;
}

/** A schedule of an air conditioner. */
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
  /** Whether it starts the unit's cleaning instead of a program. */
  maintenance?: boolean;
  /** Whether it's the timer that switches the unit off. */
  scheduleEnd?: boolean;
  timezoneOffset?: number;
}

/** Pauses the schedules of an air conditioner for a period. */
export interface HolidayMode {
  isActive?: boolean;
  dateISOstart?: string;
  dateISOend?: string;
}

export interface AirConditionerSchedules {
  scheduledPrograms: readonly AirConditionerSchedule[];
  scheduledProgramsMaintenance: readonly AirConditionerSchedule[];
}

/** A schedule of a group of air conditioners. */
export interface GroupSchedule extends Omit<AirConditionerSchedule, 'macAddress' | 'scheduledProgram' | 'setupStart'> {
  groupId?: string;
  scheduleId?: string;
  /** The parameters and `programName`. For an end timer they contain the timer's `id`. */
  command?: Readonly<Record<string, string | undefined>>;
  dateISO?: string;
  SK?: string;
}

export interface GroupSchedules {
  scheduledGroupPrograms: readonly GroupSchedule[];
  scheduledGroupProgramEnd: readonly GroupSchedule[];
}
