import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/**
 * Undefined is allowed in the type so that an appliance without a type can be looked up; it simply
 * isn't found.
 */
const washingTypes: ReadonlySet<string | undefined> = new Set(['WM', 'WD', 'TD']);

export function useNumberOfWashingAppliance() {
  // The filter builds a new array on every run, so without shallowEqual each store update would
  // render the caller again.
  const appliancesWash = useAppSelector(
    (state) =>
      Object.values(appliancesSlice.selectors.getAppliances(state)).filter(({ applianceTypeName }) =>
        washingTypes.has(applianceTypeName),
      ),
    shallowEqual,
  );
  return { applianceNumber: appliancesWash.length, appliancesWash };
}
