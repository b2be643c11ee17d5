import { firstValueFrom } from 'rxjs';
import { clearRedux } from '@/app/core/clearRedux';
import { logger } from '@/app/core/logger';
import { AuthScreen, CoreScreen } from '@/app/core/Screen';
import { startSession } from '@/app/core/session';
import type { AppThunk } from '@/app/core/storeHandle';
import { askAhead } from '@/appliances/firstAnswers';
import { demoSlice } from '@/appliances/state/demoSlice';
import { authBrowser } from '@/platform/auth-browser/authBrowser';
import { fits } from '@/services/model/shape';
import { promiseWithTimeout } from '@/services/promiseWithTimeout';
import { AuthDataService } from './AuthDataService';
import { forgetLeftovers, leaveSession } from './leaveSession';
import { authDataShape, userShape } from './model/AuthData';
import { mayEnter } from './settings/biometricPreference';
import { authSlice } from './state/authSlice';
import { UserInfoDataStore } from './UserInfoDataStore';

export interface FirstScreen {
  name: string;
  /** What is left to do once the screen stands. It takes code that the screen does without. */
  afterwards?: () => unknown;
}

const home: FirstScreen = { name: CoreScreen.MyAppliances };
const signIn: FirstScreen = { name: AuthScreen.Ciam };

/** Brings a stored session back. Where its person or its tokens are missing or malformed, it's nobody's. */
const restoreSession = (): AppThunk<Promise<FirstScreen>> => async (dispatch) => {
  const [userInfo, authData] = await Promise.all([
    firstValueFrom(UserInfoDataStore.getInstance().getUserInfoData()),
    firstValueFrom(AuthDataService.getInstance().retrieveAuthDataFromStorage()),
  ]);
  if (!userInfo || !fits(userInfo, userShape) || !fits(authData, authDataShape)) {
    dispatch(clearRedux());
    const returned = authBrowser.takeReturn();
    if (!returned) return { ...signIn, afterwards: forgetLeftovers };
    void import('./socialSignIn').then((social) => dispatch(social.finishSocialSignIn(returned)));
    return signIn;
  }
  if (!(await mayEnter())) {
    // Perhaps somebody else. Its owner signs in again, with the password.
    await dispatch(leaveSession());
    return signIn;
  }
  dispatch(authSlice.actions.setUserInfoData(userInfo));
  dispatch(authSlice.actions.setLoggedIn(true));
  return home;
};

/** How long the first screen waits for its cards, rather than being drawn twice. */
const CARDS_MS = 250;

/** Decides whether the app opens at the appliances, with their session begun, or at the sign-in. */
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
