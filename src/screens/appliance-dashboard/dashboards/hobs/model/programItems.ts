/*
 * Turns a hob's program definitions into the items of a list and joins them by program name with
 * the given favourites.
 */
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import type { Hob } from './Hob';
import { MANUAL_PROGRAM } from './HobProgram';
import { getIhProgramFamily, IhProgramFamily } from './IhProgramFamily';

export interface ProgramItem {
  programName: string;
  program: CommandDefinition;
  isFavorite: boolean;
  /** The favourite's id. */
  id?: string;
}

const fixedValueOf = (program: CommandDefinition | undefined, name: string) =>
  program?.ancillaryParameters?.[name]?.fixedValue;

/**
 * `String` makes the number 1 and the text '1' equal. A program without this value isn't
 * actionable, whereas one without `remoteVisible` is still listed.
 */
export const isRemoteActionable = (program: CommandDefinition) =>
  String(fixedValueOf(program, 'remoteActionable')) === '1';

/** Recipes and the manual program are started elsewhere. */
const isListed = (name: string, program: CommandDefinition) =>
  name !== MANUAL_PROGRAM &&
  String(fixedValueOf(program, 'remoteVisible')) !== '0' &&
  getIhProgramFamily(fixedValueOf(program, 'programFamily')) !== IhProgramFamily.RECIPE;

export const programItems = (programs: Hob['programs'], favourites: readonly FavoriteCommand[]): ProgramItem[] =>
  Object.entries(programs ?? {}).flatMap(([programName, program]) => {
    if (!program || !isListed(programName, program)) return [];
    // If several favourites have the same program, the first one gives the id.
    const favourite = favourites.find(({ command }) => command?.programName === programName);
    return [{ programName, program, isFavorite: !!favourite, id: favourite?.id }];
  });
