/** The size of the household, which picks a personal profile's temperatures. */
export const FamilySizeTypes = { SMALL: 'small', BIG: 'big' } as const;
export type FamilySizeTypes = (typeof FamilySizeTypes)[keyof typeof FamilySizeTypes];
