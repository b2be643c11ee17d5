import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useSmartScenarioSchedule } from '@/scheduling/delayed-start/useSmartScenarioSchedule';

const PresetCard = lazyPart('PresetCard', async () => (await import('./PresetCard')).PresetCard);

/** What the inverter has planned for the open appliance, or has missed. Its code loads only for those who have that. */
export function ScenarioOnDashboard() {
  const { smartScenarioSchedule: preset } = useSmartScenarioSchedule();
  return preset?.isActive ? <PresetCard preset={preset} isOnDashboard /> : null;
}
