/**
 * The possible states of a progress bar as constants, and a type of the same name that is the
 * union of their values.
 */
export const ProgressBarState = {
  DEFAULT: 'default',
  STANDBY: 'standby',
  SCHEDULED: 'scheduled',
  ERROR: 'error',
  IN_PROGRESS_DETERMINATE: 'inProgressDeterminate',
  IN_PROGRESS_INDETERMINATE: 'inProgressIndeterminate',
} as const;

/**
 * Derived from the values above, so a new constant extends the union by itself.
 */
export type ProgressBarState = (typeof ProgressBarState)[keyof typeof ProgressBarState];
