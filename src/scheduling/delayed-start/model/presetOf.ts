import type { InverterPreset } from '@/services/model/records/scenarios';

export const presetOf = (presets: readonly InverterPreset[], macAddress: string) =>
  presets.find(({ command }) => command?.macAddress === macAddress);
