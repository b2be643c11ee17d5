import { storage } from '@/platform/storage/storage';
import { logger } from './logger';

/** Returns whether it has succeeded. */
async function attempt(failureText: string, work: () => Promise<void>) {
  try {
    await work();
    return true;
  } catch (error) {
    logger.error(failureText, error);
    return false;
  }
}

const asyncStorage = {
  hasItem: async (key: string) => (await storage.getItem(key).catch(() => null)) !== null,

  /** A key without a value counts as a failure: call `hasItem` first where that is normal. */
  async getItem(key: string | undefined): Promise<unknown> {
    if (!key) {
      logger.error('[useAsyncStorage] Error: key is undefined ');
      return undefined;
    }
    try {
      const text = await storage.getItem(key);
      if (text === null) throw new Error(`${key} is null`);
      return JSON.parse(text) as unknown;
    } catch (error) {
      logger.error('[useAsyncStorage] Error retrieving: ', error);
      return undefined;
    }
  },
  setItem: (key: string, value: unknown) =>
    attempt('[useAsyncStorage] Error setting: ', () => storage.setItem(key, JSON.stringify(value))),
  removeItem: (key: string) => attempt('[useAsyncStorage] Error removing: ', () => storage.removeItem(key)),
};

/** The device's key-value storage with its values as JSON. Failures are logged, never thrown. */
export const useAsyncStorage = () => asyncStorage;
