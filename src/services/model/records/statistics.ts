/** Two days as "YYYY-MM-DD". */
export interface Period {
  from: string;
  to: string;
}

/** How an appliance's programs were used. */
export interface ProgramStatistics {
  resultCode: string;
  programsCounter: number;
  mostUsedPrograms: readonly {
    programType: string;
    prCode: string;
    prPosition: string;
    /** A text key. */
    programName: string;
    count: number;
    deltaProgram?: boolean;
  }[];
  /** Per cent. */
  temperatureUsage: { temp0to30: number; temp40: number; temp60to90: number };
  loadingPercentage: readonly { current: number; max: number; date: Date | string }[];
}

/** By day or week, the programs with their shares. */
export type ProgramShares = Record<string, readonly { percentage: number; programName: string }[]>;

/** How often a door of a refrigerator was opened on a day. */
export interface DoorOpeningRecord {
  date: string;
  /** Contains "Z1" for the refrigerator, "Z2" for the freezer or chiller. */
  doorKey: string;
  value: number;
}

/** What the automatic cycle of a washing machine saved: shares between 0 and 1. */
export interface SmartAiStatistics {
  effectiveness: number;
  waterSaving: number;
  detergentSaving: number;
  extraCare: number;
  timeSaving: number;
  energySaving: number;
  weight: number;
  /** Text keys. */
  texture: string;
  loadSize: string;
}
