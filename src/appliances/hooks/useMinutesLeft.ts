import { useNow } from '@/app/core/useNow';
import { unitInSight } from '../model/laundryUnits';
import { delayCountdown, endOf, minutesLeftNow, programCountdown } from '../model/phases/minutesLeft';
import { useFromAppliance } from './useFromAppliance';

const useProgramCountdown = (isRunning: boolean, macAddress?: string) =>
  useFromAppliance(
    (appliance) => programCountdown(appliance?.lastShadow?.parameters ?? {}, isRunning, unitInSight(appliance)),
    macAddress,
  );

/**
 * The remaining minutes of a program; null when the appliance reports none. While it runs they are counted down between
 * two messages.
 */
export function useMinutesLeft(isRunning: boolean, macAddress?: string) {
  const countdown = useProgramCountdown(isRunning, macAddress);
  return useNow((now) => minutesLeftNow(countdown, now));
}

/** When the program ends, in milliseconds; undefined unless it's running. */
export function useProgramEnd(isRunning: boolean, macAddress?: string) {
  const countdown = useProgramCountdown(isRunning, macAddress);
  return useNow((now) => (isRunning ? endOf(countdown, now) : undefined));
}

const useDelayCountdown = (macAddress?: string) =>
  useFromAppliance(
    (appliance) => delayCountdown(appliance?.lastShadow?.parameters ?? {}, unitInSight(appliance)),
    macAddress,
  );

/** The minutes until a delayed start; null when the appliance reports none. */
export function useDelayLeft(macAddress?: string) {
  const countdown = useDelayCountdown(macAddress);
  return useNow((now) => minutesLeftNow(countdown, now));
}

/** When a delayed start comes, in milliseconds; undefined when the appliance reports none. */
export function useDelayEnd() {
  const countdown = useDelayCountdown();
  return useNow((now) => endOf(countdown, now));
}
