/*
 * Turns presses on cards and coils into navigation or an open start drawer. A program that can be
 * started passes the check for obstacles, then the pop-up for a second cooking, and only then
 * reaches the drawer. Everything else leads to a detail page, whose parameters come from
 * `cookingParams` and already hold the full command.
 */
import { use } from 'react';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { demoSlice } from '@/appliances/state/demoSlice';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import type { HobCard } from '../model/hobCards';
import { isRecipeProgram, type HobProgram } from '../model/HobProgram';
import type { CookingParams } from '../model/routes';
import { useSecondCookingPopUp } from '../start/useSecondCookingPopUp';
import { useHobObstacle } from '../start/useStartObstacle';
import { getCookingCards } from '../state/cardLists';
import { useHob } from '../state/useHob';
import { cookingParams, payloadOfCoil } from './cookingTarget';

const { retrieveRecipeDetail, retrieveRecipeDetailDashboard } = hobsSlice.actions;

/** The press handlers for the dashboard's cards and coils. They only open pages and drawers, and send no commands. */
export function useCardActions(fromDashboard: boolean, openDrawer: (program: HobProgram) => void) {
  const dispatch = useAppDispatch();
  const hob = useHob();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const { getSecondCookingPopUp } = useSecondCookingPopUp();
  const obstacle = useHobObstacle();
  const tellReason = use(TellReasonContext);

  // A card with a catalogue recipe goes to the recipe page, the others to the cooking page. The
  // demo skips the request for the recipe's details but still opens the page.
  function openDetail({ recipe }: HobCard, params: CookingParams) {
    if (!recipe) return NavigationService.navigate(Screen.CookingDetail, { ...params, fromDashboard });
    if (!isDemoMode) dispatch(retrieveRecipeDetail({ id: recipe.id_ref }));
    NavigationService.navigate(Screen.RecipeDetail, { ...params, id: recipe.id_ref, fromDashboard });
  }

  // An own recipe without its data can't fill its page, so it's opened by its command like the
  // other cards.
  function openCard(card: HobCard) {
    if (card.ownRecipe?.data) NavigationService.navigate(Screen.RecipeCustomDetail, card.ownRecipe);
    else openDetail(card, { ...cookingParams(hob, card), coilIndex: card.coil });
  }

  /** Programs that are already cooking can't be started again. */
  const isOffered = ({ command, coil }: HobCard) => coil === undefined && !isRecipeProgram(command);

  return {
    pressAction(card: HobCard) {
      if (!isOffered(card)) return openCard(card);
      const isKnown = !!hob.programs?.[card.command.programName ?? ''];
      // An obstacle of the hob itself is told before a missing program. While the hob's programs
      // aren't there, none counts as known and the drawer stays closed.
      const refusal = obstacle ?? (isKnown ? undefined : translate('IH.OBSTACLES.NO_PROGRAM'));
      if (refusal) tellReason(refusal);
      else getSecondCookingPopUp(() => openDrawer(card.command));
    },
    // The first case that fits wins. Outside the demo a catalogue recipe only sends its request
    // from here, without navigating; in the demo a program that can be started goes straight to
    // the drawer.
    pressBody(card: HobCard) {
      if (card.recipe && !isDemoMode) dispatch(retrieveRecipeDetailDashboard({ id: card.recipe.id_ref }));
      else if (isDemoMode && isOffered(card)) openDrawer(card.command);
      else openCard(card);
    },
    // Reads the cards at the moment of the press, so the hook needs no subscription to them and
    // can't act on an outdated list.
    pressCoil: (coilIndex: number, selectedCoil: number) =>
      dispatch((_, getState) => {
        // Only `selectedCoil` is compared with the card's coil; `coilIndex` is just handed on to
        // the next page.
        const card = getCookingCards(getState()).find(({ coil }) => coil === selectedCoil);
        if (card) openDetail(card, { ...cookingParams(hob, card, payloadOfCoil(hob, card)), coilIndex, selectedCoil });
        else NavigationService.navigate(Screen.HobPrograms, { coilIndex, selectedCoil });
      }),
  };
}
