import { createSelector } from '@reduxjs/toolkit';
import { useAppSelector } from '@/app/core/hooks';
import { isAC } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const getAirConditioners = createSelector([appliancesSlice.selectors.getAppliances], (appliances) =>
  Object.values(appliances).filter(({ applianceTypeName }) => isAC(applianceTypeName)),
);

/** The air conditioners of the home: what groups are made of. */
export const useAirConditioners = () => useAppSelector(getAirConditioners);
