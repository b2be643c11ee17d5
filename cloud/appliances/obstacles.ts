import type { ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import type { CommandName } from '@/appliances/model/CommandPayload';
import { allows } from './allows';
import type { State } from './Behaviour';
import type { Status } from './HomeAppliance';
import { hasConflict, takesLaundryValues } from './laundryStart';

export interface Situation {
  commandName: CommandName;
  state: State | undefined;
  status: Status;
  /** Its programs end by themselves. Others have no order of states: they take a new start while they run. */
  endsByItself: boolean;
  /** A start that may take the place of a running program. */
  startsOver: boolean;
  parameters: Status;
  /** What the parameters may be; nothing for an unknown program. */
  definitions: ParameterDefinitions | undefined;
  /** Laundry appliances and dishwashers hold a start closely against its program. */
  startsLaundry: boolean;
}

const takenIn: Partial<Record<CommandName, State[]>> = {
  startProgram: ['ready', 'ended', 'scheduled'],
  pauseProgram: ['running'],
  resumeProgram: ['paused'],
  stopProgram: ['scheduled', 'running', 'paused'],
};

const sets = ({ commandName }: Situation) => commandName === 'setParameters';
const setsOff = ({ commandName }: Situation) => commandName === 'startProgram' || commandName === 'resumeProgram';

/** Why an appliance refuses a command, in the order in which it looks. */
const obstacles: Record<string, (situation: Situation) => boolean> = {
  REMOTE_CONTROL_OFF: ({ status }) => status.remoteCtrValid === '0',
  APPLIANCE_IN_ERROR: (situation) => setsOff(situation) && Number(`0x${situation.status.errors ?? 0}`) !== 0,
  DOOR_OPEN: (situation) => setsOff(situation) && situation.status.doorStatus === '1',
  // What is none of its states, such as keeping fresh, can be stopped or started over.
  WRONG_STATE: ({
    commandName,
    state = commandName === 'stopProgram' ? 'running' : 'ready',
    endsByItself,
    startsOver,
  }) => endsByItself && !startsOver && takenIn[commandName]?.includes(state) === false,
  UNKNOWN_PROGRAM: ({ definitions }) => !definitions,
  UNKNOWN_PARAMETER: (situation) =>
    sets(situation) && Object.keys(situation.parameters).some((name) => !situation.definitions?.[name]),
  VALUE_NOT_TEXT: ({ parameters }) =>
    Object.entries(parameters).some(([name, value]) => typeof value !== 'string' && name !== 'recipeId'),
  VALUE_NOT_ALLOWED: ({ parameters, definitions = {}, startsLaundry }) =>
    startsLaundry
      ? !takesLaundryValues(definitions, parameters)
      : Object.entries(parameters).some(([name, value]) => definitions[name] && !allows(definitions[name], value)),
  OPTIONS_IN_CONFLICT: ({ parameters, startsLaundry }) => startsLaundry && hasConflict(parameters),
};

export const obstacleTo = (situation: Situation): string | undefined =>
  Object.entries(obstacles).find(([, stands]) => stands(situation))?.[0];
