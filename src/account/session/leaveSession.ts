import { firstValueFrom, type Observable } from 'rxjs';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { clearRedux } from '@/app/core/clearRedux';
import { logger } from '@/app/core/logger';
import { LoggerService } from '@/app/core/LoggerService';
import { storeStateNow } from '@/app/core/persistedState';
import { Service } from '@/app/core/Service';
import type { AppThunk } from '@/app/core/storeHandle';
import { mayHaveDatabase } from '@/platform/database/mayHaveDatabase';
import { otherTabs } from '@/platform/other-tabs/otherTabs';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { pushToken } from '@/platform/push-token/pushToken';
import { secureStorage } from '@/platform/secure-storage/secureStorage';
import { isExpendable } from '@/platform/storage/expendable';
import { storage } from '@/platform/storage/storage';
import { AuthDataService } from './AuthDataService';
import { keepChoices } from './lastingChoices';
import { authSlice } from '../state/authSlice';
import { UserInfoDataStore } from './UserInfoDataStore';

const done = (work: Observable<void>) => firstValueFrom(work, { defaultValue: undefined });

async function logFailures(works: readonly Promise<unknown>[]) {
  for (const result of await Promise.allSettled(works)) {
    if (result.status === 'rejected') logger.error('[leave session]', result.reason);
  }
}

/** Stored consents of a person, which must not apply to the next one, and what names their appliances. */
const PERSONAL_KEYS = [
  AsyncStorageKeys.FOUND_ONBOARDINGS,
  AsyncStorageKeys.DIAGNOSTIC_DATA,
  AsyncStorageKeys.COOKING_PROBES,
  AsyncStorageKeys.COOKING_PROBE_NOTIFICATIONS,
  AsyncStorageKeys.PRIVACY_TEMPERATURE_PROACTIVE,
  AsyncStorageKeys.PROACTIVE_TEMPERATURE_PRIVACY,
  AsyncStorageKeys.PROACTIVE_HABITS_PRIVACY,
  AsyncStorageKeys.PROACTIVE_WEATHER_PRIVACY,
  AsyncStorageKeys.WC_LAST_PROGRAMS,
];

/** Geofencing of an earlier run of the app may still be active, so it's stopped too. */
async function forgetPlaces() {
  const { WATCHED_PLACES, WATCHED_HOME } = AsyncStorageKeys;
  const kept = await Promise.all([WATCHED_PLACES, WATCHED_HOME].map((key) => secureStorage.getItem(key)));
  if (kept.every((places) => places === null)) return;
  await (await import('@/session/geofence/geofenceStorage')).forgetAllPlaces();
  await (await import('@/platform/geofence/geofencing')).geofencing.watch([]);
}

/** Analytics would go on with the former person's id until the next one's home is shown. */
async function forgetIdentity() {
  if ((await storage.getItem(AsyncStorageKeys.LOGGER_CONFIG)) === null) return;
  (await import('@/app/frame/analytics/MixpanelService')).mixpanel.logout();
  await storage.removeItem(AsyncStorageKeys.LOGGER_CONFIG);
}

/** Deletes tokens, user information, consents and places. A failure of one doesn't stop the others. */
const forgetPerson = () =>
  logFailures([
    done(AuthDataService.getInstance().updateAuthData(undefined)),
    done(UserInfoDataStore.getInstance().updateUserInfoData(undefined)),
    ...PERSONAL_KEYS.map((key) => storage.removeItem(key)),
    storage.removeItem(AsyncStorageKeys.OPENS_AT_HOME),
    forgetPlaces(),
    forgetIdentity(),
  ]);

const forgetAnswers = async () => (await import('@/services/CacheService')).CacheService.getInstance().clear();

const forgetDatabase = async () =>
  (await import('@/appliances/database/DatabaseService')).DatabaseService.getInstance().forget();

/**
 * Deletes what an earlier session may have left behind, in this tab or another one. It looks first, as a new visitor
 * shouldn't load the code that deletes. The notifications that the device lists stay: they may call a person who was
 * signed out.
 */
export const forgetLeftovers = () =>
  logFailures([
    forgetPerson(),
    storage.getAllKeys().then((keys) => (keys.some(isExpendable) ? forgetAnswers() : undefined)),
    mayHaveDatabase().then((mayHave) => (mayHave ? forgetDatabase() : undefined)),
    pushToken.revoke(),
  ]);

/**
 * Ends a session. It must be used for every sign-out, change of account, and start and end of the demo: it closes
 * connections and the delivery of notices, and deletes tokens, user information, cached responses, the log and the whole
 * state.
 */
export const leaveSession = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Not awaited: the next sign-in reads them only after this.
  if (authSlice.selectors.isLoggedIn(getState())) void logFailures([keepChoices(getState())]);
  // Has to come first: otherwise the loss of the session would trigger another sign-out.
  dispatch(authSlice.actions.setLoggedIn(false));
  // Before the services end, as the phone then tells who cooks with a probe that nobody watches it. Not awaited: Android
  // ends the delivery of notices over the network.
  void logFailures([pushToken.revoke(), localNotifications.removeAll()]);
  Service.destroyServices();
  // A command that still waited for its turn, such as a stop, leaves now, and needs the tokens. Its client is loaded, and
  // reads them one microtask later: this one comes after it.
  await Promise.resolve();
  await logFailures([forgetPerson(), forgetAnswers()]);
  dispatch(clearRedux());
  LoggerService.getInstance().empty();
  storeStateNow();
  otherTabs.restart();
  // Not awaited: it may take long if another tab has it open.
  void logFailures([forgetDatabase()]);
};
