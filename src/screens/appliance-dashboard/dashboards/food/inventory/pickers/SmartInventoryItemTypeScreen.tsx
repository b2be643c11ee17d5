/*
 * Finds known foods while a person types, and offers the typed text itself if no food has exactly
 * that name. Both ways end in choose, which updates the temporary item and goes back. They differ
 * in how the values are made: chooseFood gets the kitchen, the item and the usual place, while
 * renamed also deals with a date that was proposed for the former name. Only the search text is
 * state of this page; the rest is read from the store.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { compareNames } from '@/app/core/languageTag';
import { NavigationService } from '@/app/core/NavigationService';
import { matchesSearch, plain } from '@/app/core/search';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { EditedItem } from '../../model/EditedItem';
import { WIDGET } from '../../model/inventoryKey';
import { placeIdOf } from '../../model/places';
import { shownName } from '../../model/shownName';
import { chooseFood } from '../../shopping/model/foodForm';
import { getKitchen, getUsualPosition } from '../../state/inventoryView';
import { smartInventorySlice } from '../../state/smartInventorySlice';
import { renamed } from '../model/prefill';
import { FoodCard } from './FoodCard';
import { useFoodCatalogue } from './useFoodCatalogue';

const { actions, selectors } = smartInventorySlice;
const SPACING = { gap: 12, paddingBottom: 32 };

/** The picker for a food's name: a known food or free text. Free text also works if the catalogue can't be loaded. */
export function SmartInventoryItemTypeScreen() {
  // The route may come without parameters, and the page then works with the WIDGET inventory.
  const { macAddress = WIDGET } = useKuvRoute<'SmartInventoryItemType'>().params ?? {};
  const dispatch = useAppDispatch();
  const { foodTypes, foodCategory, status, reload } = useFoodCatalogue('foodTypes');
  const item = useAppSelector(selectors.getTmpItem);
  const kitchen = useAppSelector((state) => getKitchen(state, macAddress));
  const otherwise = useAppSelector((state) => placeIdOf(getUsualPosition(state, macAddress)));
  const [search, setSearch] = useState('');

  const wanted = plain(search);
  // Matching and sorting use the shown name, as that is what the person reads and types. The
  // filter makes a new array, which matters because sort works in place and would otherwise
  // reorder the store's list.
  const found = foodTypes
    .filter(({ name }) => matchesSearch(shownName(name), search))
    .sort((one, other) => compareNames(shownName(one.name), shownName(other.name)));
  // A partial match doesn't count as the same name: with Milk in the list, a search for "mil"
  // finds it and still offers "mil" as an own name. An empty search offers none.
  const isOwn = wanted !== '' && !found.some(({ name }) => plain(shownName(name)) === wanted);
  // Cuts only the spaces at the ends, so the person's own spelling is saved. The plain form above
  // is just for comparing.
  const name = search.trim();

  // Takes the changed values, not a whole item. For a typed name, renamed may give just the name,
  // or also clear the date if that was only a proposal.
  const choose = (values: EditedItem) => {
    dispatch(actions.updateTmpItem(values));
    NavigationService.goBack();
  };
  // The frame gets no status, since a loading or failed page would hide the search bar and with it
  // the free text. The list shows the status in its empty part instead, and gives way to the own
  // name once there is one. The frame doesn't scroll, as the list does so itself.
  return (
    <PageFrame title={translate('REF.INVENTORY.PICK_FOOD')} isScrollable={false}>
      <SearchBar value={search} onChange={setSearch} placeholder={translate('REF.INVENTORY.SEARCH')} />
      <FlatList
        data={found}
        keyExtractor={({ id }) => String(id)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={SPACING}
        ListEmptyComponent={status && !isOwn ? <PageStatus status={status} onRetry={reload} /> : undefined}
        ListFooterComponent={
          isOwn ? (
            <FoodCard
              label={translate('REF.INVENTORY.OWN_NAME', { name })}
              onPress={() => choose(renamed(item, name, kitchen.catalogue, new Date()))}
            />
          ) : undefined
        }
        renderItem={({ item: food }) => (
          <FoodCard
            label={shownName(food.name)}
            category={foodCategory.find(({ id }) => String(id) === String(food.defaultCategoryId))?.name}
            isSelected={food.name === item.name}
            onPress={() => choose(chooseFood(kitchen, item, food, otherwise, new Date()))}
          />
        )}
      />
    </PageFrame>
  );
}
