import { Linking } from 'react-native';
import { logger } from './logger';

/** Opens the phone's dialler with the number. */
export const callNumber = (phone: string): void =>
  void Linking.openURL(`tel:${phone.replace(/\s/g, '')}`).catch((error: unknown) =>
    logger.warn('cannot open phone call in Contacts', error),
  );
