import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { MenuType } from '../menus/model/ApplianceMenu';

export interface DashboardBodyProps {
  /** The MAC address; for a group or an accessory, its id. */
  macAddress: string;
}

/** The content of a dashboard by type of appliance. Types without an entry have the general dashboard. */
export const dashboardBodies = defineLazyPoint<ComponentType<DashboardBodyProps>, MenuType>('dashboardBodies', {
  withLogic: true,
});

/** The same for appliances without connectivity. It takes precedence over `dashboardBodies`. */
export const contentsOnlyBodies = defineLazyPoint<ComponentType<DashboardBodyProps>, MenuType>('contentsOnlyBodies', {
  withLogic: true,
});
