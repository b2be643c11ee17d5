/*
 * Reads from the store what multilevel cooking needs to know about the active oven: the dishes
 * chosen for it and the name of its multilevel program, if it has one.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { familiesOf } from '../../../ovens/programs/model/programFamilies';
import { recipesSlice, type MultilevelRecipe } from '../../state/recipesSlice';

/**
 * One shared array, because a new one on each call would look like a change to useAppSelector and
 * cause needless renders.
 */
const NO_DISHES: readonly MultilevelRecipe[] = [];

/** The recipes chosen for the active oven, by shelf. */
export const getSession = (state: AppState) =>
  recipesSlice.selectors.getMultilevelCookingRecipesSession(state)[
    appliancesSlice.selectors.getActiveApplianceId(state) ?? ''
  ] ?? NO_DISHES;

/**
 * Searches by family, so no program name is fixed here; the first match wins.
 */
export const getMultilevelProgramName = createSelector([getStartProgram], (programs = {}) =>
  Object.keys(programs).find((name) => familiesOf(programs[name] ?? {}).includes('multilevel')),
);
