import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { ancillaryValues, mapCommandParameters } from '@/appliances/model/commandValues';
import { strippedProgram } from '../definitions';
import type { CommandValues, ProgramCommand } from '../ProgramCommand';
import { OFF, without } from '../values';

/** A program with its own values. */
export function ownCommand(programName: string, definition: CommandDefinition | undefined): CommandValues {
  const { parameters, ancillaryParameters } = strippedProgram(definition);
  return {
    programName,
    parameters: mapCommandParameters(parameters),
    ancillaryParameters: ancillaryValues(ancillaryParameters),
    origin: SendCommandOrigin.StandardProgram,
  };
}

/** The command for a program or a favourite that was picked from a list. A named favourite comes back as it's stored. */
export function getMappedCommand(
  { programId, favoriteId }: { programId: string; favoriteId?: string },
  startProgram: ApplianceCommands['startProgram'],
  favourites?: readonly FavoriteCommand[] | null,
  origin: SendCommandOrigin = SendCommandOrigin.StandardProgram,
  isDryOff = false,
): ProgramCommand {
  const favourite = favoriteId ? favourites?.find(({ SK, id }) => SK === favoriteId || id === favoriteId) : undefined;
  const own = ownCommand(programId, startProgram?.[programId]);
  const { parameters = own.parameters, ancillaryParameters = own.ancillaryParameters } = favourite?.command ?? {};
  if (favourite?.favouriteName)
    return { ...favourite, command: { programName: programId, ...favourite.command, parameters, ancillaryParameters } };

  const chosen = isDryOff ? { ...without(parameters, 'dryTime'), dryLevel: OFF } : parameters;
  return { command: { programName: programId, parameters: chosen, ancillaryParameters, origin } };
}
