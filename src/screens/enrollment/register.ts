import type { Subsystem } from '@/app/core/Subsystem';
import { otaSlice } from './state/otaSlice';

export const enrollment: Subsystem = { name: 'enrollment', slices: [otaSlice] };
