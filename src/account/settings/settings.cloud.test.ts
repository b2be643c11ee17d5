import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { HttpService } from '@/services/HttpService';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { withCloud } from '../../../cloud/test/withCloud';
import { assistantsSlice } from '../assistants/state/assistantsSlice';
import { authSlice } from '../state/authSlice';

const world = withCloud();
const state = () => world.store.getState();
const sent = vi.spyOn(globalThis, 'fetch');
const bodiesTo = (path: string) =>
  sent.mock.calls.flatMap(([address, request]) =>
    (address as string).endsWith(path) && request?.body ? [JSON.parse(request.body as string) as unknown] : [],
  );

test('a new language is sent to the cloud after the switch, and one without texts is not', async () => {
  world.store.dispatch(utilsSlice.actions.storeLocalLanguage({ lang: 'de' }));
  await vi.waitFor(() => expect(bodiesTo('user-info/language')).toEqual([{ userLanguage: 'de_DE' }]), 3000);
  expect(HttpService.getInstance().getLocalLanguage()).toBe('de');

  world.store.dispatch(utilsSlice.actions.storeLocalLanguage({ lang: 'tlh' }));
  await vi.waitFor(() => expect(utilsSlice.selectors.isChangingLanguage(state())).toBe(false), 3000);
  expect(utilsSlice.selectors.userLocalLanguage(state())).toBe('de');
  expect(bodiesTo('user-info/language')).not.toContainEqual({ userLanguage: 'tlh' });
});

test('do-not-disturb changes after the cloud has saved it, and not after a failure', async () => {
  const isOn = () => configSlice.selectors.getUserDnd(state());
  world.store.dispatch(configSlice.actions.updateUserInfo({ userDnd: true }));
  await vi.waitFor(() => expect(isOn()).toBe(true));
  // Several, since the start of the session may be requesting the same data.
  const faults = JSON.stringify({ path: 'user-info', status: 500, times: 99 });
  await fetch(`${world.cloud.url}/control/faults`, { method: 'POST', body: faults });
  world.store.dispatch(configSlice.actions.updateUserInfo({ userDnd: false }));
  await vi.waitFor(() => expect(bodiesTo('user-info')).toContainEqual({ userDnd: false }));
  await Promise.all(sent.mock.results.map(({ value }) => value as Promise<unknown>));
  await fetch(`${world.cloud.url}/control/faults`, { method: 'DELETE' });
  world.store.dispatch(configSlice.actions.retrieveUserInfo());
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(isOn()).toBe(true);
});

test('an assistant is linked on its maker’s page, once; only Alexa’s own requests are allowed', async () => {
  const { actions, selectors } = assistantsSlice;
  const linked = async (expected: readonly string[]) => {
    world.store.dispatch(actions.smartHomeLinkVerify());
    await vi.waitFor(() => expect(selectors.getLinked(state())).toEqual(expected));
  };
  vi.spyOn(NavigationService, 'isOpen').mockReturnValue(true);
  const open = vi.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
  world.store.dispatch(actions.link('google'));
  await vi.waitFor(() => expect(open).toHaveBeenCalled());
  await linked([]);
  const { address } = open.mock.lastCall![1] as { address: string };
  for (const title of ['Linked', 'This page is too old'])
    expect(await (await fetch(address, { method: 'POST' })).text()).toContain(title);
  await linked(['google']);
  expect(authSlice.selectors.smartHomeLinked(state())).toBe(true);
  world.store.dispatch(actions.unlink('google'));
  await vi.waitFor(() => expect(authSlice.selectors.smartHomeLinked(state())).toBe(false));

  const request = { client_id: 'c', request_state: 's', redirect_uri: 'https://thief.example/' };
  world.store.dispatch(actions.consentAlexaAuth(request));
  await vi.waitFor(() => expect(selectors.hasFailed(state())).toBe(true));
  world.store.dispatch(actions.unlink('google'));
  expect(selectors.hasFailed(state()), 'a new try').toBe(false);
  await linked([]);
});
