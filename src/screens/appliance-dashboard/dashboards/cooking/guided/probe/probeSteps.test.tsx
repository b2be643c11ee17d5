/*
 * Draws the page for mode and doneness once, with the answers already in the store, and checks
 * whether the warning about pink meat is on it. The navigation, the route and the safe area are
 * supplied by hand through their contexts, as there is no navigator around the page.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { frame } from '@/app/frame/register';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { session } from '@/session/register';
import { recipesSlice } from '../../state/recipesSlice';
import { storeEntry } from '../step/guidedRecord';
import { ProbeCookingMode } from './probeSteps';

// The foot can only be drawn in a browser.
vi.mock('../step/GuidedFoot', () => ({ GuidedFoot: () => null }));

/**
 * A small substitute for the navigation object: the page counts as focused, and `addListener`
 * returns a function to unsubscribe, as the real one does. The cast spares the rest of the type.
 */
const navigation = { isFocused: () => true, addListener: () => () => {} } as never;

// The warning is part of the doneness section, so the row with chicken also shows that this
// section is left out for a food without levels.
test.each([
  ['BEEF_FILLET', true],
  ['CHICKEN', false],
])('whoever chooses how pink %s is reads for whom it isn’t', (subCategory, isWarned) => {
  addTexts({ 'GUIDED.PINK_WARNING': 'Not for small children' });
  const store = createKuvStore();
  store.register([frame, session, { name: 'test', slices: [appliancesSlice, recipesSlice] }]);
  // Has to come before the drawing, which happens only once and takes the food from this entry.
  store.dispatch(storeEntry('SP', { selectedOptions: { foodCategory: 'MEAT', subCategory } }));
  const page = drawOnce(
    store,
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={{ key: 'a', name: 'ProbeCookingMode' }}>
          <ProbeCookingMode />
        </NavigationRouteContext>
      </NavigationContext>
    </SafeAreaInsetsContext>,
  );
  expect(page.includes('Not for small children')).toBe(isWarned);
});
