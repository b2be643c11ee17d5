export const LevelBarType = {
  /** Writes the value beside the name. */
  STANDARD: 'standard',
  /** Shows only where the value lies between the bounds. */
  COMPARISON: 'comparison',
} as const;

export type LevelBarType = (typeof LevelBarType)[keyof typeof LevelBarType];
