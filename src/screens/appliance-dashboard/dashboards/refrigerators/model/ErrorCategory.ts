/** The severity of an appliance's current fault. */
export const ErrorCategory = { ERROR: 'error', WARNING: 'warning', NONE: 'none' } as const;
export type ErrorCategory = (typeof ErrorCategory)[keyof typeof ErrorCategory];
