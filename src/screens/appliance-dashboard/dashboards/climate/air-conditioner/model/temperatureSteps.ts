import { numbersOf, type NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { TemperatureChange } from './acStates';

/** The next value on the unit's scale, also if the current one isn't on it. Undefined beyond the limits. */
export function steppedTemperature(now: number | undefined, change: TemperatureChange, range: NumberRange) {
  if (now === undefined) return undefined;
  const numbers = numbersOf(range);
  return change === TemperatureChange.PLUS
    ? numbers.find((value) => value > now)
    : numbers.findLast((value) => value < now);
}

export const isManualDefrostOn = (command: Pick<CommandPayload, 'parameters'> | undefined) =>
  command?.parameters?.manualDefrostingStatus === '1';
