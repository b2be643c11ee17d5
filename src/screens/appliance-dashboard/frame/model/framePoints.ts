import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';

/** The banner above every dashboard's body. Renders nothing if there is no available or running firmware update. */
export const dashboardBannerOta = defineLazyPoint<ComponentType>('dashboardBannerOta', { withLogic: true });

/** Floating content above a type's tab bar, visible on all tabs, such as a running timer. */
export const tabBarCompanions = defineLazyPoint<ComponentType>('tabBarCompanions', { withLogic: true });
