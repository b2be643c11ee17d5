import type { Logic } from '@/app/core/Subsystem';
import { hobsSlice } from './state/hobsSlice';

export const logic: Logic = { slices: [hobsSlice] };
