import type { Store } from '@reduxjs/toolkit';
import { authSlice } from '@/account/state/authSlice';
import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { robotSlice } from '../state/robotSlice';
import { RobotDirection } from './model/RobotDirection';
import { sendManualcommandRVC } from './sendManualcommandRVC';

const { actions, selectors } = robotSlice;

// A robot drives on until it's told to stop, so every way out has to tell it.

/** Halts the robot that is steered. One that nobody has steered cleans on undisturbed. */
export const stopSteering = (): AppThunk => (dispatch, getState) => {
  const steering = selectors.getSteering(getState());
  if (steering) dispatch(actions.steer({ ...steering, direction: RobotDirection.STOP }));
};

/** The same, and leaves the robot to itself. Without a connection it still has to hear of it. */
export const leaveRobot = (): AppThunk => (dispatch, getState) => {
  dispatch(stopSteering());
  if (liveSlice.selectors.isLive(getState())) dispatch(actions.endSteering());
};

/** The connection ends with the session, before any epic has heard of that. The answer ends the watch. */
export function stopAtSignOut({ subscribe, getState }: Pick<Store<AppState>, 'subscribe' | 'getState'>) {
  const unwatch = subscribe(() => {
    const steering = selectors.getSteering(getState());
    if (!steering || authSlice.selectors.isLoggedIn(getState())) return;
    unwatch();
    sendManualcommandRVC(steering.macAddress, RobotDirection.STOP);
  });
  return unwatch;
}
