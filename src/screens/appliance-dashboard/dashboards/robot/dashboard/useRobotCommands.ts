/*
 * Turns the robot's buttons into commands or navigation. `act` looks up the handler for an action
 * and passes on the parameters, which only the way back to the dock uses. Starting goes through
 * `usePlainStart`, which gets `readStart` to work out the program and its options from the
 * available commands.
 */
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useSendCommand } from '@/appliances/hooks/useSendCommand';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { expectedParameters } from '@/appliances/state/expectedParameters';
import { usePlainStart } from '../../../components/usePlainStart';
import { sendMenuCommand } from '../../../menus/power';
import { startablePrograms } from '../../../model/programFacts';
import { choicesOf, optionsOf } from '../model/cleaningOptions';
import type { RobotAction, RobotButton } from '../model/robotViews';

type Parameters = RobotButton['parameters'];

/** The handlers of the robot's buttons. A start uses the selected program, or the first one, with the shown options. */
export function useRobotCommands(programName: string | undefined) {
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const send = useSendCommand();
  const { start, isStarting } = usePlainStart();

  // Reads the store when it is called and not while rendering, so the choices match the parameters
  // expected at that time.
  function readStart({ startProgram }: ApplianceCommands) {
    // The first startable program steps in only when no name is given. A name that the appliance
    // doesn't offer gives undefined, and so nothing to start, instead of another program.
    const definition = programName ? startProgram?.[programName] : startablePrograms(startProgram)[0]?.[1];
    const options = optionsOf(definition, expectedParameters(store.getState(), macAddress));
    return definition && { definition, choices: choicesOf(definition, options) };
  }

  const actions: Record<RobotAction, (parameters: Parameters) => void> = {
    startProgram: () => start(readStart),
    scheduleProgram: () => NavigationService.navigate(Screen.AddProgramSchedule),
    stopProgram: () => send('stopProgram'),
    resumeProgram: () => send('resumeProgram'),
    // Without parameters there is nothing to send, so the press does nothing.
    backToDock: (parameters) => parameters && dispatch(sendMenuCommand(macAddress, parameters)),
  };
  return { isStarting, act: (action: RobotAction, parameters?: Parameters) => actions[action](parameters) };
}
