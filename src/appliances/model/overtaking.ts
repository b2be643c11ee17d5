import { TELLS_RUN } from '../live/model/runOf';
import type { ShadowParameters } from './Appliance';
import type { CommandPayload } from './CommandPayload';
import { isSameValue } from './isSameValue';
import { isProgramCommand } from './optimisticStatus';
import { parameterOf } from './parameterOf';

const namesIn = ({ parameters }: CommandPayload) => Object.keys(parameters ?? {});

/**
 * Whether a later command has set the same anew, or stopped what this one was to start, keep on or pause: nobody wants
 * it to be sent again. A stop may be about one unit or zone only.
 */
export function isOvertaken(command: CommandPayload, later: CommandPayload) {
  const [names, newNames] = [namesIn(command), namesIn(later)];
  const isRun = isProgramCommand(command.commandName);
  if (later.commandName === 'stopProgram')
    return newNames.some((name) => names.includes(name) || (isRun && name === 'onOffStatus'));
  return !isRun && names.length > 0 && names.every((name) => newNames.includes(name));
}

/**
 * Whether a former command would undo anything of the later one by arriving last. Whatever starts, pauses or resumes a
 * program also keeps the appliance on.
 */
export function undoes({ commandName, parameters }: CommandPayload, later: CommandPayload) {
  const keepsOn = isProgramCommand(commandName) && commandName !== 'stopProgram';
  const values: CommandPayload['parameters'] = { ...(keepsOn && { onOffStatus: '1' }), ...parameters };
  return namesIn(later).some((name) => name in values && values[name] !== later.parameters[name]);
}

/**
 * Whether a command may be sent once more after those that it has overtaken. A stop always; a setting only if it can't
 * switch anything on, and if the appliance reports nothing that somebody else has set since.
 */
export function mayRepeat(
  { commandName, parameters }: CommandPayload,
  overtaken: readonly CommandPayload[],
  before: ShadowParameters | undefined,
  now: ShadowParameters | undefined,
) {
  if (commandName !== 'setParameters') return commandName === 'stopProgram';
  return Object.entries(parameters).every(([name, value]) => {
    const former = overtaken.map((command) => command.parameters[name]);
    const [was, is] = [before, now].map((reported) => parameterOf(reported, name));
    const switchesOn = value !== '0' && (TELLS_RUN.test(name) || [was?.parNewVal, ...former].includes('0'));
    return !switchesOn && (is === was || [value, ...former].some((known) => isSameValue(known, is?.parNewVal)));
  });
}
