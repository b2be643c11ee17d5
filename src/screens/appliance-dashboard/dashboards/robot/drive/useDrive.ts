import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { appState } from '@/platform/app-state/appState';
import { robotSlice } from '../state/robotSlice';
import type { RobotDirection } from './model/RobotDirection';
import { leaveRobot, stopAtSignOut, stopSteering } from './steering';

const { actions, selectors } = robotSlice;

/** Moves the robot while a button is held, and stops it when the page or the app is left. */
export function useDrive(macAddress: string) {
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const direction = useAppSelector((state) => selectors.getDirectionOf(state, macAddress));
  const stop = useCallback(() => dispatch(stopSteering()), [dispatch]);
  const leave = useCallback(() => dispatch(leaveRobot()), [dispatch]);
  const drive = (wanted: RobotDirection) =>
    void dispatch(isDemoMode ? demoSlice.actions.setShowToast(true) : actions.steer({ macAddress, direction: wanted }));

  useFocusEffect(useCallback(() => leave, [leave]));
  // Also runs when another robot is opened on the same page.
  useEffect(() => leave, [leave, macAddress]);
  useEffect(() => appState.subscribe((isActive) => !isActive && stop()), [stop]);
  useEffect(() => stopAtSignOut(store), [store]);

  /** Ends the manual control before another command is sent, as a delayed stop would cancel that command. */
  const handOver = () => dispatch(actions.endSteering());

  return { direction, drive, stop, handOver };
}
