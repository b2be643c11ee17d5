/** Two days as "YYYY-MM-DD". */
export interface DayRange {
  from: string;
  to: string;
}

/** An appliance and a range of days in the phone's time zone. `timezoneOffset` is UTC minus local time, in minutes. */
export type PeriodRequest = { macAddress: string; from: string; to: string; timezoneOffset?: number };

/** The length of time that each record of a response covers. */
export type Step = 'hour' | 'day' | 'week' | 'month' | 'season' | 'year';

export type ClimateRequest = PeriodRequest & { filter: string; step: Step };
export type InverterRequest = PeriodRequest & { aggregation: Step };

export type ProgramsRequest = {
  macAddress: string;
  applianceType?: string;
  /** Only for a laundry centre. */
  unit?: string;
  /** Only counts programs that were delayed to cheap hours. */
  ecoDelayStart?: boolean;
};

/** How long the last cycle of a dryer took. */
export interface DryerLoad {
  programName?: string;
  /** The expected and the actual duration, in minutes. */
  currentDefault?: number;
  currentActual?: number;
  /** The same as text: "1h35m". */
  hoursDefault?: string;
  hoursActual?: string;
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
  /** `waterSaving` is in per cent of the water that washing by hand needs. */
  lastCycle?: DryerLoad & { waterSaving?: number | string; activityStarted?: string; activityEnded?: string };
}

/** The temperatures of the last washes, the oldest first. */
export type TemperatureTrend = readonly { date: string; temperature: number }[];

export interface ProgramUse {
  counter: number;
  /** Text keys. All except `programName` are only set for recipes. */
  programName: string;
  title?: string;
  course?: string;
  mainIngredient?: string;
  date: string;
}

/** The programs that were started on each day. */
export type ProgramUses = Readonly<Record<string, readonly ProgramUse[]>>;

/** A mode of an air conditioner, and its share of the running time in a step. */
export interface ModeShare {
  programName: string;
  percentage?: number;
  date?: string | number;
  week?: number;
}

/** `date` has the same format as the keys of `ProgramShares`. A step without running may have no values. */
export type ClimateReadings = readonly { date: string; kWh?: number | null; roomTemperature?: number | null }[];

/** A change of a water heater's mode. */
export interface ModeChange {
  timestamp: string;
  value: string;
}

/** The energy of a solar installation in one step, in kWh. */
export interface InverterRecord {
  date: string;
  pvTotalEnergy: number;
  gridTotalEnergyOut: number;
  gridTotalEnergyIn: number;
  batteryTotalChargedEnergy: number;
  batteryTotalDischargedEnergy: number;
  /** The part of the solar energy that the house and its battery have used. */
  solarProduction: number;
}

/** The energy in kWh that smart-grid control has saved: the total, and by day. */
export interface SmartGridStatistics {
  totalConsumption?: number;
  days?: readonly { date: string; consumption: number }[];
}

/** The modes that ran in each step ("26/12", "Dec", "Winter"). A single mode may come without an array. */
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

/** The savings, and further data that only washing machines return. */
export interface SmartAiStatistics extends CycleSavings {
  effectiveness: number;
  extraCare: number;
  weight: number;
  /** Text keys. */
  texture: string;
  loadSize: string;
}
