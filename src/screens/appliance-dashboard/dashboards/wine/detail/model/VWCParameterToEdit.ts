/** The values of a wine that have a page of their own. */
export const VWCParameterToEdit = {
  PRICE: 'PRICE',
  VINTAGE: 'VINTAGE',
  COMMENT: 'COMMENT',
  POSITION: 'POSITION',
} as const;
export type VWCParameterToEdit = keyof typeof VWCParameterToEdit;
