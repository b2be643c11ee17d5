import { useStore } from 'react-redux';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import type { AppState } from '@/app/core/AppState';
import { translate } from '@/app/core/translate';
import { useStart } from '@/appliances/hooks/useStart';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { withValues, type ProgramStart } from '@/programs/start/model/ProgramStart';
import { showBadWeatherModal, showStartReminder } from '@/programs/start/questions/confirmation';
import { showMissingSaltModal } from '@/programs/start/questions/showMissingSaltModal';
import { useStartObstacle } from '@/programs/start/useStartObstacle';
import { showDashboard } from '@/programs/start/useStartProgram';
import { useTDPurchaseProposal } from '@/screens/appliance-dashboard/dashboards/laundry/hooks/useTDPurchaseProposal';
import { buildScheduleStartCommand, type ScheduleChoice } from './buildScheduleStartCommand';
import type { ProgramToDelay } from './model/ProgramToDelay';
import type { ScheduleParams } from './model/routes';
import { runNearest, type Run } from './model/timing';

const { actions, selectors } = appliancesSlice;

interface Wish extends Omit<ScheduleChoice, 'delayTime'> {
  /** The run that the app has shown. */
  run: Run;
}

type DelayedStart = ProgramStart & { wish: Wish };

const questions = [showMissingSaltModal, showBadWeatherModal, showStartReminder].map(
  (question): StartQuestion<DelayedStart> =>
    async (start, asking) => {
      const answer = await question(start, asking);
      return answer === CANCEL ? CANCEL : { ...start, ...answer };
    },
);

/** The button that sends a delayed start and opens the dashboard, which shows whether it has succeeded. */
export function useScheduleButton(toDelay: ProgramToDelay, params: ScheduleParams) {
  const store = useStore<AppState>();
  const { machine, selected, timing } = toDelay;
  const { macAddress, applianceTypeName } = machine.appliance;
  const disabledReason = useStartObstacle(macAddress);
  const { checkTDPurchaseProposal } = useTDPurchaseProposal();

  const { start, isStarting } = useStart<DelayedStart>({
    macAddress,
    questions,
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
  return (wish: Wish): ButtonRecord => ({
    label: translate('GLOBALS.GENERAL.SCHEDULE'),
    isDisabled: !!disabledReason,
    disabledReason,
    isLoading: isStarting,
    onPress: () => start({ ...withValues(program, { delayTime: String(wish.run.delayTime) }), wish }),
    testID: 'confirm-schedule',
  });
}
