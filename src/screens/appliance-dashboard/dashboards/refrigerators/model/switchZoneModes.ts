/**
 * The modes of a switch zone, each with its temperature. For a pantrovo a mode's value is its index in this list,
 * starting at 1.
 */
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

/** A pantrovo's fourth room also needs the mode for its temperature, or "0" if there is none. */
export const getPantrovoZ4Mode = (value: string | number): Record<string, string> => ({
  modeZ4: String(modes.findIndex(([celsius]) => celsius === String(value)) + 1),
});
