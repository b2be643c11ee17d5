import { createSelector } from '@reduxjs/toolkit';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const sameMembers = (a: readonly string[], b: readonly string[]) =>
  a.length === b.length && a.every((member, index) => member === b[index]);

/** The appliances' addresses in the order of the cloud. The list stays the same while only their values change. */
export const getApplianceOrder = createSelector(
  [appliancesSlice.selectors.getAppliances],
  (appliances) => Object.keys(appliances),
  {
    memoizeOptions: { resultEqualityCheck: sameMembers },
  },
);
