import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useSendCommand } from '@/appliances/hooks/useSendCommand';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { usePlainStart } from '../../../components/usePlainStart';
import { sendMenuCommand } from '../../../menus/power';
import { writeOptions, type CleaningOptions } from '../model/cleaningOptions';
import type { RobotAction, RobotButton } from '../model/robotViews';

type Parameters = RobotButton['parameters'];

/** The handlers of the robot's buttons. A start uses the selected program with the displayed options. */
export function useRobotCommands(program: CommandDefinition | undefined, options: CleaningOptions) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const send = useSendCommand();
  const { start } = usePlainStart();

  const actions: Record<RobotAction, (parameters: Parameters) => void> = {
    startProgram: () => program && start({ definition: program, choices: writeOptions(options) }),
    scheduleProgram: () => NavigationService.navigate(Screen.AddProgramSchedule),
    stopProgram: () => send('stopProgram'),
    resumeProgram: () => send('resumeProgram'),
    backToDock: (parameters) => parameters && dispatch(sendMenuCommand(macAddress, parameters)),
  };
  return (action: RobotAction, parameters?: Parameters) => actions[action](parameters);
}
