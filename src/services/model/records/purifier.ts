/**
 * Times are "HH:mm", or "H:mm" if they were saved that way. Monday is 0. A slot may come back as it was sent, with
 * `days` for its `weekDays`.
 */
export interface WeeklySlot {
  start: string;
  end: string;
  weekDays?: readonly number[];
  days?: readonly number[];
}

/**
 * A custom aroma session: its duration as "HH:mm", and the pump's intervals as "HH:mm:ss". Unset values are empty
 * strings.
 */
export type CustomDiffuser = Record<'duration' | 'pumpOn' | 'pumpOff', string>;

/** When an air purifier runs by itself. */
export interface PurifierSchedule {
  /** An empty object means never. `scheduledMode` is the title key of its level. */
  aromaDiffuser?: Partial<WeeklySlot & { scheduledMode: string; custom: CustomDiffuser }>;
  custom?: CustomDiffuser;
  sleepMode?: WeeklySlot | readonly WeeklySlot[];
}

export type PurifierScheduleKind = 'sleepMode' | 'aromaDiffuser';

/** Replaces the existing schedule of the same type. */
export interface NewPurifierSchedule {
  type: PurifierScheduleKind;
  start: string;
  end: string;
  days: readonly number[];
  scheduledMode?: string;
  custom?: CustomDiffuser;
  /** UTC minus local time, in minutes, where the times hold. */
  timezoneOffset?: number;
}

/** A room for which a reminder to sanitise it can be set. */
export interface PurifierRoom {
  id: string;
  /** A text key, or a name that the person has entered. */
  name: string;
  /** Whether its reminder is on. */
  active: boolean;
  /** True for a room that the person has added, which can be renamed and deleted. */
  editable: boolean;
  /** When the reminder is due, and then again every week. */
  date?: string;
}
