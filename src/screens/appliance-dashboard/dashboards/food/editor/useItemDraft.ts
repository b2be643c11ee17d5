import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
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

  // While another appliance's page covers this one, the store may get another item.
  const own = useRef<EditedItem>(first);
  const begin = useEffectEvent(() => resetTmpItem(own.current));
  const rest = useEffectEvent(() => {
    if (hasBegun && tmpItem) own.current = tmpItem;
  });
  useLayoutEffect(() => {
    begin();
    return () => rest();
  }, []);
  return hasBegun ? tmpItem : undefined;
}
