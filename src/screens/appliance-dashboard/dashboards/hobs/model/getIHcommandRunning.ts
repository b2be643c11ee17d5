import { type Appliance, type ShadowParameters, isContentsOnly } from '@/appliances/model/Appliance';
import { isIH } from '@/appliances/model/ApplianceType';

const zoneParameters = [1, 2, 3, 4, 5, 6].flatMap((zone) => [`prCodeZ${zone}`, `powerZ${zone}`] as const);

/** Whether any zone of a hob is on. */
export const getIHcommandRunning = (parameters: ShadowParameters = {}) =>
  zoneParameters.some((name) => (parameters[name]?.parNewVal || '0') !== '0');

/**
 * Whether a hob is on, for hoods that are controlled by a hob. If there are several connected hobs, the last one is
 * used.
 */
export function isHobCooking(appliances: readonly Appliance[]) {
  const hob = appliances.findLast((appliance) => isIH(appliance.applianceTypeName) && !isContentsOnly(appliance));
  return hob?.connectionStatus?.category === 'CONNECTED' && getIHcommandRunning(hob.lastShadow?.parameters);
}
