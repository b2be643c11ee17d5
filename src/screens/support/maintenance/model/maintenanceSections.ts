import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { Appliance } from '@/appliances/model/Appliance';
import type { SectionsByType } from './MaintenanceSection';

/** What the maintenance page shows. Each family brings the table of its types. */
export const maintenanceSections = defineLazyPoint<SectionsByType, Appliance['applianceTypeName']>(
  'maintenanceSections',
);
