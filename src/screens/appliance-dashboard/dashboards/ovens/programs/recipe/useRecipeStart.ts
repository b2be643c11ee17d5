/*
 * Joins the building of a recipe's request to the common start of cooking. startRecipe reads the
 * store, builds the request and passes it to start; deliver then sends it under its cooking title.
 * Everything else that useCookingStart returns is handed on to the caller.
 */
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch } from '@/app/core/hooks';
import { getActiveApplianceCommands, getCurrentApplianceTypeOptions } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getCookingTitle, sendCommandFromUtils } from '../../../cooking/recipeCommands';
import { useCookingStart } from '../start/useCookingStart';
import { recipeStart, type PreparedRecipe } from './recipeStart';

const { actions, selectors } = appliancesSlice;

/** Starts a recipe on the active oven or microwave. */
export function useRecipeStart() {
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const { start, ...standing } = useCookingStart({
    deliver(request) {
      const { sendCommandPayload: payload, mpProgramKey = '' } = request;
      const title = getCookingTitle(request, payload.applianceType, mpProgramKey);
      sendCommandFromUtils((titled) => dispatch(actions.sendApplianceCommand(titled)), request, title, payload);
    },
  });

  function startRecipe(recipe: PreparedRecipe) {
    // The state is read at the press and not by selectors, so the request gets the present
    // commands and options without rendering the page again whenever they change.
    const state = store.getState();
    const appliance = selectors.getActiveAppliance(state);
    const [commands, options] = [getActiveApplianceCommands(state), getCurrentApplianceTypeOptions(state)];
    if (appliance) start(recipeStart(recipe, { appliance, commands, options }));
  }

  return { ...standing, startRecipe };
}
