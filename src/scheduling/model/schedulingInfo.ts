import type { AncillaryValues } from '@/appliances/model/CommandPayload';
import type { ScheduledCommand } from '@/services/model/records/schedules';

/** The values of a schedule form, possibly incomplete. */
export interface SchedulingInfo {
  programName: string;
  originalProgramName: string;
  favouriteName?: string;
  options: { powerMode: string; fullAndGo: boolean; edgeStatus: boolean };
  frequency: string;
  /** Monday is 0. */
  days: readonly number[];
  date: string;
  startTime: string;
  temperature: number;
  hours: number;
  minutes: number;
  active?: boolean;
  /** An air conditioner's parameters. */
  aCOptions: Readonly<Record<string, string | undefined>>;
  acAncillaryParameters?: AncillaryValues;
  /** The program that a UV program is combined with. */
  programUVType?: string;
  time: { startTime: string; endTime?: string };
  /** For robots: indices in the list of rooms, the text key of the rhythm, and the first and last day or ''. */
  rooms?: readonly number[];
  weeks?: string;
  startDate?: string;
  endDate?: string;
  /** The command of the schedule that is being edited, and its offset: UTC minus local time, in minutes. */
  setupStart?: ScheduledCommand;
  timezoneOffset?: number;
  /** For a start at the energy provider's choice. */
  optionSelected?: string;
  timeSmartGrid?: { allDay?: boolean; timeFrame?: { start: string; end: string } };
}

/** An empty form with the current time. */
export const emptySchedulingInfo = (now: Date): SchedulingInfo => ({
  programName: '',
  originalProgramName: '',
  options: { powerMode: '', fullAndGo: false, edgeStatus: false },
  frequency: '',
  days: [],
  date: '',
  startTime: '',
  temperature: 0,
  hours: now.getHours(),
  minutes: now.getMinutes(),
  aCOptions: {},
  time: { startTime: '', endTime: '' },
});
