/*
 * Gives a component the power state of one air conditioner and the two actions that switch it, all
 * addressed by its MAC address.
 */
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { Appliance } from '@/appliances/model/Appliance';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { getAirConditionerPower, startAirConditioner, stopAirConditioner } from './airConditionerPower';

interface AirConditioner {
  appliance: Pick<Appliance, 'macAddress'>;
  /** The newest first; without them, those of the store. */
  applianceLastCommandSent?: readonly CommandHistory[];
}

/** Whether an air conditioner works, and its switch. */
export function useACWorkingState({ appliance: { macAddress }, applianceLastCommandSent }: AirConditioner) {
  const dispatch = useAppDispatch();
  // shallowEqual compares the fields of the selected object, so a new object with the same values
  // doesn't render the caller again.
  const { isOn, isWaiting } = useAppSelector((state) => getAirConditionerPower(state, macAddress), shallowEqual);
  return {
    applianceWorking: isOn,
    retrieveSendCommandLoader: isWaiting,
    stopRunningProgram: () => dispatch(stopAirConditioner(macAddress)),
    // Passes on the given commands, or undefined to use those of the store.
    startLastProgram: () => dispatch(startAirConditioner(macAddress, applianceLastCommandSent)),
  };
}
