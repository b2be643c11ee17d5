/*
 * Bundles the dispatch function, the appliance record and the command definitions with parts of
 * the refrigerator status. The shadowParameters are the status values, so they include settings
 * that are still waiting for confirmation and lack measured ones such as tempZ1.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { isFRE, isREF } from '@/appliances/model/ApplianceType';
import { getActiveApplianceCommands, getCurrentApplianceTypeOptions } from '@/appliances/state/activeAppliance';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';

/** The data for screens that build their own commands for the active refrigerator or freezer. */
export function useCommonHook() {
  const appliance = useApplianceRecord();
  const { macAddress, seriesVersion, setParametersCommand, values } = useRefrigeratorStatus();
  return {
    dispatch: useAppDispatch(),
    applianceOptions: useAppSelector(getCurrentApplianceTypeOptions),
    appliance,
    applianceId: macAddress,
    seriesVersion,
    applianceCommands: useAppSelector(getActiveApplianceCommands),
    setParametersCommand,
    shadowParameters: values,
    isRefrigerator: isREF(appliance?.applianceTypeName),
    isFreezer: isFRE(appliance?.applianceTypeName),
  };
}
