/*
 * Gathers the open appliance's identity, its commands and its configuration section into one flat
 * object, so that a component needs a single hook. It reads the store through selectors and
 * therefore follows its changes.
 */
import { useAppSelector } from '@/app/core/hooks';
import type { Appliance } from '../model/Appliance';
import { getActiveApplianceCommands } from '../state/activeAppliance';
import { useActiveAppliance } from './useActiveAppliance';
import { useApplianceSection } from './useApplianceSection';

/** What identifies the appliance whose dashboard is open, and what it can be told. */
export function useApplianceInfo() {
  // Without an open appliance this is an empty object, so the fields taken from it are undefined
  // and callers have to allow for that.
  const activeAppliance: Partial<Appliance> = useActiveAppliance().activeAppliance ?? {};
  const applianceCommands = useAppSelector(getActiveApplianceCommands);
  const applianceConfiguration = useApplianceSection();
  const { macAddress, modelName, applianceTypeName, brand, code } = activeAppliance;
  const { nickName, option, serialNumber, series, seriesVersion } = activeAppliance;
  return {
    macAddress,
    modelName,
    applianceTypeName,
    brand,
    code,
    nickName,
    option,
    serialNumber,
    series,
    seriesVersion,
    connectionStatus: activeAppliance.connectionStatus?.category,
    model: applianceCommands?.applianceModel,
    dictionaryId: applianceCommands?.dictionaryId || 0,
    applianceCommands,
    activeAppliance,
    applianceConfiguration,
  };
}
