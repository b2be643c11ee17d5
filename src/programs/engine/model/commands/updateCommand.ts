import type { ProgramCommand, Values } from '../ProgramCommand';
import { isOn, OFF, without } from '../values';

export interface OptionChoice {
  id: string;
  value: string;
}

/** Choosing a drying time removes the level. Any other choice removes the time if there is a level. */
function withoutRival(parameters: Values, id: string): Values {
  if (id === 'dryTimeMM') return without(parameters, 'dryLevel', 'dryLevelAllowed');
  return parameters.dryLevel ? without(parameters, 'dryTime') : parameters;
}

/** Chooses how a command dries, which rules out steam. */
export function updateCommandDrySteam(selected: ProgramCommand, { id, value }: OptionChoice): ProgramCommand {
  const { command } = selected;
  const parameters = {
    ...withoutRival({ ...command.parameters, [id]: value }, id),
    ...(isOn(value) && { steamLevel: OFF }),
  };
  return { ...selected, command: { ...command, parameters } };
}
