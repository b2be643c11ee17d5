import type { Logic } from '@/app/core/Subsystem';
import { blogEpics } from './blogEpics';
import { blogSlice } from './state/blogSlice';
import { gamificationSlice } from './state/gamificationSlice';
import { newFeaturesBannersSlice } from './state/newFeaturesBannersSlice';

export const logic: Logic = { slices: [blogSlice, gamificationSlice, newFeaturesBannersSlice], epics: blogEpics };
