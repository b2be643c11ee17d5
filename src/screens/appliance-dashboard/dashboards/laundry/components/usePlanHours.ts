import { useAppSelector } from '@/app/core/hooks';
import { useNow } from '@/app/core/useNow';
import { getPlanInSight } from '@/appliances/state/getPlanInSight';
import { isInSmartGridWindow, whenText, windowOf } from '@/scheduling/smart-energy/model/startWindow';
import { PLAN_SUBTITLE } from '../model/headerRules';

/** The energy plan, whether it may start the appliance now, and when it will, in words. */
export function usePlanHours(macAddress: string) {
  const plan = useAppSelector((state) => getPlanInSight(state, macAddress));
  const days = plan?.scheduledCommand?.days ?? plan?.days;
  return {
    plan,
    isActive: useNow((now) => !!plan && isInSmartGridWindow(plan, new Date(now))),
    text: useNow((now) => whenText(windowOf(plan), new Date(now), { days, key: PLAN_SUBTITLE })),
  };
}
