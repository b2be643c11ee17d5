/** The values of a wine that are edited on a separate page. */
export const VWCParameterToEdit = {
  PRICE: 'PRICE',
  VINTAGE: 'VINTAGE',
  COMMENT: 'COMMENT',
  POSITION: 'POSITION',
} as const;
export type VWCParameterToEdit = keyof typeof VWCParameterToEdit;
