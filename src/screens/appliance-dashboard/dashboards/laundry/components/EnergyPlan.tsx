import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useNow } from '@/app/core/useNow';
import { getPlanInSight } from '@/appliances/state/getPlanInSight';
import { isInSmartGridWindow } from '@/scheduling/smart-energy/model/isInSmartGridWindow';
import { cardSmartGridSchedule } from '../model/smartGridTexts';
import { type DashboardFacts } from '../state/dashboardFacts';

const PlanCard = lazyPart(
  'PlanCard',
  async () => (await import('@/scheduling/smart-energy/components/PlanCard')).PlanCard,
);

const openPlan = () => NavigationService.navigate(Screen.EnergyOptimizedScheduleWashing, { isEdit: true });

/** The plan for starting when energy is cheap, and whether it's within its hours now. */
export function EnergyPlan({ facts: { macAddress, phase, providerName } }: { facts: DashboardFacts }) {
  const plan = useAppSelector((state) => getPlanInSight(state, macAddress));
  const isActive = useNow((now) => !!plan && isInSmartGridWindow(plan, new Date(now)));
  const provider = plan?.provider ?? providerName;
  const card = plan && cardSmartGridSchedule(phase, provider, isActive);
  return card && <PlanCard {...card} program={plan.programName} provider={provider} onPress={openPlan} />;
}
