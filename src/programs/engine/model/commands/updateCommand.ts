import type { ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import { specialProgramKeys } from '@/appliances/model/phases/specialPrograms';
import type { CommandValues, ProgramCommand, Values } from '../ProgramCommand';
import { firstGiven, isOn, OFF, ON, without } from '../values';

export interface OptionChoice {
  id: string;
  value: string;
}

const toggleSteam = (parameters: Values): Values =>
  parameters.steamLevel === OFF
    ? { ...without(parameters, 'dryTime'), steamLevel: ON, dryLevel: OFF }
    : { ...parameters, steamLevel: OFF };

/** A time takes the place of a level; while there is a level, any other choice takes that of the time. */
function withoutRival(parameters: Values, { id, value }: OptionChoice, linksBestIroning: boolean): Values {
  if (id === 'dryTime' || id === 'dryTimeMM') return without(parameters, 'dryLevel', 'dryLevelAllowed');
  if (!parameters.dryLevel) return parameters;
  return { ...without(parameters, 'dryTime'), ...(linksBestIroning && { bestIroning: value === ON ? ON : OFF }) };
}

/** Applies one choice among drying and steam, which exclude each other. */
export function updateCommandDrySteam<Selected extends ProgramCommand>(
  selected: Selected,
  choice: OptionChoice,
  dryTimes?: ParameterDefinitions,
  _keeps = false,
  linksBestIroning = false,
  isEStrova = false,
): Selected {
  const { id, value } = choice;
  const { programName, parameters, ancillaryParameters } = selected.command;
  const changed = (parts: Partial<CommandValues>) => ({ ...selected, command: { ...selected.command, ...parts } });

  if (isEStrova || (id === 'steamType' && programName === specialProgramKeys.E_STROVA))
    return changed({
      ancillaryParameters: { ...ancillaryParameters, steamType: value, dryLevel: value, dryType: value },
    });
  if (id === 'steamLevel') return changed({ parameters: toggleSteam(parameters) });

  const isMapped = id === 'dryTime' && dryTimes !== undefined;
  const sent = isMapped ? firstGiven(dryTimes[value]?.fixedValue) : value;
  return changed({
    parameters: {
      ...withoutRival({ ...parameters, [id]: sent }, choice, linksBestIroning),
      ...(isOn(sent) && { steamLevel: OFF }),
    },
    ancillaryParameters: { ...ancillaryParameters, ...(isMapped && { dryTimeMM: value }) },
  });
}
