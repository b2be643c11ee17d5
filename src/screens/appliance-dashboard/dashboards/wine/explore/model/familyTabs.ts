import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { MenuType } from '../../../../menus/model/ApplianceMenu';

/** What the tabs "Explore" and "Shop" of a dashboard show, by the type of its menu. Each draws its own page. */
export const exploreTabs = defineLazyPoint<ComponentType, MenuType>('exploreTabs', { withLogic: true });
export const shopTabs = defineLazyPoint<ComponentType, MenuType>('shopTabs', { withLogic: true });
