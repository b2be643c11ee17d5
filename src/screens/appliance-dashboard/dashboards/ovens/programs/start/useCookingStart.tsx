import { useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useStart } from '@/appliances/hooks/useStart';
import { commandStamp } from '@/appliances/mapSendCommandPayload';
import { isOV } from '@/appliances/model/ApplianceType';
import type { SendCommandRequest } from '@/appliances/model/CommandPayload';
import type { Run } from '@/appliances/model/presentRun';
import { CANCEL, type StartQuestion, type Wanted } from '@/appliances/start/askInTurn';
import { withDelayLeft } from '@/appliances/start/model/withDelayLeft';
import { whenNewsHaveCome } from '@/appliances/start/whenNewsHaveCome';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useNotification } from '@/notifications/useNotification';
import { microwaveStartMessage } from '../../dashboard/startMessages';
import { isOvenDunel, isOvenFvZero } from '../../model/ovenLines';
import { withSentMinutes } from '../../model/ovenMinutes';
import { getCookingObstacle } from '../state/cookingObstacles';
import { HowToStart } from './HowToStart';

interface Options {
  /** Replaces the question that is asked by default for a microwave. */
  questions?: readonly StartQuestion<SendCommandRequest>[];
  /** Replaces the check for problems. Needed for changing the program that runs when the page opens. */
  getObstacle?: (state: AppState, meant: Run) => string | undefined;
  /** The popup with start instructions replaces this page in the history. */
  navigateWithPop?: boolean;
  /** Replaces the default, which sends the command and opens the dashboard. */
  deliver?: (request: SendCommandRequest) => void;
}

const { actions, selectors } = appliancesSlice;

/**
 * Starts an oven, a microwave or a toaster oven: shows what prevents the start, or sends the command and opens the
 * dashboard. All starts have to use this hook.
 */
export function useCookingStart(options: Options = {}) {
  const { questions = [microwaveStartMessage], getObstacle = getCookingObstacle, navigateWithPop, deliver } = options;
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const [meant] = useState(() => {
    const state = store.getState();
    return selectors.getPresentRun(state, selectors.getActiveApplianceId(state) ?? '');
  });

  function isBlocked() {
    const text = getObstacle(store.getState(), meant);
    if (text) toastMessageV2('', { text });
    return !!text;
  }

  // Reads the store instead of props: the page may be unmounted, and the oven's state may have changed meanwhile.
  function send(request: SendCommandRequest) {
    const { applianceMacAddress: macAddress } = request;
    if (selectors.getActiveApplianceId(store.getState()) !== macAddress || isBlocked()) return;
    const commands = getActiveApplianceCommands(store.getState());
    const { programName = '' } = request.sendCommandPayload;
    const definitions = commands?.startProgram?.[programName]?.parameters;
    // A question, or the page with instructions, may have been open for long.
    const due = withDelayLeft(request.sendCommandPayload, { definitions, countsToEnd: false, now: Date.now() });
    if (!due) return toastMessageV2('', { text: translate('SCHEDULES.TOO_SOON') });
    const payload = withSentMinutes(due, commands);
    const stamped = { ...request, sendCommandPayload: { ...payload, ...commandStamp(macAddress) } };
    if (deliver) return deliver(stamped);
    dispatch(actions.sendApplianceCommand(stamped));
    showDashboard();
  }

  function explainOrSend(request: SendCommandRequest) {
    const oven = selectors.getActiveAppliance(store.getState());
    const startsOven = isOV(oven?.applianceTypeName) && request.commandName === 'startProgram';
    if (!startsOven || !(isOvenDunel(oven) || isOvenFvZero(oven))) return send(request);
    NavigationService[navigateWithPop ? 'replace' : 'navigate'](Screen.FullScreenPopUp, {
      renderData: {
        isLeftIconBgRed: true,
        headerTitle: translate('GLOLABLS.GENERAL.START_PROGRAM'),
        content: <HowToStart isDunel={isOvenDunel(oven)} />,
        buttonText: translate('OV.COMMON.START'),
        onPress: () => send(request),
        navigateWithPop,
      },
    });
  }

  // Two questions, as nothing is told if the page is left in between.
  const withNews: readonly StartQuestion<SendCommandRequest>[] = [
    (request) => whenNewsHaveCome().then(() => request),
    (request) => (isBlocked() ? CANCEL : request),
  ];

  const { start, isStarting } = useStart({ questions: [...withNews, ...questions], send: explainOrSend });
  return {
    start(request: Wanted<SendCommandRequest> | undefined) {
      if (request && !isBlocked()) start(request);
    },
    /** For a button's `disabledReason`. */
    obstacle: useAppSelector((state) => getObstacle(state, meant)),
    isStarting,
  };
}
