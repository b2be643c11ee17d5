/** When an air purifier runs by itself. An empty record means never. */
export interface PurifierSchedule {
  aromaDiffuser: { start?: string; end?: string; weekDays?: readonly string[]; scheduledMode?: string };
  custom?: unknown;
}

/** A room that somebody wants to be reminded to sanitise. */
export interface PurifierRoom {
  id: string;
  name: string;
  active: boolean;
  /** A person's own room, which can be renamed and taken out. */
  editable: boolean;
}
