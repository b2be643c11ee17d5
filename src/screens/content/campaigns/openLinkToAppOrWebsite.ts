import { Linking } from 'react-native';
import { logger } from '@/app/core/logger';
import { openAddress } from '@/app/core/openAddress';

/** Opens a shop in its app if installed, else on its website. `onOpening` may be called twice. */
export async function openLinkToAppOrWebsite(appLink?: string, websiteLink?: string, onOpening?: () => void) {
  if (appLink) {
    const canOpen = await Linking.canOpenURL(appLink).catch(() => undefined);
    if (canOpen !== undefined) onOpening?.();
    // Only web URLs are accepted from contents. The system opens them in the shop's app if that has registered them.
    if (canOpen && /^https?:/i.test(appLink)) return openAddress(appLink);
  }
  if (!websiteLink) return;
  try {
    await Linking.canOpenURL(websiteLink);
  } catch (error) {
    return logger.warn('url not valid', error);
  }
  onOpening?.();
  await openAddress(websiteLink);
}
