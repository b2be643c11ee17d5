/*
 * Wraps the general start of programs for the dashboard's cards. A press hands over a command,
 * which is fitted to the machine's state, freed of its delay and then passed on with its origin.
 */
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { unopenedToSend } from '@/programs/engine/model/draft/commandToSend';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { getMachine } from '@/programs/engine/state/programDraft';
import { useStartProgram } from '@/programs/start/useStartProgram';
import { withoutDelay } from '../model/withoutDelay';

/** Starts a program directly from its card or row, without the delay of its last run. */
export function useLaundryStart(onSent = () => {}) {
  const store = useStore<AppState>();
  const originScreen = AnalyticsScreen.APPLIANCE_DASHBOARD;
  const { start, isStarting } = useStartProgram('dashboard', { originScreen, onSent });
  return {
    isStarting,
    // The command is built in a callback that reads the store itself. So it uses the machine's
    // state at the start, not that of the last render, and the hook needs no subscription to it.
    start: (source: CommandSource, origin: SendCommandOrigin = SendCommandOrigin.LastProgram) =>
      start(() => withoutDelay(unopenedToSend(getMachine(store.getState()), source), origin)),
  };
}

export type Starter = ReturnType<typeof useLaundryStart>;
