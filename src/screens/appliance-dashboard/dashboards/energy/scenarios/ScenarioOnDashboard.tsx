import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { useSmartScenarioSchedule } from '@/scheduling/delayed-start/useSmartScenarioSchedule';

const PresetCard = lazyPart('PresetCard', async () => (await import('./PresetCard')).PresetCard);

/** The inverter's planned or missed scenario for the active appliance. The code is only loaded if there is one. */
export function ScenarioOnDashboard() {
  const { smartScenarioSchedule: preset } = useSmartScenarioSchedule();
  return preset?.isActive ? <PresetCard preset={preset} isOnDashboard /> : null;
}
