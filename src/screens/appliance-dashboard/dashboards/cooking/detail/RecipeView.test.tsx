/*
 * Checks the recipe page and its probe against a real store that is filled through the appliance
 * actions. One test draws the whole page as text; the others read the value of `useRecipeProbe`
 * once, with the facts that it's built on. Each case makes its own store, registers the slices
 * before it dispatches anything, and then selects the appliance that the hooks should find.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce, valueOnce } from '@/app/shell/test/drawOnce';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { hobs } from '@/appliances/catalogue/families/hobs';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { machineOf } from '@/programs/engine/test/machineOf';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice } from '../state/recipesSlice';
import { useRecipeProbe } from './probe/useRecipeProbe';
import { RecipeView } from './RecipeView';
import { useRecipeFacts } from './useRecipeFacts';

const { storeAppliances, storeApplianceStatus, storeApplianceCommands, setActiveApplianceId } = appliancesSlice.actions;
/**
 * Just the two members given here exist. `addListener` returns a function because callers use its
 * result to unsubscribe.
 */
const navigation = { isFocused: () => true, addListener: () => () => {} } as never;

test('a recipe begins with its own time, and only offers that of the last time', () => {
  // The first text needs its `{{time}}` placeholder, as the test looks for the minutes in the
  // drawn page.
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
  // The kept 63 minutes include preheating. The page offers 55, so 8 are taken off, and as 55
  // differs from the step's 35 the offer isn't hidden.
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
  // "Use it" shows that the own time is offered but not yet in use.
  expect(page).toMatch(/Last time: 55.*Use it/);
});

// Both appliances report the same 21 degrees from probe 1, but that counts as a plugged-in probe
// for the oven only.
test.each([
  ['OV', ovens.qemProbe, true],
  ['IH', hobs.kivra6, false],
])('a probe that measures is locked on by what is in the plug: for %s that is %s', (type, model, isPluggedIn) => {
  // The model's own status is spread first, so the probe's reading is added to it and doesn't
  // replace it.
  const { appliance, commands } = machineOf({ ...model, status: { ...model.status, tempEmployedProbe1: '21' } });
  const store = createKuvStore();
  store.register([...subsystems, { name: 'test', slices: [hobsSlice, recipesSlice] }]);
  store.dispatch(storeAppliances([appliance]));
  store.dispatch(storeApplianceCommands({ applianceId: appliance.macAddress, commands }));
  store.dispatch(setActiveApplianceId(appliance.macAddress));
  const recipe = { idRef: `1#${type}`, title: 'Stew', probe: true };
  // `false` leaves the own time unused, and `true` says that the recipe is cooked alone.
  const probe = valueOnce(store, () => useRecipeProbe(useRecipeFacts(recipe, false), true));
  expect(probe.isWiredProbeConnected).toBe(isPluggedIn);
});

// With a reported goal of 0 the probe is off and the step's 80 degrees remain the target. A goal
// of 70 turns it on and takes precedence over those 80.
test.each([
  ['0', false, 80],
  ['70', true, 70],
])(
  'while an oven cooks until %s °C, its recipe shows that in place of the probe’s usual choice',
  (goal, isOn, core) => {
    // `recipeId` is the part of the recipe's `idRef` before the `#`, so the oven reports the same
    // recipe that is shown.
    const reported = { recipeId: '1', prCode: '9', tempSelEmployedProbe1: goal };
    const { appliance, commands } = machineOf({
      ...ovens.qemProbe,
      status: { ...ovens.qemProbe.status, ...reported },
    });
    const { macAddress } = appliance;
    const store = createKuvStore();
    store.register([...subsystems, { name: 'test', slices: [hobsSlice, recipesSlice] }]);
    store.dispatch(storeAppliances([{ ...appliance, connectionStatus: { category: 'CONNECTED' } }]));
    store.dispatch(storeApplianceStatus({ macAddress, status: 'COOKING' }));
    store.dispatch(storeApplianceCommands({ applianceId: macAddress, commands }));
    store.dispatch(setActiveApplianceId(macAddress));
    const steps = [{ cookingMode: 'RECIPES.COOKING_MODE.ROAST_MEAT', time: 75, temperatureProbe: 80 }];
    const recipe = { idRef: '1#OV', title: 'Chicken', probe: true, steps };
    const probe = valueOnce(store, () => useRecipeProbe(useRecipeFacts(recipe, false), true));
    expect(probe).toMatchObject({ probeStatus: isOn, targetTemperature: core });
  },
);
