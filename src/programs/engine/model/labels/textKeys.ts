/**
 * Builds full translation keys from short names, one function for each section of the texts:
 * mainText('NO_DRY') gives "WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL_MAIN_OPTIONS.NO_DRY". The
 * results are keys and still have to be translated.
 */
export const mainText = (name: string) => `WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL_MAIN_OPTIONS.${name}`;
export const otherText = (name: string) => `WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL_OTHER_OPTIONS.${name}`;
export const valueText = (name: string) => `WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL_OPTIONS_VALUES_DESCRIPTION.${name}`;
/**
 * Appends a suffix too: 'WOOL' ends as "WOOL_TITLE".
 */
export const fabricText = (name: string) => `WASHING_CMD&CTRL.GUIDED_WASHING_SYMBOLS_FABRICS.${name}_TITLE`;
export const drynessText = (name: string) => `WASHING_CMD&CTRL.GUIDED_WASHING_SYMBOLS_DRYING.${name}_TITLE`;

export const ON_TEXT = otherText('ON');
export const OFF_TEXT = otherText('OFF');
export const NO_DRYING_TEXT = mainText('NO_DRY');
