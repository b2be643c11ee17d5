/*
 * Shows the form for a new item on a draft page and inserts what was entered. The draft lives in
 * the store: `useItemDraft` starts it from `blank`, the form and `updateTmpItem` change it, and
 * `insert` gets it as a finished item. Beginning again resets the draft to `blank`, so the page
 * can stay open for the next food.
 */
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { WIDGET } from '../model/inventoryKey';
import { placeIdOf } from '../model/places';
import { PIECE } from '../model/quantityText';
import { useSmartInventory } from '../scan/useSmartInventory';
import { useKitchen } from '../shopping/useKitchen';
import { smartInventorySlice } from '../state/smartInventorySlice';
import { useInventoryError } from '../useInventoryError';
import { SmartInventoryItemForm } from './components/SmartInventoryItemForm';
import { emptyItem, finishedItem } from './model/finishedItem';
import { problemOf } from './model/problemOf';
import { useInsertItems } from './useInsertItems';
import { useItemDraft } from './useItemDraft';
import { useSmartInventoryItem } from './useSmartInventoryItem';

const { actions } = smartInventorySlice;

/** Adds food by hand, one item after the other. */
export function SmartInventoryAddItem() {
  // Without an address in the route, the item goes to the inventory kept under `WIDGET`.
  const { macAddress = WIDGET } = useKuvRoute<'SmartInventoryAddItem'>().params;
  const dispatch = useAppDispatch();
  const { usualPosition } = useSmartInventory(macAddress);
  // The usual position is only a proposal, and `isPlacePrefilled` marks it as such in the draft.
  const blank = { quantity: 1, unit: PIECE, preservationType: placeIdOf(usualPosition), isPlacePrefilled: true };
  const item = useItemDraft(blank);
  const { updateTmpItem } = useSmartInventoryItem();
  // Its places are proposed for the foods that are picked on a page above.
  useKitchen(macAddress);
  useInventoryError();

  // Serves both the button that clears the form and the wish to add another item after an insert.
  // Each time it uses the latest `blank`, with the usual position known by then.
  const beginAgain = () => void dispatch(actions.resetTmpItem(blank));
  const { insert, isInserting, isInserted } = useInsertItems(macAddress, beginAgain);
  // There may be no draft yet. The check stands below the hooks because they must run on each
  // render.
  if (!item) return null;

  // Only a name makes the draft count as changed. A different quantity or place alone doesn't.
  const problem = problemOf(item);
  return (
    <DraftPage
      draft={{ values: item, changes: item, change: updateTmpItem, isChanged: !!item.name }}
      saveLabel={translate('GLOBALS.GENERAL.ADD_ITEM')}
      onSave={() => insert([finishedItem(item, emptyItem('new'))])}
      isSaving={isInserting}
      isSaved={isInserted}
      problem={problem && translate(problem)}
      removeButton={{ label: translate('REF.SMART_INVENTORY.CLEAR'), variant: 'dangerGhost', onPress: beginAgain }}
    >
      <SmartInventoryItemForm macAddress={macAddress} />
    </DraftPage>
  );
}
