import type { RouteParams } from '@/app/core/Routes';
import type { Subject } from '@/app/core/Subject';

/** Whether each parameter that the subject names is there, and of its kind. */
export const hasParamsOf = ({ params: kinds = {} }: Subject, params: RouteParams) =>
  Object.entries(kinds).every(([name, kind]) => typeof params[name] === kind && params[name] !== null);

/** The appliance that a route's parameters name, themselves or in those for its tab. */
export function namedAppliance({ macAddress, activeApplianceId, params }: RouteParams): string | undefined {
  const ofTab = params && typeof params === 'object' && 'activeApplianceId' in params && params.activeApplianceId;
  return [macAddress, activeApplianceId, ofTab].find((id): id is string => typeof id === 'string' && id !== '');
}
