import { useAppSelector } from '@/app/core/hooks';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { durationText, phaseListOf } from '../model/cookingDetail';
import type { HobProgram } from '../model/HobProgram';
import { isUsed } from '../model/phases';
import type { CookingParams } from '../model/routes';
import { zoneStatus } from '../model/zoneStatus';
import { getCookings, getLastCommandSent, getShadow } from '../state/hobFacts';

const { coilConfigSelector, getNumberPeople, getRecipeDetail, getUcreateRecipes } = hobsSlice.selectors;

/** The data for the page of a program or recipe, from its route and from the zone on which it's running. */
export function useCookingDetail(params: CookingParams, program: HobProgram) {
  const { isUcreate, recipeId, fromDashboard, coilIndex, selectedCoil, durationGuidedCooking } = params;
  const coil = selectedCoil ?? coilIndex;
  const shadow = useAppSelector(getShadow);
  const cooking = useAppSelector((state) => getCookings(state).find((running) => running.coil === coil));
  const ownRecipe = useAppSelector((state) =>
    isUcreate ? getUcreateRecipes(state).find(({ id }) => id === recipeId) : undefined,
  );
  const lastDetail = useAppSelector(getRecipeDetail);
  const configuration = useAppSelector(coilConfigSelector);
  const nPeople = useAppSelector((state) => getNumberPeople(state, recipeId));
  const lastSent = useAppSelector(getLastCommandSent);

  // The stored recipe may be another one.
  const recipeDetail = lastDetail?.idRef === recipeId ? lastDetail : undefined;
  const values = (recipeId && configuration[recipeId]) || (cooking?.command ?? program).parameters;
  const phases = phaseListOf(values, ownRecipe).filter(isUsed);
  const zone = coil ? zoneStatus(shadow?.parameters, coil) : undefined;
  const command = fromDashboard ? lastSent : program;
  // A step that ends by the core has no time in the recipe, only in the command.
  const ownPhases = ownRecipe && !phases.some(({ isCore }) => isCore) ? phases : undefined;
  const sources = { ownPhases, recipeDetail, nPeople, durationGuidedCooking, command, zone };
  // After the end, only the program's default phases would be left, so none are shown.
  return { zone, cooking, phases: zone && !cooking ? [] : phases, duration: durationText(sources) };
}
