import { DRY_KEYS, highestOf, type Program } from '../definitions';
import type { Values } from '../ProgramCommand';
import { HYGIENIC_KEYS } from '../rules/changeRules';
import { isOn, OFF, ON } from '../values';

/** Whether hygienic drying is on with less than the highest level or heat. */
export const defeatsHygiene = ({ parameters }: Program, values: Values) =>
  values.sterilizationStatus === ON &&
  HYGIENIC_KEYS.some((key) => key in values && values[key] !== highestOf(parameters[key]));

/** The option's own rule puts level and heat back to their highest. */
export const keepingHygiene = { sterilizationStatus: ON };

/** In this order: switching it off puts level and heat back as they were at first, and what is shown is to outlive that. */
export function givingUpHygiene(values: Values = {}): Record<string, string> {
  const shown = ['tempLevel', ...DRY_KEYS].flatMap((key) => (isOn(values[key]) ? [[key, values[key]]] : []));
  return { sterilizationStatus: OFF, ...Object.fromEntries(shown) };
}
