/** A cleaning of a vacuum robot. */
export interface Cleaning {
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

/** A cleaning as a service tells it, which may leave out anything. */
export type CleaningReport = Partial<Cleaning>;

/** One page of reports, the newest first. */
export interface CleaningReports {
  reports: readonly CleaningReport[];
  /** The key for requesting the next page. Undefined on the last one. */
  lastEvaluatedKey?: string;
}
