/** The options for describing a stain: four lists with the last part of text keys. */
export interface StainChoices {
  stainTypology: readonly string[];
  fabricTypology: readonly string[];
  garmentColour: readonly string[];
  preTreatment: readonly string[];
}

/** One value of each list. `preTreatment` is what the person has already done. */
export interface StainQuery {
  stain: string;
  fabric: string;
  colour: string;
  preTreatment: string;
}

/** How to remove the stain. */
export interface StainAdvice {
  /** Degrees Celsius. */
  temperature: number;
  /** A complete text key; the other members are last parts. */
  program: string;
  detergent: string;
  /** What to do before the wash. */
  preTreatment: string;
  additive?: string;
}
