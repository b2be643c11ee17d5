/*
 * Warns about scanned items that are still waiting in the store, and leads to the page where they
 * are reviewed.
 */
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { OfInventory } from '../../model/inventoryKey';
import { smartInventorySlice } from '../../state/smartInventorySlice';

/** Tells that scanned food isn't in the inventory before it has been reviewed. */
export function UnstoredNote({ macAddress }: OfInventory) {
  // Selecting the length instead of the list means that editing an item doesn't render this note
  // again; a changed count does.
  const { getSmartInventoryScannedItems } = smartInventorySlice.selectors;
  const count = useAppSelector((state) => getSmartInventoryScannedItems(state, macAddress).length);
  // The note vanishes by itself once the last waiting item has been stored or dropped.
  if (count === 0) return null;
  return (
    <InfoBoxStandalone
      type="warning"
      description={translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.NOT_STORED')}
      button={{
        label: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.REVIEW', { count }),
        onPress: () => NavigationService.navigate('SmartInventoryAddItems', { macAddress }),
        testID: 'review-unstored',
      }}
    />
  );
}
