const withLevels = new Set(['BEEF_FILLET', 'ENTRECOTE', 'LAMB_CUTLET', 'PORK_FILLET', 'PORK_RIBS']);

/** Whether one chooses how well this food is done. */
export const hasCookingLevel = (subCategory?: string | null) => withLevels.has(subCategory?.replace(' ', '') ?? '');
