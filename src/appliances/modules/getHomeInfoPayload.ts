/*
 * Puts the same few client values under several keys, so that each block of the request carries
 * its own.
 */
import type { AppState } from '@/app/core/AppState';
import { logger } from '@/app/core/logger';
import { rootConfig } from '@/app/core/rootConfig';
import { timeZone } from '@/app/core/timeZone';
import { device } from '@/platform/device/device';
import { locale } from '@/platform/locale/locale';
import { utilsSlice } from '@/services/state/utilsSlice';

/** The client data for the home's request: the phone, its time zone and country, and the app's version. */
export function getHomeInfoPayload(state: AppState) {
  // The token's country wins over the phone's; `||` also passes over an empty one.
  const country = utilsSlice.selectors.getJWTCountry(state) || locale.country() || '';
  const app = { os: 'android', appVersion: rootConfig.appVersion };
  logger.log('DEVICE ID', device.uniqueId);
  logger.log('[initHomepage] countryCode ', country);
  // Only `appBundleUpdate` has the country in lower case: "IT" is sent as "it" there.
  return {
    deviceId: device.uniqueId,
    userTimezone: { timezone: timeZone() },
    appBundleUpdate: { ...app, country: country.toLowerCase() },
    gamification: { ...app, country },
    sharing: { country },
    applianceHistory: {},
  };
}
