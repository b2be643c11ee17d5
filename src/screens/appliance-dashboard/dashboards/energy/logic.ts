import type { Logic } from '@/app/core/Subsystem';
import { energySlice } from './state/energySlice';

export const logic: Logic = { slices: [energySlice] };
