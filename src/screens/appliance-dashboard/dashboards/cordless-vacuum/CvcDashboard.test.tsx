/*
 * Draws the dashboard for a vacuum of the signed-in user and for one of somebody else, and looks
 * for the warranty offer in the output. Only the owner should see it.
 */
import { NavigationContext } from '@react-navigation/native';
import { expect, test } from 'vitest';
import { authSlice } from '@/account/state/authSlice';
import type { UserInfo } from '@/account/model/AuthData';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { CvcDashboard } from './CvcDashboard';

test.each([
  ['user#me', true],
  ['user#owner', false],
])('the longer warranty of a vacuum of %s is offered: %s', (PK, isOffered) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, authSlice] }]);
  // Ownership comes from comparing this id with the appliance's `PK`: `me` belongs to `user#me`,
  // but not to `user#owner`.
  store.dispatch(authSlice.actions.setUserInfoData({ cognitoIdentityId: 'me' } as UserInfo));
  store.dispatch(appliancesSlice.actions.storeAppliances([{ macAddress: 'a', applianceTypeName: 'CVC', PK }]));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('a'));
  // The context provides just `isFocused`, as there is no navigator around the page.
  const page = drawOnce(
    store,
    <NavigationContext value={{ isFocused: () => true } as never}>
      <CvcDashboard />
    </NavigationContext>,
  );
  expect(page.includes('Extende warranty')).toBe(isOffered);
});
