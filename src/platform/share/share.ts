import { Platform, Share as ShareSheet } from 'react-native';
import type { ShareOptions } from 'react-native-share';
import type { Share } from './types';

async function openSheet(what: ShareOptions) {
  const { default: FileSheet } = await import('react-native-share');
  await FileSheet.open({ ...what, failOnCancel: false });
}

export const share: Share = {
  isAvailable: async () => true,
  file: (url, { title, mimeType: type }) => openSheet({ url, title, type }),
  // On Android, some apps accept a single file only if it isn't in a list.
  files: ([...urls], { title }) => openSheet(urls.length === 1 ? { url: urls[0], title } : { urls, title }),
  async content({ title, message = '', url }) {
    // Android's share sheet accepts only one text.
    const text = Platform.OS === 'android' ? [message, url].filter(Boolean).join('\n') : message;
    await ShareSheet.share({ title, message: text, url }, { dialogTitle: title });
  },
};
