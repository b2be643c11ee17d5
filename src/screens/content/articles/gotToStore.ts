import { Linking, Platform } from 'react-native';
import { logger } from '@/app/core/logger';
import { rootConfig } from '@/app/core/rootConfig';

const { APPLE_STORE_ID, GOOGLE_PACKAGE_NAME } = rootConfig;

const storePage = Platform.select({
  ios: `https://apps.apple.com/us/app/apple-store/id${APPLE_STORE_ID}`,
  android: `market://details?id=${GOOGLE_PACKAGE_NAME}`,
  // A web URL, as browsers don't support "market:" links.
  default: `https://play.google.com/store/apps/details?id=${GOOGLE_PACKAGE_NAME}`,
});

/** Opens the app's page in the phone's store. */
export const gotToStore = () =>
  Linking.openURL(storePage).catch((error: unknown) => logger.warn('The store could not be opened', error));
