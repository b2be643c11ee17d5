import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import type { Appliance } from '@/appliances/model/Appliance';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useNotification } from '@/notifications/useNotification';
import { getAirConditionerPower } from './state/unitFacts';

interface AirConditioner {
  appliance: Pick<Appliance, 'macAddress'>;
  /** Newest first. If undefined, the history in the store is used. */
  applianceLastCommandSent?: readonly CommandHistory[];
}

const loadPower = () => import('./airConditionerPower');

/**
 * Whether an air conditioner is running, and a function that switches it. The code that builds the commands is loaded
 * on the first press.
 */
export function useACWorkingState({ appliance: { macAddress }, applianceLastCommandSent }: AirConditioner) {
  const dispatch = useAppDispatch();
  const { isOn, isWaiting } = useAppSelector((state) => getAirConditionerPower(state, macAddress), shallowEqual);
  const notify = useNotification();
  const [isLoading, setIsLoading] = useState(false);

  function toggle() {
    setIsLoading(true);
    loadPower()
      .then(({ toggleAirConditioner }) =>
        dispatch(toggleAirConditioner(macAddress, isOn, notify, applianceLastCommandSent)),
      )
      .catch((error: unknown) => {
        logger.warn('The air conditioner could not be switched', error);
        dispatch(appliancesSlice.actions.setHttpError(true));
      })
      .finally(() => setIsLoading(false));
  }

  return {
    applianceWorking: isOn,
    retrieveSendCommandLoader: isLoading || isWaiting,
    stopRunningProgram: () => isOn && toggle(),
    startLastProgram: () => !isOn && toggle(),
  };
}
