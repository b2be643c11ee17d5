import { firstValueFrom, type Observable } from 'rxjs';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { clearRedux } from '@/app/core/clearRedux';
import { logger } from '@/app/core/logger';
import { LoggerService } from '@/app/core/LoggerService';
import { storeStateNow } from '@/app/core/persistedState';
import { Service } from '@/app/core/Service';
import type { AppThunk } from '@/app/core/storeHandle';
import { otherTabs } from '@/platform/other-tabs/otherTabs';
import { secureStorage } from '@/platform/secure-storage/secureStorage';
import { storage } from '@/platform/storage/storage';
import { AuthDataService } from './AuthDataService';
import { authSlice } from './state/authSlice';
import { UserInfoDataStore } from './UserInfoDataStore';

const done = (work: Observable<void>) => firstValueFrom(work, { defaultValue: undefined });

async function logFailures(works: readonly Promise<unknown>[]) {
  for (const result of await Promise.allSettled(works)) {
    if (result.status === 'rejected') logger.error('[leave session]', result.reason);
  }
}

/** Nobody's consent counts for the next person. */
const PERSONAL_KEYS = [
  AsyncStorageKeys.DIAGNOSTIC_DATA,
  AsyncStorageKeys.COOKING_PROBES,
  AsyncStorageKeys.COOKING_PROBE_NOTIFICATIONS,
  AsyncStorageKeys.PRIVACY_TEMPERATURE_PROACTIVE,
  AsyncStorageKeys.PROACTIVE_TEMPERATURE_PRIVACY,
  AsyncStorageKeys.PROACTIVE_HABITS_PRIVACY,
  AsyncStorageKeys.PROACTIVE_WEATHER_PRIVACY,
];

/** The phone may still watch them for a run of the app that is long over. */
async function forgetPlaces() {
  if ((await secureStorage.getItem(AsyncStorageKeys.WATCHED_PLACES)) === null) return;
  await (await import('@/app/frame/geofence/geofenceStorage')).forgetWatchedPlaces();
  await (await import('@/platform/geofence/geofencing')).geofencing.watch([]);
}

/** Forgets tokens, user information, consents, places and stored answers. One that can't go doesn't keep the rest. */
const forgetPerson = () =>
  logFailures([
    done(AuthDataService.getInstance().updateAuthData(undefined)),
    done(UserInfoDataStore.getInstance().updateUserInfoData(undefined)),
    ...PERSONAL_KEYS.map((key) => storage.removeItem(key)),
    storage.removeItem(AsyncStorageKeys.OPENS_AT_HOME),
    forgetPlaces(),
    import('@/services/CacheService').then(({ CacheService }) => CacheService.getInstance().clear()),
  ]);

/** Takes its time where another tab still has the database, and nobody waits for it. */
const forgetDatabase = () =>
  logFailures([
    import('@/appliances/database/DatabaseService').then(({ DatabaseService }) =>
      DatabaseService.getInstance().forget(),
    ),
  ]);

/** Removes what a former session may have left, in this tab or another one. */
export const forgetLeftovers = () => Promise.all([forgetPerson(), forgetDatabase()]);

/**
 * The one way out of a session, for sign-out, change of account, and both ends of the demo: connections are closed,
 * and tokens, user information, stored answers, the log and the whole state are gone.
 */
export const leaveSession = (): AppThunk<Promise<void>> => async (dispatch) => {
  // First of all, so that the loss of the session isn't taken for a reason to sign out.
  dispatch(authSlice.actions.setLoggedIn(false));
  Service.destroyServices();
  await forgetPerson();
  dispatch(clearRedux());
  LoggerService.getInstance().empty();
  storeStateNow();
  otherTabs.restart();
  void forgetDatabase();
};
