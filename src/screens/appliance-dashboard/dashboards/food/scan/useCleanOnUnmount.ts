import { useEffect } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { REMOVE_TYPE } from '../model/inventoryActions';
import { smartInventorySlice } from '../state/smartInventorySlice';

const { actions } = smartInventorySlice;

/**
 * Clears the items marked for removal when the camera closes. Items scanned for adding are kept until they are stored.
 */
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
