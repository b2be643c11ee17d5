import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useNow } from '@/app/core/useNow';
import { PlanCard } from '@/scheduling/smart-energy/components/PlanCard';
import { isInSmartGridWindow } from '../../climate/air-conditioner/model/acSchedules';
import { cardSmartGridSchedule } from '../model/smartGridTexts';
import { getSmartGridPlan, type DashboardFacts } from '../state/dashboardFacts';

const openPlan = () => NavigationService.navigate(Screen.EnergyOptimizedScheduleWashing, { isEdit: true });

/** The plan for starting when energy is cheap, and whether it's within its hours now. */
export function EnergyPlan({ facts: { macAddress, phase, providerName } }: { facts: DashboardFacts }) {
  const plan = useAppSelector((state) => getSmartGridPlan(state, macAddress));
  const isActive = useNow((now) => !!plan && isInSmartGridWindow(plan, new Date(now)));
  const provider = (plan?.provider ?? providerName)?.toUpperCase();
  const card = plan && cardSmartGridSchedule(phase, provider, isActive);
  return card && <PlanCard {...card} program={plan.programName} provider={provider} onPress={openPlan} />;
}
