import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';

/** Stands above every dashboard's body, and draws nothing while no firmware update waits or runs. */
export const dashboardBannerOta = defineLazyPoint<ComponentType>('dashboardBannerOta', { withLogic: true });

/** What floats above the tab bar of a type, whichever tab is open, such as a running timer. */
export const tabBarCompanions = defineLazyPoint<ComponentType>('tabBarCompanions', { withLogic: true });
