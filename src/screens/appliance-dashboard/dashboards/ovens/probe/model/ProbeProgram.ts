export const COOKING_TYPE = {
  MANUAL_COOKING: 'manualCooking',
  GUIDED_COOKING: 'guidedCooking',
  RECIPE_COOKING: 'recipeCooking',
} as const;

export interface Sample {
  /** In seconds since 1970, as are all times of a cooking. */
  time?: number;
  temp: number;
  isTargetTemp?: boolean;
  isPeakTemp?: boolean;
  isEndTemp?: boolean;
}

/** The answers of a guided cooking. */
export interface GuidedDish {
  category: string;
  cookingMode: string;
  food?: string;
  /** How well done it has to be. */
  cookingLevel?: string;
}

/** The targets of a cooking. */
export interface ProbePlan {
  type: (typeof COOKING_TYPE)[keyof typeof COOKING_TYPE];
  targetTemperature: number;
  /** An intermediate target, at which the food has to be turned or seared. */
  firstTargetTemperature?: number;
  guidedCookingSelected?: GuidedDish & { targets: number[] };
}

/** A running or finished cooking. It's only stored on the phone. After its end it's used as the report. */
export interface ProbeProgram extends ProbePlan {
  startTemp?: number;
  stepsCooking: Sample[];
  startTimeStamp: number;
  endTimerValue?: number;
  isFavorite?: boolean;
}

/** Alerts that haven't been triggered yet. */
export interface AlertFlags {
  firstTargetAlert: boolean;
  /** Triggered five degrees below the target. */
  tempIncreasedAlert: boolean;
  finalTargetAlert: boolean;
  overcookingAlert: boolean;
}

export const ALL_ARMED: AlertFlags = {
  firstTargetAlert: true,
  tempIncreasedAlert: true,
  finalTargetAlert: true,
  overcookingAlert: true,
};

/** The alerts during cooking. */
export type CookingAlert = 'firstTarget' | 'tempIncreased' | 'finalTarget' | 'overcooking';
