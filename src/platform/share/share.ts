import { isAvailableAsync, shareAsync } from 'expo-sharing';
import { Platform, Share as ShareSheet } from 'react-native';
import type { Share } from './types';

export const share: Share = {
  isAvailable: isAvailableAsync,
  file: (uri, { title, mimeType }) => shareAsync(uri, { dialogTitle: title, mimeType, UTI: mimeType }),
  takesSeveral: false,
  async files([uri], { title }) {
    if (uri) await shareAsync(uri, { dialogTitle: title });
  },
  async content({ title, message = '', url }) {
    // Android's share sheet accepts only one text.
    const text = Platform.OS === 'android' ? [message, url].filter(Boolean).join('\n') : message;
    await ShareSheet.share({ title, message: text, url }, { dialogTitle: title });
  },
};
