import { numbersOf } from '@/_shared/blocks/option-drawer/model/numberRange';
import { numberOf } from '@/app/core/units';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';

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
