import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useTutorials } from '@/app/frame/tutorials/useTutorials';
import { campaignsSlice } from '@/screens/content/campaigns/state/campaignsSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getOfferedPositions, getUsualPositionId } from '../state/inventoryView';

const TUTORIAL = 'SMART_STORAGE';

/** What an inventory offers: its positions, scanning, a tutorial at the first visit. */
export function useSmartInventory(macAddress: string) {
  const dispatch = useAppDispatch();
  const { isTutorialAlreadySeenByUser, completeTutorial } = useTutorials();
  return {
    positions: useAppSelector((state) => getOfferedPositions(state, macAddress)),
    usualPositionId: useAppSelector((state) => getUsualPositionId(state, macAddress)),
    isTutorialDue: !isTutorialAlreadySeenByUser(TUTORIAL),
    completeTutorial: () => void completeTutorial(TUTORIAL),
    /** For the inventory's own page, once when it opens. */
    retrieveOffers: useCallback(() => {
      dispatch(configSlice.actions.retrieveInventoryBarcodeScanningConfig());
      dispatch(campaignsSlice.actions.retrieveSmartStorageCampaignsManagerAction());
      dispatch(campaignsSlice.actions.retrieveSmartStorageExternalCampaignsAction());
    }, [dispatch]),
  };
}
