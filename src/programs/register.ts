import type { Subsystem } from '@/app/core/Subsystem';
import { programsSlice } from './state/programsSlice';

export const programs: Subsystem = { name: 'programs', slices: [programsSlice] };
