import { setStringAsync } from 'expo-clipboard';

export const clipboard = {
  /** False when the device doesn't allow it. */
  copy: (text: string): Promise<boolean> => setStringAsync(text).catch(() => false),
};
