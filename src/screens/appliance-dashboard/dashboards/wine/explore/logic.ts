/*
 * Joins the wine shop's state and its request handling into one loadable unit.
 */
import type { Logic } from '@/app/core/Subsystem';
import { wineShopSlice } from './state/wineShopSlice';
import { wineShopEpics } from './wineShopEpics';

export const logic: Logic = { slices: [wineShopSlice], epics: wineShopEpics };
