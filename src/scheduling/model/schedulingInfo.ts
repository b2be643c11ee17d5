import type { AncillaryValues } from '@/appliances/model/CommandPayload';
import type { ScheduledCommand } from '@/services/model/records/schedules';

/** What somebody has entered for a schedule so far. */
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
  /** Of a robot: places in its list of rooms, the key of its rhythm, and the first and last day or "". */
  rooms?: readonly number[];
  weeks?: string;
  startDate?: string;
  endDate?: string;
  multipleDays?: readonly string[];
  /** Of the schedule that is being edited. */
  setupStart?: ScheduledCommand;
  /** Of a start that follows the energy provider. */
  optionSelected?: string;
  timeSmartGrid?: { allDay?: boolean; timeFrame?: { start: string; end: string } };
}

/** A form in which only the time is set, to the present one. */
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
