import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { IconScenarios } from '@/generated/icons/kit';
import { useScenario } from '../../energy/scenarios/useScenario';
import { scenarioTexts } from '../model/scenarioTexts';
import { StateRow } from './StateRow';

interface ScenarioRowProps {
  macAddress: string;
  onPress?: () => void;
}

/** How the inverter heats the appliance's water, with a link to the page that switches it. Hidden without a scenario. */
export function ScenarioRow({ macAddress, onPress }: ScenarioRowProps) {
  const { scenario } = useScenario(macAddress);
  if (!scenario) return null;
  return (
    <StateRow
      icon={IconScenarios}
      title={translate('GENERAL.SOLAR_ENERGY.SMART_ENERGY')}
      state={scenarioTexts(scenario.runningScenario).name}
      isActive={!!scenario.isActive}
      onPress={onPress ?? (() => NavigationService.navigate(Screen.SmartEnergy))}
      testID="smart-energy"
    />
  );
}
