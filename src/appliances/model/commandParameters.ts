import type { ParameterDefinitions } from './ApplianceCommands';
import type { CommandOrder } from './CommandOrder';
import { commandValues, settingValues, type Choices } from './commandValues';
import { offeredValue } from './takenValue';

type Sources = Pick<CommandOrder, 'choices' | 'ownValues'>;

const waits = (delayTime: Choices[string]) => Math.abs(Number(delayTime)) > 0;

/** A start switches on, and only waits if it's asked to, whatever the program proposes or the appliance reports. */
function startValues(definitions: ParameterDefinitions, { choices = {}, ownValues }: Sources) {
  const { onOffStatus, delayTime } = definitions;
  const isDelayed = waits(choices.delayTime);
  const always = {
    ...(onOffStatus && { onOffStatus: '1' }),
    // A program with a few delays to choose from may not list 0.
    ...(delayTime && !isDelayed && { delayTime: offeredValue(delayTime, 0) ?? null }),
  };
  const values = commandValues(definitions, { choices: { ...choices, ...always }, ownValues });
  // Without its delay it would begin at once, perhaps with nobody at home.
  return isDelayed && !(delayTime && waits(values.delayTime)) ? undefined : values;
}

/** Stop, pause and resume never wait for a definition. */
function controlValues(onOffStatus: string, definitions: ParameterDefinitions = {}, { choices, ownValues }: Sources) {
  const known = Object.keys(definitions).length > 0 ? definitions : { onOffStatus: {} };
  return commandValues(known, { choices: { ...choices, ...(known.onOffStatus && { onOffStatus }) }, ownValues });
}

/** A command's parameters; undefined if the appliance has no such program or value. */
export function commandParameters({ commandName, definition, ...sources }: CommandOrder) {
  const definitions = definition?.parameters;
  if (commandName === 'startProgram') return definitions && startValues(definitions, sources);
  if (commandName === 'stopProgram') return controlValues('0', definitions, sources);
  if (commandName === 'pauseProgram' || commandName === 'resumeProgram')
    return controlValues('1', definitions, sources);
  return settingValues(definitions, sources);
}
