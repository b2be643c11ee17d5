import { useState } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { numberOf } from '@/app/core/units';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useSetting } from '@/appliances/hooks/useSetting';
import { useScenario } from '../../energy/scenarios/useScenario';
import { energySlice } from '../../energy/state/energySlice';

/** The water's target temperature. If the inverter controls it, a manual change needs a confirmation. */
export function useTargetTemperature() {
  const dispatch = useAppDispatch();
  const { macAddress: applianceMacAddress = '', applianceTypeName: applianceType } = useApplianceRecord() ?? {};
  const { value, state, choose } = useSetting('tempSelDhw');
  const { inverterMacAddress, scenario } = useScenario(applianceMacAddress);
  const [asked, setAsked] = useState<number>();

  function answer(isConfirmed: boolean) {
    setAsked(undefined);
    if (!isConfirmed || asked === undefined) return;
    const body = { applianceType, isActive: false };
    if (inverterMacAddress)
      dispatch(energySlice.actions.createScenario({ inverterMacAddress, applianceMacAddress, body }));
    choose(asked);
  }
  return {
    value: asked ?? numberOf(value),
    state,
    choose: (celsius: number) => (scenario?.isActive ? setAsked(celsius) : choose(celsius)),
    isAsking: asked !== undefined,
    answer,
  };
}
