import { firstValueFrom } from 'rxjs';
import { clearRedux } from '@/app/core/clearRedux';
import { Service } from '@/app/core/Service';
import type { AppThunk } from '@/app/core/storeHandle';
import { AuthDataService } from './AuthDataService';
import { UserInfoDataStore } from './UserInfoDataStore';

/**
 * The one way out of a session, for sign-out, change of account, and both ends of the demo: connections are closed,
 * and tokens, user information, stored answers and the whole state are gone.
 */
export const leaveSession = (): AppThunk<Promise<void>> => async (dispatch) => {
  Service.destroyServices();
  const { CacheService } = await import('@/services/CacheService');
  await Promise.all([
    firstValueFrom(AuthDataService.getInstance().updateAuthData(undefined), { defaultValue: undefined }),
    firstValueFrom(UserInfoDataStore.getInstance().updateUserInfoData(undefined), { defaultValue: undefined }),
    CacheService.getInstance().clear(),
  ]);
  dispatch(clearRedux());
};
