import { ApplianceConnectivity } from '@/app/frame/analytics/model/vocabulary';

/** The badge for an appliance's connectivity. An error takes precedence. */
export function getBadgeApplianceStatusVariant(connectivity?: string, hasError?: unknown) {
  if (hasError) return 'error';
  if (connectivity === ApplianceConnectivity.WIFIBLE) return 'remoteControlOn';
  return connectivity === ApplianceConnectivity.NONE ? 'remoteControlOff' : 'offline';
}

/** @public */
export const MockApplianceHasError = (error: unknown) => Boolean(error);
