import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { getInverter } from '@/appliances/state/applianceFacts';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { usePresentMinute } from '@/app/core/usePresentMinute';
import type { InverterPreset } from '@/services/model/records/scenarios';
import { isCycleRunning } from '../../laundry/model/runningCycle';
import { energySlice } from '../state/energySlice';
import { ScenarioCard } from './ScenarioCard';
import { getScenarioCardData } from './scenarioCards';

const { selectors } = appliancesSlice;

/** Reloads the scenarios when a program starts or ends, as only the cloud knows whether it's the scenario's program. */
function useReadingWhenItChanges(isRunning: boolean) {
  const dispatch = useAppDispatch();
  const inverterMacAddress = useAppSelector((state) => getInverter(state)?.macAddress);
  const wasRunning = useRef(isRunning);
  const read = useEffectEvent(() => {
    if (inverterMacAddress) dispatch(energySlice.actions.retrieveInverterPresets({ inverterMacAddress }));
  });
  useEffect(() => {
    if (wasRunning.current !== isRunning) read();
    wasRunning.current = isRunning;
  }, [isRunning]);
}

/** A scenario with its current status. On the appliance's own dashboard the appliance's name and link are left out. */
export function PresetCard({ preset, isOnDashboard }: { preset: InverterPreset; isOnDashboard?: boolean }) {
  const macAddress = preset.command?.macAddress ?? '';
  const record = useApplianceRecord(macAddress);
  const prCode = useFromAppliance((appliance) => appliance?.lastShadow?.parameters?.prCode, macAddress);
  const phase = useAppSelector((state) => selectors.getStatusOf(state, macAddress));
  const now = new Date(usePresentMinute());
  useReadingWhenItChanges(isCycleRunning(phase));
  if (record?.macAddress !== macAddress) return null;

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
