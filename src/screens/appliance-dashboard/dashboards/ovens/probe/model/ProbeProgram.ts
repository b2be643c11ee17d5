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

/** What a cooking is to reach. */
export interface ProbePlan {
  type: (typeof COOKING_TYPE)[keyof typeof COOKING_TYPE];
  targetTemperature: number;
  /** On the way there, where the food is turned or seared. */
  firstTargetTemperature?: number;
  guidedCookingSelected?: { category: string; cookingMode: string; targets: number[] };
}

/** A cooking. It exists only on the phone, and once it has ended it's its own report. */
export interface ProbeProgram extends ProbePlan {
  startTemp?: number;
  stepsCooking: Sample[];
  startTimeStamp: number;
  endTimerValue?: number;
  isFavorite?: boolean;
}

/** Which alerts of a cooking are still to come. */
export interface AlertFlags {
  firstTargetAlert: boolean;
  /** Five degrees before the goal. */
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

/** What a cooking calls the cook for. */
export type CookingAlert = 'firstTarget' | 'tempIncreased' | 'finalTarget' | 'overcooking';

export const USUAL_GOAL = 60;
