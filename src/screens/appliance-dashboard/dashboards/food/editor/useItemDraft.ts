import { useEffectEvent, useId, useLayoutEffect, useState } from 'react';
import { useInSight } from '@/_shared/design-system/components/overlay/useInSight';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { EditedItem } from '../model/EditedItem';
import { smartInventorySlice } from '../state/smartInventorySlice';

const { actions, selectors } = smartInventorySlice;

/**
 * Initialises the form with this item when the screen opens. Undefined until then, as the store may hold an earlier
 * item. While an editor above has its own item there, this one keeps what it had, and puts it back when it's in sight.
 */
export function useItemDraft(start: EditedItem): EditedItem | undefined {
  const dispatch = useAppDispatch();
  const editor = useId();
  const stored = useAppSelector(selectors.getTmpItem);
  const isOwn = useAppSelector((state) => selectors.getTmpItemEditor(state) === editor);
  const [draft, setDraft] = useState<EditedItem>();
  if (isOwn && draft !== stored) setDraft(stored);

  const begin = useEffectEvent(() => {
    if (!isOwn) dispatch(actions.editTmpItem({ editor, item: draft ?? start }));
  });
  const isInSight = useInSight();
  useLayoutEffect(() => {
    if (isInSight) begin();
  }, [isInSight]);
  return draft;
}
