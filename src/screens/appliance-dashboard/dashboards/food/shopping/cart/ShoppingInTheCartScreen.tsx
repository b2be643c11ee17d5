import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { ShoppingListItem, SmartInventoryItem } from '@/services/model/records/foodRecords';
import { DrawerSelect } from '../../editor/components/DrawerSelect';
import type { DrawerRequest } from '../../editor/model/drawers';
import { sendChange } from '../../sendChange';
import { shoppingListsSlice } from '../../state/shoppingListsSlice';
import { useToday } from '../../useToday';
import { FlatlistWithShadowedHeader } from '../components/FlatlistWithShadowedHeader';
import { ListSkeleton } from '../components/ListSkeleton';
import { listStyles } from '../components/listStyles';
import { completeList, validateCart } from '../listOperations';
import { isInCart } from '../model/cart';
import { asGroceries } from '../model/groceries';
import { openInventory, openShoppingLists } from '../openStorage';
import { useKnownFoods } from '../useKnownFoods';
import { useOperation } from '../useOperation';
import { useShoppingList } from '../useShoppingList';
import { GroceryRow } from './GroceryRow';

const { updateSmartInventoryItem } = shoppingListsSlice.actions;

interface Asked {
  entry: ShoppingListItem;
  request: DrawerRequest;
  isOpen: boolean;
}

/** After shopping: moves the items in the cart to the inventory, each with a place and an expiry date. */
export function ShoppingInTheCartScreen() {
  const { itemId, ...origin } = useKuvRoute<'ShoppingInTheCart'>().params;
  const { at, entries, places, status, reload } = useShoppingList({ id: itemId, name: '' }, origin);
  const { macAddress, list } = at;
  const kitchen = { places, catalogue: useKnownFoods(), today: useToday() };
  const [asked, setAsked] = useState<Asked>();
  const { run, runAndLeave, isSaving } = useOperation();

  const cart = entries.filter(isInCart).map((entry) => ({ entry, item: asGroceries(entry, kitchen) }));
  const missing = entries.length - cart.length;

  function changeOf(entry: ShoppingListItem, changed: Partial<ShoppingListItem>) {
    const ofEntry = { macAddress, shoppingList: list.id, shoppingListItem: entry.id ?? '', noLoading: true };
    return sendChange(updateSmartInventoryItem({ ...ofEntry, data: { ...entry, ...changed } }));
  }

  /** Saves the proposed place and date first, so that the editor opens with the values of the row. */
  function open(entry: ShoppingListItem, { id, preservationType, expirationDate }: SmartInventoryItem) {
    const edit = () =>
      NavigationService.navigate('SmartInventoryEditItem', {
        macAddress,
        itemId: id,
        editItem: list,
        fromShoppingListCartItemsValidation: true,
      });
    const isStored = preservationType === entry.preservationType && expirationDate === entry.expirationDate;
    if (isStored) edit();
    else void runAndLeave(changeOf(entry, { preservationType, expirationDate }), edit);
  }

  // A completed list has already been moved to the inventory. Completing needs the list's name, so it has to be loaded.
  const isReady = cart.length > 0 && list.name !== '' && (!list.completed || isSaving);
  const groceries = cart.map(({ item }) => item);
  const buttons = {
    buttonPrimary: {
      label: translate('REF.SHOPPING_LIST.CART.PUT_AWAY', { count: cart.length }),
      isLoading: isSaving,
      onPress: () => runAndLeave(validateCart(at, groceries), () => openInventory(macAddress)),
      testID: 'put-away',
    },
    buttonGhost: {
      label: translate('REF.SHOPPING_LIST.CART.ONLY_COMPLETE'),
      isDisabled: isSaving,
      onPress: () => runAndLeave(completeList(at), () => openShoppingLists(macAddress)),
    },
  };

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
        description: translate('REF.SHOPPING_LIST.CART_IS_EMPTY'),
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
          data={cart}
          keyExtractor={({ item }) => String(item.id)}
          contentContainerStyle={listStyles.rows}
          renderItem={({ item: { entry, item } }) => (
            <GroceryRow
              item={item}
              places={places}
              onOpen={() => open(entry, item)}
              onPlace={() =>
                setAsked({ entry, request: { type: 'INVENTORY', selectedValue: item.preservationType }, isOpen: true })
              }
              onDate={() =>
                setAsked({ entry, request: { type: 'DATE', selectedValue: item.expirationDate }, isOpen: true })
              }
            />
          )}
        />
        {asked && (
          <DrawerSelect
            macAddress={macAddress}
            request={asked.request}
            isVisible={asked.isOpen}
            onSelect={(type, value) =>
              run(changeOf(asked.entry, type === 'DATE' ? { expirationDate: value } : { preservationType: value }))
            }
            onClose={() => setAsked({ ...asked, isOpen: false })}
          />
        )}
      </Box>
    </PageFrame>
  );
}
