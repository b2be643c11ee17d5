/*
 * Bundles the blog slice with the article, energy and shop epics for the app.
 */
import type { Logic } from '@/app/core/Subsystem';
import { articleEpics } from './articleEpics';
import { energyEpics } from './energyEpics';
import { shopEpics } from './shopEpics';
import { blogSlice } from './state/blogSlice';

export const logic: Logic = { slices: [blogSlice], epics: [...articleEpics, ...energyEpics, ...shopEpics] };
