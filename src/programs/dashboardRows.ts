/*
 * Turns two modules of an appliance's dashboard into actions for the programs' state. Each `store`
 * takes the module's data and returns its actions in order: the new data is stored first, and the
 * list of programs is mapped after it.
 */
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { isOfUnit } from '@/appliances/model/laundryUnits';
import { LAUNDRY_TYPES } from '@/appliances/modules/model/typeGroups';
import type { DashboardContext, DashboardRows } from '@/appliances/modules/modulePoints';
import { programsSlice } from './state/programsSlice';

const { actions: programs } = programsSlice;

/** A laundry centre's favourites may be grouped by unit in the response, or be in one list. */
function favouritesOfUnit(favourites: readonly FavoriteCommand[], unitName: string): readonly FavoriteCommand[] {
  // The declared type only describes the single list, so the entries are read as plain records to
  // look for a unit's name.
  const lists = favourites as readonly Record<string, unknown>[];
  // In the grouped form the first entry with an array under the unit's name wins, even if that
  // array is empty. Only without one is the single list filtered, which drops commands that have
  // no program name.
  const own = lists.map((entry) => entry[unitName]).find(Array.isArray) as readonly FavoriteCommand[] | undefined;
  return own ?? favourites.filter(({ command }) => command?.programName && isOfUnit(command.programName, unitName));
}

export const dashboardRows = {
  favouriteModule: {
    module: 'favourite',
    store(
      { favourites }: { favourites?: FavoriteCommand[] },
      { activeAppliance, allowedMapProgramsList }: Pick<DashboardContext, 'activeAppliance' | 'allowedMapProgramsList'>,
    ) {
      // Only missing favourites are skipped; an empty list is stored and so replaces the former
      // ones.
      if (!favourites) return undefined;
      const { unitName, applianceTypeName = 'WM' } = activeAppliance ?? {};
      const mapsPrograms = allowedMapProgramsList && LAUNDRY_TYPES.some((type) => type === applianceTypeName);
      return [
        programs.storeFavoriteCommands(unitName ? favouritesOfUnit(favourites, unitName) : favourites),
        ...(mapsPrograms ? [programs.mapProgramsList(null)] : []),
      ];
    },
  },
  programListRulesModule: {
    module: 'programListRules',
    only: [...LAUNDRY_TYPES, 'NC'],
    store: ({ Items }: { Items?: unknown[] }) => [programs.setProgramListRules(Items), programs.mapProgramsList(null)],
  },
} satisfies DashboardRows;
