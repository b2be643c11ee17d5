import { useNow } from '@/app/core/useNow';
import type { Appliance } from '../model/Appliance';
import { unitInSight } from '../model/laundryUnits';
import { minutesLeftNow } from '../model/phases/minutesLeft';
import { useFromAppliance } from './useFromAppliance';

function timesOf(appliance: Appliance | undefined) {
  const parameters = appliance?.lastShadow?.parameters;
  const unit = unitInSight(appliance);
  return {
    remainingTimeHH: parameters?.[`${unit}remainingTimeHH`] ?? parameters?.remainingTimeHH,
    remainingTimeMM: parameters?.[`${unit}remainingTimeMM`] ?? parameters?.remainingTimeMM,
  };
}

/**
 * The remaining minutes of a program; null when the appliance reports none. While it runs they are counted down between
 * two messages.
 */
export function useMinutesLeft(isRunning: boolean, macAddress?: string) {
  const times = useFromAppliance(timesOf, macAddress);
  return useNow((now) => minutesLeftNow(times, { isRunning, now }));
}
