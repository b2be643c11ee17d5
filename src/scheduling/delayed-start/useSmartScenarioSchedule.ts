/*
 * Picks the preset of the active appliance from what the store holds, and asks for fresh inverter
 * presets while the screen is in focus. The request and the result meet only in the store: the
 * effect dispatches, and the selector brings the presets in on a later render.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { getInverter } from '@/appliances/state/applianceFacts';
import { energySlice } from '@/screens/appliance-dashboard/dashboards/energy/state/energySlice';
import { presetOf } from './model/presetOf';

/** Delays this request, so that the screen's own requests go first. */
const WAIT_MS = 4000;

/** The inverter's preset for the active appliance. */
export function useSmartScenarioSchedule() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const macAddress = useMacAddress();
  const inverterMacAddress = useAppSelector((state) => getInverter(state)?.macAddress);
  const inverterPresets = useAppSelector(energySlice.selectors.getInverterPresets);

  useEffect(() => {
    // Without an inverter there is nothing to request. Losing focus within the 4000 ms clears the
    // timer, so no request goes out for a screen already left.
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
