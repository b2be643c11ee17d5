import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import type { GuidedChoices } from '@/services/model/records/guidedCooking';

/** All answers in a flow. The `GuidedChoices` are stored in the record; the others are passed as route parameters. */
export interface Answers extends GuidedChoices {
  idProbe?: string;
  coil?: number;
}

export interface GuidedChoice {
  value: string | boolean;
  label: string;
  description?: string;
  /** The key in the table of pictures. */
  picture?: string;
  icon?: AnyIcon;
  disabledReason?: string;
}

export const only = (answers: Answers, fields: readonly (keyof Answers)[]): Answers =>
  Object.fromEntries(fields.filter((field) => field in answers).map((field) => [field, answers[field]]));

/** One choice for each distinct identifier. Its label is the text key `prefix` + identifier. */
export const choicesOf = (prefix: string, identifiers: readonly string[]) =>
  [...new Set(identifiers)].map((id) => ({ value: id, label: translate(`${prefix}${id}`), picture: `GUIDED.${id}` }));

/** The same, with a description. */
export const explainedChoicesOf = (prefix: string, identifiers: readonly string[]) =>
  choicesOf(prefix, identifiers).map((choice) => ({
    ...choice,
    description: translate(`GUIDED.ABOUT.${choice.value}`),
  }));

/** The dishes whose program the appliance has. All of them, if it has none by these names: the service knows its own. */
export function cookableWith<Dish extends { program: string }>(dishes: readonly Dish[], programs: object = {}) {
  const known = Object.keys(programs);
  const cookable = dishes.filter(({ program }) => known.some((name) => name.startsWith(program)));
  return cookable.length > 0 ? cookable : dishes;
}

export const OVEN_WORDS = 'OV.TOLVI_PROBE.';
export const SPECIAL_WORDS = 'IH.SPECIAL_PROGRAMS.';
