import type { Logic } from '@/app/core/Subsystem';
import { hoodSlice } from './state/hoodSlice';

export const logic: Logic = { slices: [hoodSlice] };
