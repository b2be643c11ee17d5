const withLevels = new Set(['BEEF_FILLET', 'ENTRECOTE', 'LAMB_CUTLET', 'PORK_FILLET', 'PORK_RIBS']);

/** Whether the doneness can be selected for this food. */
export const hasCookingLevel = (subCategory?: string | null) => withLevels.has(subCategory?.replace(' ', '') ?? '');
