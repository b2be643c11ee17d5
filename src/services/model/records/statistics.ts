/** Two days as "YYYY-MM-DD". */
export interface Period {
  from: string;
  to: string;
}

/** Whose figures of which days. The days are the phone's: `timezoneOffset` is UTC less local time, in minutes. */
export type PeriodRequest = { macAddress: string; from: string; to: string; timezoneOffset?: number };

/** What one record of an answer sums up. */
export type Step = 'hour' | 'day' | 'week' | 'month' | 'season' | 'year';

export type ClimateRequest = PeriodRequest & { filter: string; step: Step };
export type InverterRequest = PeriodRequest & { aggregation: Step };

export type ProgramsRequest = {
  macAddress: string;
  applianceType?: string;
  /** Of a laundry centre. */
  unit?: string;
  /** Counts only what has waited for the cheap hours. */
  ecoDelayStart?: boolean;
};

/** How long the last cycle of a dryer took. */
export interface DryerLoad {
  programName?: string;
  /** Minutes: what the program reckons with, and what it took. */
  currentDefault?: number;
  currentActual?: number;
  /** The same in words: "1h35m". */
  hoursDefault?: string;
  hoursActual?: string;
  maxActual?: number;
}

/** How an appliance's programs were used. */
export interface ProgramStatistics {
  resultCode: string;
  programsCounter: number;
  mostUsedPrograms: readonly {
    programType?: string;
    prCode?: string;
    prPosition?: string;
    /** A text key. */
    programName: string;
    count: number;
    deltaProgram?: boolean;
  }[];
  /** Per cent. */
  temperatureUsage?: { temp0to30: number; temp40: number; temp60to90: number };
  /** The latest first. */
  loadingPercentage?: readonly { current: number; max: number; date: Date | string }[];
  /** `waterSaving` is per cent of what washing by hand takes. */
  lastCycle?: DryerLoad & { waterSaving?: number | string; activityStarted?: string; activityEnded?: string };
}

/** The temperatures of the last washes, the oldest first. */
export type TemperatureTrend = readonly { date: string; temperature: number }[];

export interface ProgramUse {
  counter: number;
  /** Text keys; all but the first belong to recipes. */
  programName: string;
  title?: string;
  course?: string;
  mainIngredient?: string;
  date: string;
}

/** By day, the programs that were started. */
export type ProgramUses = Readonly<Record<string, readonly ProgramUse[]>>;

/** A mode of an air conditioner, and the share of a step for which it ran. */
export interface ModeShare {
  programName: string;
  percentage?: number;
  date?: string | number;
  week?: number;
}

/** `date` names the step as the keys of `ProgramShares` do. */
export type ClimateReadings = readonly { date: string; kWh: number; roomTemperature: number }[];

/** A water heater was put into a mode. */
export interface ModeChange {
  timestamp: string;
  value: string;
}

/** Where the energy of a solar installation went in one step, in kWh. */
export interface InverterRecord {
  date: string;
  pvTotalEnergy: number;
  gridTotalEnergyOut: number;
  gridTotalEnergyIn: number;
  batteryTotalChargedEnergy: number;
  batteryTotalDischargedEnergy: number;
  /** What the house and its battery have taken of the panels' energy. */
  solarProduction: number;
}

/** The kWh that cycles under smart-grid control have saved: in all, and by day. */
export interface SmartGridStatistics {
  totalConsumption?: number;
  days?: readonly { date: string; consumption: number }[];
}

/** By the name of a step ("26/12", "Dec", "Winter"), the modes that ran in it. A single one may come without its list. */
export type ProgramShares = Record<string, ModeShare[] | ModeShare>;

/** How often a door of a refrigerator was opened on a day. */
export interface DoorOpeningRecord {
  date: string;
  /** Contains "Z1" for the refrigerator, "Z2" for the freezer or chiller. */
  doorKey: string;
  value: number;
}

/** What an automatic cycle saved: shares between 0 and 1. */
export interface CycleSavings {
  waterSaving: number;
  detergentSaving: number;
  timeSaving: number;
  energySaving: number;
}

/** A washing machine also tells how it has washed, and what. */
export interface SmartAiStatistics extends CycleSavings {
  effectiveness: number;
  extraCare: number;
  weight: number;
  /** Text keys. */
  texture: string;
  loadSize: string;
}
