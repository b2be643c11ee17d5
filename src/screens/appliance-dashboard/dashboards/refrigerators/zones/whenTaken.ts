import type { AppThunk } from '@/app/core/storeHandle';
import { isSameValue } from '@/appliances/model/isSameValue';
import { parameterOf } from '@/appliances/model/parameterOf';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Wish } from '@/appliances/state/wishCases';

const { getAppliance, getWishOf, isCommandBeingSent } = appliancesSlice.selectors;

const LOOK_MS = 250;

/**
 * Waits until the setting is confirmed or has failed, and calls back only if the appliance reports the new value. One that
 * has had it all along reports nothing.
 */
export const whenTaken =
  (wish: Wish, onTaken: () => void): AppThunk =>
  (dispatch, getState) => {
    const { id, macAddress, name, value } = wish;
    const state = getState();
    const reported = parameterOf(getAppliance(state, macAddress)?.lastShadow?.parameters, name)?.parNewVal;
    const isReported = isSameValue(reported, value);
    if (isCommandBeingSent(state, macAddress) || (!isReported && getWishOf(state, macAddress, name)?.id === id))
      setTimeout(() => dispatch(whenTaken(wish, onTaken)), LOOK_MS);
    else if (isReported) onTaken();
  };
