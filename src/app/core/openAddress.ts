import { Linking } from 'react-native';
import { logger } from './logger';
import { defineSlot } from './points';

/** What keeps an address from being opened, and tells the person why. */
export const addressGate = defineSlot({ refuses: (_address: string): boolean => false });

/** Opens a link to a page of this app. Returns false for any other address. */
export const ownLinks = defineSlot({ open: (_address: string): boolean => false });

/**
 * Opens an address that comes from contents: a page of this app, or in whatever the device has for it. Those are web
 * pages, mails and calls only.
 */
export async function openAddress(address: string): Promise<void> {
  if (ownLinks.open(address)) return;
  if (!/^(https?|mailto|tel):/i.test(address)) return logger.warn('An address of this kind is not opened', address);
  if (addressGate.refuses(address)) return;
  await Linking.openURL(address).catch((error: unknown) => logger.warn('The address could not be opened', error));
}
