/*
 * Lets a person pick an open shopping list, or create one, and moves the chosen inventory items
 * onto it. The move is dispatched without a result to wait for: the screen watches the inventory
 * in the store and treats the disappearance of the chosen items as success. An error flag in the
 * store ends the attempt and leaves the remaining items for another try. Creating a list replaces
 * the page's buttons for as long as its name is being typed, and the new list becomes the chosen
 * one.
 */
import { useState } from 'react';
import { LeaveQuestion } from '@/_shared/blocks/draft-page/useLeaveQuestion';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useWhen } from '@/app/core/useWhen';
import { FoodEmptyState } from '../../components/FoodEmptyState';
import { shownName } from '../../model/shownName';
import { shoppingListsSlice } from '../../state/shoppingListsSlice';
import { smartInventorySlice } from '../../state/smartInventorySlice';
import { ListSkeleton } from '../components/ListSkeleton';
import { toastType } from '../model/toastType';
import { openShoppingLists } from '../openStorage';
import { useShoppingLists } from '../useShoppingLists';
import { useChosenItems } from './useChosenItems';
import { useNewList } from './useNewList';

const { actions, selectors } = smartInventorySlice;

/** Moves used-up food from the inventory to a shopping list. */
export function InventoryAddToShoppingListScreen() {
  const { params } = useKuvRoute<'InventoryAddToShoppingList'>();
  const { macAddress } = params;
  const dispatch = useAppDispatch();
  const food = useChosenItems(params);
  const { lists, status, reload } = useShoppingLists(macAddress);
  const hasFailed = useAppSelector(selectors.getGenericErrorInventory);
  /** A new list has no id yet, so it's identified by its name. */
  const [choice, setChoice] = useState<{ id?: string | number; name?: string }>({});
  // True from the press on the move button until the store reports an error. It isn't reset on
  // success, as the screen is left then.
  const [isMoving, setIsMoving] = useState(false);
  // Selects the list by name as soon as it's created. The choice takes effect once the reloaded
  // lists contain that name.
  const newList = useNewList(macAddress, lists, (name) => setChoice({ name }));

  // Completed lists can't take new items, so they are neither shown nor found as the chosen list.
  const openLists = lists.filter(({ completed }) => !completed);
  // Only one of id and name is set at a time, so the other comparison is against undefined and
  // doesn't match. Until a new list arrives, the result is undefined and the move button stays
  // disabled.
  const chosenList = openLists.find(({ id, name }) => id === choice.id || name === choice.name);

  // Items are removed from the inventory once they are on the list. Rejected ones stay here for a retry.
  if (isMoving && hasFailed) setIsMoving(false);
  // The flag is needed because the chosen items are also empty before the inventory has loaded, or
  // if the items were gone from the start. With three items moved and one rejected, one is still
  // chosen and the screen stays open.
  const hasMoved = isMoving && food.chosen.length === 0;
  useWhen(hasMoved, () => {
    openShoppingLists(macAddress);
    dispatch(shoppingListsSlice.actions.storeLastActions(toastType.ITEM_ADDED));
  });

  // The button is disabled without a list, but the check is still needed to narrow the type for
  // the id below.
  function move() {
    if (!chosenList) return;
    // Set before the dispatch, so that the page already counts as moving when the first items
    // disappear.
    setIsMoving(true);
    // The expiry date belongs to the old packet.
    const items = food.chosen.map(({ item }) => ({ ...item, expirationDate: undefined }));
    dispatch(actions.moveSmartInventoryItemsToShoppingList({ macAddress, shoppingList: chosenList.id, items }));
  }

  const openEntry = { label: translate('REF.SHOPPING_LIST.NEW_LIST'), onPress: newList.open };
  const moveButtons = {
    buttonPrimary: {
      label: translate('REF.INVENTORY.ADD_TO_SHOPPING_LIST.MOVE'),
      isDisabled: !chosenList,
      disabledReason: translate('REF.INVENTORY.ADD_TO_SHOPPING_LIST.CHOOSE_FIRST'),
      isLoading: isMoving,
      onPress: move,
      testID: 'move-to-list',
    },
  };
  // Used while the name field is open. Cancel closes the field and leaves the page where it is.
  const entryButtons = {
    buttonPrimary: {
      label: translate('REF.SHOPPING_LIST.CREATE'),
      isDisabled: newList.name.trim() === '',
      disabledReason: translate('REF.SHOPPING_LIST.NAME_FIRST'),
      isLoading: newList.isSaving,
      onPress: newList.create,
    },
    buttonGhost: { label: translate('GLOBALS.GENERAL.CANCEL'), onPress: newList.close },
  };
  // While moving, the status of the food is ignored: it turns to 'empty' when the last item
  // leaves, and the page would briefly claim that the items are gone. The status of the lists
  // matters only if there are none, so a reload doesn't hide lists already on screen.
  const pageStatus = (isMoving ? undefined : food.status) ?? (lists.length === 0 ? status : undefined);
  // The name field takes precedence over the move. With no open list and no field there are no
  // page buttons, because the empty state brings its own button for a new list.
  const buttons = newList.isOpen ? entryButtons : openLists.length > 0 ? moveButtons : undefined;
  // Empty while nothing is chosen, which also leaves the subtitle empty.
  const names = food.chosen.map(({ item }) => shownName(item.name)).join(', ');

  return (
    <PageFrame
      title={translate('REF.INVENTORY.ADD_TO_SHOPPING_LIST.TITLE')}
      subtitle={names && translate('REF.INVENTORY.ADD_TO_SHOPPING_LIST.DESCRIPTION', { names })}
      status={pageStatus}
      skeleton={<ListSkeleton />}
      emptyState={{ illustrationName: 'GROCERIES', title: translate('REF.INVENTORY.CHOSEN_ARE_GONE') }}
      onRetry={() => [reload(), food.reload()]}
      buttons={pageStatus ? undefined : buttons}
    >
      {openLists.length > 0 && (
        <List.Item>
          {openLists.map(({ id, name }) => (
            <Item.Select key={id} title={name} isSelected={id === chosenList?.id} onPress={() => setChoice({ id })} />
          ))}
        </List.Item>
      )}
      {newList.isOpen && (
        <TextField
          label={translate('REF.SHOPPING_LIST.LIST_NAME')}
          value={newList.name}
          onChange={newList.setName}
          onSubmitEditing={newList.create}
          maxLength={40}
          autoFocus
        />
      )}
      <LeaveQuestion isChanged={newList.isOpen && newList.name.trim() !== ''} />
      {!newList.isOpen &&
        (openLists.length > 0 ? (
          <ActionButton {...openEntry} variant="secondary" iconMonochromeName="icon.commmon.plus" isFullWidth />
        ) : (
          <FoodEmptyState
            title={translate('REF.INVENTORY.ADD_TO_SHOPPING_LIST.NO_OPEN_LIST')}
            description={translate('REF.SHOPPING_LIST.EMPTY_LIST_DESCRIPTION')}
            button={openEntry}
          />
        ))}
    </PageFrame>
  );
}
