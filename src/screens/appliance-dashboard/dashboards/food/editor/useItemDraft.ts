import { useEffectEvent, useLayoutEffect, useState } from 'react';
import type { EditedItem } from '../model/EditedItem';
import { useSmartInventoryItem } from './useSmartInventoryItem';

/**
 * Initialises the form with this item when the screen opens. Undefined until then, as the store may hold an earlier
 * item.
 */
export function useItemDraft(start: EditedItem): EditedItem | undefined {
  const { tmpItem, resetTmpItem } = useSmartInventoryItem();
  const [first] = useState(() => ({ ...start }));
  const [hasBegun, setHasBegun] = useState(false);
  if (!hasBegun && tmpItem === first) setHasBegun(true);

  const begin = useEffectEvent(() => resetTmpItem(first));
  useLayoutEffect(() => begin(), []);
  return hasBegun ? tmpItem : undefined;
}
