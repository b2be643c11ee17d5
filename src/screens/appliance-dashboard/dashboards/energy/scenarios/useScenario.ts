import { useCallback, useLayoutEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { getInverter } from '@/appliances/state/applianceFacts';
import { energySlice } from '../state/energySlice';

const { actions, selectors } = energySlice;

/** Reloads the inverter's rule for the active appliance. Without an inverter no request is sent. */
export function useScenario(applianceMacAddress: string) {
  const dispatch = useAppDispatch();
  const inverterMacAddress = useAppSelector((state) => getInverter(state)?.macAddress);
  const scenario = useAppSelector(selectors.getCurrentScenario);
  const reading = useAppSelector(selectors.getScenarioReading);
  const read = useCallback(() => {
    if (inverterMacAddress) dispatch(actions.retrieveScenario({ inverterMacAddress, applianceMacAddress }));
  }, [dispatch, inverterMacAddress, applianceMacAddress]);
  // A layout effect also runs when the page is back from below another appliance's: the store only has one scenario.
  useLayoutEffect(read, [read]);
  return { inverterMacAddress, scenario, reading, readAgain: read };
}
