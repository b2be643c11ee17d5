/*
 * Bundles the pets slice with the epics for pets and their tasks.
 */
import type { Logic } from '@/app/core/Subsystem';
import { petEpics } from './petEpics';
import { petTaskEpics } from './petTaskEpics';
import { petsSlice } from './state/petsSlice';

export const logic: Logic = { slices: [petsSlice], epics: [...petEpics, ...petTaskEpics] };
