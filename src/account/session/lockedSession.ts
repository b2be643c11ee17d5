import { firstValueFrom } from 'rxjs';
import { logger } from '@/app/core/logger';
import { bringSubsystems } from '@/app/core/session';
import type { AppThunk } from '@/app/core/storeHandle';
import type { UserInfo } from '../model/AuthData';
import { setBioAuthPreference } from '../settings/biometricPreference';
import { authSlice } from '../state/authSlice';
import { leaveSession } from './leaveSession';
import { deviceSecret } from './personalStorage';
import { UserInfoDataStore } from './UserInfoDataStore';

/** The account that the cloud has signed out, until the next sign-in. */
export const signedOutAccount = deviceSecret<string>('kuv.signedOut');

/** The wish for a biometric check outlives a session that the cloud has ended, but not the sign-in of somebody else. */
const keepOwnWish =
  (account: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const former = await signedOutAccount.get();
    if (former !== undefined && former !== account) await dispatch(setBioAuthPreference(false));
    await signedOutAccount.set(undefined);
  };

/** For a sign-in while a session is locked: its owner continues it, anybody else ends it. */
export const takeOverLocked =
  ({ sfPersonAccountId }: UserInfo): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!authSlice.selectors.isLocked(getState()))
      return dispatch(keepOwnWish(sfPersonAccountId ?? '')).catch((error: unknown) =>
        logger.warn('[biometrics]', error),
      );
    const owner = await firstValueFrom(UserInfoDataStore.getInstance().getUserInfoData());
    const isOwner = !!sfPersonAccountId && owner?.sfPersonAccountId === sfPersonAccountId;
    // Once a fingerprint or face has been added to the phone, every check fails until the checks are enabled anew.
    await dispatch(setBioAuthPreference(isOwner));
    if (!isOwner) return dispatch(leaveSession());
    dispatch(authSlice.actions.setLocked(false));
    if (authSlice.selectors.getBiometricPreference(getState())) return;
    // A start that has only led to the sign-in has no notices yet.
    await bringSubsystems();
    const { notificationsSlice } = await import('@/notifications/state/notificationsSlice');
    const news = { type: 'BIOMETRICS_OFF', message: 'CIAM.BIOMETRICS.SWITCHED_OFF' };
    dispatch(notificationsSlice.actions.storeActiveNotification(news));
  };
