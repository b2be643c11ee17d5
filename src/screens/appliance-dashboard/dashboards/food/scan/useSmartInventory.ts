import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useTutorials } from '@/app/frame/tutorials/useTutorials';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getOfferedPositions, getUsualPosition } from '../state/inventoryView';

const TUTORIAL = 'SMART_STORAGE';

/** An inventory's positions, its scanning configuration, and the tutorial for the first visit. */
export function useSmartInventory(macAddress: string) {
  const dispatch = useAppDispatch();
  const { isTutorialAlreadySeenByUser, completeTutorial } = useTutorials();
  return {
    positions: useAppSelector((state) => getOfferedPositions(state, macAddress)),
    usualPosition: useAppSelector((state) => getUsualPosition(state, macAddress)),
    isTutorialDue: !isTutorialAlreadySeenByUser(TUTORIAL),
    completeTutorial: () => void completeTutorial(TUTORIAL),
    /** Call it once when the inventory's page opens. */
    retrieveScanning: useCallback(() => {
      dispatch(configSlice.actions.retrieveInventoryBarcodeScanningConfig());
    }, [dispatch]),
  };
}
