import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { inOrder } from '@/app/frame/widgets/model/customOrder';
import { filterDemoAppliances } from '@/appliances/demo/filterDemoAppliances';
import { waterHeaterSeriesCodes } from '@/appliances/model/series';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { hubsSlice } from './state/hubsSlice';

const { getAppliancesOrder, getPinnedAppliances, isVWCHidden } = hubsSlice.selectors;
const { getAppliance, getAppliances } = appliancesSlice.selectors;
const { getApplianceConfigurations, getDemoExclusionLanguage } = configSlice.selectors;

const sameMembers = (a: readonly string[], b: readonly string[]) =>
  a.length === b.length && a.every((member, index) => member === b[index]);

/**
 * The appliances' MAC addresses in the cloud's order; in the demo only those available in the app's language. Returns
 * the same array as long as only the appliances' values change.
 */
const getApplianceOrder = createSelector(
  [getAppliances, demoSlice.selectors.getIsDemoMode, getApplianceConfigurations, getDemoExclusionLanguage],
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

/** The home's response contains the pins again. Returning the same array for equal pins avoids a re-render. */
const keepsSame = { memoizeOptions: { resultEqualityCheck: shallowEqual } };

/** The MAC addresses of all appliances, in the person's order. */
export const getArrangedAppliances = createSelector([getApplianceOrder, getAppliancesOrder], (macAddresses, order) =>
  inOrder(macAddresses, order, (macAddress) => macAddress),
);

/** The MAC addresses of pinned appliances. Pins of removed appliances are ignored. */
export const getPinnedAddresses = createSelector(
  [getArrangedAppliances, getPinnedAppliances],
  (macAddresses, pins) => macAddresses.filter((macAddress) => pins.some((pin) => pin?.macAddress === macAddress)),
  keepsSame,
);

/** The virtual wine cellar: a list of wines without a real appliance. */
export const getVirtualCellar = (state: AppState) =>
  getArrangedAppliances(state).find(
    (macAddress) => getAppliance(state, macAddress)?.series === waterHeaterSeriesCodes.K_JD_48,
  );

const getHiddenCellar = (state: AppState) => (isVWCHidden(state) ? getVirtualCellar(state) : undefined);

export const getUnpinnedAddresses = createSelector(
  [getArrangedAppliances, getPinnedAddresses, getHiddenCellar],
  (all, pinned, hidden) => all.filter((macAddress) => !pinned.includes(macAddress) && macAddress !== hidden),
);
