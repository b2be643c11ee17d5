import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';

/** The statistics of the open cellar, as the first page of its wine list. The page scrolls by itself. */
export const statisticsTab = defineLazyPoint<ComponentType>('wineStatisticsTab', { withLogic: true });
