/*
 * Looks up the stored item that the route names and picks one of three views. A found item is
 * edited, a status without an item shows the page's loading or error state, and neither of them
 * means that the item is gone.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { InventorySkeleton } from '../inventory/components/InventorySkeleton';
import { useInventoryError } from '../useInventoryError';
import { ItemGone } from './components/ItemGone';
import { StoredItemEditor } from './components/StoredItemEditor';
import { useStoredItem } from './useStoredItem';

/** Edits an item of the inventory, or an entry of a shopping list. */
export function SmartInventoryEditItem() {
  const { params } = useKuvRoute<'SmartInventoryEditItem'>();
  const { stored, status, reload } = useStoredItem(params);
  useInventoryError();

  // The key remounts the editor for another item, so no state of the previous one is carried over.
  if (stored) return <StoredItemEditor key={stored.item.id} {...params} {...stored} />;
  if (!status) return <ItemGone />;
  return (
    <PageFrame
      title={translate('REF.SHOPPING_LIST.ITEM')}
      status={status}
      onRetry={reload}
      skeleton={<InventorySkeleton />}
    />
  );
}
