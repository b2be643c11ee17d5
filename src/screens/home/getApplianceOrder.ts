import { createSelector } from '@reduxjs/toolkit';
import { filterDemoAppliances } from '@/appliances/demo/filterDemoAppliances';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';

const { getApplianceConfigurations, getDemoExclusionLanguage } = configSlice.selectors;

const sameMembers = (a: readonly string[], b: readonly string[]) =>
  a.length === b.length && a.every((member, index) => member === b[index]);

/**
 * The appliances' addresses in the order of the cloud; in the demo, of those that it shows in the app's language. The
 * list stays the same while only their values change.
 */
export const getApplianceOrder = createSelector(
  [
    appliancesSlice.selectors.getAppliances,
    demoSlice.selectors.getIsDemoMode,
    getApplianceConfigurations,
    getDemoExclusionLanguage,
  ],
  (appliances, isDemoMode, applianceConfigurations, demoExclusionLanguage) =>
    isDemoMode
      ? filterDemoAppliances({
          isDemoMode,
          applianceConfigurations,
          appliances: Object.values(appliances),
          demoExclusionLanguage,
        }).map(({ macAddress }) => macAddress)
      : Object.keys(appliances),
  { memoizeOptions: { resultEqualityCheck: sameMembers } },
);
