import { firstValueFrom } from 'rxjs';
import { leaveSession } from '@/account/session/leaveSession';
import { UserInfoDataStore } from '@/account/session/UserInfoDataStore';
import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen } from '@/app/core/Screen';
import { bringSubsystems, startSession } from '@/app/core/session';
import type { AppThunk } from '@/app/core/storeHandle';
import { demoSlice } from '../state/demoSlice';
import { demoUserProfile } from './demoUserProfile';

/** Opens the app on simulated appliances, without an account and without network. Nothing of a real account stays. */
export const startDemoMode = (): AppThunk<Promise<void>> => async (dispatch) => {
  // Steps that can fail come first, so that a failure leaves the person where they were.
  await bringSubsystems();
  await dispatch(leaveSession());
  // The REST clients check this flag, so it has to be set before any request.
  dispatch(demoSlice.actions.setDemo(true));
  await firstValueFrom(UserInfoDataStore.getInstance().updateUserInfoData(demoUserProfile), {
    defaultValue: undefined,
  });
  if (await dispatch(startSession())) NavigationService.resetStart(CoreScreen.MyAppliances);
};
