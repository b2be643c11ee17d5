/** What a stain can be described with: four lists of the last words of text keys. */
export interface StainChoices {
  stainTypology: readonly string[];
  fabricTypology: readonly string[];
  garmentColour: readonly string[];
  preTreatment: readonly string[];
}

/** One choice from each list. `preTreatment` is what has been done to the stain so far. */
export interface StainQuery {
  stain: string;
  fabric: string;
  colour: string;
  preTreatment: string;
}

/** How to get it out. */
export interface StainAdvice {
  /** Degrees Celsius. */
  temperature: number;
  /** A whole text key; the others are last words. */
  program: string;
  detergent: string;
  /** What to do before the wash. */
  preTreatment: string;
  additive?: string;
}
