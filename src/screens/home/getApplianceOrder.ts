import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { filterDemoAppliances } from '@/appliances/demo/filterDemoAppliances';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';

const { getApplianceConfigurations, getDemoExclusionLanguage } = configSlice.selectors;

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
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);
