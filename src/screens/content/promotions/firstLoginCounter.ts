import { personalValue } from '@/account/session/personalStorage';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { storage } from '@/platform/storage/storage';

/** At 1 the promotion of the first sign-in is over, for its link, too. The app itself never ends it: see below. */
export const isFirstLoginPromoOver = async () =>
  Number(await storage.getItem(AsyncStorageKeys.PROMO_FIRST_LOGIN_COUNTER)) === 1;

const TIMES = 3;
const closings = personalValue<number>('welcomePromotion');

/**
 * The promotion's popup opens by itself at several starts, as hardly anybody has the code at hand at the first one. It
 * ends with the reward's code being copied. The link goes on leading to the rewards.
 */
export const welcomePopup = {
  isDue: async () => ((await closings.get()) ?? 0) < TIMES,
  closed: () => closings.change((count = 0) => count + 1),
  end: () => closings.set(TIMES),
};
