/*
 * Turns the ticked entries of a shopping list into groceries with a proposed place and date, and
 * puts them away or only completes the list. `useShoppingList` supplies the entries and the
 * kitchen, while `checked` holds the user's corrections by entry id; `asGroceries` joins them on
 * each render. A chip opens a drawer through `asked`, `take` dispatches the choice with
 * `checkEntry`, and the result comes back through the selector. Local state therefore covers just
 * the drawer, never the groceries.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useToday } from '@/app/core/useToday';
import { DrawerSelect } from '../../editor/components/DrawerSelect';
import type { DrawerRequest } from '../../editor/model/drawers';
import type { UnstoredItem } from '../../model/EditedItem';
import { shoppingListsSlice } from '../../state/shoppingListsSlice';
import { FlatlistWithShadowedHeader } from '../components/FlatlistWithShadowedHeader';
import { ListSkeleton } from '../components/ListSkeleton';
import { listStyles } from '../components/listStyles';
import { completeList, putCartAway } from '../listOperations';
import { isInCart } from '../model/cart';
import { asGroceries, movedGroceries } from '../model/groceries';
import { openInventory, openShoppingLists } from '../openStorage';
import { useOperation } from '../useOperation';
import { useShoppingList } from '../useShoppingList';
import { GroceryRow } from './GroceryRow';

const { checkEntry } = shoppingListsSlice.actions;

/**
 * The item whose place or date is being chosen, with the drawer that asks for it. Closing only
 * sets `isOpen` to false, so the drawer stays mounted with its last request while it hides.
 */
interface Asked {
  item: UnstoredItem;
  request: DrawerRequest;
  isOpen: boolean;
}

/** After shopping: moves the items in the cart to the inventory, each with a place and an expiry date. */
export function ShoppingInTheCartScreen() {
  const { itemId, ...origin } = useKuvRoute<'ShoppingInTheCart'>().params;
  // The route brings an id but no name. The empty name stands until the list is loaded, and
  // `isReady` relies on that.
  const { at, entries, kitchen, status, reload } = useShoppingList({ id: itemId, name: '' }, origin);
  const { macAddress, list } = at;
  const dispatch = useAppDispatch();
  const today = useToday();
  const checked = useAppSelector(shoppingListsSlice.selectors.getCheckedEntries);
  const [asked, setAsked] = useState<Asked>();
  const { runAndLeave, isSaving } = useOperation();

  const bought = entries.filter(isInCart);
  const groceries = bought.map((entry) => asGroceries(entry, kitchen, today, checked[entry.id ?? '']));
  // With 5 entries of which 3 are in the cart this is 2, and the header adds a sentence about
  // them; at 0 the sentence is left out.
  const missing = entries.length - groceries.length;

  const ask = (item: UnstoredItem, request: DrawerRequest) => setAsked({ item, request, isOpen: true });
  // Stores a choice under the item's id, the same key by which `checked` is read above. A date is
  // taken as it is, while a new place goes through `movedGroceries`, which also gets the earlier
  // corrections and today's date to work out the changes.
  const take = (item: UnstoredItem, isDate: boolean, value: string) => {
    const changes = isDate
      ? { expirationDate: value, ownDate: undefined, isDatePrefilled: undefined }
      : movedGroceries(item, checked[item.id] ?? {}, value, kitchen, today);
    dispatch(checkEntry({ id: item.id, ...changes }));
  };
  // `editItem` carries the whole list, and the item itself is passed only by its id.
  const open = ({ id }: UnstoredItem) =>
    NavigationService.navigate('SmartInventoryEditItem', {
      macAddress,
      itemId: id,
      editItem: list,
      fromShoppingListCartItemsValidation: true,
    });

  // A completed list has already been moved to the inventory. Completing needs the list's name, so it has to be loaded.
  const isReady = groceries.length > 0 && list.name !== '' && (!list.completed || isSaving);
  const buttons = {
    buttonPrimary: {
      label: translate('REF.SHOPPING_LIST.CART.PUT_AWAY', { count: groceries.length }),
      isLoading: isSaving,
      // Passes the list and not `groceries`, so the operation has to find out for itself what is
      // in the cart by then. An entry ticked elsewhere in the meantime can thus be included.
      onPress: () => runAndLeave(putCartAway(at), () => openInventory(macAddress)),
      testID: 'put-away',
    },
    buttonGhost: {
      label: translate('REF.SHOPPING_LIST.CART.ONLY_COMPLETE'),
      isDisabled: isSaving,
      // Disabled while saving, so that completing can't start on top of a running put-away.
      onPress: () => runAndLeave(completeList(at), () => openShoppingLists(macAddress)),
    },
  };

  // A page that isn't ready shows its loading status, or the empty state if there is none; a
  // completed list then gets the text about repeating. A list that becomes completed during saving
  // still counts as ready, otherwise the empty state would flash up before the screen is left.
  return (
    <PageFrame
      title={translate('REF.SHOPPING_LIST.CART.TITLE')}
      isScrollable={false}
      status={isReady ? undefined : (status ?? 'empty')}
      skeleton={<ListSkeleton />}
      onRetry={reload}
      emptyState={{
        illustrationName: 'GROCERIES',
        title: translate('REF.SHOPPING_LIST.CART.EMPTY_TITLE'),
        description: translate(
          list.completed ? 'REF.SHOPPING_LIST.TOAST.REPEAT_SL' : 'REF.SHOPPING_LIST.CART_IS_EMPTY',
        ),
      }}
      buttons={isReady ? buttons : undefined}
    >
      <Box flex={1}>
        <FlatlistWithShadowedHeader
          headerStyle={listStyles.header}
          header={
            <Typography variant="body_md_regular">
              {translate('REF.SHOPPING_LIST.CART.DESCRIPTION')}
              {missing > 0 && ` ${translate('REF.SHOPPING_LIST.CART.NOT_BOUGHT', { count: missing })}`}
            </Typography>
          }
          data={groceries}
          keyExtractor={({ id }) => String(id)}
          contentContainerStyle={listStyles.rows}
          renderItem={({ item }) => (
            <GroceryRow
              item={item}
              places={kitchen.places}
              onOpen={() => open(item)}
              onPlace={() => ask(item, { type: 'INVENTORY', selectedValue: item.preservationType })}
              onDate={() => ask(item, { type: 'DATE', selectedValue: item.expirationDate })}
            />
          )}
        />
        {asked && (
          <DrawerSelect
            macAddress={macAddress}
            request={asked.request}
            isVisible={asked.isOpen}
            onSelect={(type, value) => take(asked.item, type === 'DATE', value)}
            onClose={() => setAsked({ ...asked, isOpen: false })}
          />
        )}
      </Box>
    </PageFrame>
  );
}
