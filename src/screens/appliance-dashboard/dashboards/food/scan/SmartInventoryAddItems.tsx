/*
 * Lets the user check the products scanned for one inventory before they are stored together. The
 * scanned list lives in the slice, keyed by macAddress; this page completes it with places, known
 * foods and today's date for display, and hands the completed items to useInsertItems. Editing
 * happens on another page, while dropping an item writes a shorter list back to the slice.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useToday } from '@/app/core/useToday';
import { useInsertItems } from '../editor/useInsertItems';
import { useKnownFoods } from '../shopping/useKitchen';
import { smartInventorySlice } from '../state/smartInventorySlice';
import { useInventoryError } from '../useInventoryError';
import { GatheredItems } from './components/GatheredItems';
import { placedAmong } from './model/scannedItems';
import { useSmartInventory } from './useSmartInventory';

const { actions, selectors } = smartInventorySlice;
const { navigate, openInstead } = NavigationService;

/** The list of scanned products, which are checked and then stored together. */
export function SmartInventoryAddItems() {
  const { macAddress } = useKuvRoute<'SmartInventoryAddItems'>().params;
  const dispatch = useAppDispatch();
  const scanned = useAppSelector((state) => selectors.getSmartInventoryScannedItems(state, macAddress));
  // Derived on each render and not written back, so a change to the scanned list or the places
  // shows at once.
  const items = placedAmong(scanned, useSmartInventory(macAddress).positions, useKnownFoods(), useToday());
  const closePage = useClosePage();
  const { insert, isInserting } = useInsertItems(macAddress, () => closePage());
  useInventoryError();

  const scanMore = () => openInstead('SmartInventoryItemScan', { macAddress });
  const buttons = {
    buttonPrimary: {
      label: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.STORE', { count: items.length }),
      isLoading: isInserting,
      // Stores the completed items, not the raw scanned ones, so what is stored is what the user
      // sees here.
      onPress: () => insert(items),
      testID: 'store-scanned',
    },
    buttonSecondary: {
      label: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.MORE'),
      onPress: scanMore,
    },
  };
  // With no items the spread adds nothing, so there is neither a store button nor a subtitle.
  // During the insert, pressing an item does nothing, as its editor could change an item that has
  // already been sent.
  return (
    <PageFrame
      {...(items.length > 0 && { buttons, subtitle: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.CHECK') })}
    >
      <GatheredItems
        items={items}
        onPress={({ id: itemId }) => !isInserting && navigate('SmartInventoryEditScannedItem', { macAddress, itemId })}
        onDrop={({ id }) => {
          // Filters the raw list, so the values that placedAmong filled in for display don't end
          // up in the slice.
          const others = scanned.filter((item) => item.id !== id);
          dispatch(actions.setSmartInventoryScannedItem({ macAddress, items: others }));
        }}
        onScanMore={scanMore}
      />
    </PageFrame>
  );
}
