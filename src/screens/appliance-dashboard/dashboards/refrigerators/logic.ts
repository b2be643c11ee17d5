/*
 * Collects the refrigerators' slice and epics into one Logic object. Some modules export a single
 * epic and others an array of them.
 */
import type { Logic } from '@/app/core/Subsystem';
import { assistedRecipeEpics } from './assisted/assistedRecipeEpics';
import { webcamEpics } from './camera/webcamEpics';
import { drinkEpics } from './drinks/drinkEpics';
import { arrivalEpics } from './proactive/arrivalEpics';
import { checkProfileHabitPermissionEpic } from './proactive/checkProfileHabitPermissionEpic';
import { consentEpics } from './proactive/consentEpics';
import { modeEpics } from './proactive/modeEpics';
import { superMarketEpics } from './proactive/superMarketEpics';
import { profileEpics } from './profiles/profileEpics';
import { retrieveAllRefRecipesEpic } from './retrieveAllRefRecipesEpic';
import { smartCheckUpEpics } from './smartCheckUpEpics';
import { refrigeratorSlice } from './state/refrigeratorSlice';
import { retrieveVisualTarNixProSuggestionsEpic } from './tar-nix/retrieveVisualTarNixProSuggestionsEpic';
import { temperatureDirectionEpics } from './temperatureDirectionEpics';
import { turnToApplianceEpic } from './turnToApplianceEpic';

/**
 * The list of epics has to stay flat, so arrays are spread and single epics are added as they are.
 * An epic that is imported but not listed here isn't part of this object, and neither is one that
 * is missing from its own module's array.
 */
export const logic: Logic = {
  slices: [refrigeratorSlice],
  epics: [
    turnToApplianceEpic,
    retrieveAllRefRecipesEpic,
    ...assistedRecipeEpics,
    ...drinkEpics,
    ...webcamEpics,
    ...profileEpics,
    ...consentEpics,
    checkProfileHabitPermissionEpic,
    ...modeEpics,
    ...superMarketEpics,
    ...arrivalEpics,
    ...smartCheckUpEpics,
    ...temperatureDirectionEpics,
    retrieveVisualTarNixProSuggestionsEpic,
  ],
};
