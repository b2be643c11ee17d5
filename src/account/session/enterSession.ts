import { firstValueFrom } from 'rxjs';
import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen } from '@/app/core/Screen';
import { startSession } from '@/app/core/session';
import type { AppThunk } from '@/app/core/storeHandle';
import { otherTabs } from '@/platform/other-tabs/otherTabs';
import type { UserInfo } from '../model/AuthData';
import { authSlice } from '../state/authSlice';
import { UserInfoDataStore } from './UserInfoDataStore';

/** The last step of every sign-in, after the tokens were stored: stores the person's data and opens the home. */
export const enterSession =
  (userInfo: UserInfo): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await firstValueFrom(UserInfoDataStore.getInstance().updateUserInfoData(userInfo), { defaultValue: undefined });
    dispatch(authSlice.actions.setUserInfoData(userInfo));
    dispatch(authSlice.actions.setLoggedIn(true));
    await dispatch(startSession());
    NavigationService.resetStart(CoreScreen.MyAppliances);
    otherTabs.restart();
  };
