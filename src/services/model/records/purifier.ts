/** Times are "HH:mm", or "H:mm" as they were sent. Monday is 0. */
export interface WeeklySlot {
  start: string;
  end: string;
  weekDays: readonly number[];
}

/** A person's own aroma session: its length as "HH:mm", the pump's rhythm as "HH:mm:ss". Empty where it isn't set. */
export type CustomDiffuser = Record<'duration' | 'pumpOn' | 'pumpOff', string>;

/** When an air purifier runs by itself. */
export interface PurifierSchedule {
  /** An empty record means never. `scheduledMode` is the title key of its level. */
  aromaDiffuser?: Partial<WeeklySlot & { scheduledMode: string }>;
  custom?: CustomDiffuser;
  sleepMode?: readonly WeeklySlot[];
}

export type PurifierScheduleKind = 'sleepMode' | 'aromaDiffuser';

/** It takes the place of the schedule of its kind. */
export interface NewPurifierSchedule {
  type: PurifierScheduleKind;
  start: string;
  end: string;
  days: readonly number[];
  scheduledMode?: string;
  custom?: CustomDiffuser;
}

/** A room that somebody may want to be reminded to sanitise. */
export interface PurifierRoom {
  id: string;
  /** A text key, or what the person has typed. */
  name: string;
  /** A reminder runs there. */
  active: boolean;
  /** A person's own room, which can be renamed and taken out. */
  editable: boolean;
  /** When the reminder is due, and then again every week. */
  date?: string;
}
