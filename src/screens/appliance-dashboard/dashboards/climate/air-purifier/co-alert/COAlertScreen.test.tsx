/*
 * Draws the alert page for the user's own purifier and again after it was given another owner, and
 * expects the promise of a text message only in the first case.
 */
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { withCloud } from '../../../../../../../cloud/test/withCloud';
import { addTexts } from '@/app/core/translate';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { airPurifierSlice } from '../state/airPurifierSlice';
import texts from '../texts/en.json';
import { COAlertScreen } from './COAlertScreen';

const world = withCloud();

test('nobody relies on contacts of their own for a purifier that belongs to somebody else', () => {
  addTexts(texts);
  const { dispatch } = world.store;
  const { macAddress } = world.applianceOf('AP');
  dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  dispatch(airPurifierSlice.actions.storePhoneNumbers({ contacts: [] }));
  // The page is drawn outside of the app's frame, so the insets are provided here.
  const page = (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <COAlertScreen />
    </SafeAreaInsetsContext>
  );
  // Draws the page anew on each call, so the second result reflects the changed owner.
  const promises = () => drawOnce(world.store, page).includes('These people get a text message');
  expect(promises()).toBe(true);
  // Nothing but the owner's key changes between the two drawings, so the difference can't have
  // another cause.
  dispatch(appliancesSlice.actions.updateAppliance({ macAddress, PK: 'user#neighbour' }));
  expect(promises()).toBe(false);
});
