const statesOf = (kind: string, categories: readonly string[]) =>
  categories.map((category) => ({
    category,
    /** Whether it's open. */
    key: false,
    /** A text key, so that it follows the language. */
    label: `AC.SMART_CHECK_UP_ERROR.${kind}.${category}.CATEGORY_TITLE`,
  }));

/** Room units. */
export const initialRacAccordionState = statesOf('RAC', [
  'COMPONENTS',
  'TENSION',
  'SENSOR',
  'INDOOR',
  'OUTDOOR',
  'PROTECTION_GENERAL',
]);

/** Cassette units. */
export const initialCacAccordionState = statesOf('CAC', [
  'PIPE',
  'INDOOR',
  'OUTDOOR',
  'GENERAL',
  'ALARM',
  'PROTECTION',
]);

export const accordionStateOf = (installationType: string | undefined) =>
  installationType?.toUpperCase() === 'CAC' ? initialCacAccordionState : initialRacAccordionState;
