import type { Appliance } from '../model/Appliance';
import { useFromAppliance } from './useFromAppliance';

export type ApplianceRecord = Omit<Appliance, 'lastShadow'>;

const withoutValues = ({ lastShadow: _, ...record }: Appliance): ApplianceRecord => record;

/** An appliance's record without its status, so that status messages cause no render. */
export const useApplianceRecord = (macAddress?: string) =>
  useFromAppliance((appliance) => appliance && withoutValues(appliance), macAddress);
