import type { Logic } from '@/app/core/Subsystem';
import { refrigeratorSlice } from './state/refrigeratorSlice';

export const logic: Logic = { slices: [refrigeratorSlice] };
