import { useEffect, useEffectEvent, useState } from 'react';
import { held } from '@/app/core/held';
import { useAppSelector } from '@/app/core/hooks';
import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { shoppingListsSlice } from '../state/shoppingListsSlice';
import { smartInventorySlice } from '../state/smartInventorySlice';

/** A debounce time that is longer than the pause between two keystrokes. */
const PAUSE_MS = 700;

export type SaveState = 'saved' | 'saving' | 'failed';

/** Saves the item's changes, debounced. With `isHeldBack` only `saveNow` saves. */
export function useSaveAsYouGo(item: SmartInventoryItem, save: (item: SmartInventoryItem) => void, isHeldBack = false) {
  const isItemLoading = useLoader('retrieveSmartInventoryLoading');
  const entryStatus = useAppSelector(shoppingListsSlice.selectors.getShoppingListEditItemStatus);
  const isRefused = useAppSelector(smartInventorySlice.selectors.getGenericErrorInventory);
  const isUnderWay = isItemLoading || entryStatus === 'REF.SHOPPING_LIST.SAVING';

  const current = JSON.stringify(item);
  const [snapshot] = useState(current);
  const [sent, setSent] = useState(current);
  const [last, setLast] = useState({ isUnderWay, hasFailed: false });
  // The error flag is reset as soon as the error has been shown, so its value is copied when the request ends.
  const hasFailed = last.isUnderWay === isUnderWay ? last.hasFailed : !isUnderWay && isRefused;
  if (last.isUnderWay !== isUnderWay) setLast({ isUnderWay, hasFailed });

  const isUnsent = current !== sent;
  const saveNow = () => {
    if (!isUnsent && !hasFailed) return;
    setSent(current);
    save(item);
  };
  const saveLater = useEffectEvent(saveNow);
  useEffect(() => {
    if (current === sent || isHeldBack) return;
    const waiting = held(PAUSE_MS).subscribe(saveLater);
    return () => waiting.unsubscribe();
  }, [current, sent, isHeldBack]);

  const ended = hasFailed ? 'failed' : 'saved';
  const state: SaveState = isUnderWay || (isUnsent && !isHeldBack) ? 'saving' : ended;
  return { state, saveNow, isChanged: current !== snapshot };
}
