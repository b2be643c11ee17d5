/*
 * Starts a recipe step on the active appliance: it sends the timer request, then brings the
 * profile, the food choice and the demo state in line with the new temperature. Everything after
 * the request hangs on `setting`, and without an active appliance nothing is dispatched.
 */
import type { AppThunk } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { RecipeRecord, RecipeStep } from '@/services/model/records/Recipe';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { forgetTarNixFood } from '../zones/forgetTarNixFood';
import { sendZoneParameters } from '../zones/sendZoneParameters';
import { getRefrigeratorStatus } from '../zones/state/refrigeratorStatus';
import { getRecipeTimerRequest } from './getRecipeTimerRequest';
import { canSet, settingOf } from './model/recipeSteps';

const { actions, selectors } = refrigeratorSlice;

/**
 * If the refrigerator doesn't support the step's temperature, only the timer is started. Setting the freezer's
 * temperature ends a profile, and setting the TarNix room its choice of food.
 */
export const startRecipeStep =
  (recipe: RecipeRecord, step: RecipeStep): AppThunk =>
  (dispatch, getState) => {
    const appliance = appliancesSlice.selectors.getActiveAppliance(getState());
    if (!appliance) return;
    const status = getRefrigeratorStatus(getState());
    const request = getRecipeTimerRequest(appliance, recipe, step);
    // Undefined both for a step without a temperature and for one that can't be set, which also
    // skips the follow-up actions below.
    const setting = canSet(status, step) ? settingOf(step) : undefined;
    // The request was built without looking at the status, so an unsupported temperature has to be
    // taken out here.
    dispatch(actions.setAssistedRecipeTimer(setting ? request : { ...request, parameters: {} }));
    if (setting?.zone === 'freezer' && selectors.getProfile(getState())?.active)
      dispatch(actions.setProfileTemperature(false));
    if (setting?.zone === 'vtRoom1') dispatch(forgetTarNixFood());
    // In demo mode the temperature is also sent as a zone parameter, here as a number and not as
    // the text in the request.
    if (setting && status.isDemoMode) dispatch(sendZoneParameters({ [setting.parameter]: setting.celsius }));
  };
