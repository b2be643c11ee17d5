/*
 * Looks up the sections of an appliance's maintenance page in the given table; a missing table or
 * type gives an empty list.
 */
import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { isLC } from '@/appliances/model/ApplianceType';
import type { MaintenanceSection } from './MaintenanceSection';

export const sectionsOf = (
  table: Readonly<Record<string, readonly MaintenanceSection[] | undefined>> | undefined,
  appliance: Pick<Appliance, 'applianceTypeName' | 'unitName' | 'connectivity'>,
) => {
  const { applianceTypeName, unitName = 'WM' } = appliance;
  // A laundry centre is looked up by unit, so without a `unitName` its key is `LC_WM`.
  const sections = table?.[isLC(applianceTypeName) ? `LC_${unitName}` : applianceTypeName] ?? [];
  return isContentsOnly(appliance) ? sections.filter(({ kind }) => kind !== 'checkUp') : sections;
};
