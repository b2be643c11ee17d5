import { cabinetFunctionOf, temperatureParameterOf, type RefrigeratorStatus } from '../../model/RefrigeratorStatus';
import { takesTemperature } from '../../model/zoneTemperatures';
import type { ProfileTemperatures } from './brandProfiles';

/** What of a profile this appliance can be set to: a chiller is no freezer, and an upright is one thing at a time. */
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
