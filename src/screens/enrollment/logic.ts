import type { Logic } from '@/app/core/Subsystem';
import { otaSlice } from './state/otaSlice';

export const logic: Logic = { slices: [otaSlice] };
