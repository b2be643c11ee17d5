import { authSlice } from '@/account/state/authSlice';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { getStore } from '@/app/core/storeHandle';
import type { LoggerConfig } from '@/appliances/live/MqttService';
import { demoSlice } from '@/appliances/state/demoSlice';
import { storage } from '@/platform/storage/storage';
import { mixpanel } from '@/app/frame/analytics/MixpanelService';

const readLoggerConfig = async (): Promise<LoggerConfig> => {
  try {
    return (JSON.parse((await storage.getItem(AsyncStorageKeys.LOGGER_CONFIG)) ?? '{}') as LoggerConfig | null) ?? {};
  } catch {
    return {};
  }
};

/** Sets the analytics user id to the account that is stored in the logger's configuration. */
export async function checkAndUpdateFirebaseUserId() {
  const state = getStore().getState();
  if (demoSlice.selectors.getIsDemoMode(state) || !authSlice.selectors.isLoggedIn(state)) return;
  const { sfPersonAccountId } = await readLoggerConfig();
  if (sfPersonAccountId) await mixpanel.setUserId(sfPersonAccountId);
}

/** For a new person, sending the log to the cloud is off until somebody switches it on. */
export async function keepLoggerConfig(sfPersonAccountId: string) {
  if ((await readLoggerConfig()).sfPersonAccountId === sfPersonAccountId) return;
  const config: LoggerConfig = { sfPersonAccountId, globalKuvLogger: false, userKuvLogger: false };
  await storage.setItem(AsyncStorageKeys.LOGGER_CONFIG, JSON.stringify(config));
}
