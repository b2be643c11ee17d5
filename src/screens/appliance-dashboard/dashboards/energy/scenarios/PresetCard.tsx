/*
 * Gathers what a preset's card needs from the store and the clock, and leaves the status, texts
 * and links to getScenarioCardData.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import type { InverterPreset } from '@/services/model/records/scenarios';
import { ScenarioCard } from './ScenarioCard';
import { getScenarioCardData } from './scenarioCards';

const { selectors } = appliancesSlice;

/** A scenario with its current status. On the appliance's own dashboard the appliance's name and link are left out. */
export function PresetCard({ preset, isOnDashboard }: { preset: InverterPreset; isOnDashboard?: boolean }) {
  // A preset without a command gives '', which matches no record and ends in the null below.
  const macAddress = preset.command?.macAddress ?? '';
  const record = useApplianceRecord(macAddress);
  // Selected on its own, so that the card gets just this one parameter of the appliance's shadow.
  const prCode = useFromAppliance((appliance) => appliance?.lastShadow?.parameters?.prCode, macAddress);
  const phase = useAppSelector((state) => selectors.getStatusOf(state, macAddress));
  const now = new Date(usePresentMinute());
  // Placed after all hooks, whose order must stay the same on each render. It also narrows record
  // for the code below.
  if (record?.macAddress !== macAddress) return null;

  // Replaces the record's shadow with one that holds only prCode, or with a falsy value if there
  // is none.
  const appliance = { ...record, lastShadow: prCode && { parameters: { prCode } } };
  const card = getScenarioCardData(appliance, preset, phase, now);
  return isOnDashboard ? (
    <ScenarioCard
      card={{ ...card, pressableTextHandler: undefined }}
      heading={translate('SMART_ENERGY.SCENARIO.TITLE')}
    />
  ) : (
    <ScenarioCard card={card} heading={getApplianceLabel(record)} />
  );
}
