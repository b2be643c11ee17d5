import type { Logic } from '@/app/core/Subsystem';
import { airConditionerSlice } from './state/airConditionerSlice';
import { scheduleSlice } from './state/scheduleSlice';

export const logic: Logic = { slices: [scheduleSlice, airConditionerSlice] };
