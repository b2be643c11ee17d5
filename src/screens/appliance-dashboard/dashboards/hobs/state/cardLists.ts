import { createSelector } from '@reduxjs/toolkit';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { cardOf, lastCards } from '../model/hobCards';
import { getCookings, getStartedPrograms } from './hobFacts';

const { getLastRecipes, getRecipeStored, getUcreateRecipes } = hobsSlice.selectors;

export const getCookingCards = createSelector([getCookings, getRecipeStored, getUcreateRecipes], (cookings, ...known) =>
  cookings.map(({ command, coil, status }) => ({ ...cardOf(command, ...known), coil, status })),
);

export const getLastCards = createSelector(
  [getStartedPrograms, getLastRecipes, getRecipeStored, getUcreateRecipes],
  lastCards,
);
