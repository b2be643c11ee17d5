import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { CommandName } from '@/appliances/model/CommandPayload';

/** The favourites that the appliance can still run. */
export const filterFavoriteCommands = (
  favorites: readonly FavoriteCommand[],
  commands: ApplianceCommands | undefined,
): FavoriteCommand[] =>
  favorites.filter(
    ({ command }) =>
      command?.commandName === CommandName.startProgram &&
      Object.hasOwn(commands?.startProgram ?? {}, command.programName ?? ''),
  );
