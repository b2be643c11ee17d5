import type { Logic } from '@/app/core/Subsystem';
import { garmentEpics } from './garmentEpics';
import { garmentsSlice } from './state/garmentsSlice';

export const logic: Logic = { slices: [garmentsSlice], epics: garmentEpics };
