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
  aCOptions: Readonly<Record<string, unknown>>;
  time: { startTime: string; endTime: string };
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
