import type { RouteParams } from '@/app/core/Routes';
import type { Subject } from '@/app/core/Subject';

/** The parameters with numbers where the subject wants them: those of a link or a notice are texts. */
export function withNumbers({ params: kinds = {} }: Subject, params: RouteParams): RouteParams {
  const numbers = Object.keys(kinds).flatMap((name) => {
    const text = params[name];
    const isNumber = kinds[name] === 'number' && typeof text === 'string' && /^-?\d+(\.\d+)?$/.test(text);
    return isNumber ? [[name, Number(text)] as const] : [];
  });
  return numbers.length > 0 ? { ...params, ...Object.fromEntries(numbers) } : params;
}

/** Whether all parameters that the subject requires are there, each of its type. */
export const hasParamsOf = ({ params: kinds = {} }: Subject, params: RouteParams) =>
  Object.entries(kinds).every(([name, kind]) => typeof params[name] === kind && params[name] !== null);

const memberOf = (record: unknown, name: string): unknown =>
  record && typeof record === 'object' ? Reflect.get(record, name) : undefined;

/**
 * The MAC address of the appliance that a route's parameters name: directly, in the nested parameters of a tab, or as a
 * whole record.
 */
export function namedAppliance(given: RouteParams): string | undefined {
  const { macAddress, activeApplianceId, params, applianceId, activeAppliance } = given;
  const [ofTab, ofRecord] = [memberOf(params, 'activeApplianceId'), memberOf(activeAppliance, 'macAddress')];
  const named = [macAddress, activeApplianceId, ofTab, applianceId, ofRecord];
  return named.find((id): id is string => typeof id === 'string' && id !== '');
}
