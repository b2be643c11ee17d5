/*
 * Takes a program picked on a screen through the questions to the sent start command. The returned
 * `start` builds the command and hands it to `useStart`, which is given the questions of the host;
 * `send` then gets what was agreed, dispatches the command and leaves by `onSent`. Each start also
 * carries `postpone`, which by default opens a scheduling screen with the selected command. The
 * store is read directly at each step, so that answers given meanwhile count.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useStart } from '@/appliances/hooks/useStart';
import { toProgramCommand } from '@/programs/engine/model/commands/toProgramCommand';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { useTDPurchaseProposal } from '@/screens/appliance-dashboard/dashboards/laundry/hooks/useTDPurchaseProposal';
import { sendLaundryCommand } from '@/screens/appliance-dashboard/dashboards/laundry/laundryThunks';
import { washingSlice } from '@/screens/appliance-dashboard/dashboards/laundry/state/washingSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import type { ProgramStart } from './model/ProgramStart';
import { startQuestions, type StartHost } from './startQuestions';
import { subjectOf } from './subjectOf';

interface Options extends Pick<ProgramStart, 'postpone'> {
  originScreen?: string;
  /** Called after the command is sent, instead of opening the dashboard. */
  onSent?: () => void;
}

/** Every start of a laundry or dishwasher program goes through here: it asks the questions, then sends the command. */
export function useStartProgram(host: StartHost, options: Options = {}) {
  const { originScreen = AnalyticsScreen.PROGRAM_DETAIL, onSent = showDashboard } = options;
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const { checkTDPurchaseProposal } = useTDPurchaseProposal();

  // Requested early, as a start doesn't wait for the forecast. Without one there is no rain warning.
  useEffect(() => {
    if (macAddress) dispatch(utilsSlice.actions.retrieveWeatherForecast(macAddress));
  }, [dispatch, macAddress]);

  const { start, isStarting } = useStart<ProgramStart>({
    questions: startQuestions[host],
    send(agreed) {
      const { selected, badWeather = false } = agreed;
      // The duration passed to `start` wins: if the app showed 95 minutes, 95 are sent; without
      // one they are worked out from the program and its values. `subjectOf` throws if the
      // appliance has left the store, so this has to stay ahead of the dispatches.
      const { minutes } = subjectOf(agreed, { macAddress, getState: () => store.getState() });
      dispatch(washingSlice.actions.setDemoParameters({ macAddress, parameters: selected.command.parameters }));
      dispatch(sendLaundryCommand('startProgram', selected, { originScreen, badWeather, minutes }));
      checkTDPurchaseProposal(badWeather);
      // Nothing here awaits the command, so the screen changes without knowing its result.
      onSent();
    },
  });

  const postponeCycle: ProgramStart['postpone'] = (badWeatherProp, selectedCommand, cycleDurationFromDetails) => {
    const activeCommandId = selectedCommand.command.programName;
    const scheduleParams = { activeCommandId, selectedCommand, originScreen, badWeatherProp, cycleDurationFromDetails };
    // The two screens take the same values in different shapes: the first nested under
    // `scheduleParams`, the second directly as its route parameters.
    if (washingSlice.selectors.getEcoDelayStartOf(store.getState(), macAddress)?.isActive)
      NavigationService.navigate(Screen.ProgramSchedule, { scheduleParams });
    else NavigationService.navigate('ScheduleCycle', scheduleParams);
  };

  return {
    isStarting,
    /** A function is called as soon as the programs are loaded. `minutes` is the duration that the app has shown. */
    start: (source: CommandSource | (() => CommandSource), minutes?: number) =>
      start(({ startProgram }) => {
        // A source given as a function is called only in here, so it can rely on programs that
        // weren't there when the button was pressed.
        const selected = toProgramCommand(typeof source === 'function' ? source() : source);
        // A program that isn't among the appliance's `startProgram` commands gives undefined
        // instead of a start.
        const isKnown = startProgram?.[selected.command.programName];
        return isKnown && { selected, minutes, postpone: options.postpone ?? postponeCycle };
      }),
  };
}
