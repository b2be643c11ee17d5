/** A cleaning of a vacuum robot, in the cloud's format. */
export interface CleaningReport {
  id: string;
  /** ISO 8601. */
  startedAt: string;
  minutes: number;
  /** Square metres. */
  area: number;
  /** The key of the program in the robot's dictionary. */
  programName: string;
  /** The parameters of the start. `rooms` is "all", or indexes in the list of rooms: "0,2". */
  parameters: { powerMode?: string; edgeStatus?: string; fullAndGo?: string; rooms?: string };
  /** Whether it has returned to its station by itself. */
  isComplete: boolean;
}

/** One page of reports, the newest first. */
export interface CleaningReports {
  reports: readonly CleaningReport[];
  /** The key for requesting the next page. Undefined on the last one. */
  lastEvaluatedKey?: string;
}
