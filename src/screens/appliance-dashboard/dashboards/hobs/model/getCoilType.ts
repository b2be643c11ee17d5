/**
 * Turns two kinds of raw text into a fixed set of results, a sensor algorithm's id into a title
 * key and a zone's type into a coil type, each with a default in place of an error.
 */
export const SensorAlgoIdFunction = { BOILING: '1', PAN_FRYING: '2', GRILLING: '3', DEEP_FRYING: '4' } as const;

const titles: Readonly<Record<string, string | undefined>> = {
  [SensorAlgoIdFunction.DEEP_FRYING]: 'PROGRAMS.IH.IOT_STANDARD_DEEP_FRYING',
  [SensorAlgoIdFunction.BOILING]: 'PROGRAMS.IH.IOT_STANDARD_BOILING',
  [SensorAlgoIdFunction.GRILLING]: 'PROGRAMS.IH.IOT_STANDARD_GRILLING',
};

/**
 * '2' has no entry in `titles`: it gets its pan frying title from this default, as an unknown id
 * or undefined does.
 */
export const getCardProgramTitleBasedOnSensorAlgoId = (sensorAlgoId: string | undefined) =>
  titles[sensorAlgoId ?? ''] ?? 'PROGRAMS.IH.IOT_STANDARD_PAN_FRYING';

const COIL_TYPES = ['coil', 'minicoil', 'maxicoil', 'flex'] as const;
export type CoilType = (typeof COIL_TYPES)[number];

/** Takes an entry of the model's "zoneConfig". Unknown types are treated as a plain coil. */
export const getCoilType = (text: string): CoilType => COIL_TYPES.find((type) => type === text.toLowerCase()) ?? 'coil';
