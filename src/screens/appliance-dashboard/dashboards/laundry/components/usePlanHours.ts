import { useAppSelector } from '@/app/core/hooks';
import { useNow } from '@/app/core/useNow';
import { getPlanInSight } from '@/appliances/state/getPlanInSight';
import { isInSmartGridWindow, planText } from '@/scheduling/smart-energy/model/startWindow';
import { PLAN_SUBTITLE } from '../model/headerRules';

/** The energy plan, whether it may start the appliance now, and when it will, in words. */
export function usePlanHours(macAddress: string) {
  const plan = useAppSelector((state) => getPlanInSight(state, macAddress));
  return {
    plan,
    isActive: useNow((now) => !!plan && isInSmartGridWindow(plan, new Date(now))),
    text: useNow((now) => plan && planText(plan, new Date(now), PLAN_SUBTITLE)),
  };
}
