/*
 * Derives the card lists for running cookings and for earlier programs, both completed with the
 * stored and user-created recipes. They're memoized, so the arrays keep their identity until an
 * input changes.
 */
import { createSelector } from '@reduxjs/toolkit';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { asTakenToday, cardOf, lastCards } from '../model/hobCards';
import { getCookings, getHob, getStartedPrograms } from './hobFacts';

const { getLastRecipes, getRecipeStored, getUcreateRecipes } = hobsSlice.selectors;

export const getCookingCards = createSelector([getCookings, getRecipeStored, getUcreateRecipes], (cookings, ...known) =>
  cookings.map(({ command, coil, status }) => ({ ...cardOf(command, ...known), coil, status })),
);

/**
 * `known` collects the inputs after the first two, so their order must match lastCards'
 * parameters.
 */
export const getLastCards = createSelector(
  [getHob, getStartedPrograms, getLastRecipes, getRecipeStored, getUcreateRecipes],
  (hob, started, ...known) =>
    lastCards(
      started.map((command) => asTakenToday(hob, command)),
      ...known,
    ),
);
