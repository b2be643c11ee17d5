import { numbersOf, type NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { rangeOf } from '@/appliances/model/offers';
import { mainParameters } from './acParameters';
import { TemperatureChange } from './acStates';

/** The next value on the unit's scale, also if the current one isn't on it. Undefined beyond the limits. */
export function steppedTemperature(now: number | undefined, change: TemperatureChange, range: NumberRange) {
  if (now === undefined) return undefined;
  const numbers = numbersOf(range);
  return change === TemperatureChange.PLUS
    ? numbers.find((value) => value > now)
    : numbers.findLast((value) => value < now);
}

/** The steps from a target temperature, and why there's none: the unit's limits. */
export function stepsFrom(value: string | undefined, definition: ParameterDefinition | undefined) {
  const range = rangeOf(mainParameters.TEMPERATURE.picker.range, definition);
  const next = (change: TemperatureChange) => steppedTemperature(numberOf(value), change, range);
  const limitTo = (change: TemperatureChange) =>
    next(change) === undefined
      ? translate('AC.DASHBOARD.TEMPERATURE_LIMITS', { min: range.min, max: range.max })
      : undefined;
  return { next, limitTo };
}

export const isManualDefrostOn = (command: Pick<CommandPayload, 'parameters'> | undefined) =>
  command?.parameters?.manualDefrostingStatus === '1';
