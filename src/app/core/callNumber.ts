import { Linking } from 'react-native';
import { logger } from './logger';
import { dialled } from './phoneNumber';

/** Opens the phone's dialler with the number. */
export const callNumber = (phone: string): void =>
  void Linking.openURL(`tel:${dialled(phone)}`).catch((error: unknown) =>
    logger.warn('cannot open phone call in Contacts', error),
  );
