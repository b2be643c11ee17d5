import { DRY_KEYS, highestOf, type Program } from '../definitions';
import type { Values } from '../ProgramCommand';
import { HYGIENIC_KEYS } from '../rules/changeRules';
import { isOn, OFF, ON } from '../values';

/** Whether hygienic drying is on although level or heat is below the maximum that it needs. */
export const defeatsHygiene = ({ parameters }: Program, values: Values) =>
  values.sterilizationStatus === ON &&
  HYGIENIC_KEYS.some((key) => key in values && values[key] !== highestOf(parameters[key]));

/** Setting the option again triggers its rule, which sets level and heat to their maximum. */
export const keepingHygiene = { sterilizationStatus: ON };

/**
 * The order matters: switching the option off resets level and heat, so the chosen values are set again after it. Steam
 * ends the drying, which is therefore set later where a program has both. A level ends easy ironing, which is set last.
 */
export function givingUpHygiene(values: Values = {}): Record<string, string> {
  const shown = ['tempLevel', 'steamLevel', ...DRY_KEYS, 'bestIroning'].flatMap((key) =>
    isOn(values[key]) ? [[key, values[key]]] : [],
  );
  return { sterilizationStatus: OFF, ...Object.fromEntries(shown) };
}
