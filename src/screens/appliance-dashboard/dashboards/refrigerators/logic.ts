import type { Logic } from '@/app/core/Subsystem';
import { smartCheckUpEpics } from './smartCheckUpEpics';
import { refrigeratorSlice } from './state/refrigeratorSlice';

export const logic: Logic = { slices: [refrigeratorSlice], epics: smartCheckUpEpics };
