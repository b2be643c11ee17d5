import { useAppSelector } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';
import { searchApplianceSection } from '../model/searchApplianceSection';
import type { SECTION_ENUM } from '../model/SECTION_ENUM';
import { useApplianceRecord } from './useApplianceRecord';

/** Looks up which features the configuration gives to the appliance whose dashboard is open. */
export function useApplianceSection() {
  const activeAppliance = useApplianceRecord();
  const sections = useAppSelector(configSlice.selectors.getApplianceConfigurations);
  return { search: (section: SECTION_ENUM) => searchApplianceSection({ activeAppliance, sections, section }) };
}
