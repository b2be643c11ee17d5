/*
 * Runs both registration epics in a real store against a mocked ConfigMicroservice. Requests
 * without an id must not reach the service, a probe already listed for the person must not be
 * registered again, and one listed for somebody else must be.
 */
import { of } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { authSlice } from '@/account/state/authSlice';
import { frame } from '@/app/frame/register';
import { createKuvStore } from '@/app/shell/store';
import { ConfigMicroservice } from '@/services/clients/ConfigMicroservice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { registrationEpics } from './registrationEpics';

const { retrieveElectronicDeviceConfig, updateElectronicDeviceConfig } = configSlice.actions;

test('a cooking probe is registered to the person once, and never without its id', async () => {
  const store = createKuvStore();
  store.register([frame, { name: 'test', slices: [authSlice, configSlice], epics: registrationEpics }]);
  const answer = (data: unknown) => of({ status: 200, data }) as never;
  const register = vi.spyOn(ConfigMicroservice, 'updateElectronicDevice').mockReturnValue(answer({}));
  const list = vi.spyOn(ConfigMicroservice, 'getElectronicDevices');
  // The answers are used up in this order: the first request finds the probe under 'me' and
  // registers nothing, the second finds it under 'somebody' and leads to the registration.
  for (const userId of ['me', 'somebody']) list.mockReturnValueOnce(answer([{ deviceId: 'probe', userId }]));

  store.dispatch(authSlice.actions.setUserInfoData({ sfPersonAccountId: 'me' } as never));
  store.dispatch(retrieveElectronicDeviceConfig({ deviceId: '' }));
  store.dispatch(updateElectronicDeviceConfig({ deviceId: '', deviceType: 'COOKING_PROBE' }));
  store.dispatch(retrieveElectronicDeviceConfig({ deviceId: 'probe' }));
  await vi.waitFor(() => expect(list).toHaveBeenCalledOnce());
  store.dispatch(retrieveElectronicDeviceConfig({ deviceId: 'probe' }));
  // Comparing the whole call list also proves that neither the update without an id nor the first
  // lookup reached the service.
  await vi.waitFor(() => expect(register.mock.calls).toEqual([[{ deviceId: 'probe', deviceType: 'COOKING_PROBE' }]]));
});
