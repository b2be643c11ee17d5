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
  /** The newest first; without them, those of the store. */
  applianceLastCommandSent?: readonly CommandHistory[];
}

/** Whether an air conditioner works, and its switch. What builds the commands loads with the first press. */
export function useACWorkingState({ appliance: { macAddress }, applianceLastCommandSent }: AirConditioner) {
  const dispatch = useAppDispatch();
  const { isOn, isWaiting } = useAppSelector((state) => getAirConditionerPower(state, macAddress), shallowEqual);
  const notices = useNotification();
  const [isLoading, setIsLoading] = useState(false);

  function toggle() {
    setIsLoading(true);
    import('./airConditionerPower')
      .then(({ toggleAirConditioner }) => dispatch(toggleAirConditioner(macAddress, notices, applianceLastCommandSent)))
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
