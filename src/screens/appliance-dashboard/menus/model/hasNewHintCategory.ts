/**
 * True as soon as one category is marked new or has new items; a missing list counts as none.
 */
export const hasNewHintCategory = (categories?: readonly { isNew?: boolean; hasNewItems?: boolean }[] | null) =>
  categories?.some(({ isNew, hasNewItems }) => isNew || hasNewItems) ?? false;
