import { isoDay } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { useNow } from '@/app/core/useNow';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { isInError } from '@/appliances/model/applianceErrors';
import { isConnected } from '@/appliances/model/isConnected';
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
  const facts = useFromAppliance((inverter) => {
    const isRecent = !!inverter && isConnected(inverter, minute);
    const summedUp = inverter?.lastShadow?.parameters?.dailyConsumption?.lastUpdate ?? '';
    return {
      hasError: !!inverter && isInError(inverter),
      isRecent,
      /** The daily totals aren't those of an earlier day. */
      hasToday: isRecent || isoDay(summedUp) === isoDay(minute),
    };
  }, macAddress);
  return { macAddress, readings, ...facts, isKnown: facts.isRecent && !facts.hasError };
}
