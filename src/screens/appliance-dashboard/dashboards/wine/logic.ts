import type { Logic } from '@/app/core/Subsystem';
import { wineCellarSlice } from './state/wineCellarSlice';

export const logic: Logic = { slices: [wineCellarSlice] };
