import { NavigationContext } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { frame } from '@/app/frame/register';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { session } from '@/session/register';
import { ovenFeaturesSlice } from '../../../ovens/state/ovenFeaturesSlice';
import { hobsSlice } from '../../state/hobsSlice';
import { OwnRecipes } from './OwnRecipes';

// The tour can only be drawn in a browser.
vi.mock('../../../hobs/tutorials/HOBTutorials', () => ({ HOBTutorials: () => null, TutorialsType: {} }));

const navigation = { isFocused: () => true, addListener: () => () => {} } as never;

test.each([
  ['OV', true],
  ['IH', false],
] as const)('own times are only offered where they can be changed: %s', (applianceTypeName, isOffered) => {
  const store = createKuvStore();
  store.register([frame, session, { name: 'test', slices: [appliancesSlice, hobsSlice, ovenFeaturesSlice] }]);
  store.dispatch(appliancesSlice.actions.storeAppliances([{ macAddress: 'a', applianceTypeName }]));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
  const page = drawOnce(
    store,
    <NavigationContext value={navigation}>
      <OwnRecipes isJollySection={false} showOwn={() => {}} />
    </NavigationContext>,
  );
  expect(page).toContain('create-recipe');
  expect(page.includes('personal-durations')).toBe(isOffered);
});
