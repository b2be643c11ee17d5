import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { appState } from '@/platform/app-state/appState';
import { robotSlice } from '../state/robotSlice';
import type { RobotDirection } from './model/RobotDirection';
import { stopAtSignOut, stopSteering } from './steering';

const { actions, selectors } = robotSlice;

/** Moves the robot while a button is held, and stops it when the page or the app is left. */
export function useDrive(macAddress: string) {
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const outsideDemo = useOutsideDemo();
  const direction = useAppSelector((state) => selectors.getDirectionOf(state, macAddress));
  const stop = useCallback(() => dispatch(stopSteering()), [dispatch]);
  const drive = (wanted: RobotDirection) =>
    outsideDemo(() => dispatch(actions.steer({ macAddress, direction: wanted })));

  useFocusEffect(useCallback(() => stop, [stop]));
  // Also runs when another robot is opened on the same page.
  useEffect(() => stop, [stop, macAddress]);
  useEffect(() => appState.subscribe((isActive) => !isActive && stop()), [stop]);
  useEffect(() => stopAtSignOut(store), [store]);

  return { direction, drive, stop };
}
