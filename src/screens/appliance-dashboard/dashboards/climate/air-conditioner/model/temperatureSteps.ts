import type { NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { TemperatureChange } from './acStates';

/** The next value on the unit's scale, also if the current one isn't on it. Undefined beyond the limits. */
export function steppedTemperature(now: number | undefined, change: TemperatureChange, range: Required<NumberRange>) {
  const { min, max, step } = range;
  const isUp = change === TemperatureChange.PLUS;
  if (now === undefined || (isUp ? now >= max : now <= min)) return undefined;
  const place = (now - min) / step;
  return Math.min(max, Math.max(min, min + step * (isUp ? Math.floor(place) + 1 : Math.ceil(place) - 1)));
}

export const isManualDefrostOn = (command: Pick<CommandPayload, 'parameters'> | undefined) =>
  command?.parameters?.manualDefrostingStatus === '1';
