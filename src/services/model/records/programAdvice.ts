/** A program that the cloud recommends. The other members override the program's defaults. */
export interface ProgramAdvice {
  prName?: string;
  temp?: number;
  spinSpeed?: number;
  dirtyLevel?: number;
  /** 0 means no drying. */
  dryLevel?: number;
  /** A dryer's heat at most, from 1 to 4. */
  tempLevel?: number;
  /** The program's number for a dishwasher. */
  functionalId?: number;
  /** Minutes. */
  duration?: number;
  halfLoad?: number;
  extraDry?: number;
  /** The last part of the text key of an additional tip. */
  tip?: string;
}

export interface PhotoAdvice extends ProgramAdvice {
  /** The last part of the text key of what the photo shows. */
  seen?: string;
  /** For an automatic program of a dishwasher, which measures how dirty the water is: the minimum and the maximum. */
  tempRange?: readonly [number, number];
  durationRange?: readonly [number, number];
}

/** Recommended programs by care symbol. There is none for a symbol that forbids the machine. */
export type CareRules = Readonly<Record<string, ProgramAdvice | undefined>>;
