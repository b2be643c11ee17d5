import type { Subsystem } from '@/app/core/Subsystem';
import { errorSlice } from './state/errorSlice';
import { filtersSlice } from './state/filtersSlice';
import { loadersSlice } from './state/loadersSlice';

export const frame: Subsystem = { name: 'frame', slices: [loadersSlice, errorSlice, filtersSlice] };
