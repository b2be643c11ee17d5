import { useNow } from '@/app/core/useNow';
import type { ShadowParameters } from '../model/Appliance';
import { unitInSight } from '../model/laundryUnits';
import { delayCountdown, endOf, minutesLeftNow, programCountdown, type Countdown } from '../model/phases/minutesLeft';
import { useFromAppliance } from './useFromAppliance';
import { useIsStale } from './useIsStale';

function useCountdown(
  read: (parameters: ShadowParameters, unitName: string) => Countdown,
  macAddress?: string,
): Countdown {
  const isStale = useIsStale();
  const countdown = useFromAppliance(
    (appliance) => read(appliance?.lastShadow?.parameters ?? {}, unitInSight(appliance)),
    macAddress,
  );
  return { ...countdown, isStale };
}

const useProgramCountdown = (isRunning: boolean, macAddress?: string) =>
  useCountdown((parameters, unitName) => programCountdown(parameters, isRunning, unitName), macAddress);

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

/** The time until a delayed start. */
export const useDelayCountdown = (macAddress?: string) => useCountdown(delayCountdown, macAddress);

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
