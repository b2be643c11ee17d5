/** A program that the cloud proposes, with the values that differ from its own. */
export interface ProgramAdvice {
  prName?: string;
  temp?: number;
  spinSpeed?: number;
  dirtyLevel?: number;
  /** 0 is no drying. */
  dryLevel?: number;
  /** The number by which a dishwasher knows the program. */
  functionalId?: number;
  /** Minutes. */
  duration?: number;
  halfLoad?: number;
  extraDry?: number;
  /** Names a sentence that goes with it. */
  tip?: string;
}

export interface PhotoAdvice extends ProgramAdvice {
  /** Names what the photo shows. */
  seen?: string;
  /** Of a dishwasher that decides by how cloudy the water gets: the least and the most. */
  tempRange?: readonly [number, number];
  durationRange?: readonly [number, number];
}

/** By care symbol. One that isn't there has no program: the garment stays out of the machine. */
export type CareRules = Readonly<Record<string, ProgramAdvice | undefined>>;
