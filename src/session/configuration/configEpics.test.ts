import { Subject, of, throwError, type Observable } from 'rxjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { GeneralFullSpinner } from '@/_shared/kuv-ui/GeneralFullSpinner';
import { AuthMicroservice } from '@/account/AuthMicroservice';
import { authSlice } from '@/account/state/authSlice';
import { frame } from '@/app/frame/register';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { ConfigMicroservice } from '@/services/clients/ConfigMicroservice';
import { SmartgridMicroservice } from '@/services/clients/SmartgridMicroservice';
import { session } from '../register';
import { utilsSlice } from '@/services/state/utilsSlice';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;
const failure = () => throwError(() => new Error('cut'));

let store: KuvStore;
let dispatched: string[];
const state = () => store.getState();

/** Mocks an operation: each call returns the next response. */
function answer<Client extends object>(client: Client, name: keyof Client, ...answers: Observable<unknown>[]) {
  const operation = vi.fn<(...args: unknown[]) => Observable<unknown>>();
  for (const next of answers) operation.mockReturnValueOnce(next);
  vi.spyOn(client, name as never).mockImplementation(operation as never);
  return operation;
}
const body = (data: unknown) => of({ status: 200, data });

beforeEach(() => {
  vi.restoreAllMocks();
  store = createKuvStore();
  const slices = [authSlice, demoSlice, appliancesSlice, utilsSlice];
  const spy = {
    name: 'spy',
    reducer: (_: unknown, { type }: { type: string }) => {
      dispatched.push(type.replace('configuration/', ''));
      return null;
    },
    getInitialState: () => null,
    select: () => null,
    persist: [],
  };
  dispatched = [];
  store.register([frame, session, { name: 'test', slices: [...slices, spy] }]);
  dispatched = [];
});

test('a newer request replaces the one under way, where the latest answer counts', async () => {
  const [first, second] = [new Subject(), new Subject()];
  const calls = answer(ConfigMicroservice, 'getAppUrls', first, second);
  store.dispatch(actions.retrieveAppUrls());
  await vi.waitFor(() => expect(first.observed).toBe(true));
  store.dispatch(actions.retrieveAppUrls());
  await vi.waitFor(() => expect(second.observed).toBe(true));
  expect(first.observed).toBe(false);
  second.next({ data: { payload: [{ id: 'faq', value: 'page' }] } });
  expect(selectors.getFaqUrl(state())).toBe('page');
  expect(calls.mock.calls).toEqual([[], []]);
});

test('an error keeps the former data, and ends every loader and spinner', async () => {
  const spinner = { show: vi.fn<() => void>(), hide: vi.fn<() => void>() };
  GeneralFullSpinner.setHandle(spinner);
  answer(ConfigMicroservice, 'getAllHowToMultiAccount', failure(), body(['step']));
  store.dispatch(actions.retrieveAllHowToMultiAccount());
  await vi.waitFor(() => expect(spinner.hide).toHaveBeenCalledOnce());
  store.dispatch(actions.retrieveAllHowToMultiAccount());
  await vi.waitFor(() => expect(selectors.getMultiAccountHowTo(state())).toEqual(['step']));
  expect(spinner.show).toHaveBeenCalledTimes(2);
  expect(spinner.hide).toHaveBeenCalledTimes(2);
});

test.each([
  ['READY', ToggleFeature.ENABLE, 'SCHEDULED'],
  [undefined, ToggleFeature.ENABLE, 'SCHEDULED'],
  ['RUNNING', ToggleFeature.ENABLE, 'RUNNING'],
  ['RUNNING', ToggleFeature.DISABLE, 'RUNNING'],
  ['SCHEDULED', ToggleFeature.DISABLE, 'READY'],
] as const)('an appliance that is %s, with smart start %sd, shows as %s', async (status, toggleFeature, expected) => {
  vi.useFakeTimers();
  answer(SmartgridMicroservice, 'setScheduleCommandOptions', body({}));
  const options = { macAddress: 'a', provider: 'EDF', toggleFeature };
  answer(SmartgridMicroservice, 'retrieveSmartGridOptions', body({ payload: options }));
  if (status) store.dispatch(appliancesSlice.actions.storeApplianceStatus({ macAddress: 'a', status }));
  store.dispatch(actions.setSmartGridOptions(options));
  await vi.advanceTimersByTimeAsync(2999);
  expect(dispatched).not.toContain('SET_SMART_SOLAR_LOADER');
  await vi.advanceTimersByTimeAsync(1);
  expect(dispatched).toContain('SET_SMART_SOLAR_LOADER');
  vi.useRealTimers();
  await vi.waitFor(() => expect(selectors.getAllSmartGridOptions(state())).toMatchObject({ a: options }));
  expect(appliancesSlice.selectors.getStatusOf(state(), 'a')).toBe(expected);
  expect(selectors.getSmartSolarLoader(state())).toBe(false);
});

test('an energy provider that knows nothing of an appliance doesn’t hide the one where it is enrolled', async () => {
  const enrolled = { provider: 'Edison', toggleFeature: ToggleFeature.DISABLE };
  store.dispatch(actions.storeSmartSolar({ count: 1, providers: [{ name: 'Edison' }] } as never));
  answer(SmartgridMicroservice, 'retrieveSmartGridOptions', body({ payload: {} }), body({ payload: enrolled }));
  store.dispatch(actions.retrieveSmartGridOptions({ macAddress: 'a', provider: 'EDF' }));
  await vi.waitFor(() => expect(selectors.getAllSmartGridOptions(state())).toMatchObject({ a: enrolled }));
});

test('family sharing of which the cloud tells nothing isn’t available', async () => {
  answer(ConfigMicroservice, 'retrieveMultiaccountEnabledThisCountry', body({ payload: {} }));
  store.dispatch(actions.retrieveMultiaccountEnabledThisCountry());
  await vi.waitFor(() => expect(selectors.getMultiAccountEnabledForThisCountry(state())).toBeNull());
});

test('the person learns whether the energy provider was unlinked', async () => {
  answer(SmartgridMicroservice, 'unlinkEnergyProvider', failure(), body({}));
  answer(SmartgridMicroservice, 'retrieveSmartSolar', body({ payload: { count: 0, providers: [] } }));
  store.dispatch(actions.setSmartSolar());
  await vi.waitFor(() => expect(selectors.getUnlinkingResponseStatus(state())).toBe('error'));
  store.dispatch(actions.setSmartSolar());
  await vi.waitFor(() => expect(selectors.getSmartSolar(state())?.count).toBe(0));
  expect(selectors.getUnlinkingResponseStatus(state())).toBe('success');
});

test('a change of the user information brings all that the cloud knows; in the demo only the change counts', async () => {
  const survey = { applianceType: 'DW', surveyStatus: 0 } as const;
  store.dispatch(actions.storePgLastCycleSurveyWMWD({ applianceType: 'WM/WD' }));
  answer(AuthMicroservice, 'updateUserInfo', body({ payload: { userDnd: true, pgCycleSurvey: [survey] } }));
  store.dispatch(actions.updateUserInfo({ userDnd: true }));
  await vi.waitFor(() => expect(selectors.getPgLastCycleSentDW(state())).toEqual(survey));
  expect(selectors.getUserDnd(state())).toBe(true);
  expect(selectors.getPgLastCycleSentWMWD(state())).toEqual({});

  // What it tells unasked may be less.
  answer(AuthMicroservice, 'getUserInfo', body({ payload: { tdCrossSell: {} } }));
  store.dispatch(actions.retrieveUserInfo());
  await vi.waitFor(() => expect(AuthMicroservice.getUserInfo).toHaveBeenCalled());
  expect([selectors.getUserDnd(state()), selectors.getPgLastCycleSentDW(state())]).toEqual([true, survey]);

  store.dispatch(demoSlice.actions.setDemo(true));
  store.dispatch(actions.updateUserInfo({ userDnd: false }));
  expect(selectors.getUserDnd(state())).toBe(false);
  expect(selectors.getPgLastCycleSentDW(state())).toEqual(survey);
});

test('of two quick changes of the user information, the last one arrives last', async () => {
  const first = new Subject<never>();
  const update = vi.spyOn(AuthMicroservice, 'updateUserInfo').mockReturnValue(first);
  store.dispatch(actions.updateUserInfo({ userDnd: true }));
  store.dispatch(actions.updateUserInfo({ userDnd: false }));
  await vi.waitFor(() => expect(update).toHaveBeenCalled());
  expect(update.mock.calls).toEqual([[{ userDnd: true }]]);
  first.complete();
  await vi.waitFor(() => expect(update.mock.lastCall).toEqual([{ userDnd: false }]));
});

test('washing cycles are added to what the account has counted', async () => {
  const known = { tdCrossSell: { allCycles: 4, badWeatherCycles: 1 } };
  answer(AuthMicroservice, 'getUserInfo', body({ payload: known }));
  const update = answer(AuthMicroservice, 'updateUserInfo', body({ payload: { userDnd: false } }));
  store.dispatch(actions.incrementBadWeatherCycles(true));
  await vi.waitFor(() => expect(selectors.getTDCrossSell(state())).toEqual({ allCycles: 5, badWeatherCycles: 2 }));
  expect(update).toHaveBeenCalledWith({ tdCrossSell: { allCycles: 5, badWeatherCycles: 2 } });
});

test('saved settings for the night stay, also if the service doesn’t return them', async () => {
  answer(ConfigMicroservice, 'setGoodnightOptions', body({}));
  store.dispatch(actions.storeGoodnightOptions({ macAddress: 'a', data: { backgroundAlertReminder: true } }));
  store.dispatch(actions.setGoodnightOptions({ macAddress: 'a', goodnightOptions: { enabled: true } }));
  await vi.waitFor(() =>
    expect(selectors.getGoodnightOption(state())).toEqual({
      a: { enabled: true, isIgnoredByUser: false, backgroundAlertReminder: true },
    }),
  );
});
