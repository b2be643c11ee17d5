/*
 * Draws the recipe tab's two lists from a prepared store and searches the result for test IDs and
 * texts. They cover which actions an appliance type gets, and when a list may be called empty or
 * failed. State is changed only by dispatching actions, so the selectors are tested along with the
 * components.
 */
import { NavigationContext } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { frame } from '@/app/frame/register';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { session } from '@/session/register';
import { ovenFeaturesSlice } from '../../../ovens/state/ovenFeaturesSlice';
import { cookingRequestsSlice } from '../../state/cookingRequestsSlice';
import { hobsSlice } from '../../state/hobsSlice';
import { CatalogueRecipes } from './CatalogueRecipes';
import { OwnRecipes } from './OwnRecipes';

// The tour can only be drawn in a browser.
vi.mock('../../../hobs/tutorials/HOBTutorials', () => ({ HOBTutorials: () => null, TutorialsType: {} }));

/**
 * Just enough of a navigation object for `useIsFocused`; `addListener` has to return a function
 * for unsubscribing.
 */
const navigation = { isFocused: () => true, addListener: () => () => {} } as never;

/** A store in which an appliance of this type is open. */
function kitchenWith(applianceTypeName: 'OV' | 'IH') {
  // Each call makes a new store, so nothing is carried from one test to the next.
  const store = createKuvStore();
  const slices = [appliancesSlice, hobsSlice, cookingRequestsSlice, ovenFeaturesSlice];
  store.register([frame, session, { name: 'test', slices }]);
  store.dispatch(appliancesSlice.actions.storeAppliances([{ macAddress: 'a', applianceTypeName }]));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
  return store;
}

test.each([
  ['OV', true],
  ['IH', false],
] as const)('own times are only offered where they can be changed: %s', (type, isOffered) => {
  const page = drawOnce(
    kitchenWith(type),
    <NavigationContext value={navigation}>
      <OwnRecipes isJollySection={false} showOwn={() => {}} />
    </NavigationContext>,
  );
  // Expected for both types. It also proves that the list itself was drawn, without which the
  // missing durations card of a hob would mean nothing.
  expect(page).toContain('create-recipe');
  expect(page.includes('personal-durations')).toBe(isOffered);
});

test('own recipes are only said to be missing once they have been read', () => {
  const store = kitchenWith('OV');
  // Draws anew on each call, so the second check sees the state after the dispatch.
  const says = (text: string) =>
    drawOnce(
      store,
      <NavigationContext value={navigation}>
        <OwnRecipes isJollySection={false} showOwn={() => {}} />
      </NavigationContext>,
    ).includes(text);
  expect(says('No recipes')).toBe(false);
  // The list is as empty as before; only the fact that an answer has come is new, and that alone
  // changes the text.
  store.dispatch(hobsSlice.actions.storeUcreateRecipe([]));
  expect(says('No recipes')).toBe(true);
});

test.each([
  [[], true],
  [[{ idRef: '1#OV', title: 'Lasagne' }], false],
])('recipes that can’t be read again are missed only if there are none: %j', (data, isMissed) => {
  const store = kitchenWith('OV');
  store.dispatch(hobsSlice.actions.storeVideoRecipes({ data, total: data.length, next: false }));
  // The same failure is set for both rows, so the outcome depends only on whether a video recipe
  // is already stored.
  store.dispatch(cookingRequestsSlice.actions.setRequestState({ request: 'videoRecipes', is: 'failed' }));
  const page = drawOnce(
    store,
    <NavigationContext value={navigation}>
      <CatalogueRecipes />
    </NavigationContext>,
  );
  expect(page.includes('No recipes')).toBe(isMissed);
});
