import { useIsFocused } from '@react-navigation/native';
import { createSelector } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { isInverter } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { energySlice } from '@/screens/appliance-dashboard/dashboards/energy/state/energySlice';
import { presetOf } from './model/presetOf';

/** Delays this request, so that the screen's own requests go first. */
const WAIT_MS = 4000;

const getInverterMacAddress = createSelector(
  appliancesSlice.selectors.getAppliances,
  (appliances) => Object.values(appliances).find(({ applianceTypeName }) => isInverter(applianceTypeName))?.macAddress,
);

/** The inverter's preset for the active appliance. */
export function useSmartScenarioSchedule() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const macAddress = useMacAddress();
  const inverterMacAddress = useAppSelector(getInverterMacAddress);
  const inverterPresets = useAppSelector(energySlice.selectors.getInverterPresets);

  useEffect(() => {
    if (!isFocused || !inverterMacAddress) return undefined;
    const timer = setTimeout(
      () => dispatch(energySlice.actions.retrieveInverterPresets({ inverterMacAddress })),
      WAIT_MS,
    );
    return () => clearTimeout(timer);
  }, [dispatch, isFocused, inverterMacAddress]);

  const smartScenarioSchedule = presetOf(inverterPresets, macAddress);
  return { smartScenarioSchedule, inverterMacAddress, inverterPresets };
}
