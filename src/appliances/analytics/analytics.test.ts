/*
 * Tests the appliance events from the functions that log them to the request that leaves the app,
 * and what analytics keeps of the person. Each test starts with a new store that has the real
 * slices and epics, one active washer-dryer and the definition of one program. The analytics
 * service, the storage and the demo switch are shared by the tests, so a test that changes the
 * sender or the demo switch sets it back itself.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { leaveSession } from '@/account/session/leaveSession';
import { authSlice } from '@/account/state/authSlice';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import type { Appliance } from '../model/Appliance';
import type { ApplianceCommands, ParameterDefinition } from '../model/ApplianceCommands';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { storage } from '@/platform/storage/storage';
import { HttpService } from '@/services/HttpService';
import { identifyEpics } from '@/session/analytics/identifyEpics';
import { analyticsEpics } from './analyticsEpics';
import { mixpanelCtaInteraction } from './events';
import { logMixPanelEvent, analytics } from '@/app/frame/analytics/logMixPanelEvent';
import { mixpanel, MixpanelService } from '@/app/frame/analytics/MixpanelService';
import { getMixpanelWindSpeed } from './model/applianceProperties';
import { MixpanelCtaTypes, MixpanelUserProperties } from '@/app/frame/analytics/model/vocabulary';
import { getProgramTypeFromCommand } from './programType';
import { sendEvent } from './sendEvent';
import { analyticsSlice } from '@/app/frame/analytics/state/analyticsSlice';
import { sessionSlice } from '@/app/frame/state/sessionSlice';

/**
 * Has just the fields that the tests need; the cast stands in for the rest. The type WD matters,
 * since washer-dryers have a rule of their own for the delay.
 */
const WASHER = { macAddress: 'aa-01', applianceTypeName: 'WD', modelName: 'W9', connectivity: 'wifi' } as Appliance;
/**
 * Turns each pair into a definition, so temp becomes a command parameter with the default '40'.
 * These are the defaults that COTTON is compared with below.
 */
const definitions = Object.fromEntries(
  Object.entries({ temp: '40', delayTime: '0', dryLevel: '2' }).map(([name, defaultValue]) => [
    name,
    { defaultValue, category: 'command' } as ParameterDefinition,
  ]),
);
const { storeAppliances, setActiveApplianceId, storeApplianceCommands } = appliancesSlice.actions;
let store: KuvStore;

beforeEach(() => {
  store = createKuvStore();
  const slices = [authSlice, demoSlice, appliancesSlice, analyticsSlice];
  // Has to come before the dispatches, as the slices must be there to take in the actions and the
  // epics to hear them.
  store.register([{ name: 'test', slices, epics: [...analyticsEpics, ...identifyEpics] }]);
  store.dispatch(storeAppliances([WASHER]));
  store.dispatch(setActiveApplianceId('aa-01'));
  const commands: ApplianceCommands = { startProgram: { COTTON: { parameters: definitions } } };
  store.dispatch(storeApplianceCommands({ applianceId: 'aa-01', commands }));
  // Vitest runs a function that beforeEach returns after the test, so no spy lives on into the
  // next one.
  return () => vi.restoreAllMocks();
});

test('events go out together, with their appliance and without secrets', async () => {
  const post = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  const service = new MixpanelService('project', { address: 'https://analytics.example' });
  // Leads events from the shared service to the one made here, which has a project token and can
  // send.
  vi.spyOn(mixpanel, 'trackEvent').mockImplementation((...event) => service.trackEvent(...event));
  // From here on, logged events go through sendEvent, which adds the facts of the appliance.
  analytics.with({ send: sendEvent }).bring();
  mixpanelCtaInteraction({
    ctaType: MixpanelCtaTypes.TURN_ON,
    accessToken: 'secret-1',
    url: 'https://a.b/?key=secret-2',
  });
  logMixPanelEvent('IPV4_FALLBACK');
  // Takes the sender out again, since it's set for the whole module and not just for this test.
  analytics.with({ send: undefined }).bring();
  // Lets a turn of the event loop pass, so that promises still under way can settle before the
  // flush.
  await new Promise((resolve) => setTimeout(resolve));
  await service.flush();

  // One request for two events shows that they were gathered and not sent one by one.
  expect(post).toHaveBeenCalledOnce();
  const body = post.mock.calls[0]?.[1]?.body as string;
  // Covers both ways in: a property of its own, and a key within the query of an address.
  expect(body).not.toContain('secret');
  // Further properties are allowed, but the order counts. The first event gets WD from the active
  // appliance, though the call didn't mention one; both names arrive in lower case.
  expect(JSON.parse(body)).toMatchObject([
    { event: 'cta_interaction', properties: { ctaType: 'turn_on', applianceType: 'WD', token: 'project' } },
    { event: 'ipv4_fallback' },
  ]);
});

test('without a token no event is sent', async () => {
  const post = vi.spyOn(globalThis, 'fetch');
  const service = new MixpanelService('', { address: 'https://analytics.example' });
  service.trackEvent('test');
  service.setUserProperty('name', 'Ada');
  // Without the wait, a request that starts late could slip past the check.
  await service.flush();
  expect(post).not.toHaveBeenCalled();
});

test('a person is known to analytics for as long as the session lasts, also if it ends before the home', async () => {
  const identify = vi.spyOn(mixpanel, 'identify');
  // A function, as the storage has to be read anew at each check.
  const config = () => storage.getItem('@kuvLoggerConfig');
  store.dispatch(authSlice.actions.setLoggedIn(true));
  store.dispatch(authSlice.actions.setUserInfoData({ sfPersonAccountId: 'account-1' } as never));
  store.dispatch(sessionSlice.actions.homeShown());
  // The epics answer the dispatches in their own time, so this is tried until it holds.
  await vi.waitFor(() => expect(identify).toHaveBeenLastCalledWith('account-1'));
  expect(JSON.parse((await config()) ?? '')).toEqual({
    sfPersonAccountId: 'account-1',
    globalKuvLogger: false,
    userKuvLogger: false,
  });
  // Ends the session, then looks in both places that remember the person: the stored logger
  // settings and the id that analytics uses.
  const isForgotten = async () => {
    await store.dispatch(leaveSession());
    return (await config()) === null && (await mixpanel.getDistinctId()) !== 'account-1';
  };
  expect(await isForgotten()).toBe(true);
  // As the app's last run has left them.
  mixpanel.identify('account-1');
  await storage.setItem('@kuvLoggerConfig', '{"sfPersonAccountId":"account-1"}');
  // No login and no home came before this second leaving, so forgetting can't depend on their
  // having happened in the same run.
  expect(await isForgotten()).toBe(true);
});

test('each type of the person’s appliances is reported once, and the demo’s appliances never', () => {
  const set = vi.spyOn(mixpanel, 'setUserProperty').mockReturnValue(undefined);
  const pet = { macAddress: 'pet', applianceTypeName: 'PET' } as unknown as Appliance;
  // Two appliances of the same type and model, and a pet. The epic that hears this action reports
  // them at once, so nothing has to be awaited.
  store.dispatch(storeAppliances([WASHER, { ...WASHER, macAddress: 'aa-02' }, pet]));
  // Each call is a pair of name and value, so the calls make up an object. The type WD appears
  // once, the model W9 once for each appliance, and the number 3 includes the pet.
  expect(Object.fromEntries(set.mock.calls)).toEqual({
    [MixpanelUserProperties.APPLIANCE_TYPE_ENROLLED]: ['WD'],
    [MixpanelUserProperties.APPLIANCE_NUMBER_ENROLLED]: 3,
    [MixpanelUserProperties.APPLIANCE_MODEL_ENROLLED]: ['W9', 'W9'],
  });
  // Forgets the calls above, so that the last check sees the demo alone.
  set.mockClear();
  HttpService.getInstance().setIsDemoMode(true);
  store.dispatch(storeAppliances([WASHER]));
  // Set back before the check: if that fails, the following tests still don't run in demo mode.
  HttpService.getInstance().setIsDemoMode(false);
  expect(set).not.toHaveBeenCalled();
});

// A temperature of 60 against the default 40 makes COTTON custom, while a delay of 90 doesn't
// count for a washer-dryer. SILK and a missing name have no definition, so there are no defaults
// to differ from.
test.each([
  ['COTTON', { temp: '40', dryLevel: '2' }, 'default'],
  ['COTTON', { temp: '60', dryLevel: '2' }, 'custom'],
  ['COTTON', { temp: '40', dryLevel: '2', delayTime: '90' }, 'default'],
  ['SILK', { temp: '60' }, 'default'],
  [undefined, { temp: '60' }, 'default'],
])('%s with %o is a %s program', (programName, parameters, type) => {
  expect(getProgramTypeFromCommand({ programName, parameters })).toBe(type);
});

test('the wind speed of an unknown value is automatic', () => {
  // The number 2 finds the same entry as the text '2' would, since object keys are text.
  expect(['1', 2, '3', '4', '0', undefined].map(getMixpanelWindSpeed)).toEqual([
    'high',
    'mid',
    'low',
    'auto',
    'auto',
    'auto',
  ]);
});
