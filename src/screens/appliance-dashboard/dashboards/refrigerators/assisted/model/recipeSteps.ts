import { numberOf } from '@/app/core/units';
import type { RecipeStep } from '@/services/model/records/Recipe';
import { isOnHoliday, type RefrigeratorStatus } from '../../model/RefrigeratorStatus';
import { takesTemperature } from '../../model/zoneTemperatures';

type Temperatures = Pick<RecipeStep, 'temp_freezer' | 'temp_tar_nix'>;

/** The zone that a step changes. The TarNix room has priority over the freezer. */
export function settingOf(step: Temperatures) {
  const [tarNix, freezer] = [numberOf(step.temp_tar_nix), numberOf(step.temp_freezer)];
  if (tarNix !== undefined) return { zone: 'vtRoom1', parameter: 'tempSelZ3', celsius: tarNix } as const;
  if (freezer !== undefined) return { zone: 'freezer', parameter: 'tempSelZ2', celsius: freezer } as const;
  return undefined;
}

/**
 * Whether this refrigerator has the zone and supports the temperature. The third zone may currently be used as a
 * freezer.
 */
export function canSet(status: RefrigeratorStatus, step: Temperatures) {
  const setting = settingOf(step);
  if (!setting || (setting.zone === 'vtRoom1' && status.vtRoomTarNix !== 'vtRoom1')) return false;
  return takesTemperature(status, setting.zone, setting.parameter, setting.celsius);
}

export const isTooWarm = (status: RefrigeratorStatus, step: Temperatures) =>
  isOnHoliday(status) && settingOf(step)?.zone === 'vtRoom1';

/** -1 if there's none. Ids come as numbers or as texts. */
export const placeOfStep = (steps: readonly RecipeStep[], id: string | number | undefined) =>
  steps.findIndex((step) => String(step.id ?? '') === String(id));

export const isTimed = (step: RecipeStep) => Number(step.time) > 0;
