/*
 * Bundles the slice and the epic of the contents recipes as one `Logic`.
 */
import type { Logic } from '@/app/core/Subsystem';
import { recipesEpic } from './recipes/recipesEpic';
import { contentsRecipesSlice } from './recipes/state/contentsRecipesSlice';

export const logic: Logic = { slices: [contentsRecipesSlice], epics: [recipesEpic] };
