import { useAppSelector } from '@/app/core/hooks';
import { useNow } from '@/app/core/useNow';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { isInError } from '@/appliances/model/applianceErrors';
import { isUpdateRecent } from '@/appliances/model/isUpdateRecent';
import { getInverter } from '@/appliances/state/applianceFacts';
import type { InverterReadings } from './model/readings';

/** The values of an inverter; by default the person's own. They are only valid while they are recent. */
export function useInverter(named?: string) {
  const own = useAppSelector((state) => getInverter(state)?.macAddress);
  const macAddress = named ?? own ?? '';
  const readings: InverterReadings = useFromAppliance((inverter) => {
    const parameters = Object.entries(inverter?.lastShadow?.parameters ?? {});
    return Object.fromEntries(parameters.map(([name, parameter]) => [name, parameter?.parNewVal]));
  }, macAddress);
  const minute = useNow((now) => now - (now % 60_000));
  const facts = useFromAppliance(
    (inverter) => ({
      hasError: !!inverter && isInError(inverter),
      isRecent: isUpdateRecent(inverter?.lastShadow?.parameters, minute),
    }),
    macAddress,
  );
  return { macAddress, readings, ...facts, isKnown: facts.isRecent && !facts.hasError };
}
