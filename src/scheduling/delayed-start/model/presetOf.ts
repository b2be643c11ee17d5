import { dateOf } from '@/app/core/dates';
import type { InverterPreset } from '@/services/model/records/scenarios';
import { homeClock } from '../../model/homeClock';

export const presetOf = (presets: readonly InverterPreset[], macAddress: string) =>
  presets.find(({ command }) => command?.macAddress === macAddress);

/** The scenario that is still going to start this appliance, by the scenario's own clock. */
export function presetAhead(presets: readonly InverterPreset[], macAddress: string, now: Date) {
  const preset = presetOf(presets, macAddress);
  const { date, end } = preset?.timeSlot ?? {};
  const isAhead =
    preset?.isActive && date && end && homeClock(preset.timezoneOffset, now).read(now) < dateOf(`${date}T${end}`);
  return isAhead ? preset : undefined;
}
