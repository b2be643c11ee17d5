/*
 * Gathers the state and the side effects of cooking in one `Logic` object. The slices hold the
 * state, such as the last recipes that the recipes tab reads from `hobsSlice`, and the epics react
 * to dispatched actions.
 */
import type { Logic } from '@/app/core/Subsystem';
import { applianceEpics } from './epics/applianceEpics';
import { detailEpics } from './epics/detailEpics';
import { durationEpics } from './epics/durationEpics';
import { retrieveGuidedCookingEpic } from './epics/guidedCookingEpic';
import { hobEpics } from './epics/hobEpics';
import { infusionEpics } from './epics/infusionEpics';
import { ingredientEpics } from './epics/ingredientEpics';
import { ownRecipeEpics } from './epics/ownRecipeEpics';
import { permanentFilterEpics } from './epics/permanentFilterEpics';
import { searchEpics } from './epics/searchEpics';
import { startedRecipeEpics } from './epics/startedRecipeEpics';
import { ownTimeEpic } from './guided/ownTimeEpic';
import { cookingRequestsSlice } from './state/cookingRequestsSlice';
import { hobsSlice } from './state/hobsSlice';
import { recipesSlice } from './state/recipesSlice';
import { snapAndCookSlice } from './state/snapAndCookSlice';

/**
 * Most epics come as arrays and are spread into one flat list; `retrieveGuidedCookingEpic` and
 * `ownTimeEpic` are single epics and stand as they are. A group added without the spread would be
 * an array where an epic belongs.
 */
export const logic: Logic = {
  slices: [hobsSlice, recipesSlice, snapAndCookSlice, cookingRequestsSlice],
  epics: [
    ...applianceEpics,
    ...searchEpics,
    ...permanentFilterEpics,
    ...detailEpics,
    ...startedRecipeEpics,
    ...ownRecipeEpics,
    ...ingredientEpics,
    ...hobEpics,
    retrieveGuidedCookingEpic,
    ownTimeEpic,
    ...durationEpics,
    ...infusionEpics,
  ],
};
