/*
 * Chooses a default range by the parameter's name and passes it to `rangeOf` together with the
 * active appliance's own definition, if there is one.
 */
import type { NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import { useAppSelector } from '@/app/core/hooks';
import { rangeOf } from '@/appliances/model/offers';
import { getSettingsSetParameters } from '@/appliances/state/activeAppliance';

/**
 * Serves every name that `ofWater` doesn't list, such as `tempSelZ1`.
 */
const ofRooms: NumberRange = { min: 10, max: 30, step: 0.5 };
const ofWater: Readonly<Record<string, NumberRange | undefined>> = {
  tempSelDhw: { min: 35, max: 60, step: 1 },
  tempSelSterilizationMode: { min: 60, max: 75, step: 1 },
  sterilizationTempSel: { min: 60, max: 75, step: 1 },
};

/** The range of a target temperature, as defined by the active appliance. */
export function useTemperatureRange(name: string) {
  const definition = useAppSelector((state) => getSettingsSetParameters(state)?.parameters?.[name]);
  return rangeOf(ofWater[name] ?? ofRooms, definition);
}
