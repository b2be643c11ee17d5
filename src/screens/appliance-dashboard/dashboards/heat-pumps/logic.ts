import type { Logic } from '@/app/core/Subsystem';
import { airToWaterSlice } from './state/airToWaterSlice';

export const logic: Logic = { slices: [airToWaterSlice] };
