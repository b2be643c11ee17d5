import { useEffect } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { REMOVE_TYPE } from '../model/inventoryActions';
import { smartInventorySlice } from '../state/smartInventorySlice';

const { actions } = smartInventorySlice;

/** What was marked for removal is forgotten with the camera. What was scanned in goes on waiting to be stored. */
export function useCleanOnUnmount() {
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      dispatch(actions.removeSmartInventoryRemoveItem({ id: REMOVE_TYPE.ALL }));
      dispatch(actions.showSmartInventoryRemoveItemAlert(false));
      dispatch(actions.showSmartInventoryAddItemManuallyAlert(false));
      dispatch(actions.setUnknownBarcode(null));
    },
    [dispatch],
  );
}
