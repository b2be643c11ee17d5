import { useEffect, useEffectEvent, useState } from 'react';
import { held } from '@/app/core/held';
import type { ChangeAnswer } from '@/app/frame/sendChange';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { changedFields } from '../model/changedFields';

/** A debounce time that is longer than the pause between two keystrokes. */
const PAUSE_MS = 700;

/** Text keys. */
export const saveStateTexts = {
  saving: 'REF.SHOPPING_LIST.SAVING',
  saved: 'REF.SHOPPING_LIST.SAVED',
  failed: 'REF.SMART_INVENTORY.NOT_SAVED_TITLE',
};

/** Resolves to true if the edited item has been saved. `changes` has the fields that the person has changed. */
export type SaveItem = (item: SmartInventoryItem, changes: Partial<SmartInventoryItem>) => Promise<ChangeAnswer>;

/** Saves the item's changes, debounced. With `isHeldBack` only `saveNow` saves. */
export function useSaveAsYouGo(item: SmartInventoryItem, save: SaveItem, isHeldBack = false) {
  const current = JSON.stringify(item);
  const [start] = useState(item);
  const [snapshot] = useState(current);
  const [saved, setSaved] = useState<Partial<SmartInventoryItem>>({});
  const [sent, setSent] = useState(current);
  const [{ underWay, hasFailed }, setProgress] = useState({ underWay: 0, hasFailed: false });

  const isUnsent = current !== sent;
  const saveNow = () => {
    if (!isUnsent && !hasFailed) return;
    setSent(current);
    // A field that has been saved once is saved again, even if it's back at its first value.
    const names = Object.keys({ ...saved, ...changedFields(item, start) }) as (keyof SmartInventoryItem)[];
    const changes = Object.fromEntries(names.map((name) => [name, item[name]]));
    setSaved(changes);
    setProgress((before) => ({ underWay: before.underWay + 1, hasFailed: false }));
    // Each request has all changes so far, so the last one tells whether they are saved.
    void save(item, changes).then((isSaved) =>
      setProgress((before) => ({ underWay: before.underWay - 1, hasFailed: !isSaved })),
    );
  };
  const saveLater = useEffectEvent(saveNow);
  useEffect(() => {
    if (current === sent || isHeldBack) return;
    const waiting = held(PAUSE_MS).subscribe(saveLater);
    return () => waiting.unsubscribe();
  }, [current, sent, isHeldBack]);

  const ended = hasFailed ? 'failed' : 'saved';
  const state: keyof typeof saveStateTexts = underWay > 0 || (isUnsent && !isHeldBack) ? 'saving' : ended;
  return { state, saveNow, isChanged: current !== snapshot };
}
