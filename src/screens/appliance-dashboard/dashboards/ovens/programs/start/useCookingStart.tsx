import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useStart } from '@/appliances/hooks/useStart';
import { commandStamp } from '@/appliances/mapSendCommandPayload';
import { isOV } from '@/appliances/model/ApplianceType';
import type { SendCommandRequest } from '@/appliances/model/CommandPayload';
import type { StartQuestion } from '@/appliances/start/askInTurn';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useNotification } from '@/notifications/useNotification';
import { isOvenDunel, isOvenFvZero } from '../../model/ovenLines';
import { getCookingObstacle } from '../state/cookingObstacles';
import { HowToStart } from './HowToStart';
import { microwaveStartMessage } from './microwaveStartMessage';

interface Options {
  /** In place of the one that a microwave asks. */
  questions?: readonly StartQuestion<SendCommandRequest>[];
  /** What stands in the way, where it isn't a start on an appliance at rest. */
  getObstacle?: (state: AppState) => string | undefined;
  /** The popup on how to start takes the place of the page. */
  navigateWithPop?: boolean;
  /** In place of the plain sending and the way to the dashboard. */
  deliver?: (request: SendCommandRequest) => void;
}

const { actions, selectors } = appliancesSlice;

/** The one way to start an oven or a microwave: say what blocks it, else send it and open the dashboard. */
export function useCookingStart(options: Options = {}) {
  const { questions = [microwaveStartMessage], getObstacle = getCookingObstacle, navigateWithPop, deliver } = options;
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();

  function isBlocked() {
    const text = getObstacle(store.getState());
    if (text) toastMessageV2('', { text });
    return !!text;
  }

  // Needs nothing of the page, which may be gone by now; and the oven may have changed behind a popup.
  function send(request: SendCommandRequest) {
    const { applianceMacAddress: macAddress, sendCommandPayload } = request;
    if (selectors.getActiveApplianceId(store.getState()) !== macAddress || isBlocked()) return;
    if (deliver) return deliver(request);
    const stamped = { ...sendCommandPayload, ...commandStamp(macAddress) };
    dispatch(actions.sendApplianceCommand({ ...request, sendCommandPayload: stamped }));
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.ApplianceDashboard });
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

  const { start, isStarting } = useStart({ questions, send: explainOrSend });
  return {
    start(request: SendCommandRequest) {
      if (!isBlocked()) start(request);
    },
    /** For a button's `disabledReason`. */
    obstacle: useAppSelector(getObstacle),
    isStarting,
  };
}
