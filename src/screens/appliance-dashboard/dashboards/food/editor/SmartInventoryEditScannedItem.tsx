/*
 * Edits one entry of the list of scanned food, which is kept in the store per appliance and not
 * yet in the inventory. The entry is copied into a draft, and confirming writes the whole list
 * back with the changed entry, then leaves the page. With `unknown` in the route, the page starts
 * from that product's data instead of an entry.
 */
import { nanoid } from '@reduxjs/toolkit';
import { useState } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { Box } from '@/_shared/design-system/components/Box';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useToday } from '@/app/core/useToday';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { changedFields } from '../model/changedFields';
import { PIECE } from '../model/quantityText';
import { allMovedTo, isDateProposed, placedAmong, withChecked } from '../scan/model/scannedItems';
import { useSmartInventory } from '../scan/useSmartInventory';
import { useKnownFoods } from '../shopping/useKitchen';
import { smartInventorySlice } from '../state/smartInventorySlice';
import { useInventoryError } from '../useInventoryError';
import { ItemGone } from './components/ItemGone';
import { SmartInventoryItemForm } from './components/SmartInventoryItemForm';
import { emptyItem, finishedItem } from './model/finishedItem';
import { problemOf } from './model/problemOf';
import { useItemDraft } from './useItemDraft';
import { useSmartInventoryItem } from './useSmartInventoryItem';

const { actions, selectors } = smartInventorySlice;

/** Edits a scanned item before it's stored, or adds a product whose barcode is unknown. */
export function SmartInventoryEditScannedItem() {
  const { macAddress, itemId, unknown } = useKuvRoute<'SmartInventoryEditScannedItem'>().params;
  const dispatch = useAppDispatch();
  const { positions } = useSmartInventory(macAddress);
  const gathered = useAppSelector((state) => selectors.getSmartInventoryScannedItems(state, macAddress));
  const catalogue = useKnownFoods();
  const today = useToday();
  // The store holds the items as they were gathered. Places and dates are proposed on top of them
  // here, so the lookup and the saved list both use the completed items.
  const scanned = placedAmong(gathered, positions, catalogue, today);
  // Fixed on the first render. Removing the item changes the list while this page is still
  // closing, and a fresh lookup would then show `ItemGone`. The fields of `unknown` are spread
  // last, so they win over the defaults.
  const [start] = useState(() =>
    unknown ? { ...emptyItem(''), unit: PIECE, ...unknown } : scanned.find(({ id }) => id === itemId),
  );
  // Must also work without `start`, because the hooks below run before the check for a missing
  // item.
  const form = { ...start, isDatePrefilled: start && isDateProposed(start) };
  const item = useItemDraft(form);
  const { updateTmpItem } = useSmartInventoryItem();
  const [isPlaceForAll, setIsPlaceForAll] = useState(false);
  useInventoryError();
  if (!start) return <ItemGone />;
  if (!item) return null;

  // Used twice: as the list that remains after a removal, and to offer the shared place only if
  // there's another item to move.
  const others = scanned.filter(({ id }) => id !== start.id);
  // `items` has to be the complete list, as it takes the place of the appliance's stored one.
  const leaveWith = (items: readonly SmartInventoryItem[]) => {
    dispatch(actions.setSmartInventoryScannedItem({ macAddress, items }));
    NavigationService.goBack();
  };
  const save = () => {
    // `nanoid()` supplies a fresh id along with the finished item.
    const items = withChecked(scanned, finishedItem(item, start), nanoid());
    // The product has been entered by now, so its barcode no longer counts as unknown.
    dispatch(actions.setUnknownBarcode(null));
    // The edited item is already in `items` at this point, so moving all of them to the chosen
    // place includes it. Without a chosen place the list is saved as it is.
    const place = isPlaceForAll && item.preservationType;
    leaveWith(place ? allMovedTo(items, place, catalogue, today) : items);
  };

  // Ticking the shared place counts as a change even if no field differs, since it affects the
  // other items.
  const problem = problemOf(item);
  const remove = { label: translate('GLOBALS.GENERAL.REMOVE'), onPress: () => leaveWith(others) };
  return (
    <DraftPage
      title={translate(unknown ? 'REF.SMART_INVENTORY.NEW_PRODUCT' : 'REF.SMART_INVENTORY.SCANNED_ITEM')}
      draft={{
        values: item,
        changes: item,
        change: updateTmpItem,
        isChanged: isPlaceForAll || Object.keys(changedFields(item, form)).length > 0,
      }}
      saveLabel={translate('GLOBALS.GENERAL.CONFIRM')}
      onSave={save}
      problem={problem && translate(problem)}
      removeButton={unknown ? undefined : { ...remove, variant: 'dangerGhost' }}
    >
      <SmartInventoryItemForm macAddress={macAddress} />
      {others.length > 0 && (
        <Box paddingHorizontal={16}>
          <Checkbox
            label={translate('REF.SMART_INVENTORY.SAME_PLACE_FOR_ALL')}
            isSelected={isPlaceForAll}
            onPress={setIsPlaceForAll}
          />
        </Box>
      )}
    </DraftPage>
  );
}
