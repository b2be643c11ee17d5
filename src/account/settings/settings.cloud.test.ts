/*
 * Runs the settings through the real store against a test cloud and checks both sides: what was
 * posted and what the state holds afterwards. The tests share one world and one spy on fetch, and
 * several sign out and in again to see what survives a session. Faults and held-back answers
 * produce the cases in which the phone can't know what the cloud has saved.
 */
import { firstValueFrom } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { httpClients } from '@/services/httpClients';
import { HttpService } from '@/services/HttpService';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { WaterTrackingUnit } from '@/screens/home/model/hubEnums';
import { waterSlice } from '@/screens/home/water/state/waterSlice';
import { endFaults } from '../../../cloud/test/controlOf';
import { holdBack } from '../../../cloud/test/holdBack';
import { withCloud } from '../../../cloud/test/withCloud';
import { leaveSession } from '../session/leaveSession';
import { personalValue } from '../session/personalStorage';
import { signIn } from '../sign-in/signIn';
import { assistantsSlice } from '../assistants/state/assistantsSlice';
import { authSlice } from '../state/authSlice';

const world = withCloud();
const state = () => world.store.getState();
/**
 * No replacement is given, so the requests still go out and are merely recorded.
 */
const sent = vi.spyOn(globalThis, 'fetch');
/**
 * Returns the parsed bodies in the order of sending. The address has to end with the path, so
 * 'user-info' doesn't match posts to 'user-info/language'.
 */
const postedTo = (path: string) =>
  sent.mock.calls.flatMap(([address, request]) =>
    (address as string).endsWith(path) && request?.method === 'POST'
      ? [JSON.parse(request.body as string) as unknown]
      : [],
  );

test('the cloud is told the app’s language once, and each new one, but none without texts', async () => {
  const { homeShown } = sessionSlice.actions;
  // Compares the whole list, so a language that was posted twice fails the test as well as a
  // missing one.
  const told = (...codes: string[]) =>
    vi.waitFor(() => expect(postedTo('user-info/language')).toEqual(codes.map((userLanguage) => ({ userLanguage }))));
  await told('en_GB');
  // The epic records the language after the cloud's answer. Showing the home screen again before
  // that would find nothing recorded, and 'en_GB' would rightly be posted a second time.
  await vi.waitFor(async () => expect(await personalValue('toldLanguage').get()).toBe('en_GB'));
  // Restarts the comparison with the recorded language. A needless repeat would show up in the
  // next list as a second 'en_GB' before 'de_DE'.
  world.store.dispatch(homeShown());
  // The cloud may have taken in what it doesn't answer.
  await world.control('faults', { path: 'user-info/language', answer: 'cut', times: 1 });
  world.store.dispatch(utilsSlice.actions.storeLocalLanguage({ lang: 'de' }));
  await told('en_GB', 'de_DE');
  expect(HttpService.getInstance().getLocalLanguage()).toBe('de');
  // The answer for 'de_DE' was cut, so nothing is recorded now. Had the old 'en_GB' stayed on
  // record, this return to English would pass for no news, and the cloud could be left with
  // German.
  world.store.dispatch(utilsSlice.actions.storeLocalLanguage({ lang: 'en' }));
  await told('en_GB', 'de_DE', 'en_GB');

  world.store.dispatch(utilsSlice.actions.storeLocalLanguage({ lang: 'tlh' }));
  // Waiting for the change to end makes the next two checks meaningful: the language is still
  // 'en', and 'tlh' hasn't been posted.
  await vi.waitFor(() => expect(utilsSlice.selectors.isChangingLanguage(state())).toBe(false));
  expect(utilsSlice.selectors.userLocalLanguage(state())).toBe('en');
  expect(postedTo('user-info/language')).not.toContainEqual({ userLanguage: 'tlh' });
});

test('a person finds their choices again after a sign-out, and nobody else does', async () => {
  const { getWaterTrackingUnit } = waterSlice.selectors;
  // Signs the present person out and the given one in, then returns the unit that this person
  // sees.
  const unitOf = async (email: string) => {
    await world.store.dispatch(leaveSession());
    await world.store.dispatch(signIn(email, world.cloud.password));
    // A unit that should stay as usual gives no change to wait for, so the loading after the
    // sign-in just gets some time.
    await new Promise((resolve) => setTimeout(resolve, 50));
    return getWaterTrackingUnit(state());
  };
  await world.store.loadLogic('waterTracking');
  // Read before the choice, as the value that another person is expected to see.
  const usual = getWaterTrackingUnit(state());
  world.store.dispatch(waterSlice.actions.setWaterTrackingUnit(WaterTrackingUnit.LITER));
  expect(await unitOf('single@kuv.example')).toBe(usual);
  await unitOf(world.cloud.email);
  await vi.waitFor(() => expect(getWaterTrackingUnit(state())).toBe(WaterTrackingUnit.LITER));
});

test('a second choice still counts if the person signs out before the first is answered', async () => {
  const { setAllergicProfile, retrieveAllergicProfile } = httpClients.configMicroservice;
  const { answered } = holdBack('PUT configuration/allergic-profile');
  // Sends true and then false without waiting in between, so false is the choice that has to last.
  for (const allergic of [true, false]) untilSessionEnds(setAllergicProfile({ allergic })).subscribe();
  await vi.waitFor(() => expect(answered).toHaveBeenCalled());
  await world.store.dispatch(leaveSession());
  await world.store.dispatch(signIn(world.cloud.email, world.cloud.password));
  // Asks repeatedly, as the second choice may reach the cloud after the new sign-in.
  await vi.waitFor(async () =>
    expect((await firstValueFrom(retrieveAllergicProfile())).data.payload).toMatchObject({ allergic: false }),
  );
});

test('do-not-disturb changes after the cloud has saved it, and not after a failure', async () => {
  const isOn = () => configSlice.selectors.getUserDnd(state());
  world.store.dispatch(configSlice.actions.updateUserInfo({ userDnd: true }));
  await vi.waitFor(() => expect(isOn()).toBe(true));
  // Several, since the start of the session may be requesting the same data.
  await world.control('faults', { path: 'user-info', status: 500, times: 99 });
  world.store.dispatch(configSlice.actions.updateUserInfo({ userDnd: false }));
  await vi.waitFor(() => expect(postedTo('user-info')).toContainEqual({ userDnd: false }));
  // Lets the requests sent so far settle while the fault is active. If it ended earlier, the
  // change to false might still succeed.
  await Promise.all(sent.mock.results.map(({ value }) => value as Promise<unknown>));
  await endFaults(world.cloud.url);
  // Fetches the cloud's own value, so a final true means that neither the phone nor the cloud has
  // taken in the failed change.
  world.store.dispatch(configSlice.actions.retrieveUserInfo());
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(isOn()).toBe(true);
});

test('an assistant is linked on its maker’s page, once; only Alexa’s own requests are allowed', async () => {
  const { actions, selectors } = assistantsSlice;
  // Requests the linked assistants anew, then waits until the state holds exactly the expected
  // ones.
  const linked = async (expected: readonly string[]) => {
    world.store.dispatch(actions.smartHomeLinkVerify());
    await vi.waitFor(() => expect(selectors.getLinked(state())).toEqual(expected));
  };
  vi.spyOn(NavigationService, 'isOpen').mockReturnValue(true);
  // Navigation is stubbed, so no page opens and the address can be read from the call's second
  // argument.
  const open = vi.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
  world.store.dispatch(actions.link('google'));
  await vi.waitFor(() => expect(open).toHaveBeenCalled());
  // Opening the maker's page links nothing by itself.
  await linked([]);
  const { address } = open.mock.lastCall![1] as { address: string };
  // Posts to the same address twice: the first time links the assistant, the second is turned down
  // because the page has been used.
  for (const title of ['Linked', 'This page is too old'])
    expect(await (await fetch(address, { method: 'POST' })).text()).toContain(title);
  await linked(['google']);
  expect(authSlice.selectors.smartHomeLinked(state())).toBe(true);
  world.store.dispatch(actions.unlink('google'));
  await vi.waitFor(() => expect(authSlice.selectors.smartHomeLinked(state())).toBe(false));

  // The redirect address isn't one of Alexa's, so the consent has to end in a failure.
  const request = { client_id: 'c', request_state: 's', redirect_uri: 'https://thief.example/' };
  world.store.dispatch(actions.consentAlexaAuth(request));
  await vi.waitFor(() => expect(selectors.hasFailed(state())).toBe(true));
  world.store.dispatch(actions.unlink('google'));
  // Checked without waiting, since the flag has to be cleared during the dispatch itself and not
  // by a later answer.
  expect(selectors.hasFailed(state()), 'a new try').toBe(false);
  await linked([]);
});
