import type { Logic } from '@/app/core/Subsystem';
import { otaSlice } from '../state/otaSlice';
import { campaignEpics } from './campaigns/campaignEpics';

export const logic: Logic = { slices: [otaSlice], epics: campaignEpics };
