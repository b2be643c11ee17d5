import type { Subsystem } from '@/app/core/Subsystem';
import { garmentsSlice } from '@/appliances/state/garmentsSlice';
import { garmentEpics } from './garmentEpics';

export const laundryFeatures: Subsystem = { name: 'laundryFeatures', slices: [garmentsSlice], epics: garmentEpics };
