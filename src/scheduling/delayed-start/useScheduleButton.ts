/*
 * Connects a wish for a delayed start with the shared way of starting programs. The hook returns a
 * function that makes the button for a wish. A press hands the wish to useStart, which gets the
 * questions and a `send` that receives the wish with the answer about the weather. Sending builds
 * the request, dispatches it and opens the dashboard without waiting for a result.
 */
import { useStore } from 'react-redux';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import type { AppState } from '@/app/core/AppState';
import { translate } from '@/app/core/translate';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useStart } from '@/appliances/hooks/useStart';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { withValues } from '@/programs/start/model/ProgramStart';
import { useStartObstacle } from '@/programs/start/useStartObstacle';
import { useTDPurchaseProposal } from '@/screens/appliance-dashboard/dashboards/laundry/hooks/useTDPurchaseProposal';
import { buildScheduleStartCommand } from './buildScheduleStartCommand';
import type { ProgramToDelay } from './model/ProgramToDelay';
import type { ScheduleParams } from './model/routes';
import { runNearest } from './model/timing';
import { scheduleQuestions, type DelayedStart, type Wish } from './scheduleQuestions';

const { actions, selectors } = appliancesSlice;

/**
 * The button that sends a delayed start and opens the dashboard, which shows whether it has succeeded. A `problem`
 * with what is entered disables it.
 */
export function useScheduleButton(toDelay: ProgramToDelay, params: ScheduleParams, problem?: string) {
  // The store itself, so that the options are read when the command is sent.
  const store = useStore<AppState>();
  const { machine, selected, timing } = toDelay;
  const { macAddress, applianceTypeName } = machine.appliance;
  const obstacle = useStartObstacle(macAddress);
  // An obstacle on the appliance's side comes before a problem with the entry, and just one of
  // them is shown.
  const disabledReason = obstacle || problem;
  const { checkTDPurchaseProposal } = useTDPurchaseProposal();

  const { start, isStarting } = useStart<DelayedStart>({
    macAddress,
    questions: scheduleQuestions,
    // The fixed point is the start, not the delay. A start at 18:00 is six hours away at noon, but
    // less once a question has been open for ten minutes.
    send({ wish: { run, ...choice }, badWeather }) {
      // Computed again, as time may have passed while a question was open.
      const { delayTime } = runNearest(timing, 'start', run.start);
      const options = selectors.getAllApplianceTypeOptions(store.getState())[applianceTypeName];
      const request = buildScheduleStartCommand(toDelay, { ...choice, delayTime, badWeather }, params, options);
      store.dispatch(actions.sendApplianceCommand(request));
      checkTDPurchaseProposal(!!request.badWeather);
      showDashboard();
    },
  });

  const program = { selected, minutes: timing.duration, hasPostponed: params.badWeatherProp };
  // The wish is an argument here, so the hooks above can run before a page knows it.
  return (wish: Wish): ButtonRecord => ({
    label: translate('GLOBALS.GENERAL.SCHEDULE'),
    isDisabled: !!disabledReason,
    disabledReason,
    isLoading: isStarting,
    // This delay belongs to the values given to `start`. The request gets the one computed in
    // `send`.
    onPress: () => start({ ...withValues(program, { delayTime: String(wish.run.delayTime) }), wish }),
    testID: 'confirm-schedule',
  });
}
