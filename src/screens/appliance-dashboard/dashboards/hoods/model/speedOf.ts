import type { Appliance } from '@/appliances/model/Appliance';

/** A hood's current level. One that is off still reports its last level, which counts as 0. */
export function speedOf(hood: Appliance | undefined) {
  const { onOffStatus, windSpeed } = hood?.lastShadow?.parameters ?? {};
  return onOffStatus?.parNewVal === '0' ? '0' : windSpeed?.parNewVal;
}
