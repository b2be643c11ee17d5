/*
 * Draws the recipe page once from a store filled by hand, and checks the quantity in the output.
 * The route and the insets come from contexts, so no navigator is needed.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { AssistedRecipeDetail } from './AssistedRecipeDetailScreen';

const insets = { top: 0, right: 0, bottom: 0, left: 0 };

test('a recipe that is opened again while it’s chilling is for as many people as before', () => {
  const id = '1#REF';
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, hobsSlice, refrigeratorSlice] }]);
  const ingredients = [{ id: 1, title: 'Yoghurt', quantity: 600, unit: 'g' }];
  store.dispatch(
    refrigeratorSlice.actions.storeAssistedRecipeDetail({ idRef: id, title: 'Chicken', portions: 4, ingredients }),
  );
  // Stands for the number kept when the recipe was begun. It differs from the recipe's 4 portions,
  // so the output shows which of the two is used.
  store.dispatch(hobsSlice.actions.storeNumberPeople({ id, people: 8 }));
  const page = drawOnce(
    store,
    <SafeAreaInsetsContext value={insets}>
      <NavigationRouteContext value={{ key: 'a', name: 'AssistedRecipeDetail', params: { id } }}>
        <AssistedRecipeDetail />
      </NavigationRouteContext>
    </SafeAreaInsetsContext>,
  );
  // 600 g for 4 people are 1200 g for 8. The recipe's own portions would leave 600.
  expect(page).toContain('1200');
});
