import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import type { GuidedChoices } from '@/services/model/records/guidedCooking';

/** What has been said in a flow. The record keeps the choices; the rest travels with the routes. */
export interface Answers extends GuidedChoices {
  idProbe?: string;
  coil?: number;
}

export interface GuidedChoice {
  value: string | boolean;
  label: string;
  description?: string;
  /** The name of a picture's row. */
  picture?: string;
  icon?: AnyIcon;
  disabledReason?: string;
}

export const only = (answers: Answers, fields: readonly (keyof Answers)[]): Answers =>
  Object.fromEntries(fields.filter((field) => field in answers).map((field) => [field, answers[field]]));

/** One choice for each identifier that occurs, named by the key of this prefix. */
export const choicesOf = (prefix: string, identifiers: readonly string[]) =>
  [...new Set(identifiers)].map((id) => ({ value: id, label: translate(`${prefix}${id}`), picture: `GUIDED.${id}` }));

/** The same, with a line that explains it. */
export const explainedChoicesOf = (prefix: string, identifiers: readonly string[]) =>
  choicesOf(prefix, identifiers).map((choice) => ({
    ...choice,
    description: translate(`GUIDED.ABOUT.${choice.value}`),
  }));

/** An appliance whose programs aren't known rules nothing out. */
export const cookableWith = <Dish extends { program: string }>(
  dishes: readonly Dish[],
  programs: object | undefined,
) => {
  const known = Object.keys(programs ?? {});
  return dishes.filter(({ program }) => known.length === 0 || known.some((name) => name.startsWith(program)));
};

export const OVEN_WORDS = 'OV.TOLVI_PROBE.';
export const SPECIAL_WORDS = 'IH.SPECIAL_PROGRAMS.';
