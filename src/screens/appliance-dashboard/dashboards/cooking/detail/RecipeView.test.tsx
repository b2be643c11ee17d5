import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice } from '../state/recipesSlice';
import { RecipeView } from './RecipeView';

const { storeAppliances, storeApplianceCommands, setActiveApplianceId } = appliancesSlice.actions;
const navigation = { isFocused: () => true, addListener: () => () => {} } as never;

test('a recipe begins with its own time, and only offers that of the last time', () => {
  addTexts({
    'GUIDED.OWN_TIME': 'Last time: {{time}}',
    'GUIDED.USE_OWN_TIME': 'Use it',
    'GUIDED.FORGET_OWN_TIME': 'No',
  });
  const store = createKuvStore();
  store.register([...subsystems, { name: 'test', slices: [hobsSlice, recipesSlice] }]);
  store.dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: 'OV' }]));
  store.dispatch(storeApplianceCommands({ applianceId: 'a', commands: commandsOf(ovens.qem) }));
  store.dispatch(setActiveApplianceId('a'));
  const steps = [{ cookingMode: 'RECIPES.COOKING_MODE.PIZZA', time: 35, temperature: 180 }];
  const recipe = { idRef: '1#OV', title: 'Lasagne', steps, userCookingData: { duration: 63 } };
  const page = drawOnce(
    store,
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={{ key: 'a', name: 'RecipeDetail' }}>
          <RecipeView recipe={recipe} params={{ idRef: '1#OV' } as never} />
        </NavigationRouteContext>
      </NavigationContext>
    </SafeAreaInsetsContext>,
  );
  expect(page).toMatch(/Last time: 55.*Use it/);
});
