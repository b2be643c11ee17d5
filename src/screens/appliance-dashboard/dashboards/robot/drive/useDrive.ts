import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { appState } from '@/platform/app-state/appState';
import { RobotDirection } from './model/RobotDirection';
import { sendManualcommandRVC } from './sendManualcommandRVC';

const { STOP } = RobotDirection;

/** Drives the robot while a key is held, and stops it whenever nobody can be steering any more. */
export function useDrive(macAddress: string, isLive: boolean) {
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const [direction, setDirection] = useState<RobotDirection>(STOP);
  const hasDriven = useRef(false);

  /** Nothing answers it, so it's said again when the page is left. A robot that cleans by itself isn't disturbed. */
  const sendStop = useCallback(() => {
    if (hasDriven.current) sendManualcommandRVC(macAddress, STOP);
  }, [macAddress]);
  const stop = useCallback(() => {
    sendStop();
    setDirection(STOP);
  }, [sendStop]);

  function drive(wanted: RobotDirection) {
    if (isDemoMode) return void dispatch(demoSlice.actions.setShowToast(true));
    hasDriven.current = true;
    sendManualcommandRVC(macAddress, wanted);
    setDirection(wanted);
  }

  useFocusEffect(useCallback(() => stop, [stop]));
  useEffect(() => appState.subscribe((isActive) => !isActive && stop()), [stop]);
  // The finger may have been lifted while there was no connection.
  useEffect(() => {
    if (isLive) sendStop();
  }, [isLive, sendStop]);

  return { direction, drive, stop };
}
