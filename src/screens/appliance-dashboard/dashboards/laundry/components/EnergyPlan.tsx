/*
 * Draws a card for the appliance's energy plan, or nothing when there is no plan or no card for
 * it. The hook supplies the plan and whether its hours are on, the facts supply phase and address.
 */
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { cardSmartGridSchedule } from '../model/smartGridTexts';
import { type DashboardFacts } from '../state/dashboardFacts';
import { usePlanHours } from './usePlanHours';

const PlanCard = lazyPart(
  'PlanCard',
  async () => (await import('@/scheduling/smart-energy/components/PlanCard')).PlanCard,
);

const openPlan = () => NavigationService.navigate(Screen.EnergyOptimizedScheduleWashing, { isEdit: true });

/** The plan for starting when energy is cheap, and whether it's within its hours now. */
export function EnergyPlan({ facts: { macAddress, phase, providerName } }: { facts: DashboardFacts }) {
  const { plan, isActive } = usePlanHours(macAddress);
  // The facts' provider name steps in only if the plan has none.
  const provider = plan?.provider ?? providerName;
  const card = plan && cardSmartGridSchedule(phase, provider, isActive);
  return card && <PlanCard {...card} program={plan.programName} provider={provider} onPress={openPlan} />;
}
