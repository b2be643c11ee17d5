import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';

/** The active cellar's statistics, which are the first page of its wine list. It has its own scrolling. */
export const statisticsTab = defineLazyPoint<ComponentType>('wineStatisticsTab', { withLogic: true });
