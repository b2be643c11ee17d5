import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/core/hooks';
import { isAC } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { unitTitle } from './model/membership';

const getAirConditioners = createSelector([appliancesSlice.selectors.getAppliances], (appliances) =>
  Object.values(appliances).filter(({ applianceTypeName }) => isAC(applianceTypeName)),
);

/** All air conditioners of the home, which groups can be made of. */
export const useAirConditioners = () => useAppSelector(getAirConditioners);

/** The name of each unit. Those without one are numbered among all, so that a number means the same unit everywhere. */
export function useUnitTitle() {
  const titles = useAppSelector(
    (state) => Object.fromEntries(getAirConditioners(state).map((unit, at) => [unit.macAddress, unitTitle(unit, at)])),
    shallowEqual,
  );
  return (macAddress: string) => titles[macAddress] ?? '';
}
