export type GuidedFamily = 'IH' | 'OV' | 'MW' | 'SP';

/** The person's choices so far. */
export interface GuidedChoices {
  technique?: string;
  foodCategory?: string;
  subCategory?: string;
  cookingMode?: string;
  cookingLevel?: string;
  probe?: boolean;
  sensorInCoil?: boolean;
  coilType?: string;
  /** For a microwave: the weight in grams, and the core temperature at which the program ends. */
  weight?: number;
  probeTemperature?: number;
}

export interface GuidedCookingRequest extends GuidedChoices {
  applianceType: GuidedFamily;
  macAddress?: string;
  series?: string;
  coilSelection?: boolean;
}

export interface SuggestedCycle {
  prName?: string;
  temperature?: number;
  /** For a stand-alone probe: the core temperature at which the food is turned, before it reaches `temperature`. */
  firstTemperature?: number;
  preheating?: boolean;
  /** Minutes. */
  programTime?: number;
  noRange?: boolean;
  canProbeBeUsed?: boolean;
  /** Watts. */
  power?: number;
  /** For an oven with a probe: the core temperature at which the program ends. */
  probeTemperature?: number;
  suggestions?: { suggestionLevel?: string | number; suggestion?: string; suggestionAccessory?: string };

  /** For a hob the proposal is a complete command, and two text keys. */
  programName?: string;
  parameters?: Readonly<Record<string, string | number>>;
  ancillaryParameters?: Readonly<Record<string, string>>;
  suggestion?: string;
  info?: string;
}

/** The remaining options, and the proposal after the last choice. */
export interface GuidedCookingAnswer {
  cookingLevels?: readonly string[];
  probe?: readonly boolean[];
  sensorInCoil?: readonly boolean[];
  suggestedCycle?: SuggestedCycle;
}

export interface GuidedCookingEntry extends GuidedCookingAnswer {
  selectedOptions?: GuidedChoices;
}

export interface DefrostFood {
  /** The key of its text. */
  category: string;
  programName: string;
  /** The standing time after defrosting, in minutes. */
  standing?: number;
  /** The time for each weight in grams, the lightest first. */
  times: readonly { weight: number; seconds: number }[];
}

export interface DefrostTable {
  foods: readonly DefrostFood[];
}

export type GuidedCooking = { [Family in GuidedFamily]?: GuidedCookingEntry };
