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

/** Drives the robot while a key is held, and stops it whenever nobody can be steering any more. */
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
  // Another robot may be opened on the same page.
  useEffect(() => leave, [leave, macAddress]);
  useEffect(() => appState.subscribe((isActive) => !isActive && stop()), [stop]);
  useEffect(() => stopAtSignOut(store), [store]);

  /** Before another command, which a late stop would undo. */
  const handOver = () => dispatch(actions.endSteering());

  return { direction, drive, stop, handOver };
}
