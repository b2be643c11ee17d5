/*
 * Tests the account flows with a real store against a cloud that is started on this machine for
 * each test. The navigation is replaced by a recorder, so the tests read from opened which screens
 * were asked for, and from codes what the cloud has mailed. Thunks such as signIn are awaited;
 * plain actions only set work going, so their results are polled with until. Through control a
 * test makes the cloud refuse, expire or list things.
 */
import { firstValueFrom } from 'rxjs';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { LoggerService } from '@/app/core/LoggerService';
import { NavigationService } from '@/app/core/NavigationService';
import { env } from '@/app/core/rootConfig';
import { sessionStarted } from '@/app/core/session';
import { setStore } from '@/app/core/storeHandle';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { startDemoMode } from '@/appliances/demo/startDemoMode';
import { demoSlice } from '@/appliances/state/demoSlice';
import { appState } from '@/platform/app-state/appState';
import { authBrowser } from '@/platform/auth-browser/authBrowser';
import { biometrics } from '@/platform/biometrics/biometrics';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { pushToken } from '@/platform/push-token/pushToken';
import { secureStorage } from '@/platform/secure-storage/secureStorage';
import { storage } from '@/platform/storage/storage';
import { httpClients } from '@/services/httpClients';
import { HttpService } from '@/services/HttpService';
import { utilsSlice } from '@/services/state/utilsSlice';
import { startCloud } from '../../cloud/startCloud';
import { controlOf, type Control } from '../../cloud/test/controlOf';
import { AuthDataService } from './session/AuthDataService';
import { findFirstScreen } from './session/findFirstScreen';
import { unfinishedSignUp } from './session/unfinishedSignUp';
import { integrateData } from './sign-in/integrateData';
import type { AuthData, UserInfo } from './model/AuthData';
import { formProblem } from './model/formProblem';
import { account } from './register';
import { settings } from './settings/register';
import { signIn } from './sign-in/signIn';
import { startSocialSignIn } from './sign-in/socialSignIn';
import { accountStartUp } from './startUp';
import { authSlice } from './state/authSlice';

const { actions, selectors } = authSlice;

let cloud: Awaited<ReturnType<typeof startCloud>>;
let store: KuvStore;
let codes: string[];
/**
 * The recorded navigations in their order. Both navigate and resetStart end up here, so an entry
 * doesn't tell which of them was called.
 */
let opened: [screen: string, params?: Record<string, unknown>][];

const state = () => store.getState();
/**
 * Repeats the check every 5 ms until it stops throwing, and fails when the time limit of waitFor
 * is over.
 */
const until = (check: () => unknown) => vi.waitFor(check, { interval: 5 });
/**
 * Looks the cloud up at each call, because beforeEach replaces it for every test.
 */
const control: Control = (path, body) => controlOf(cloud)(path, body);
/**
 * The session comes first and the person second; the tests rely on this order when they pick [0]
 * or [1]. A missing entry is null.
 */
const stored = async () => [await secureStorage.getItem('kuv.auth'), await secureStorage.getItem('kuv.user')];
const isIn = () => until(() => expect(opened.at(-1)).toEqual(['MyAppliances']));

beforeEach(async () => {
  codes = [];
  opened = [];
  cloud = await startCloud({ onMail: ({ code }) => codes.push(code) });
  // Changes the shared env object in place, so modules that have imported it already see the new
  // addresses too. They are known only once the cloud is running.
  Object.assign(env, {
    API_URL: `${cloud.url}/api/`,
    API_URL_CACHED: `${cloud.url}/api/`,
    CRM_URL: `${cloud.url}/crm/`,
  });
  for (const name of ['navigate', 'resetStart'] as const) {
    vi.spyOn(NavigationService, name).mockImplementation((...to) => void opened.push(to));
  }
  store = createKuvStore();
  store.register([accountStartUp, account, settings]);
});

afterEach(async () => {
  // The storage and the single instances outlive a store, so the session is ended here and not
  // left to the next test.
  store.dispatch(actions.logout());
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  await cloud.close();
});

test('a sign-in stores session and person only in the secure storage, and a sign-out deletes both', async () => {
  await store.dispatch(signIn(cloud.email, cloud.password));
  await isIn();
  const authData = AuthDataService.getInstance().getAuthData()!;
  // No field may be empty. A field that is missing altogether wouldn't show up here, hence the
  // count of seven in the next check, which has to change with AuthData.
  expect(Object.entries(authData).filter(([, value]) => !value)).toEqual([]);
  expect(Object.keys(authData)).toHaveLength(7);
  expect(selectors.userInfoData(state())).toMatchObject({ email: cloud.email, sfAccessToken: authData.sfAccessToken });
  expect(utilsSlice.selectors.getJWTCountry(state())).toMatch(/^[A-Z]{2}$/);
  expect(await stored()).toEqual([JSON.stringify(authData), expect.stringContaining(cloud.email)]);

  // Puts something personal into the log on purpose, so that the check after the sign-out has
  // something to look for.
  LoggerService.getInstance().log('account', authData.sfPersonAccountId);
  store.dispatch(actions.logout());
  // The second sign-out must be without effect: further down, exactly one opening of the sign-in
  // is expected.
  store.dispatch(actions.logout());
  await until(() => expect(opened.at(-1)).toEqual(['Ciam', { reason: undefined }]));
  expect(opened.filter(([screen]) => screen === 'Ciam')).toHaveLength(1);
  expect(await stored()).toEqual([null, null]);
  expect(String(LoggerService.getInstance().getEntries())).not.toContain(authData.sfPersonAccountId);
  // Compares the complete state with the initial one, so a slice that keeps a trace of the person
  // fails the test, even if it was added later.
  expect(state()).toEqual(createKuvStoreState());
  // The sign-out has to end the session in the cloud as well, not just on the phone. This may
  // happen after the sign-in screen has opened, so it's polled.
  await until(() => expect(refresh(authData)).rejects.toMatchObject({ response: { status: 401 } }));
});

test('a person whose name is null can sign in', async () => {
  const { fetch: send } = globalThis;
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const answer = await send(address, options);
    // Only the token answer is changed; every other request goes through to the cloud untouched.
    if (!(address as string).endsWith('session/token')) return answer;
    const { user, ...rest } = await answer.json();
    // A body can be read only once, so the answer is built anew from the parsed parts.
    return Response.json({ ...rest, user: { ...user, fullName: null } });
  });
  await store.dispatch(signIn(cloud.email, cloud.password));
  await isIn();
  expect(selectors.userInfoData(state())).toMatchObject({ email: cloud.email, fullName: '' });
});

/**
 * Asks the cloud directly whether a session still counts: it resolves with an answer for a living
 * session and rejects for one that has ended.
 */
const refresh = ({ sessionId }: AuthData) =>
  firstValueFrom(httpClients.ciamMicroservice.refreshToken({ session_id: sessionId }));

/** The state of an app that nobody has used. */
function createKuvStoreState() {
  // Keyed by slice name, as the store's state is. A subsystem without slices adds nothing.
  return Object.fromEntries(
    [accountStartUp, account].flatMap(({ slices = [] }) =>
      slices.map((slice) => [slice.name, slice.getInitialState()]),
    ),
  );
}

test('a session that is lost signs the person out, however often it is watched', async () => {
  await store.dispatch(signIn(cloud.email, cloud.password));
  await isIn();
  // Started twice to show that two watchers don't lead to two sign-outs.
  store.dispatch(actions.initAuthStateMonitor());
  store.dispatch(actions.initAuthStateMonitor());
  // Taking the tokens away is how the session gets lost here. The call returns an observable, so
  // it is subscribed to.
  AuthDataService.getInstance().updateAuthData(undefined).subscribe();
  await until(() => expect(opened.at(-1)?.[0]).toBe('Ciam'));
  // The exact list matters: a second 'Ciam' from the second watcher would fail here.
  expect(opened.map(([screen]) => screen)).toEqual(['MyAppliances', 'Ciam']);
});

describe('a code', () => {
  test('isn’t asked for where the tokens are refused for another reason', async () => {
    await control('dialect', { isOn: true });
    // Status 429 stands for too many requests. It must make the sign-in fail and must not be
    // mistaken for the demand for a code, so no screen may open.
    await control('faults', { path: 'session/token', status: 429 });
    await expect(store.dispatch(signIn(cloud.email, cloud.password))).rejects.toThrow();
    expect(opened).toEqual([]);
  });

  test.each([false, true])('required by the sign-in opens the home; a wrong one can be corrected', async (isOn) => {
    await control('dialect', { isOn });
    // For this address the cloud demands a code. The sign-in then resolves without anybody being
    // signed in, and opens the code screen.
    await store.dispatch(signIn('code@kuv.example', cloud.password));
    expect(opened).toEqual([['OTP']]);
    store.dispatch(actions.setOtp('no'));
    await until(() => expect(selectors.getOtpError(state())).toBe('GENERIC_INV_OTP'));
    // If the loading flag stayed set after the refusal, the person couldn't send the right code.
    expect(selectors.authLoading(state())).toBe(false);
    // The code from the first e-mail must still count after one wrong attempt.
    store.dispatch(actions.setOtp(codes[0]!));
    await isIn();
  });

  test('without a sign-up is refused, and the next one with a sign-up counts', async () => {
    store.dispatch(actions.validateUserRegistration('123456'));
    // No sign-up has been started, so there is no session id that the code could belong to.
    await until(() => expect(selectors.getValidationError(state())).toEqual(new Error('No sessionId or not optCode')));
    const form = {
      email: 'ada@kuv.example',
      name: 'Ada',
      surname: 'Lovelace',
      phonenumber: '',
      countryCode: 'IT',
      password: 'Engine1843',
      privacyThirdParties: false,
      marketing: true,
      termsAndCondition: '4.0',
    };
    // The address belongs to an existing account, so the cloud refuses it, and no session id may
    // be left behind for a later code.
    store.dispatch(actions.userRegistration({ ...form, email: cloud.email }));
    await until(() => expect(selectors.hasUserRegistrationError(state())).toEqual({ error: expect.anything() }));
    expect(selectors.getSessionId(state())).toBeUndefined();

    store.dispatch(actions.userRegistration(form));
    await until(() => expect(selectors.getSessionId(state())).toBeDefined());
    // The error of the refused attempt must be gone once the next one succeeds.
    expect(selectors.hasUserRegistrationError(state())).toBeNull();
    // The late refusal of a new code for a former attempt.
    unfinishedSignUp.giveUp('former');
    // giveUp was called with the id of another attempt, so the present sign-up has to be still
    // there.
    expect(await unfinishedSignUp.find()).toMatchObject({ email: form.email });
    store.dispatch(actions.validateUserRegistration(codes[0]!));
    await isIn();
    expect(selectors.userInfoData(state())?.fullName).toBe('Ada Lovelace');
    // A finished sign-up must not be offered for continuing.
    expect(await unfinishedSignUp.find()).toBeUndefined();
  });

  test('that was right but returns no tokens leads back to the sign-in', async () => {
    await store.dispatch(signIn('code@kuv.example', cloud.password));
    // Swaps the PKCE verifier after the sign-in has begun. The mailed code is still right, but the
    // exchange for tokens fails, as the new verifier doesn't fit the challenge that was sent.
    store.dispatch(actions.storePkceChallenge({ codeChallenge: '', codeVerifier: 'another' }));
    store.dispatch(actions.setOtp(codes[0]!));
    await until(() => expect(opened.at(-1)).toEqual(['Ciam', { reason: 'notFinished' }]));
    expect(selectors.authLoading(state())).toBe(false);
  });
});

test('a forgotten password changes only with the code from the e-mail', async () => {
  const reset = { email: cloud.email, password: 'Engine1843' };
  const phase = () => selectors.getPasswordChangePhase(state());
  // Without otp this only asks for the e-mail; the password stays as it is.
  store.dispatch(actions.resetPassword(reset));
  await until(() => expect(phase()).toBe('REQUEST_SENT'));
  store.dispatch(actions.resetPassword({ ...reset, otp: 'no' }));
  await until(() => expect(selectors.getResetPasswordError(state())).toEqual(expect.anything()));
  // A refused code sets the phase back to null, which is why a screen can't rely on the phase
  // alone to stay at the code step.
  expect(phase()).toBeNull();
  await control('faults', { path: 'password', status: 429 });
  store.dispatch(actions.resetPassword({ ...reset, otp: codes[0]! }));
  // Even with the key for a wrong code passed along, a 429 has to read as too many attempts, since
  // the code itself was right.
  const problem = () => formProblem(selectors.getResetPasswordError(state()), 'GENERIC_INV_OTP');
  await until(() => expect(problem().textKey).toBe('CIAM.SIGN_IN.TOO_MANY_ATTEMPTS'));
  // The failed reset must not have changed anything, so the new password is still refused.
  await expect(store.dispatch(signIn(cloud.email, 'Engine1843'))).rejects.toThrow();
  // The same code again: an attempt that was turned away with 429 must not have used it up.
  store.dispatch(actions.resetPassword({ ...reset, otp: codes[0]! }));
  await until(() => expect(phase()).toBe('PASSWORD_CHANGED'));
  await store.dispatch(signIn(cloud.email, 'Engine1843'));
  await isIn();
});

test.each([false, true])('a person with missing data is only signed in after the CRM has saved them', async (isOn) => {
  await control('dialect', { isOn });
  // This account lacks data that the app needs. The sign-in resolves, but opens the form for them
  // instead of the home.
  await store.dispatch(signIn('new@kuv.example', cloud.password));
  const [screen, params] = opened[0]!;
  // Until the data are saved, tokens and person travel only as parameters of the screen. The check
  // that follows finds neither of them in the storage, and nobody logged in.
  const { updateAuthDataPayload, userInfoDataPayload } = params as {
    updateAuthDataPayload: AuthData;
    userInfoDataPayload: UserInfo;
  };
  expect([screen, await stored(), selectors.isLoggedIn(state())]).toEqual(['DataIntegration', [null, null], false]);

  const send = (userInfo: UserInfo) =>
    store.dispatch(
      integrateData({ country: 'CH', marketing: false, privacyThirdParties: true }, userInfo, updateAuthDataPayload),
    );
  // Two ways for the CRM to fail: a token it refuses gives a 401, and a missing token counts as no
  // account. After both, the person must be neither stored nor signed in.
  await expect(send({ ...userInfoDataPayload, sfAccessToken: 'outdated' })).rejects.toThrow('status code 401');
  await expect(send({ ...userInfoDataPayload, sfAccessToken: null })).rejects.toThrow('no CRM account');
  expect([(await stored())[1], selectors.isLoggedIn(state())]).toEqual([null, false]);

  await send(userInfoDataPayload);
  await isIn();
  // The country from the form, 'CH', has become the one that the app works with.
  expect(utilsSlice.selectors.getJWTCountry(state())).toBe('CH');
});

test('missing data that are saved after somebody else has signed in leave that session alone', async () => {
  await store.dispatch(signIn('new@kuv.example', cloud.password));
  const { updateAuthDataPayload, userInfoDataPayload } = opened[0]![1] as {
    updateAuthDataPayload: AuthData;
    userInfoDataPayload: UserInfo;
  };
  const { fetch: send } = globalThis;
  let handOver: (() => void) | undefined;
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    // Holds back the PATCH that saves the data until the test calls handOver. Other requests, such
    // as those of the second sign-in, pass at once.
    if (options?.method === 'PATCH') await new Promise<void>((resolve) => (handOver = resolve));
    return send(address, options);
  });
  const data = { country: 'CH', marketing: false, privacyThirdParties: false };
  const saving = store.dispatch(integrateData(data, userInfoDataPayload, updateAuthDataPayload));
  // handOver is set only when the PATCH has been sent, so from here on the saving is surely under
  // way.
  await until(() => expect(handOver).toBeDefined());
  await store.dispatch(signIn(cloud.email, cloud.password));
  await isIn();
  handOver!();
  await saving;
  expect(selectors.userInfoData(state())?.email).toBe(cloud.email);
  expect((await stored())[1]).toContain(cloud.email);
  // The one opening belongs to the second sign-in; the late saving must not open the home again.
  expect(opened.filter(([screen]) => screen === 'MyAppliances')).toHaveLength(1);
});

test('who moves or changes their name is known by the next tokens, and a renewal that fails meanwhile signs nobody out', async () => {
  await store.dispatch(signIn(cloud.email, cloud.password));
  await isIn();
  const renew = () => HttpService.getInstance().forceRefreshSfToken(false);
  await control('refreshes', { refused: true });
  // The renewal rejects with null, and the person stays signed in all the same.
  await expect(renew()).rejects.toBeNull();
  expect(selectors.isLoggedIn(state())).toBe(true);

  await control('refreshes', { refused: false });
  const send = globalThis.fetch;
  const changed = { country: 'PT', email: 'moved@kuv.example', name: 'Zoë Lima' };
  // Read by the replaced fetch at each renewal, so a new value here decides what the next token
  // says.
  let claims: object = {};
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    const answer = await send(address, request);
    if (!(address as string).endsWith('/refresh')) return answer;
    const { tokens } = (await answer.json()) as { tokens: object };
    // A JWT has three parts joined by dots. Only the middle one matters here, the claims as
    // base64url-encoded JSON; the other two are fillers.
    const id_token = `head.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.signature`;
    return Response.json({ tokens: { ...tokens, id_token } });
  });
  // Neither another way to write the name nor a token that tells nothing is a change.
  const known = selectors.userInfoData(state());
  // The loop assigns the outer variable, so each round renews with other claims: a different name
  // alone, nothing at all, and a different name with the known address. None of them may change
  // the person.
  for (claims of [{ name: 'Of the house' }, {}, { name: 'Of the house', email: cloud.email }]) await renew();
  expect(selectors.userInfoData(state())).toEqual(known);

  claims = changed;
  await renew();
  // Polled, because the store may follow only after the renewal has resolved.
  await until(() => expect(utilsSlice.selectors.getJWTCountry(state())).toBe('PT'));
  await until(() =>
    expect(selectors.userInfoData(state())).toMatchObject({ email: changed.email, fullName: 'Zoë Lima' }),
  );
  expect((await stored())[1]).toContain('"fullName":"Zoë Lima"');

  // The tokens may be renewed while the app is still starting, with the country of the last time.
  const starting = createKuvStore();
  // Points the shared handle at the signed-in store while the second one is being prepared.
  setStore(store);
  starting.register([accountStartUp, account, settings]);
  // Plays the country remembered from the last time. At sessionStarted it has to give way to 'PT',
  // which the renewed tokens name.
  starting.dispatch(utilsSlice.actions.storeJwtCountry('IT'));
  starting.dispatch(sessionStarted());
  expect(utilsSlice.selectors.getJWTCountry(starting.getState())).toBe('PT');
});

test('a consent to remote monitoring replaces the former one, and keeps its version if it names none', async () => {
  await store.dispatch(signIn(cloud.email, cloud.password));
  const rmp = () => selectors.userInfoData(state())?.rmp;
  // The first round sets version '2'. The second names none, so { privacyPolicyVersion: '2' } has
  // to survive it unchanged.
  for (const privacyPolicyVersion of ['2', undefined]) {
    store.dispatch(actions.setUserInfoRemoteMonitoring({ privacyPolicyVersion }));
    await until(() => expect(rmp()).toEqual({ privacyPolicyVersion: '2' }));
  }
  expect((await stored())[1]).toContain('"rmp":{"privacyPolicyVersion":"2"}');
});

// The cases are nothing stored, a readable value and text that is cut off. The last must not
// switch the biometric check off.
test.each([
  [null, false],
  ['true', true],
  ['{cut', true],
])('the biometric preference stored as %s reads as %s', async (text, expected) => {
  if (text) await storage.setItem(AsyncStorageKeys.BIOMETRIC_AUTH_PREFERENCE, text);
  // Gives the state a value to begin with: false where nothing is stored, otherwise true. After
  // '{cut' that true has to be still there.
  store.dispatch(actions.setBiometricPreference(text !== null));
  store.dispatch(sessionStarted());
  // A fixed wait, because a value that is meant to stay the same offers nothing to poll for.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(selectors.getBiometricPreference(state())).toBe(expected);
  // The plain storage is shared with the tests that follow, so the entry is taken out again.
  await storage.removeItem(AsyncStorageKeys.BIOMETRIC_AUTH_PREFERENCE);
});

test('no password, code or token is found in the log or in the plain storage', async () => {
  await expect(store.dispatch(signIn(cloud.email, 'Wrong-passw0rd'))).rejects.toThrow();
  await store.dispatch(signIn('code@kuv.example', cloud.password));
  store.dispatch(actions.setOtp('815815'));
  await until(() => expect(selectors.getOtpError(state())).not.toBeNull());
  store.dispatch(actions.setOtp(codes[0]!));
  await isIn();
  // With refused renewals and expired tokens, the next request ends the session. This way the log
  // also covers the path of a forced sign-out.
  await control('refreshes', { refused: true });
  await control('tokens/expire', {});
  // Collected before the session ends, as the tokens can't be read from the service afterwards.
  const secrets = Object.values(AuthDataService.getInstance().getAuthData()!);
  store.dispatch(actions.setUserLanguage('de'));
  await until(() => expect(opened.at(-1)).toEqual(['Ciam', { reason: 'sessionEnded' }]));

  // Searches the whole log and every entry of the plain storage, not just known keys. Of the
  // session's values only those longer than 20 characters are looked for.
  const log = LoggerService.getInstance().getEntries().join('\n');
  const plain = await Promise.all((await storage.getAllKeys()).map((key) => storage.getItem(key)));
  for (const secret of [
    'Wrong-passw0rd',
    cloud.password,
    '815815',
    codes[0]!,
    ...secrets.filter((s) => s.length > 20),
  ]) {
    expect(log + plain.join('\n')).not.toContain(secret);
  }
});

// Each case replaces one part of an otherwise good answer: tokens left out, an id_token of the
// wrong type, and a person without any data.
test.each([
  ['no tokens', { tokens: {} }],
  ['a token that is a number', { tokens: { access_token: 'a', cognito_token: 'c', id_token: 7 } }],
  ['no person', { user: {} }],
])('a token answer with %s signs nobody in', async (_, spoiled) => {
  const send = globalThis.fetch;
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    const answer = await send(address, request);
    return (address as string).endsWith('/token') ? Response.json({ ...(await answer.json()), ...spoiled }) : answer;
  });
  await expect(store.dispatch(signIn(cloud.email, cloud.password))).rejects.toThrow('wrong shape');
  // The answer has to be checked before anything is kept, so neither the storage nor the logged-in
  // flag may show a trace of it.
  expect([selectors.isLoggedIn(state()), ...(await stored())]).toEqual([false, null, null]);
});

// Runs once for each of the two answers that a sign-in waits for, so the change to the demo is
// tried at both points.
test.each(['/login', '/token'])('a sign-in whose %s comes after the demo was opened signs nobody in', async (path) => {
  const send = globalThis.fetch;
  const late = Promise.withResolvers<void>();
  const asked = vi.fn<() => void>();
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    const answer = await send(address, request);
    if ((address as string).endsWith(path)) {
      // The cloud has answered by now, but the app hasn't got the answer yet. The test opens the
      // demo in this gap.
      asked();
      await late.promise;
    }
    return answer;
  });
  const signingIn = store.dispatch(signIn(cloud.email, cloud.password));
  await until(() => expect(asked).toHaveBeenCalled());
  await store.dispatch(startDemoMode());
  late.resolve();
  // Resolves instead of rejecting: a sign-in that was overtaken ends quietly.
  await signingIn;
  expect([selectors.isLoggedIn(state()), (await stored())[0]]).toEqual([false, null]);
  // The single entry comes from the demo; the late sign-in must not navigate.
  expect(opened).toEqual([['MyAppliances']]);
});

test('the phone’s push token belongs to whoever is signed in, and to nobody after a sign-out', async () => {
  const device = { token: 'first', kind: 'android' } as const;
  const permission = vi.spyOn(pushToken, 'get').mockResolvedValue(undefined);
  // Collects the listeners for the app's state. Calling them with true plays a return to the
  // foreground.
  const returns: ((isActive: boolean) => void)[] = [];
  vi.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    returns.push(listener);
    return () => {};
  });
  // What the cloud knows, as "token address", so the checks see both the phone and its owner.
  const phones = async () => {
    const known = await control<{ token: string; email: string }[]>('push-tokens');
    return known.map(({ token, email }) => `${token} ${email}`);
  };
  const enter = async (email: string) => {
    await store.dispatch(signIn(email, cloud.password));
    // The push token is asked for once the home is shown, so the sign-in alone wouldn't be enough
    // here.
    store.dispatch(sessionSlice.actions.homeShown());
  };
  store.register([{ name: 'session', slices: [sessionSlice] }]);
  const lacksPush = () => sessionSlice.selectors.lacksPush(state());
  await enter(cloud.email);
  // No token without an error isn't a fault: nothing is registered, and lacksPush stays false.
  // Only the rejection further down sets it, and the next return with a token clears it.
  expect([await phones(), lacksPush()]).toEqual([[], false]);
  permission.mockRejectedValue(new Error('SERVICE_NOT_AVAILABLE'));
  for (const listener of returns) listener(true);
  await until(() => expect(lacksPush()).toBe(true));
  permission.mockResolvedValue(device);
  for (const listener of returns) listener(true);
  await until(async () => expect(await phones()).toEqual([`first ${cloud.email}`]));
  expect(lacksPush()).toBe(false);
  const clearList = vi.spyOn(localNotifications, 'removeAll');
  store.dispatch(actions.logout());
  await until(async () => expect(await phones()).toEqual([]));
  expect(clearList).toHaveBeenCalledOnce();

  await enter(cloud.email);
  await until(async () => expect(await phones()).toEqual([`first ${cloud.email}`]));
  // A new password has ended the session, so the cloud takes nothing back any more.
  const revoke = vi.spyOn(pushToken, 'revoke');
  store.dispatch(actions.logout('sessionEnded'));
  await until(() => expect(opened.at(-1)?.[0]).toBe('Ciam'));
  // The token is revoked on the device instead, so that notices for the former person can't arrive
  // any more.
  expect(revoke).toHaveBeenCalledOnce();
  // Two in total: one from the first sign-out and one from this.
  await until(() => expect(clearList).toHaveBeenCalledTimes(2));
  await enter('single@kuv.example');
  // The device still gives the same token, so the cloud must list it under the new person only.
  await until(async () => expect(await phones()).toEqual(['first single@kuv.example']));

  // To ask for the token would bring back the notices of who was signed in.
  store.register([{ name: 'demo', slices: [demoSlice] }]);
  await store.dispatch(startDemoMode());
  // Forgets the calls made so far, so that the last check counts only what happens in the demo.
  permission.mockClear();
  store.dispatch(sessionSlice.actions.homeShown());
  expect(permission).not.toHaveBeenCalled();
});

test('a refused biometric check locks the session: its owner can continue it, and another person ends it', async () => {
  const wish = () => storage.getItem(AsyncStorageKeys.BIOMETRIC_AUTH_PREFERENCE);
  const confirm = vi.spyOn(biometrics, 'confirm');
  const enable = vi.spyOn(biometrics, 'enable').mockResolvedValue(true);
  // Plays a new start of the app with the given outcome of the biometric check and returns the
  // name of the first screen.
  const start = async (isConfirmed: boolean) => {
    confirm.mockResolvedValue(isConfirmed);
    store.dispatch(actions.setLoggedIn(false));
    return (await store.dispatch(findFirstScreen())).name;
  };
  await store.dispatch(signIn(cloud.email, cloud.password));
  await storage.setItem(AsyncStorageKeys.BIOMETRIC_AUTH_PREFERENCE, 'true');
  const session = await stored();

  // While locked, the tokens are out of the service's reach but remain in the secure storage, so a
  // later check that succeeds can bring the session back.
  expect([await start(false), AuthDataService.getInstance().getAuthData()]).toEqual(['Ciam', undefined]);
  expect(await stored()).toEqual(session);
  expect(await start(true)).toBe('MyAppliances');

  // What a sign-out deletes.
  const isKept = async () => (await storage.getItem('@cache/figures')) !== null;
  await storage.setItem('@cache/figures', '{}');
  await start(false);
  await store.dispatch(signIn(cloud.email, cloud.password));
  // The owner has come in with the password instead: the lock is gone, and the wish for the check
  // is kept.
  expect([enable.mock.calls.length, await wish(), selectors.isLocked(state())]).toEqual([1, 'true', false]);
  expect(await isKept()).toBe(true);
  await start(false);
  await store.dispatch(signIn('single@kuv.example', cloud.password));
  // For another person the wish falls back to 'false', and the cached data of the former one are
  // deleted.
  expect([await wish(), selectors.isLoggedIn(state()), await isKept()]).toEqual(['false', true, false]);

  // After a new password, too, only the same person goes on being asked.
  await storage.setItem(AsyncStorageKeys.BIOMETRIC_AUTH_PREFERENCE, 'true');
  // The order counts. The first round signs in the person whose session has just ended, so 'true'
  // stays; the second signs in somebody else after them, which gives 'false'.
  for (const [email, wanted] of [
    ['single@kuv.example', 'true'],
    [cloud.email, 'false'],
  ] as const) {
    opened = [];
    store.dispatch(actions.logout('sessionEnded'));
    await until(() => expect(opened.at(-1)?.[0]).toBe('Ciam'));
    await store.dispatch(signIn(email, cloud.password));
    expect(await wish()).toBe(wanted);
  }
});

test('the return from another service counts after the person has passed by the app, or Android has ended it', async () => {
  // The browser closes without a result, as if the person had left it before coming back.
  const pageOf = vi.spyOn(authBrowser, 'open').mockResolvedValue(undefined);
  const waiting = vi.spyOn(authBrowser, 'onLateReturn');
  vi.spyOn(authBrowser, 'redirectUri', 'get').mockReturnValue('kuv://signed-in');
  const leaveFor = async (provider: string) => {
    await store.dispatch(startSocialSignIn(provider));
    // Plays the page of the other service: posts to the address that the app has opened. The
    // redirect isn't followed, because its target is an app address that is only wanted as text.
    const answer = await fetch(pageOf.mock.lastCall![0], { method: 'POST', redirect: 'manual' });
    return answer.headers.get('location')!;
  };
  const hasComeIn = () => until(() => expect(opened.at(-1)?.[0]).toBe('DataIntegration'));

  const late = await leaveFor('google');
  // At the second press Android only shows the page that's open already.
  await leaveFor('google');
  // Hands the return of the first attempt to the listener that was registered last. It must still
  // count, although a second attempt has been started since.
  waiting.mock.lastCall![0](late);
  await hasComeIn();
  // Other apps may have read the address.
  const { updateAuthDataPayload } = opened.at(-1)![1] as { updateAuthDataPayload: AuthData };
  // The session id from the address must have been exchanged for another: the old one is refused
  // here, and the one that the app goes on with still works.
  await expect(refresh({ ...updateAuthDataPayload, sessionId: late.split('=')[1]! })).rejects.toThrow();
  expect((await refresh(updateAuthDataPayload)).status).toBe(200);

  opened = [];
  // The return now waits at the start of the app, as after its process was ended. The first screen
  // is the sign-in, and the form for the missing data follows by itself.
  vi.spyOn(authBrowser, 'takeReturn').mockResolvedValue(await leaveFor('facebook'));
  expect((await store.dispatch(findFirstScreen())).name).toBe('Ciam');
  await hasComeIn();

  // Who can't unlock their session may also come in that way.
  await store.dispatch(signIn(cloud.email, cloud.password));
  await storage.setItem(AsyncStorageKeys.BIOMETRIC_AUTH_PREFERENCE, 'true');
  // The stored session stays locked, yet the waiting return must still be taken up.
  vi.spyOn(biometrics, 'confirm').mockResolvedValue(false);
  store.dispatch(actions.setLoggedIn(false));
  vi.spyOn(authBrowser, 'takeReturn').mockResolvedValue(await leaveFor('google'));
  expect((await store.dispatch(findFirstScreen())).name).toBe('Ciam');
  await hasComeIn();
});

test('a return from another service is taken up at the start, even if somebody is signed in already', async () => {
  const take = vi.spyOn(authBrowser, 'takeReturn').mockResolvedValue('kuv://signed-in?session_id=late');
  await store.dispatch(signIn(cloud.email, cloud.password));
  // The home opens for the session that exists, but the waiting return has to be fetched exactly
  // once.
  expect([(await store.dispatch(findFirstScreen())).name, take.mock.calls.length]).toEqual(['MyAppliances', 1]);
});

test.each(['kuv.auth', 'kuv.user'])('a start that finds %s malformed opens the sign-in', async (key) => {
  await store.dispatch(signIn(cloud.email, cloud.password));
  vi.spyOn(authBrowser, 'takeReturn').mockResolvedValue(undefined);
  // Valid JSON, but without the other fields, so it's the shape that has to be checked and not
  // just the parsing.
  await secureStorage.setItem(key, '{"sessionId":"s"}');
  await storage.setItem('@cache/figures', '{}');
  const removeEntry = vi.fn<(name: string, options: object) => void>();
  // Stands in for the browser's private file system. Each directory that is asked for seems to
  // exist, and removeEntry records what gets deleted.
  const files = { getDirectoryHandle: async () => ({}), removeEntry };
  // Grants each lock at once by running the callback, so the clean-up doesn't wait for another
  // tab.
  const locks = { request: (_name: string, _options: unknown, hold: () => Promise<void>) => hold() };
  vi.stubGlobal('navigator', { locks, storage: { getDirectory: async () => files } });
  const clearList = vi.spyOn(localNotifications, 'removeAll');
  const { name, afterwards } = await store.dispatch(findFirstScreen());
  expect(name).toBe('Ciam');
  // The clean-up is handed back together with the screen and runs only when called, so the first
  // screen doesn't have to wait for it.
  await afterwards?.();
  expect(await stored()).toEqual([null, null]);
  expect(await storage.getItem('@cache/figures')).toBeNull();
  expect(removeEntry).toHaveBeenCalledExactlyOnceWith('expo-sqlite', { recursive: true });
  // The phone may have called them to a bottle in the freezer.
  expect(clearList).not.toHaveBeenCalled();
});
