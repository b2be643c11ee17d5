import { numbersOf, type NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import { numberOf } from '@/app/core/units';
import type { ParameterDefinition } from './ApplianceCommands';

/** The selectable numbers, in ascending order. */
export type Offer = readonly number[];

/** All numbers that a parameter allows; empty if it has no definition. */
export function offerOf(definition: ParameterDefinition = {}): Offer {
  const [min, max] = [definition.minimumValue, definition.maximumValue].map(numberOf);
  if (definition.typology === 'range' && min !== undefined && max !== undefined)
    return numbersOf({ min, max, step: numberOf(definition.incrementValue) || 1 });
  const listed = definition.typology === 'enum' ? (definition.enumValues ?? []) : [definition.fixedValue];
  return listed.flatMap((value) => numberOf(value) ?? []).sort((one, other) => one - other);
}

/** A cap of 0 means no limit. */
export const upTo = (offer: Offer, cap = 0) => (cap > 0 ? offer.filter((value) => value <= cap) : offer);

/** If two are equally near, the lower one. Undefined for an empty offer. */
export const nearestIn = (offer: Offer, wanted: number): number | undefined =>
  offer.length > 0
    ? offer.reduce((best, other) => (Math.abs(other - wanted) < Math.abs(best - wanted) ? other : best))
    : undefined;

/** The numbers for a wheel or a slider: those of the definition, or the usual ones where it says nothing. */
export function rangeOf({ min, max, step = 1 }: NumberRange, definition: ParameterDefinition = {}) {
  const values = definition.typology === 'range' ? [] : offerOf(definition);
  const [first, second = first] = values;
  if (first !== undefined && second !== undefined)
    return { min: first, max: values.at(-1) ?? first, step: second - first || step, values };
  return {
    min: numberOf(definition.minimumValue) ?? min,
    max: numberOf(definition.maximumValue) ?? max,
    step: numberOf(definition.incrementValue) || step,
  };
}
