/*
 * Runs the cart screen on the real state slices, with small epics that answer its requests in
 * place of the service. The stories press the put-away button and check what reached `stored` or
 * `completed`; two of them first reassign `entries`, so that the service knows something else than
 * the screen shows. `beforeEach` resets the spies, `entries` and the stored list, which keeps one
 * story's data out of the next.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { mergeMap, timer } from 'rxjs';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { addTexts } from '@/app/core/translate';
import { answerChange } from '@/app/frame/sendChange';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { defaultFoodLists, foodCatalogue } from '@/services/clients/foodSamples';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { utilsSlice } from '@/services/state/utilsSlice';
import { foodListsSlice } from '../../state/foodListsSlice';
import { shoppingListsSlice } from '../../state/shoppingListsSlice';
import { smartInventorySlice } from '../../state/smartInventorySlice';
import texts from '../texts/en.json';
import { ShoppingInTheCartScreen } from './ShoppingInTheCartScreen';

/**
 * The foods are answered this many milliseconds late, while the other epics answer at once, so the
 * button can be pressed before the catalogue is stored.
 */
const LATE_MS = 1500;

/**
 * The two requests are taken out for the epics to listen to; the remaining actions include those
 * with which the epics store their answers.
 */
const { retrieveFoodItemRefrigerator, retrieveInventoryFoodList, ...foodLists } = foodListsSlice.actions;
const {
  checkEntries,
  checkShoppingLists,
  editSmartStorageShoppingList,
  storeShoppingList,
  storeCurrentShoppingListRef,
} = shoppingListsSlice.actions;
const { multipleInsertSmartInventoryItems } = smartInventorySlice.actions;
const stored = fn<(items: readonly SmartInventoryItem[]) => void>();
const completed = fn();

/**
 * Has neither a place nor a date, so the freezer and the expiry date expected in the first story
 * must come from the app.
 */
const peas = { id: 'peas', name: 'Peas', quantity: 1, inCart: true };
/** What the service has by now. */
let entries = [peas];

/**
 * The ids `week` and `widget` are the ones under which `beforeEach` stores the list, so they have
 * to be changed together.
 */
const route = { key: 'cart', name: 'ShoppingInTheCart', params: { itemId: 'week', widgetId: 'widget' } };

const meta = {
  component: ShoppingInTheCartScreen,
  parameters: {
    slices: [
      appliancesSlice,
      demoSlice,
      notificationsSlice,
      popupsSlice,
      utilsSlice,
      foodListsSlice,
      shoppingListsSlice,
      smartInventorySlice,
    ],
    epics: [
      defineEpic('completion', editSmartStorageShoppingList, 'sideBySide', (action) => {
        completed();
        answerChange(action, true);
        return [];
      }),
      defineEpic('foods', retrieveFoodItemRefrigerator, 'sideBySide', (action) =>
        timer(LATE_MS).pipe(
          mergeMap(() => {
            answerChange(action, true);
            return [foodLists.storeInventoryFoodItemRefrigerator(foodCatalogue)];
          }),
        ),
      ),
      defineEpic('foodLists', retrieveInventoryFoodList, 'sideBySide', (action) => {
        answerChange(action, true);
        return [foodLists.storeInventoryFoodListRefrigerator(defaultFoodLists)];
      }),
      defineEpic('lists', checkShoppingLists, 'sideBySide', (action) => {
        answerChange(action, true);
        return [];
      }),
      defineEpic('entries', checkEntries, 'sideBySide', (action) => {
        answerChange(action, true);
        // Reads `entries` when the request arrives, not when the epic is defined. A story that
        // reassigns it thus decides what the next check finds.
        return [storeCurrentShoppingListRef({ shoppingList: 'week', items: entries })];
      }),
      defineEpic('inventory', multipleInsertSmartInventoryItems, 'sideBySide', (action) => {
        stored(action.payload.items);
        // Answers with false, unlike the other epics. The stories look only at the items that were
        // sent, which the line above has recorded by then.
        answerChange(action, false);
        return [];
      }),
    ],
  },
  // The screen takes its params from the current route, so one is supplied through the context.
  render: () => (
    <NavigationRouteContext value={route as never}>
      <ShoppingInTheCartScreen />
    </NavigationRouteContext>
  ),
  decorators: [asPage],
  // The list gets a name and an entry in the cart because the screen shows its buttons only when
  // it has both.
  beforeEach() {
    stored.mockClear();
    completed.mockClear();
    addTexts(texts);
    const { dispatch } = getStore();
    dispatch(storeShoppingList({ macAddress: 'widget', lists: [{ id: 'week', name: 'Week' }] }));
    // Undoes a reassignment by an earlier story, and has to come before the dispatch that stores
    // `entries`.
    entries = [peas];
    dispatch(storeCurrentShoppingListRef({ shoppingList: 'week', items: entries }));
  },
} satisfies Meta<typeof ShoppingInTheCartScreen>;
export default meta;

/** Peas go to the freezer, which the app only learns from the known foods. */
export const PutAwayBeforeTheFoodsHaveCome: StoryObj<typeof meta> = {
  // Takes the first item of the first recorded call. The place is compared exactly, but the date
  // only for being there, as its value may depend on the day of the run.
  async play() {
    await userEvent.click(await screen.findByTestId('put-away'));
    await waitFor(() => expect(stored).toHaveBeenCalled());
    const [item] = stored.mock.calls[0]![0];
    await expect([item?.preservationType, !!item?.expirationDate]).toEqual(['freezer', true]);
  },
};

export const PutsAwayWhatSomebodyElseHasTickedMeanwhile: StoryObj<typeof meta> = {
  // The screen has already rendered with the peas alone when the salmon is added. Finding both
  // names in the insert shows that the entries are fetched again before they are stored.
  async play() {
    const button = await screen.findByTestId('put-away');
    entries = [peas, { ...peas, id: 'salmon', name: 'Salmon' }];
    await userEvent.click(button);
    await waitFor(() => expect(stored).toHaveBeenCalled());
    await expect(stored.mock.calls[0]![0].map(({ name }) => name)).toEqual(['Peas', 'Salmon']);
  },
};

/** The list may have been repeated on another phone, and is then needed again. */
export const CompletesNoListWhoseCartIsEmptyByNow: StoryObj<typeof meta> = {
  // A call that must not happen can only be judged once the operation is over. The button's
  // disappearance marks that point: with no entry left in the cart, the screen renders no buttons.
  async play() {
    const button = await screen.findByTestId('put-away');
    entries = [{ ...peas, inCart: false }];
    await userEvent.click(button);
    await waitFor(() => expect(button).not.toBeInTheDocument());
    await expect(completed).not.toHaveBeenCalled();
  },
};
