/*
 * Holds the text keys of values that are said in words, and the minutes behind coded drying times.
 * Plain records are keyed by value alone; `byOption` flattens them to keys with the option's name,
 * so that tables of several options can be spread into one map without clashing.
 */
import { drynessText, fabricText, mainText, NO_DRYING_TEXT, OFF_TEXT, valueText } from './textKeys';

/**
 * The undefined makes callers deal with a value that has no name.
 */
export type Labels = Readonly<Record<string, string | undefined>>;

/** Prefixes the keys with the option's name: "dryLevel-3". */
export const byOption = <Entry>(id: string, entries: Readonly<Record<string, Entry>>): Record<string, Entry> =>
  Object.fromEntries(Object.entries(entries).map(([value, entry]) => [`${id}-${value}`, entry]));

const dryLevels = {
  0: NO_DRYING_TEXT,
  1: valueText('IRON_DRY'),
  2: drynessText('NO_DRY_IRON'),
  3: drynessText('CUPBOARD_DRY'),
  4: drynessText('EXTRA_DRY'),
};

/**
 * Keeps 0 to 4 and adds 11 to 15. Both 4 and 11 read as extra dry, like 15.
 */
export const dryerLevels = {
  ...dryLevels,
  11: drynessText('EXTRA_DRY'),
  12: valueText('READY_TO_IRON'),
  13: drynessText('CUPBOARD_DRY'),
  14: drynessText('READY_TO_WEAR'),
  15: drynessText('EXTRA_DRY'),
};

export const extendedLabels4k1_4k7: Labels = byOption('dryLevel', dryLevels);
export const extendedLabelsTD: Labels = byOption('dryLevel', dryerLevels);
/**
 * Holds 12 to 15 only; `nameOfValue` takes other levels, such as 11, from the usual names. Against
 * those, 13 and 14 are swapped: 13 is ready to wear here.
 */
export const extendedLabelsTDkw63: Labels = byOption('dryLevel', {
  12: 'WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL.READY_TO_IRON',
  13: drynessText('READY_TO_WEAR'),
  14: 'WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL.CUPBOARD_TITLE',
  15: drynessText('EXTRA_DRY'),
});

/**
 * 'H3' maps to the main option text "KW63_STEAM_H3".
 */
export const eStrovaLevelValueMapping = Object.fromEntries(
  ['H1', 'H2', 'H3', 'H4', 'H5', 'H6'].map((level) => [level, mainText(`KW63_STEAM_${level}`)]),
);

/**
 * Exported without prefix, because refreshing reuses the entries under other numbers: its 1 is the
 * 2 of this table.
 */
export const tempLevels = {
  1: valueText('TEMPERATURE_LEVEL_MINIMUM'),
  2: valueText('TEMPERATURE_LEVEL_LOW'),
  3: valueText('TEMPERATURE_LEVEL_MEDIUM'),
  4: valueText('TEMPERATURE_LEVEL_HIGH'),
};
export const tempLevelTDValueMapping: Labels = byOption('tempLevel', tempLevels);
/** Refreshing knows three levels. */
export const tempLevelKW63RefreshProValueMapping: Labels = byOption('tempLevel', {
  1: tempLevels[2],
  2: tempLevels[3],
  3: tempLevels[4],
  4: tempLevels[4],
});

export const dirtyLevels = { 1: valueText('LITTLE'), 2: valueText('NORMAL'), 3: valueText('VERY') };

/**
 * Levels 1 to 3 are named after fabrics, so 2 reads "Delicates".
 */
export const steamLevels = {
  0: valueText('NO_STEAM'),
  1: fabricText('COTTON'),
  2: fabricText('DELICATE'),
  3: fabricText('SYNTHETIC'),
};

export const windSpeedLevels = {
  0: 'WASHING_CMD_CTRL.PROGRAM_CYCLE_DETAIL_OPTIONS_VALUES_DESCRIPTION.WIND_SPEED_LEVEL_OFF',
  1: valueText('WIND_SPEED_LEVEL_MINIMUM'),
  2: valueText('WIND_SPEED_LEVEL_LOW'),
  3: valueText('WIND_SPEED_LEVEL_MEDIUM'),
  4: valueText('WIND_SPEED_LEVEL_HIGH'),
  5: valueText('WIND_SPEED_LEVEL_HIGHEST'),
};

/**
 * Also names the values of halfLoadPro. The codes have a gap: 3 to 5 have no entry and so no name.
 */
export const diverterLevels = {
  0: OFF_TEXT,
  1: valueText('DIVERTER_UPPER'),
  2: valueText('DIVERTER_LOWER'),
  6: valueText('DIVERTER_BOTH'),
};

export const soakLevels = { 0: OFF_TEXT, 1: valueText('PREWASH'), 2: valueText('SOAK') };

/**
 * The keys are in capitals, so a code has to be put in upper case before the lookup, as
 * `mapTextureValues` does.
 */
export const textureLabels: Labels = Object.fromEntries(
  ['COTTON', 'SYNTHETIC', 'DELICATE', 'WOOL', 'MIXED'].map((code) => [code, fabricText(code)]),
);

/** Minutes by code: older appliances number the drying times from the longest to the shortest. */
export const dryTimeValueMapping: Readonly<Record<string, number | undefined>> = { 1: 120, 2: 90, 3: 60, 4: 30 };
