import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { CommandName } from '@/appliances/model/CommandPayload';

/** The favourites that the appliance can still run. On the series zeth those of one program come first. */
export function filterFavoriteCommands(
  series: string | undefined,
  favorites: readonly FavoriteCommand[] | undefined,
  commands: ApplianceCommands | undefined,
  firstProgram?: string,
): FavoriteCommand[] {
  const programs = commands?.startProgram ?? {};
  const kept: FavoriteCommand[] = [];
  for (const favorite of favorites ?? []) {
    const { commandName, programName = '' } = favorite.command ?? {};
    if (commandName !== CommandName.startProgram || !Object.hasOwn(programs, programName)) continue;
    if (series === 'zeth' && programName === firstProgram) kept.unshift(favorite);
    else kept.push(favorite);
  }
  return kept;
}
