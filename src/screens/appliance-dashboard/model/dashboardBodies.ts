import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { Appliance } from '@/appliances/model/Appliance';

export interface DashboardBodyProps {
  macAddress: string;
}

/** What stands below the header of a type's dashboard. A type without one has the general dashboard. */
export const dashboardBodies = defineLazyPoint<ComponentType<DashboardBodyProps>, Appliance['applianceTypeName']>(
  'dashboardBodies',
  { withLogic: true },
);
