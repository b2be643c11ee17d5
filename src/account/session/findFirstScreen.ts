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

/** Restores a stored session. If the person or the tokens are missing or invalid, it's discarded. */
const restoreSession = (): AppThunk<Promise<FirstScreen>> => async (dispatch) => {
  const [userInfo, authData] = await Promise.all([
    firstValueFrom(UserInfoDataStore.getInstance().getUserInfoData()),
    firstValueFrom(AuthDataService.getInstance().retrieveAuthDataFromStorage()),
  ]);
  if (!userInfo || !fits(userInfo, userShape) || !fits(authData, authDataShape)) {
    dispatch(clearRedux());
    const returned = authBrowser.takeReturn();
    if (!returned) return { ...signIn, afterwards: forgetLeftovers };
    void import('../sign-in/socialSignIn').then((social) => dispatch(social.finishSocialSignIn(returned)));
    return signIn;
  }
  if (!(await mayEnter())) {
    // The device hasn't recognised its owner, so a new sign-in with the password is required.
    await dispatch(leaveSession());
    return signIn;
  }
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
