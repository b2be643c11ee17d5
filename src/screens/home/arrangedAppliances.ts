import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { inOrder } from '@/app/frame/widgets/model/customOrder';
import { waterHeaterSeriesCodes } from '@/appliances/model/series';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { hubsSlice } from './state/hubsSlice';
import { getApplianceOrder } from './getApplianceOrder';

const { getAppliancesOrder, getPinnedAppliances, isVWCHidden } = hubsSlice.selectors;
const { getAppliance } = appliancesSlice.selectors;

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
