/*
 * Bundles the campaigns slice and its epics into one `Logic` value.
 */
import type { Logic } from '@/app/core/Subsystem';
import { campaignEpics } from './campaignEpics';
import { campaignsSlice } from './state/campaignsSlice';

export const logic: Logic = { slices: [campaignsSlice], epics: campaignEpics };
