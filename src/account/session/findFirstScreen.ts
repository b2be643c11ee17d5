import { firstValueFrom } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { clearRedux } from '@/app/core/clearRedux';
import { logger } from '@/app/core/logger';
import { promiseWithTimeout } from '@/app/core/promiseWithTimeout';
import { AuthScreen, CoreScreen } from '@/app/core/Screen';
import { startSession } from '@/app/core/session';
import type { AppThunk } from '@/app/core/storeHandle';
import { askAhead } from '@/appliances/firstAnswers';
import { demoSlice } from '@/appliances/state/demoSlice';
import { authBrowser } from '@/platform/auth-browser/authBrowser';
import { IS_IOS } from '@/platform/platformFlags';
import { storage } from '@/platform/storage/storage';
import { fits } from '@/services/model/shape';
import { AuthDataService } from './AuthDataService';
import { forgetLeftovers } from './leaveSession';
import { authDataShape, userShape } from '../model/AuthData';
import { mayEnter } from '../settings/biometricPreference';
import { authSlice } from '../state/authSlice';
import { UserInfoDataStore } from './UserInfoDataStore';

export interface FirstScreen {
  name: string;
  /** Work to do after the screen has been rendered. It needs code that isn't loaded before. */
  afterwards?: () => unknown;
}

const home: FirstScreen = { name: CoreScreen.MyAppliances };
const signIn: FirstScreen = { name: AuthScreen.Ciam };

/** The first screen of a later window: Android may make a new one while the session goes on. */
export const laterFirstScreen = (state: AppState): FirstScreen =>
  authSlice.selectors.isLoggedIn(state) || demoSlice.selectors.getIsDemoMode(state) ? home : signIn;

/**
 * An iPhone keeps a deleted app's session, but not what the app stores beside it, such as the wish for a biometric
 * check.
 */
const appWasDeleted = async () => IS_IOS && (await storage.getItem(AsyncStorageKeys.OPENS_AT_HOME)) === null;

/** Restores a stored session. If the person or the tokens are missing or invalid, it's discarded. */
const restoreSession = (): AppThunk<Promise<FirstScreen>> => async (dispatch) => {
  // Taken in any case: left in a browser's address, it would finish that sign-in after a later sign-out.
  const returning = authBrowser.takeReturn().catch(() => undefined);
  const signInAnew = async (afterwards?: () => unknown): Promise<FirstScreen> => {
    const returned = await returning;
    if (!returned) return { ...signIn, afterwards };
    void import('../sign-in/socialSignIn').then((social) => dispatch(social.finishSocialSignIn(returned)));
    return signIn;
  };
  const [userInfo, authData, wasDeleted] = await Promise.all([
    firstValueFrom(UserInfoDataStore.getInstance().getUserInfoData()),
    firstValueFrom(AuthDataService.getInstance().retrieveAuthDataFromStorage()),
    appWasDeleted(),
  ]);
  if (wasDeleted || !userInfo || !fits(userInfo, userShape) || !fits(authData, authDataShape)) {
    dispatch(clearRedux());
    return signInAnew(forgetLeftovers);
  }
  if (!(await mayEnter())) {
    // The session stays on the device, so that its owner can try again or sign in with the password.
    AuthDataService.getInstance().lock();
    dispatch(authSlice.actions.setLocked(true));
    return signInAnew();
  }
  dispatch(authSlice.actions.setLocked(false));
  dispatch(authSlice.actions.setUserInfoData(userInfo));
  dispatch(authSlice.actions.setLoggedIn(true));
  return home;
};

/** How long the first screen waits for the data of its cards, to avoid a second render. */
const CARDS_MS = 250;

/** Determines the first screen: the appliances, with the restored session, or the sign-in. */
export const findFirstScreen = (): AppThunk<Promise<FirstScreen>> => async (dispatch, getState) => {
  const isDemoMode = demoSlice.selectors.getIsDemoMode(getState());
  const first = isDemoMode
    ? home
    : await dispatch(restoreSession()).catch((error: unknown) => {
        logger.warn('[auth] the stored session is not readable', error);
        return signIn;
      });
  if (first !== home) return first;
  const cards = isDemoMode ? undefined : askAhead();
  await dispatch(startSession());
  await promiseWithTimeout(Promise.resolve(cards), CARDS_MS).catch(() => undefined);
  return first;
};
