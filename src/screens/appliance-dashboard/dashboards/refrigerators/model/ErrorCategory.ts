/** How grave an appliance's current fault is. */
export const ErrorCategory = { ERROR: 'error', WARNING: 'warning', NONE: 'none' } as const;
export type ErrorCategory = (typeof ErrorCategory)[keyof typeof ErrorCategory];
