/** The fields that the time rules need, common to the schedules of all appliances. Times are local, "HH:mm". */
export interface Timed {
  id?: string | number;
  isActive?: boolean;
  active?: boolean;
  frequency?: string;
  /** Monday is 0. Water heaters store them as strings. */
  days?: readonly (number | string)[];
  start?: string;
  end?: string | null;
  hours?: number;
  minutes?: number;
  time?: { startTime?: string; endTime?: string };
  dateISOstart?: string | null;
  dateISOend?: string | null;
  startDate?: string;
  endDate?: string;
  /** UTC minus local time, in minutes. Some heaters have the zone's name here. */
  timezoneOffset?: unknown;
}

/** `isActive` takes precedence, as updates may leave the older flag `active` unchanged. */
export const isSwitchedOn = ({ isActive, active }: Timed): boolean => isActive ?? active ?? false;

/** The timer that switches off the running program is stored as a schedule without a start. */
export const isEndTimer = ({ start, end }: Timed): boolean => !start && !!end;
