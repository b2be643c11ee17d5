import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { EditedItem } from '../model/EditedItem';
import { smartInventorySlice } from '../state/smartInventorySlice';

const { actions, selectors } = smartInventorySlice;

/** The item in the form. It's in the store because food and category are picked on separate pages. */
export function useSmartInventoryItem() {
  const dispatch = useAppDispatch();
  return {
    tmpItem: useAppSelector(selectors.getTmpItem),
    updateTmpItem: (changes: EditedItem) => void dispatch(actions.updateTmpItem(changes)),
  };
}
