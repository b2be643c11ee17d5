import { TELLS_RUN, unitOfCommand } from '../live/model/runOf';
import type { ShadowParameters } from './Appliance';
import type { CommandPayload } from './CommandPayload';
import { isSameValue } from './isSameValue';
import { isProgramCommand } from './optimisticStatus';
import { parameterOf } from './parameterOf';

/** What a command sets. A stop also switches the appliance or its unit off, and other program commands keep it on. */
function valuesIn(command: CommandPayload): CommandPayload['parameters'] {
  const { commandName, parameters } = command;
  if (!isProgramCommand(commandName)) return { ...parameters };
  return { [`${unitOfCommand(command) ?? ''}onOffStatus`]: commandName === 'stopProgram' ? '0' : '1', ...parameters };
}

/**
 * Whether a later command has set the same anew, or stopped what this one was to start, keep on or pause: nobody wants
 * it to be sent again. A stop may be about one unit or zone only.
 */
export function isOvertaken(command: CommandPayload, later: CommandPayload) {
  const names = Object.keys(valuesIn(command));
  const newNames = Object.keys(later.parameters ?? {});
  if (later.commandName === 'stopProgram') return newNames.some((name) => names.includes(name));
  return !isProgramCommand(command.commandName) && names.length > 0 && names.every((name) => newNames.includes(name));
}

/** Whether a former command would undo anything of the later one by arriving last. */
export function undoes(command: CommandPayload, later: CommandPayload) {
  const values = valuesIn(command);
  return Object.entries(later.parameters ?? {}).some(([name, value]) => name in values && values[name] !== value);
}

const isOff = (reported: ShadowParameters | undefined) => parameterOf(reported, 'onOffStatus')?.parNewVal === '0';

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
  const hasGoneOff = isOff(now) && !isOff(before);
  return Object.entries(parameters).every(([name, value]) => {
    const former = overtaken.map((command) => valuesIn(command)[name]);
    const [was, is] = [before, now].map((reported) => parameterOf(reported, name));
    const switchesOn =
      value !== '0' && (hasGoneOff || TELLS_RUN.test(name) || [was?.parNewVal, ...former].includes('0'));
    return !switchesOn && (is === was || [value, ...former].some((known) => isSameValue(known, is?.parNewVal)));
  });
}
