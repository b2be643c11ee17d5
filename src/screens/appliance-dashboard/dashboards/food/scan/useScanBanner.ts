/*
 * Chooses the one message to show over the camera, from the store's lookup state and the last
 * recognised product. The order of the checks is the priority: a running lookup, then an unknown
 * code, then the last product. Removing and adding share the hook but differ in texts and buttons.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { REMOVE_TYPE } from '../model/inventoryActions';
import { placeOf } from '../model/places';
import { quantityText } from '../model/quantityText';
import { shownName } from '../model/shownName';
import { getPlaces } from '../state/inventoryView';
import { smartInventorySlice } from '../state/smartInventorySlice';
import type { ScanBannerProps } from './components/ScanBanner';

const { actions, selectors } = smartInventorySlice;

interface Scan {
  isRemoving: boolean;
  /** The product that was recognised last. */
  last?: SmartInventoryItem;
  /**
   * Receives the barcode that wasn't recognised.
   */
  onAddByHand: (eanCode: string) => void;
}

export function useScanBanner({ isRemoving, last, onAddByHand }: Scan): ScanBannerProps | undefined {
  const dispatch = useAppDispatch();
  const isAsking = useLoader('retrieveSmartInventoryBarcode');
  const unknown = useAppSelector(selectors.getUnknownBarcode);
  const offersByHand = useAppSelector(selectors.getSmartInventoryAddItemManuallyAlert);
  const places = useAppSelector(getPlaces);

  // The loader matters only when adding; when removing, the checks go straight on to the results.
  if (isAsking && !isRemoving)
    return { kind: 'waiting', text: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.LOOKING_UP') };
  if (unknown && isRemoving)
    return { kind: 'problem', text: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.NOT_IN_INVENTORY') };
  // Both are needed: the flag says that the offer stands, and the code is what the button passes
  // on. Once the flag is lowered, the last recognised product shows again.
  if (unknown && offersByHand) {
    return {
      kind: 'problem',
      text: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.UNKNOWN'),
      action: {
        label: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.BY_HAND'),
        onPress: () => onAddByHand(unknown),
      },
    };
  }
  if (!last) return undefined;

  // The place is resolved from the current places, so the message follows a changed name.
  const names = { nameItem: shownName(last.name), nameInventory: shownName(placeOf(last, places).name) };
  if (!isRemoving) {
    const amount = quantityText(last);
    return {
      kind: 'recognised',
      text: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.SCANNED', { ...names, amount }),
    };
  }
  return {
    kind: 'recognised',
    text: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.IS_RECOGNIZE_FROM_INVENTORY', names),
    action: {
      label: translate('GLOBALS.GENERAl.UNDO'),
      // Sends the marker for the last entry instead of the id of `last`, so what is undone depends
      // on the removal list in the store.
      onPress: () => dispatch(actions.removeSmartInventoryRemoveItem({ id: REMOVE_TYPE.LAST })),
    },
  };
}
