/** Where a robot has been, as the cloud keeps it. */
export interface CleaningReport {
  id: string;
  /** ISO 8601. */
  startedAt: string;
  minutes: number;
  /** Square metres. */
  area: number;
  /** The key of the program in the robot's dictionary. */
  programName: string;
  /** What it was started with. `rooms` is "all", or places in the list of rooms: "0,2". */
  parameters: { powerMode?: string; edgeStatus?: string; fullAndGo?: string; rooms?: string };
  /** Whether it has come home by itself. */
  isComplete: boolean;
}

/** The newest come first. */
export interface CleaningReports {
  reports: readonly CleaningReport[];
  /** Asks for the page that follows. The last page has none. */
  lastEvaluatedKey?: string;
}
