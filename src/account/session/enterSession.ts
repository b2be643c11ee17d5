import { firstValueFrom } from 'rxjs';
import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen } from '@/app/core/Screen';
import { startSession } from '@/app/core/session';
import type { AppThunk } from '@/app/core/storeHandle';
import { watchSession } from '@/app/core/untilSessionEnds';
import { otherTabs } from '@/platform/other-tabs/otherTabs';
import type { UserInfo } from '../model/AuthData';
import { authSlice } from '../state/authSlice';
import { AuthDataService } from './AuthDataService';
import { UserInfoDataStore } from './UserInfoDataStore';

/**
 * The last step of every sign-in, after the tokens were stored: stores the person's data and opens the home. It gives up
 * if the demo, or another session, has been opened in the meantime.
 */
export const enterSession =
  (userInfo: UserInfo): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Whoever opens another session deletes the tokens.
    if (!AuthDataService.getInstance().getAuthData()) return;
    const isInSession = watchSession();
    await firstValueFrom(UserInfoDataStore.getInstance().updateUserInfoData(userInfo), { defaultValue: undefined });
    if (!isInSession()) return;
    dispatch(authSlice.actions.setUserInfoData(userInfo));
    dispatch(authSlice.actions.setLoggedIn(true));
    if (!(await dispatch(startSession()))) return;
    NavigationService.resetStart(CoreScreen.MyAppliances);
    otherTabs.restart();
  };
