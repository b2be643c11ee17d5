/*
 * Bundles the promotions' state and link epic for register.ts to load.
 */
import type { Logic } from '@/app/core/Subsystem';
import { promoLinkEpic } from './promoLinkEpic';
import { promoSlice } from './state/promoSlice';

export const logic: Logic = { slices: [promoSlice], epics: [promoLinkEpic] };
