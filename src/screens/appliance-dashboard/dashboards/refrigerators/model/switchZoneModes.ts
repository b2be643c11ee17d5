/** Each mode of a switch zone is one set temperature. A pantrovo knows them by their place in this list, from 1. */
const modes = [
  ['5', 'FRUIT_AND_VEG'],
  ['-5', 'SOFT_FROZEN'],
  ['-3', 'SEA_FOOD'],
  ['0', 'KEEP_FRESH'],
  ['2', 'COLD_DRINKS'],
  ['4', 'TEA'],
] as const;

export const getSwitchZoneMode = (value: unknown) =>
  modes.find(([celsius]) => celsius === value)?.[1] ?? 'NO_MODE_SELECTED';

/** What a pantrovo's fourth room is told beside its temperature: the mode that this stands for, or "0". */
export const getPantrovoZ4Mode = (value: string | number): Record<string, string> => ({
  modeZ4: String(modes.findIndex(([celsius]) => celsius === String(value)) + 1),
});
