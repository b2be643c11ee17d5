/*
 * Lists the items marked for removal from one inventory and submits their removal as one change.
 * The items live in the store, so dropping a row, scanning more and submitting all work on the
 * same list. After the removal the page shows a message and leaves for the inventory.
 */
import { useChange } from '@/_shared/blocks/change/useChange';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { goToInventory } from '../editor/goToInventory';
import { smartInventorySlice } from '../state/smartInventorySlice';
import { useInventoryError } from '../useInventoryError';
import { GatheredItems } from './components/GatheredItems';

const { actions, selectors } = smartInventorySlice;

/** The list of products scanned for removal, which are checked and then removed together. */
export function SmartInventoryRemoveItems() {
  const { macAddress } = useKuvRoute<'SmartInventoryRemoveItems'>().params;
  const dispatch = useAppDispatch();
  const { toastMessage } = useNotification();
  const items = useAppSelector((state) => selectors.getSmartInventoryRemoveItems(state, macAddress));
  useInventoryError();

  const { submit, isSaving } = useChange();

  // The action carries the inventory's address and not the items, so what is removed depends on
  // the store and not on what this render shows.
  const removeItemsFromInventory = () => submit(actions.removeSmartInventoryItems({ macAddress }), onRemoved);
  // Handed to `submit` as its callback. The alert flag is lowered before the page is left, so it
  // isn't still raised for the next scan.
  function onRemoved() {
    dispatch(actions.showSmartInventoryRemoveItemAlert(false));
    const message = translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.REMOVED');
    toastMessage(NotificationIds.SMART_INVENTORY_ID.SOME_CHANGES_TO_ITEM, { icon: 'checkmark', message });
    goToInventory(macAddress);
  }

  const page = {
    subtitle: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.CHECK_REMOVAL'),
    buttons: {
      buttonPrimary: {
        label: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.REMOVE', { count: items.length }),
        variant: 'dangerPrimary',
        isLoading: isSaving,
        onPress: removeItemsFromInventory,
        testID: 'remove-scanned',
      },
      buttonSecondary: {
        label: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.MORE'),
        onPress: NavigationService.goBack,
      },
    },
  } as const;
  // With no items, spreading `false` adds no props, so the subtitle and both buttons are absent
  // and the empty state offers the way back to the scanner. While saving, dropping a row does
  // nothing, so the list isn't changed from here during a running removal.
  return (
    <PageFrame title={translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.TITLE_REMOVE')} {...(items.length > 0 && page)}>
      <GatheredItems
        items={items}
        onDrop={({ id }) => !isSaving && dispatch(actions.removeSmartInventoryRemoveItem({ id }))}
        onScanMore={NavigationService.goBack}
      />
    </PageFrame>
  );
}
