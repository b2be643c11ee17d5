export type GuidedFamily = 'IH' | 'OV' | 'MW' | 'SP';

/** What a person has chosen on the way to a proposal. */
export interface GuidedChoices {
  technique?: string;
  foodCategory?: string;
  subCategory?: string;
  cookingMode?: string;
  cookingLevel?: string;
  probe?: boolean;
  sensorInCoil?: boolean;
  coilType?: string;
  /** Of a microwave: grams, and the temperature inside at which its probe ends the cooking. */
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
  /** Of a stand-alone probe: the core temperature at which the food is turned, on its way to `temperature`. */
  firstTemperature?: number;
  preheating?: boolean;
  /** Minutes. */
  programTime?: number;
  noRange?: boolean;
  canProbeBeUsed?: boolean;
  /** Watts. */
  power?: number;
  /** Of an oven with a probe: the temperature inside at which it ends, and the minutes that it may take. */
  probeTemperature?: number;
  probeTime?: number;
  suggestions?: { suggestionLevel?: string | number; suggestion?: string; suggestionAccessory?: string };

  /** A hob is proposed a whole command, and the keys of two texts. */
  programName?: string;
  parameters?: Readonly<Record<string, string | number>>;
  ancillaryParameters?: Readonly<Record<string, string>>;
  suggestion?: string;
  info?: string;
}

/** What is left to choose from, and the proposal once all is chosen. */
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
  /** Minutes for which it stands afterwards. */
  standing?: number;
  /** By grams, the lightest first. */
  times: readonly { weight: number; seconds: number }[];
}

export interface DefrostTable {
  foods: readonly DefrostFood[];
}

export type GuidedCooking = { [Family in GuidedFamily]?: GuidedCookingEntry };
