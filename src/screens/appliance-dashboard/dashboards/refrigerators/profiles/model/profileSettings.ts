import {
  cabinetFunctionOf,
  isOnHoliday,
  temperatureParameterOf,
  type RefrigeratorStatus,
} from '../../model/RefrigeratorStatus';
import { takesTemperature } from '../../model/zoneTemperatures';
import type { BrandProfile, ProfileTemperatures } from './brandProfiles';

/**
 * The temperatures of a profile that this appliance supports: a chiller isn't a freezer, and an upright cabinet is
 * either a fridge or a freezer.
 */
export function profileSettings(status: RefrigeratorStatus, { fridgeTemp, freezerTemp }: ProfileTemperatures) {
  const wanted = [
    { zone: 'fridge', celsius: fridgeTemp },
    { zone: 'freezer', celsius: freezerTemp },
  ] as const;
  return wanted
    .filter(({ zone }) => !status.isUpright || zone === cabinetFunctionOf(status))
    .map((setting) => ({ ...setting, parameter: temperatureParameterOf(status, setting.zone) }))
    .filter(({ zone, parameter, celsius }) => takesTemperature(status, zone, parameter, celsius));
}

export const isSetTo = (status: RefrigeratorStatus, temperatures: ProfileTemperatures) =>
  profileSettings(status, temperatures).every(({ parameter, celsius }) => Number(status.values[parameter]) === celsius);

/**
 * Whether the temperatures are still the profile's: they can also be set at the appliance, as can a holiday, during which
 * they don't count. A new size of the household only counts from the next time on.
 */
export const isInForce = (status: RefrigeratorStatus, { smallFamilyTemps, bigFamilyTemps }: BrandProfile) =>
  !isOnHoliday(status) && (isSetTo(status, smallFamilyTemps) || isSetTo(status, bigFamilyTemps));
