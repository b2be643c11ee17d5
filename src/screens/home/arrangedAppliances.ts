import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { inOrder } from '@/app/frame/widgets/model/customOrder';
import { hubsSlice } from './state/hubsSlice';
import { getApplianceOrder } from './getApplianceOrder';

const { getAppliancesOrder, getPinnedAppliances } = hubsSlice.selectors;

/** The home's answer brings the pins once more: the same ones must draw nothing anew. */
const keepsSame = { memoizeOptions: { resultEqualityCheck: shallowEqual } };

/** The addresses of all appliances, in the person's order. */
export const getArrangedAppliances = createSelector([getApplianceOrder, getAppliancesOrder], (macAddresses, order) =>
  inOrder(macAddresses, order, (macAddress) => macAddress),
);

/** A pin whose appliance is gone takes no place. */
export const getPinnedAddresses = createSelector(
  [getArrangedAppliances, getPinnedAppliances],
  (macAddresses, pins) => macAddresses.filter((macAddress) => pins.some((pin) => pin?.macAddress === macAddress)),
  keepsSame,
);

export const getUnpinnedAddresses = createSelector([getArrangedAppliances, getPinnedAddresses], (all, pinned) =>
  all.filter((macAddress) => !pinned.includes(macAddress)),
);
