/**
 * The kinds of progress bar, as values and as a type.
 */
export const EnumProgressBarVariant = { COLORED: 'COLORED', LOADING: 'LOADING' } as const;

export type EnumProgressBarVariant = keyof typeof EnumProgressBarVariant;
