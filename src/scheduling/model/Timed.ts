/** What the time rules read of a schedule, whichever appliance it's for. Times are local, "HH:mm". */
export interface Timed {
  id?: string | number;
  isActive?: boolean;
  active?: boolean;
  frequency?: string;
  /** Monday is 0. Water heaters keep them as texts. */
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
}

/** A change sets `isActive`, and may leave the older flag behind. */
export const isSwitchedOn = ({ isActive, active }: Timed): boolean => isActive ?? active ?? false;

/** The timer that ends what runs now is kept as a schedule without a start. */
export const isEndTimer = ({ start, end }: Timed): boolean => !start && !!end;
