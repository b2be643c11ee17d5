import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { storage } from '@/platform/storage/storage';

const KEY = AsyncStorageKeys.PROMO_FIRST_LOGIN_COUNTER;

/** The promotion of the first sign-in comes once on a device. */
export const firstLoginCounter = {
  isSpent: async () => Number(await storage.getItem(KEY)) === 1,
  spend: () => storage.setItem(KEY, '1'),
};
