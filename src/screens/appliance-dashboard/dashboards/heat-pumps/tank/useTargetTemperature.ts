import { useState } from 'react';
import { numberOf } from '@/app/core/units';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useSetting } from '@/appliances/hooks/useSetting';
import { useScheduleChange } from '@/scheduling/useScheduleChange';
import { useScenario } from '../../energy/scenarios/useScenario';
import { energySlice } from '../../energy/state/energySlice';

/** The water's target temperature. If the inverter controls it, a manual change needs a confirmation. */
export function useTargetTemperature() {
  const { macAddress: applianceMacAddress = '', applianceTypeName: applianceType } = useApplianceRecord() ?? {};
  const { value, state, choose } = useSetting('tempSelDhw');
  const { inverterMacAddress, scenario } = useScenario(applianceMacAddress);
  const { submit, isSaving, hasFailed } = useScheduleChange();
  const [asked, setAsked] = useState<number>();
  const [isAsking, setIsAsking] = useState(false);

  /** The value that could not be changed, until it changes after all, perhaps on another page. */
  const [refused, setRefused] = useState<{ value: typeof value }>();
  if (refused && refused.value !== value) setRefused(undefined);

  function ask(celsius: number) {
    setAsked(celsius);
    setIsAsking(true);
  }
  function answer(isConfirmed: boolean) {
    setIsAsking(false);
    if (!isConfirmed || asked === undefined) return;
    if (!inverterMacAddress) return choose(asked);
    // The inverter would soon change the temperature again if its scenario went on.
    const body = { applianceType, isActive: false };
    const end = energySlice.actions.createScenario({ inverterMacAddress, applianceMacAddress, body });
    setRefused({ value });
    submit(end, undefined, () => choose(asked));
  }
  return {
    value: isAsking || isSaving ? asked : numberOf(value),
    // If the scenario couldn't be ended, the temperature hasn't changed either.
    state: isSaving ? 'waiting' : hasFailed && refused ? 'failed' : state,
    choose: (celsius: number) => (scenario?.isActive ? ask(celsius) : choose(celsius)),
    isAsking,
    answer,
  } as const;
}
