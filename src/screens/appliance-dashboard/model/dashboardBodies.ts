import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { MenuType } from '../menus/model/ApplianceMenu';

export interface DashboardBodyProps {
  /** For a group or an accessory, its id. */
  macAddress: string;
}

/** What stands below the header of a type's dashboard. A type without one has the general dashboard. */
export const dashboardBodies = defineLazyPoint<ComponentType<DashboardBodyProps>, MenuType>('dashboardBodies', {
  withLogic: true,
});

/** The same for an appliance without a connection. It comes before its type's body. */
export const contentsOnlyBodies = defineLazyPoint<ComponentType<DashboardBodyProps>, MenuType>('contentsOnlyBodies', {
  withLogic: true,
});
