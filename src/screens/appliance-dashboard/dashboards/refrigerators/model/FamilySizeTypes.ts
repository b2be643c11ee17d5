/** The size of the household. A personal profile's temperatures depend on it. */
export const FamilySizeTypes = { SMALL: 'small', BIG: 'big' } as const;
export type FamilySizeTypes = (typeof FamilySizeTypes)[keyof typeof FamilySizeTypes];
