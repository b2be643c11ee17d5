/** What a stain can be described with: four lists of text keys. */
export interface StainChoices {
  stainTypology: readonly string[];
  fabricTypology: readonly string[];
  garmentColour: readonly string[];
  preTreatment: readonly string[];
}

/** How to get it out. */
export interface StainAdvice {
  temperature: string;
  program: string;
  detergent: string;
  preTreatment: string;
  additive?: string;
}
