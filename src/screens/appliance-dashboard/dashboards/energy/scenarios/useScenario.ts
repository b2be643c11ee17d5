import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { getInverter } from '@/appliances/state/applianceFacts';
import { energySlice } from '../state/energySlice';

const { actions, selectors } = energySlice;

/** The rule by which the inverter runs the open appliance, read anew. Who has no inverter asks for nothing. */
export function useScenario(applianceMacAddress: string) {
  const dispatch = useAppDispatch();
  const inverterMacAddress = useAppSelector((state) => getInverter(state)?.macAddress);
  const scenario = useAppSelector(selectors.getCurrentScenario);
  const reading = useAppSelector(selectors.getScenarioReading);
  useEffect(() => {
    if (inverterMacAddress) dispatch(actions.retrieveScenario({ inverterMacAddress, applianceMacAddress }));
  }, [dispatch, inverterMacAddress, applianceMacAddress]);

  function readAgain() {
    if (inverterMacAddress) dispatch(actions.retrieveScenario({ inverterMacAddress, applianceMacAddress }));
  }
  return { inverterMacAddress, scenario, reading, readAgain };
}
