import { concat, concatMap, defer, from, map, mergeMap, of, pairwise, scan, startWith } from 'rxjs';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { AuthScreen } from '@/app/core/Screen';
import { rehydrate } from '@/app/core/persistedState';
import { sessionStarted } from '@/app/core/session';
import { getStore } from '@/app/core/storeHandle';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { demoSlice } from '@/appliances/state/demoSlice';
import { storage } from '@/platform/storage/storage';
import { httpClients } from '@/services/httpClients';
import { utilsSlice } from '@/services/state/utilsSlice';
import { AuthDataService } from './AuthDataService';
import { takeChoices } from './lastingChoices';
import { leaveSession } from './leaveSession';
import { AuthState } from '../model/AuthData';
import { claimsOfToken } from '../model/claimsOfToken';
import { signedOutAccount } from './lockedSession';
import { pushTokenEpics, takeBackPushToken } from './pushTokenEpics';
import { setBioAuthPreference } from '../settings/biometricPreference';
import { authSlice, type SignOutReason } from '../state/authSlice';
import { UserInfoDataStore } from './UserInfoDataStore';

const { actions, selectors } = authSlice;

/**
 * The account's work at the start of each session. A country that was just chosen takes precedence over the token's.
 */
const beginSession = defineEpic('beginSession', sessionStarted, 'latest', (_, state) => {
  const country =
    utilsSlice.selectors.getJWTCountry(state) ||
    claimsOfToken(AuthDataService.getInstance().getAuthData()?.sfIdToken).country;
  return [
    ...(country ? [utilsSlice.actions.storeJwtCountry(country)] : []),
    actions.initAuthStateMonitor(),
    actions.retrieveBiometricAuthPreference(),
  ];
});

/**
 * Who moves, or changes name or e-mail address, is told by the next tokens. One that lacks a claim changes nothing, nor
 * does the first to have a name or address: it may just be written differently there.
 */
const followPerson = defineEpic('followPerson', sessionStarted, 'latest', (_, _state, getState) =>
  untilSessionEnds(
    AuthDataService.getInstance()
      .getAuthData$()
      .pipe(
        // The start's first requests may already have renewed them.
        startWith(AuthDataService.getInstance().getBegunAuthData()),
        map((authData) => claimsOfToken(authData?.sfIdToken)),
        scan((told, claims) => ({ ...told, ...claims })),
        pairwise(),
        concatMap(([former, { country, email, name }]) => {
          const known = selectors.userInfoData(getState());
          const person = {
            ...(email && former.email && email !== former.email && { email }),
            ...(name && (former.name || !known?.fullName) && name !== former.name && { fullName: name }),
          };
          const moved = country && country !== former.country ? [utilsSlice.actions.storeJwtCountry(country)] : [];
          if (!known || Object.keys(person).length === 0) return moved;
          const changed = { ...known, ...person };
          const storing = UserInfoDataStore.getInstance().updateUserInfoData(changed);
          return concat([...moved, actions.setUserInfoData(changed)], silently(storing));
        }),
      ),
  ),
);

const returnChoices = defineEpic('returnChoices', sessionStarted, 'latest', () =>
  untilSessionEnds(defer(takeChoices)).pipe(mergeMap((choices) => (choices ? [rehydrate(choices)] : []))),
);

const noteNextStart = defineEpic('noteNextStart', sessionStarted, 'latest', () =>
  silently(storage.setItem(AsyncStorageKeys.OPENS_AT_HOME, 'true')),
);

async function signOut(reason: SignOutReason | undefined) {
  const { sessionId, sfPersonAccountId } = AuthDataService.getInstance().getAuthData() ?? {};
  const takingBack = reason ? undefined : await takeBackPushToken();
  // The next person hasn't asked for the biometric check. Who only has to sign in anew keeps it.
  const wish = reason
    ? signedOutAccount.set(sfPersonAccountId ?? '')
    : getStore().dispatch(setBioAuthPreference(false));
  await wish.catch((error: unknown) => logger.warn('[biometrics]', error));
  await getStore().dispatch(leaveSession());
  NavigationService.resetStart(AuthScreen.Ciam, { reason });
  if (!sessionId || reason) return;
  // The person is already signed out locally; if this request fails, the session expires by itself.
  void takingBack?.answered.then(() =>
    httpClients.ciamMicroservice.endSession({ session_id: sessionId }).subscribe({
      error: (error: unknown) => logger.warn('[end session]', error),
    }),
  );
}

/** Several failed requests may trigger a sign-out: only the first one has an effect. */
const logoutEpic = defineEpic('logout', actions.logout, 'inTurn', ({ payload: reason }, _, getState) =>
  selectors.isLoggedIn(getState()) || demoSlice.selectors.getIsDemoMode(getState()) ? silently(signOut(reason)) : [],
);

const authStateMonitor = defineEpic(
  'authStateMonitor',
  actions.initAuthStateMonitor,
  'latest',
  () =>
    AuthDataService.getInstance()
      .getAuthStatus$()
      .pipe(
        mergeMap((status) => {
          logger.log('[auth state]', status);
          return status === AuthState.Unauthorized ? of(actions.logout()) : [];
        }),
      ),
  { failureText: 'Uncaught error in epic auth-state-monitor:' },
);

const retrieveAuthData = defineEpic('retrieveAuthData', actions.retrieveAuthData, 'latest', () =>
  silently(AuthDataService.getInstance().retrieveAuthDataFromStorage()),
);

const biometricAuthPreferenceEpic = defineEpic(
  'biometricAuthPreference',
  actions.retrieveBiometricAuthPreference,
  'latest',
  () =>
    defer(() => from(storage.getItem(AsyncStorageKeys.BIOMETRIC_AUTH_PREFERENCE))).pipe(
      map((text) => actions.setBiometricPreference(text === null ? false : (JSON.parse(text) as boolean))),
    ),
);

export const sessionEpics = [
  beginSession,
  followPerson,
  returnChoices,
  noteNextStart,
  logoutEpic,
  authStateMonitor,
  retrieveAuthData,
  biometricAuthPreferenceEpic,
  ...pushTokenEpics,
];
