/**
 * Offers DATE as a constant and as a type.
 */
export const SpinnerVariant = { DATE: 'DATE' } as const;

export type SpinnerVariant = keyof typeof SpinnerVariant;
