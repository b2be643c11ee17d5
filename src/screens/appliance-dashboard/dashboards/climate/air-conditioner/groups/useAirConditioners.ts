import { createSelector } from '@reduxjs/toolkit';
import { useAppSelector } from '@/app/core/hooks';
import { isAC } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const getAirConditioners = createSelector([appliancesSlice.selectors.getAppliances], (appliances) =>
  Object.values(appliances).filter(({ applianceTypeName }) => isAC(applianceTypeName)),
);

/** All air conditioners of the home, which groups can be made of. */
export const useAirConditioners = () => useAppSelector(getAirConditioners);
