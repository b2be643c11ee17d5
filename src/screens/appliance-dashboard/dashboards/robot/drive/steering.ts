import type { Store } from '@reduxjs/toolkit';
import { authSlice } from '@/account/state/authSlice';
import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { robotSlice } from '../state/robotSlice';
import { RobotDirection } from './model/RobotDirection';
import { sendManualcommandRVC } from './sendManualcommandRVC';

const { actions, selectors } = robotSlice;

// A robot keeps moving until it receives a stop command, so every way of leaving the page has to send one.

/** Stops the robot if it's being steered manually. A robot that is cleaning isn't interrupted. */
export const stopSteering = (): AppThunk => (dispatch, getState) => {
  const steering = selectors.getSteering(getState());
  if (steering) dispatch(actions.steer({ ...steering, direction: RobotDirection.STOP }));
};

/**
 * Sends the stop command directly from a store subscription, as the connection is closed at sign-out before any epic
 * runs. Returns the function that unsubscribes.
 */
export function stopAtSignOut({ subscribe, getState }: Pick<Store<AppState>, 'subscribe' | 'getState'>) {
  const unwatch = subscribe(() => {
    const steering = selectors.getSteering(getState());
    if (!steering || authSlice.selectors.isLoggedIn(getState())) return;
    unwatch();
    sendManualcommandRVC(steering.macAddress, RobotDirection.STOP);
  });
  return unwatch;
}
