import { createSelector } from '@reduxjs/toolkit';
import { filterDemoAppliances } from '@/appliances/demo/filterDemoAppliances';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';

const { getApplianceConfigurations, getDemoExclusionLanguage } = configSlice.selectors;

const sameMembers = (a: readonly string[], b: readonly string[]) =>
  a.length === b.length && a.every((member, index) => member === b[index]);

/**
 * The appliances' MAC addresses in the cloud's order; in the demo only those available in the app's language. Returns
 * the same array as long as only the appliances' values change.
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
