import type { CommandName } from '@/appliances/model/CommandPayload';
import { allows, isOffered } from './allows';
import type { State } from './Behaviour';
import type { Definitions } from './definitionsFor';
import type { Status } from './HomeAppliance';
import { hasConflict, takesLaundryValues } from './laundryStart';
import { isOn } from './usualBehaviours';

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
  definitions: Definitions | undefined;
  /** The parameter that a stop has to set to 0. */
  powerName: string | undefined;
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

/** What a program leaves open is up to the command, but one that can't wait would start at once. */
const startsWith = ({ definitions = {} }: Situation, name: string, value: string) =>
  definitions[name]?.every((definition) => isOffered(definition, value)) ?? !(name === 'delayTime' && isOn(value));

/** Outside a start a fixed value is that of another program. */
const mayBecome = ({ definitions = {} }: Situation, name: string, value: string) =>
  definitions[name]?.some((definition) => allows(definition, value)) ?? true;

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
  WITHOUT_PARAMETERS: ({ commandName, definitions = {}, parameters }) =>
    commandName === 'startProgram' && Object.keys(definitions).length > 0 && Object.keys(parameters).length === 0,
  STOP_WITHOUT_POWER: ({ commandName, powerName, parameters }) =>
    commandName === 'stopProgram' && !!powerName && String(parameters[powerName]) !== '0',
  UNKNOWN_PARAMETER: (situation) =>
    sets(situation) && Object.keys(situation.parameters).some((name) => !situation.definitions?.[name]),
  VALUE_NOT_TEXT: ({ parameters }) =>
    Object.entries(parameters).some(([name, value]) => typeof value !== 'string' && name !== 'recipeId'),
  NO_VALUE: ({ parameters }) => Object.values(parameters).some((value) => value === 'NaN' || value === 'undefined'),
  VALUE_NOT_ALLOWED: (situation) => {
    const { commandName, parameters, startsLaundry } = situation;
    if (startsLaundry) return !takesLaundryValues(situation.definitions, parameters);
    const takes = commandName === 'startProgram' ? startsWith : mayBecome;
    return Object.entries(parameters).some(([name, value]) => !takes(situation, name, value));
  },
  OPTIONS_IN_CONFLICT: ({ parameters, startsLaundry }) => startsLaundry && hasConflict(parameters),
};

export const obstacleTo = (situation: Situation): string | undefined =>
  Object.entries(obstacles).find(([, stands]) => stands(situation))?.[0];
