import { authSlice } from '@/account/state/authSlice';
import { getStore } from '@/app/core/storeHandle';
import { demoSlice } from '@/appliances/state/demoSlice';
import { storage } from '@/platform/storage/storage';
import { mixpanel } from './MixpanelService';

const LOGGER_CONFIG = '@kuvLoggerConfig';

interface LoggerConfig {
  sfPersonAccountId?: string;
  /** Whether the log also goes to the cloud: for everybody, and for this person. */
  globalKuvLogger?: unknown;
  userKuvLogger?: unknown;
}

const readLoggerConfig = async (): Promise<LoggerConfig> => {
  try {
    return (JSON.parse((await storage.getItem(LOGGER_CONFIG)) ?? '{}') as LoggerConfig | null) ?? {};
  } catch {
    return {};
  }
};

/** Tells analytics who is signed in, by the account that the logger's configuration names. */
export async function checkAndUpdateFirebaseUserId() {
  const state = getStore().getState();
  if (demoSlice.selectors.getIsDemoMode(state) || !authSlice.selectors.isLoggedIn(state)) return;
  const { sfPersonAccountId } = await readLoggerConfig();
  if (sfPersonAccountId) await mixpanel.setUserId(sfPersonAccountId);
}

/** A new person's log stays on the phone until somebody switches it on. */
export async function keepLoggerConfig(sfPersonAccountId: string) {
  if ((await readLoggerConfig()).sfPersonAccountId === sfPersonAccountId) return;
  const config: LoggerConfig = { sfPersonAccountId, globalKuvLogger: false, userKuvLogger: false };
  await storage.setItem(LOGGER_CONFIG, JSON.stringify(config));
}

/** The next person is somebody else, for the log and for analytics. */
export async function forgetPerson() {
  mixpanel.logout();
  await storage.removeItem(LOGGER_CONFIG);
}
