import { numberOf } from '@/app/core/units';
import type { ParameterDefinition } from './ApplianceCommands';
import { isSameValue } from './isSameValue';
import { nearestIn, offerOf } from './offers';

/** Lists of amounts, in which a neighbouring value comes close. The values of all other lists are codes. */
const AMOUNT = /(temp(Sel\w*)?|time|spinSpeed|humiditySel|powerSel|weight|duration)$/i;

/** A range's value next to the amount. Its steps are for controls: converted temperatures and delays lie between. */
function within({ minimumValue, maximumValue }: ParameterDefinition, amount: number) {
  const [min = -Infinity, max = Infinity] = [minimumValue, maximumValue].map(numberOf);
  return Math.min(Math.max(amount, min), max);
}

/** A value as the definition has it: "24.00" may be listed as 24. Undefined if it isn't offered. */
export function offeredValue(definition: ParameterDefinition, value: string | number | undefined) {
  if (value === undefined) return undefined;
  const { typology, enumValues, fixedValue = '' } = definition;
  if (typology === 'fixed' && fixedValue !== '') return isSameValue(fixedValue, value) ? fixedValue : undefined;
  if (typology === 'enum' && enumValues) return enumValues.find((listed) => isSameValue(listed, value));
  const amount = numberOf(value);
  return typology !== 'range' || (amount !== undefined && within(definition, amount) === amount) ? value : undefined;
}

/**
 * What a program takes for a chosen value: the nearest amount that it offers, undefined if there's none. Texts and 0,
 * which switches off, are sent as they are, and no amount becomes 0.
 */
export function takenValue(name: string, definition: ParameterDefinition, wanted: string | number) {
  const amount = numberOf(wanted);
  const offered = amount ? offeredValue(definition, wanted) : wanted;
  if (!amount || offered !== undefined) return offered;
  if (definition.typology === 'range') return within(definition, amount) || undefined;
  return AMOUNT.test(name) ? nearestIn(offerOf(definition).filter(Boolean), amount) : undefined;
}
