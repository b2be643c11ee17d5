import { type Appliance, type ShadowParameters, isContentsOnly } from '@/appliances/model/Appliance';
import { isIH } from '@/appliances/model/ApplianceType';
import { isBusy, ZONES, zoneStatus } from './zoneStatus';

/** Whether any zone of a hob is on. */
export const getIHcommandRunning = (parameters?: ShadowParameters) =>
  ZONES.some((zone) => isBusy(zoneStatus(parameters, zone)));

/**
 * Whether a hob is on, for hoods that are controlled by a hob. If there are several connected hobs, the last one is
 * used.
 */
export function isHobCooking(appliances: readonly Appliance[]) {
  const hob = appliances.findLast((appliance) => isIH(appliance.applianceTypeName) && !isContentsOnly(appliance));
  return hob?.connectionStatus?.category === 'CONNECTED' && getIHcommandRunning(hob.lastShadow?.parameters);
}
