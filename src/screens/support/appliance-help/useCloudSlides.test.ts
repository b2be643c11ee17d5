/*
 * Checks that the hook looks up remedies by the type of a laundry centre's unit, not by LC. The
 * cloud's answer is put into a real store first, and the hook's value is then read from it.
 */
import { expect, test } from 'vitest';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import { configSlice } from '@/services/configuration/state/configSlice';
import { supportSlice } from '../state/supportSlice';
import { useCloudSlides } from './useCloudSlides';

test.each([
  ['WM', 'LC'],
  ['TD', 'TD'],
] as const)('the %s of a laundry centre has the remedies of type %s', (unitName, applianceType) => {
  // A new store for each row, so that no answer is left over from the row before.
  const store = createKuvStore();
  const slices = [appliancesSlice, configSlice, loadersSlice, demoSlice, supportSlice];
  store.register([{ name: 'test', slices }]);
  const appliance = { macAddress: 'a', applianceTypeName: 'LC', unitName } as const;
  const remedies = [{ errorCode: '04', title: 'A fault', steps: [{ title: 'Its remedy' }] }];
  // The answer names the expected type. If the hook looked for LC instead, the types would differ
  // and no slides would come back.
  store.dispatch(configSlice.actions.storeConfigTroubleshooting({ applianceType, remedies }));
  const asked = { tutorial: TutorialParamsApplianceHelp.TROUBLESHOOTING, appliance, errorCodes: ['04'] };
  expect(valueOnce(store, () => useCloudSlides(asked)).slides).toEqual([{ title: 'Its remedy' }]);
});
