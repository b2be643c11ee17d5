/** A program that an appliance starts by itself. */
export interface ScheduledProgram {
  id?: string | number;
  macAddress?: string;
  programName?: string;
  isActive?: boolean;
  /** Minutes, UTC less local time. */
  timezoneOffset?: number;
  [detail: string]: unknown;
}

/** Of an air conditioner. */
export interface AirConditionerSchedule {
  id?: string;
  macAddress?: string;
  scheduledProgram?: string;
  /** The command to send at the start. */
  setupStart?: unknown;
  frequency?: string;
  /** Monday is 0. */
  days?: readonly number[];
  /** "HH:mm". */
  start?: string;
  end?: string;
  dateISOstart?: string;
  dateISOend?: string;
  isActive?: boolean;
}

export interface AirConditionerSchedules {
  scheduledPrograms: readonly AirConditionerSchedule[];
  scheduledProgramsMaintenance: readonly AirConditionerSchedule[];
}

/** Of a group of air conditioners. */
export interface GroupSchedule extends Omit<AirConditionerSchedule, 'macAddress' | 'scheduledProgram' | 'setupStart'> {
  groupId?: string;
  scheduleId?: string;
  command?: Record<string, unknown>;
  timezoneOffset?: number;
  SK?: string;
}

export interface GroupSchedules {
  scheduledGroupPrograms: readonly GroupSchedule[];
  scheduledGroupProgramEnd: readonly GroupSchedule[];
}

/** Of an air-to-water heat pump. */
export interface HeatPumpSchedule {
  SK?: string;
  macAddress?: string;
  name?: string;
  [detail: string]: unknown;
}
