import { numbersOf } from '@/_shared/blocks/option-drawer/model/numberRange';
import { numberOf } from '@/app/core/units';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';

/** The numbers that a person can choose from, the lowest first. */
export type Offer = readonly number[];

/** Every number that a parameter takes; none where it isn't defined. */
export function offerOf(definition: ParameterDefinition = {}): Offer {
  const [min, max] = [definition.minimumValue, definition.maximumValue].map(numberOf);
  if (definition.typology === 'range' && min !== undefined && max !== undefined)
    return numbersOf({ min, max, step: numberOf(definition.incrementValue) || 1 });
  const listed = definition.typology === 'enum' ? (definition.enumValues ?? []) : [definition.fixedValue];
  return listed.flatMap((value) => numberOf(value) ?? []).sort((one, other) => one - other);
}

/** A cap of 0 is none. */
export const upTo = (offer: Offer, cap = 0) => (cap > 0 ? offer.filter((value) => value <= cap) : offer);

/** Of two that are as near, the lower one. Nothing of an empty offer. */
export const nearestIn = (offer: Offer, wanted: number): number | undefined =>
  offer.length > 0
    ? offer.reduce((best, other) => (Math.abs(other - wanted) < Math.abs(best - wanted) ? other : best))
    : undefined;
