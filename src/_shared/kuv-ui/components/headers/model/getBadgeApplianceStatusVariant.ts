import { ApplianceConnectivity } from '@/app/frame/analytics/model/vocabulary';

/** Which badge tells how an appliance can be reached. A problem comes before all else. */
export function getBadgeApplianceStatusVariant(connectivity?: string, hasError?: unknown) {
  if (hasError) return 'error';
  if (connectivity === ApplianceConnectivity.WIFIBLE) return 'remoteControlOn';
  return connectivity === ApplianceConnectivity.NONE ? 'remoteControlOff' : 'offline';
}

export const MockApplianceHasError = (error: unknown) => Boolean(error);
