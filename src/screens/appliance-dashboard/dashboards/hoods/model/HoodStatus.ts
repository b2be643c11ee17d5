/*
 * Derives one status for the dashboard from a hood's reported parameters, and the translation key
 * to show for it. The checks run from the most to the least decisive, and the first match wins.
 */
import type { ShadowParameters } from '@/appliances/model/Appliance';
import { Brand } from '@/appliances/model/Brand';

export const HoodStatus = { NotConnected: 'NotConnected', Working: 'Working', Ready: 'Ready', Error: 'Error' } as const;
export type HoodStatus = keyof typeof HoodStatus;

/** `speedOnly` is for hoods that report nothing except their speed. */
export function getHoodStatus(
  { windSpeed, errors, onOffStatus, machMode }: ShadowParameters,
  isConnected: boolean,
  speedOnly: boolean,
  speed: string,
  brand: Brand | undefined,
): HoodStatus {
  const extracts = Number(speed) > 0;
  // This brand is judged without errors or `speed`: either value at '0' means ready, so a hood
  // switched on with `windSpeed` '0' is at rest.
  if (brand === Brand.pelva) {
    if (!isConnected) return HoodStatus.NotConnected;
    const isAtRest = onOffStatus?.parNewVal === '0' || windSpeed?.parNewVal === '0';
    return isAtRest ? HoodStatus.Ready : HoodStatus.Working;
  }
  // Comes before the connection check, so these hoods are never shown as not connected.
  if (speedOnly) return extracts ? HoodStatus.Working : HoodStatus.Ready;
  if (!isConnected) return HoodStatus.NotConnected;
  // Anything but '00' counts as an error, even a missing value.
  if (errors?.parNewVal !== '00') return HoodStatus.Error;
  if (onOffStatus?.parNewVal === '0') return HoodStatus.Ready;
  if (extracts) return HoodStatus.Working;
  return machMode?.parNewVal === '0' ? HoodStatus.NotConnected : HoodStatus.Ready;
}

const statusTexts: Record<HoodStatus, string> = {
  NotConnected: 'HO.STATUS.NOT_CONNECTED',
  Working: 'HO.STATUS.WORKING',
  Ready: 'HO.STATUS.READY',
  Error: 'HO.STATUS.ERROR',
};

export const getStatusText = (status: HoodStatus) => statusTexts[status];
