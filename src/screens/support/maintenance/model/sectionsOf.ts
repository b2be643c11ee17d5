import type { Appliance } from '@/appliances/model/Appliance';
import { isLC } from '@/appliances/model/ApplianceType';
import type { MaintenanceSection } from './MaintenanceSection';

export const sectionsOf = (
  table: Readonly<Record<string, readonly MaintenanceSection[] | undefined>> | undefined,
  { applianceTypeName, unitName = 'WM' }: Pick<Appliance, 'applianceTypeName' | 'unitName'>,
) => table?.[isLC(applianceTypeName) ? `LC_${unitName}` : applianceTypeName] ?? [];
