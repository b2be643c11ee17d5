import type { Logic } from '@/app/core/Subsystem';
import { hpwhEpics } from './hpwhEpics';
import { hpwhSlice } from './state/hpwhSlice';

export const logic: Logic = { slices: [hpwhSlice], epics: hpwhEpics };
