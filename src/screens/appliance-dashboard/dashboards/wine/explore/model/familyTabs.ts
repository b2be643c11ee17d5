import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { MenuType } from '../../../../menus/model/ApplianceMenu';

/** The content of a dashboard's tabs "Explore" and "Shop", by the type of its menu. Each entry renders a whole page. */
export const exploreTabs = defineLazyPoint<ComponentType, MenuType>('exploreTabs', { withLogic: true });
export const shopTabs = defineLazyPoint<ComponentType, MenuType>('shopTabs', { withLogic: true });
