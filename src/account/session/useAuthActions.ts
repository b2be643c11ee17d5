/*
 * Gives a component the login flag from the Redux state, and functions that read and store the
 * user information through `UserInfoDataStore`.
 */
import { firstValueFrom } from 'rxjs';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { UserInfo } from '../model/AuthData';
import { authSlice } from '../state/authSlice';
import { UserInfoDataStore } from './UserInfoDataStore';

/** How screens read and store the signed-in person's information. */
export function useAuthActions() {
  const dispatch = useAppDispatch();
  return {
    isLoggedIn: useAppSelector(authSlice.selectors.isLoggedIn),
    getUserInfo: () => firstValueFrom(UserInfoDataStore.getInstance().getUserInfoData()),
    async setUserInfo(userInfo: UserInfo | null) {
      // An update that completes without a value would reject with an `EmptyError` if there were
      // no default.
      await firstValueFrom(UserInfoDataStore.getInstance().updateUserInfoData(userInfo ?? undefined), {
        defaultValue: undefined,
      });
      // If the update above rejects, this isn't reached and the state keeps the former
      // information.
      dispatch(authSlice.actions.setUserInfoData(userInfo));
    },
  };
}
