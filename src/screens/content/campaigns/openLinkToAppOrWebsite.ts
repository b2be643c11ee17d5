import { Linking } from 'react-native';
import { logger } from '@/app/core/logger';
import { openAddress } from '@/app/core/openAddress';

/** Sends the person to a shop: into its app where the phone has it, else to its website. `onOpening` may run twice. */
export async function openLinkToAppOrWebsite(appLink?: string, websiteLink?: string, onOpening?: () => void) {
  if (appLink) {
    const canOpen = await Linking.canOpenURL(appLink).catch(() => undefined);
    if (canOpen !== undefined) onOpening?.();
    // Contents may name web addresses only, which a shop's app claims for itself.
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
