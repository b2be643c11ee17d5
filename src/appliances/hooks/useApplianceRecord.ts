import type { Appliance } from '../model/Appliance';
import { useFromAppliance } from './useFromAppliance';

export type ApplianceRecord = Omit<Appliance, 'lastShadow'>;

const withoutValues = ({ lastShadow: _, ...record }: Appliance): ApplianceRecord => record;

/** What an appliance is, without what it reports: status messages leave it the same. */
export const useApplianceRecord = (macAddress?: string) =>
  useFromAppliance((appliance) => appliance && withoutValues(appliance), macAddress);
