export const LevelBarType = {
  /** Shows the value next to the name. */
  STANDARD: 'standard',
  /** Only shows the position of the value between the bounds. */
  COMPARISON: 'comparison',
} as const;

export type LevelBarType = (typeof LevelBarType)[keyof typeof LevelBarType];
