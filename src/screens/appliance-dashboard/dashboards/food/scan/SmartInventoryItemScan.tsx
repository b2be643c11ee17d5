/*
 * Gathers products by barcode, either to add them to an inventory or to remove them from it. The
 * action in the params selects a title, a selector and a review page, and the rest of the screen
 * is shared. Codes from the camera and typed codes both go through take, which only dispatches;
 * the gathered list comes back from the slice and feeds the banner and the count on the review
 * button. The actual adding or removing is left to the review page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LeaveQuestion } from '@/_shared/blocks/draft-page/useLeaveQuestion';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { Barcode } from '@/generated/icons/food';
import type { SmartInventoryPosition } from '@/services/model/records/foodRecords';
import { useInventory } from '../inventory/useInventory';
import { ActionType } from '../model/inventoryActions';
import { placeIdOf } from '../model/places';
import { smartInventorySlice } from '../state/smartInventorySlice';
import { useInventoryError } from '../useInventoryError';
import { PositionPills } from './components/PositionPills';
import { ScanBanner } from './components/ScanBanner';
import { TypeCodeSheet } from './components/TypeCodeSheet';
import { Viewfinder } from './components/Viewfinder';
import { useCleanOnUnmount } from './useCleanOnUnmount';
import { useScanBanner } from './useScanBanner';
import { useSmartInventory } from './useSmartInventory';

const { actions, selectors } = smartInventorySlice;

/**
 * Both entries have the same keys, so the screen can use either without further checks. The const
 * assertion keeps the review names as literal types, which navigate needs to match them to routes.
 */
const ways = {
  in: {
    title: 'HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.TITLE_IN',
    getGathered: selectors.getSmartInventoryScannedItems,
    review: 'SmartInventoryAddItems',
  },
  out: {
    title: 'HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.TITLE_OUT',
    getGathered: selectors.getSmartInventoryRemoveItems,
    review: 'SmartInventoryRemoveItems',
  },
} as const;

/** Scans barcodes of products to add or to remove. The list of scanned products opens on top of this page. */
export function SmartInventoryItemScan() {
  const { macAddress, action } = useKuvRoute<'SmartInventoryItemScan'>().params;
  // An absent action means adding.
  const isRemoving = action === ActionType.REMOVE_ACTION;
  const { title, getGathered, review } = ways[isRemoving ? 'out' : 'in'];
  const dispatch = useAppDispatch();
  const { items, status, reload } = useInventory(macAddress);
  const { positions, usualPosition } = useSmartInventory(macAddress);
  const gathered = useAppSelector((state) => getGathered(state, macAddress));
  // Stays undefined until the user picks a place. Up to then the usual place applies, even if it
  // changes while the page is open; afterwards the choice wins.
  const [chosen, setChosen] = useState<SmartInventoryPosition>();
  const [isTyping, setIsTyping] = useState(false);
  const position = chosen ?? usualPosition;
  useCleanOnUnmount();
  useInventoryError();

  // Handles one code from either source. For removal the code alone is enough, so no place is sent
  // and the function returns early.
  const take = (eanCode: string) => {
    if (isRemoving) return void dispatch(actions.markSmartInventoryRemoveItem({ macAddress, eanCode }));
    // Has to come before the code is sent, or the alert from an earlier code could still show for
    // this one.
    dispatch(actions.showSmartInventoryAddItemManuallyAlert(false));
    // The field inventoryId takes the id of the chosen place; the inventory itself is identified
    // by macAddress.
    dispatch(actions.sendSmartInventoryBarcode({ macAddress, eanRecognized: eanCode, inventoryId: position.id }));
  };
  // The banner works from the last gathered item, which is undefined as long as nothing has been
  // scanned.
  const banner = useScanBanner({
    isRemoving,
    last: gathered.at(-1),
    onAddByHand(eanCode) {
      // Passes the current place along with the code, so the editor starts with the place the user
      // was scanning into. No itemId is given, as there is no item yet.
      const unknown = { eanCode, preservationType: placeIdOf(position) };
      NavigationService.navigate('SmartInventoryEditScannedItem', { macAddress, unknown });
    },
  });

  // Removing needs the inventory's items, so wait until they are loaded.
  const waiting = isRemoving && items.length === 0 ? status : undefined;
  // The review button needs at least one gathered item and otherwise gives the reason why it is
  // disabled. Typing a code is possible from the start.
  const buttons = {
    buttonPrimary: {
      label: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.REVIEW', { count: gathered.length }),
      isDisabled: gathered.length === 0,
      disabledReason: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.SCAN_FIRST'),
      onPress: () => NavigationService.navigate(review, { macAddress }),
      testID: 'review-scan',
    },
    buttonSecondary: {
      label: translate('HUBS.WIDGET.SMART_INVENTORY_ITEM_SCAN.TYPE_CODE'),
      iconMonochromeName: Barcode,
      onPress: () => setIsTyping(true),
    },
  };
  // The place pills appear only for adding, since removal doesn't use a place. While the page
  // waits for the items there are no buttons, so neither review nor typing can start. The question
  // on leaving is asked only if products are marked for removal.
  return (
    <PageFrame
      title={translate(title)}
      isScrollable={false}
      status={waiting}
      onRetry={reload}
      buttons={waiting ? undefined : buttons}
    >
      <View style={styles.stage}>
        <Viewfinder onCode={take} />
        <View style={styles.over}>
          {!isRemoving && <PositionPills positions={positions} chosenId={position.id} onChoose={setChosen} />}
          <View style={styles.gap} />
          {banner && <ScanBanner {...banner} />}
        </View>
      </View>
      <TypeCodeSheet isVisible={isTyping} onCode={take} onClose={() => setIsTyping(false)} />
      {/* Only what was scanned in is kept. */}
      <LeaveQuestion isChanged={isRemoving && gathered.length > 0} />
    </PageFrame>
  );
}

/**
 * The layer over the viewfinder takes no touches itself but lets its children, such as the pills,
 * receive them. The gap pushes the banner to the bottom and lets touches through.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, justifyContent: 'center', borderRadius: 16, overflow: 'hidden' },
  over: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  gap: { flex: 1, pointerEvents: 'none' },
});
