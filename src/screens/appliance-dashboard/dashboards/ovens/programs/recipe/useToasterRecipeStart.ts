/*
 * Asks for a confirmation before a recipe goes to a toaster oven. startRecipe builds the command
 * from the store and hands it to useCookingStart together with the question. The answer 'send'
 * lets the request through to deliver, which dispatches it and then shows the dashboard.
 */
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { requestOf, type SendCommandRequest } from '@/appliances/model/CommandPayload';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { getCurrentApplianceTypeOptions, getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { showDashboardWith } from '@/app/frame/navigation/showDashboard';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { ask } from '@/programs/start/ask';
import { assetAddress } from '@/programs/start/assetAddress';
import { getCommandToaster } from '../../toasterPayloads';
import { useCookingStart } from '../start/useCookingStart';

const { actions, selectors } = appliancesSlice;
const { START_PROGRAM } = NotificationIds.COOK_ID;

/**
 * A question returns the request to go on with the start, or CANCEL to end it. Whatever isn't
 * 'send' cancels, so closing the popup sends nothing.
 */
const tellHowToStart: StartQuestion<SendCommandRequest> = async (request, asking) => {
  const state = asking.getState();
  const answer = await ask(asking, {
    id: START_PROGRAM,
    title: translate('TO.START_POPUP_TITLE'),
    description: translate('TO.START_POPUP_DESC'),
    mediaUrl: assetAddress(state, 'TO.START_PROGRAM'),
    buttons: { send: 'TO.START_POPUP_SEND' },
  });
  return answer === 'send' ? request : CANCEL;
};

/** Starts a recipe on the active toaster oven after a confirmation. Does nothing if there is no program for it. */
export function useToasterRecipeStart() {
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const { isAlreadyPushed } = useNotification();
  const { start, isStarting } = useCookingStart({
    questions: [tellHowToStart],
    // The parameter tells the dashboard that it's being shown after a command to a toaster.
    deliver(request) {
      dispatch(actions.sendApplianceCommand(request));
      showDashboardWith({ params: { commandToToasterSent: true } });
    },
  });

  function startRecipe(idRef: string | undefined) {
    // Reading the store at the press gives the toaster, its program and its options as they are
    // now, not as they were at the last render.
    const state = store.getState();
    const toaster = selectors.getActiveAppliance(state);
    const command =
      toaster && getCommandToaster(getStartProgram(state), idRef, toaster, getCurrentApplianceTypeOptions(state));
    // The question's id doubles as a lock: while a notification with it is pushed, another press
    // doesn't ask a second time.
    if (command && !isAlreadyPushed(START_PROGRAM))
      start({ ...requestOf(command), originScreen: AnalyticsScreen.RECIPE_DETAILS });
  }

  return { startRecipe, isStarting };
}
