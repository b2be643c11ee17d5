/*
 * Combines an inverter's last reported values with flags that tell how far they can be used. The
 * flags are judged against the present minute, so values can become outdated although the readings
 * themselves haven't changed. Readings are returned even when outdated, so callers have to look at
 * `isKnown` or `hasToday`.
 */
import { isoDay } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { isInError } from '@/appliances/model/applianceErrors';
import { isConnected } from '@/appliances/model/isConnected';
import { valuesIn } from '@/appliances/model/parameterOf';
import { getInverter } from '@/appliances/state/applianceFacts';
import type { InverterReadings } from './model/readings';

/** The values of an inverter; by default the person's own. They are only valid while they are recent. */
export function useInverter(named?: string) {
  const own = useAppSelector((state) => getInverter(state)?.macAddress);
  const macAddress = named ?? own ?? '';
  const readings: InverterReadings = useFromAppliance(
    (inverter) => valuesIn(inverter?.lastShadow?.parameters),
    macAddress,
  );
  const minute = usePresentMinute();
  const facts = useFromAppliance((inverter) => {
    const isRecent = !!inverter && isConnected(inverter, minute);
    // The time of the daily consumption decides for all daily totals. If the inverter drops out at
    // 18:00 after an update that day, `hasToday` stays true until the date changes.
    const summedUp = inverter?.lastShadow?.parameters?.dailyConsumption?.lastUpdate ?? '';
    return {
      hasError: !!inverter && isInError(inverter),
      isRecent,
      /** The daily totals aren't those of an earlier day. */
      hasToday: isRecent || isoDay(summedUp) === isoDay(minute),
    };
  }, macAddress);
  // A fault makes `isKnown` false but leaves `hasToday` as it is.
  return { macAddress, readings, ...facts, isKnown: facts.isRecent && !facts.hasError };
}
