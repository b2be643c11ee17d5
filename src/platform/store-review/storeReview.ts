import { isAvailableAsync, requestReview } from 'expo-store-review';

export const storeReview = {
  /** Shows the system's own dialog for a rating. False where there is none, as in a browser. */
  async request(): Promise<boolean> {
    try {
      if (!(await isAvailableAsync())) return false;
      await requestReview();
      return true;
    } catch {
      return false;
    }
  },
};
