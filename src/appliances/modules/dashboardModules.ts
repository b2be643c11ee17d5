/*
 * Turns the answer to a dashboard's request into Redux actions, by a table with one row per
 * module. The same rows serve both directions: `modulesOf` picks the modules to ask for by
 * appliance type, and `readDashboardModules` hands each payload to its row's `store`. The
 * resulting actions are only returned, in the order of the rows, so the caller has to dispatch
 * them. Meanwhile each `store` reads the state of the context, which has nothing of this answer
 * yet.
 */
import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { logger } from '@/app/core/logger';
import { rootConfig } from '@/app/core/rootConfig';
import { remapProgramTitleLc } from '@/programs/model/remapProgramTitleLc';
import { programsSlice } from '@/programs/state/programsSlice';
import type { AirConditionerSchedules, GroupSchedules, ScheduledProgram } from '@/scheduling/model/schedules';
import * as schedule from '@/scheduling/state/scheduleActions';
import * as hob from '@/screens/appliance-dashboard/dashboards/cooking/state/recipeActions';
import { storeZones } from '@/screens/appliance-dashboard/dashboards/heat-pumps/state/heatPumpActions';
import * as oven from '@/screens/appliance-dashboard/dashboards/ovens/state/ovenActions';
import type { GoodnightOption } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { DashboardModule, Modules } from '@/services/model/modules';
import type { Appliance } from '../model/Appliance';
import type { FavoriteCommand } from '../model/appliancesEndpoints';
import { isIH } from '../model/ApplianceType';
import { appliancesSlice } from '../state/appliancesSlice';
import { getApplianceDashboardModuleData } from './model/moduleData';

const { actions: programs } = programsSlice;
const { actions: appliances } = appliancesSlice;

interface Context {
  state: AppState;
  isDemoMode: boolean;
  activeAppliance?: Appliance;
  /** The appliance's MAC address, or the id of a group. */
  macAddress: string;
  allowedMapProgramsList?: boolean;
}

interface DashboardRow {
  module: DashboardModule;
  /** The types whose dashboards have it, separated by blanks; "GROUP" is a group of air conditioners. */
  types: string;
  /**
   * The payload is `never` so that rows with payloads of different types fit into one list;
   * whoever calls it has to cast. Undefined means that there is nothing to store.
   */
  store: (payload: never, context: Context) => Action | readonly Action[] | undefined;
}

interface Recipes {
  recipes?: unknown[];
  history?: unknown[];
}

/**
 * Codes are separated by single blanks and compared whole after a split. A plain text search would
 * find AF within MAF.
 */
const COOKING = 'OV MW TO IH AF MAF';
const LAUNDRY = 'WM WD TD DW LC';

/** The favourites of a laundry centre come by unit, or all in one list. */
function favouritesOfUnit(favourites: readonly FavoriteCommand[], unitName: string): readonly FavoriteCommand[] {
  // Looks for an entry keyed by unit: of `[{ WM: [...] }, { TD: [...] }]`, the unit TD gets the
  // second entry's list.
  const byUnit = favourites.find((entry) => Object.hasOwn(entry, unitName)) as
    | Record<string, FavoriteCommand[] | undefined>
    | undefined;
  // An empty list under the unit's key still counts. Only without a list there are the entries
  // taken as bare favourites, and those kept whose remapped program title contains the unit's
  // name.
  return (
    byUnit?.[unitName] ??
    favourites.filter(({ command }) => remapProgramTitleLc(command?.programName ?? '').includes(unitName))
  );
}

/** A dashboard's modules: what each is called in the answer, which dashboards have it, and what is stored of it. */
export const dashboardModules = {
  adaptiveGoodnightModule: {
    module: 'adaptiveGoodNight',
    types: 'WM WD',
    store({ enabled, timeRange }: GoodnightOption, { state, activeAppliance }) {
      if (!activeAppliance) return undefined;
      const { macAddress } = activeAppliance;
      const { eveningTime, morningTime } = timeRange ?? {};
      const known = configSlice.selectors.getGoodnightOption(state)?.[macAddress];
      // Options that the answer doesn't carry are kept from the known ones. The time range isn't
      // merged but rebuilt from its two times, which are both undefined if the answer has no
      // range.
      const data = { ...known, enabled, timeRange: { eveningTime, morningTime } as GoodnightOption['timeRange'] };
      return configSlice.actions.storeGoodnightOptions({ macAddress, data });
    },
  },
  airConditionerGroupScheduleModule: {
    module: 'airConditionerGroupSchedule',
    types: 'GROUP',
    store: (schedules: GroupSchedules) => schedule.storeGroupProgramSchedule(schedules),
  },
  airConditionerScheduleModule: {
    module: 'airConditionerSchedule',
    types: 'AC',
    store: (schedules: AirConditionerSchedules) => schedule.storeProgramSchedule(schedules),
  },
  airToWaterConfigurationModule: {
    module: 'airToWaterConfiguration',
    types: 'AW',
    // The zones sit one level deeper, in a `payload` within the module's payload. Without data
    // there, nothing is stored.
    store: ({ payload }: { payload?: { data?: unknown } }) => (payload?.data ? storeZones(payload.data) : undefined),
  },
  favoriteRecipesModule: {
    module: 'favoriteRecipes',
    types: COOKING,
    // `recipes` only steps in when there's no `history`; an empty history is stored as it is.
    store: ({ history, recipes }: Recipes) => hob.storeFavouriteRecipes(history ?? recipes),
  },
  favouriteModule: {
    module: 'favourite',
    types: `${LAUNDRY} ${COOKING} NC WC AC KT BL`,
    store(
      { favourites }: { favourites?: FavoriteCommand[] },
      { activeAppliance, allowedMapProgramsList }: Pick<Context, 'activeAppliance' | 'allowedMapProgramsList'>,
    ) {
      if (!favourites) return undefined;
      // Without an active appliance or its type, the favourites are treated as those of a washing
      // machine, which lets the programs be mapped below.
      const { unitName, applianceTypeName = 'WM' } = activeAppliance ?? {};
      const mapsPrograms = allowedMapProgramsList && LAUNDRY.split(' ').includes(applianceTypeName);
      // The unit only matters for appliances that have one; the others store the whole list. The
      // mapping comes second so that, dispatched in this order, it runs on a state that has
      // already received the favourites.
      return [
        programs.storeFavoriteCommands(unitName ? favouritesOfUnit(favourites, unitName) : favourites),
        ...(mapsPrograms ? [programs.mapProgramsList(null)] : []),
      ];
    },
  },
  jollyFunctionModule: {
    module: 'jollyFunction',
    types: 'OV',
    store: (jollyFunction: unknown) => oven.storeJollyFunction(jollyFunction),
  },
  lastCommandsGroupsModule: {
    module: 'lastCommandsGroups',
    types: 'GROUP',
    store: (
      { lastCommand, appliances: appliancesStatus }: { lastCommand: unknown[]; appliances: unknown },
      { macAddress: applianceGroupId },
    ) => [
      appliances.storeLastCommandsGroup({ applianceGroupId, commands: lastCommand }),
      appliances.storeLastCommandsGroupAppliancesStatus({ applianceGroupId, appliancesStatus }),
    ],
  },
  programListRulesModule: {
    module: 'programListRules',
    types: `${LAUNDRY} NC`,
    // The rules go first, so that the list is mapped after they have reached the state.
    store: ({ Items }: { Items?: unknown[] }) => [programs.setProgramListRules(Items), programs.mapProgramsList(null)],
  },
  recipeFilteredModule: {
    module: 'recipeFiltered',
    types: 'IH',
    store({ recipes, total = 0 }: { recipes?: unknown[]; total?: number }) {
      if (!recipes) return undefined;
      // A full page is taken as a sign that more follow. With pages of 20, for instance, 20
      // recipes give true and 7 give false; a last page that happens to be full gives true as
      // well.
      const next = recipes.length === rootConfig.paginationElements;
      // The reset has to precede the new page, or it would act on what was just stored.
      return [hob.resetFilteredRecipes(), hob.storedFilteredRecipes({ total, data: recipes, next })];
    },
  },
  recipeHistoryModule: {
    module: 'recipeHistory',
    types: COOKING,
    store({ history: commands }: Recipes, { activeAppliance }) {
      if (!commands) return undefined;
      const macAddress = activeAppliance?.macAddress;
      // The same commands go to two places. The second is kept by MAC address, so it's left out
      // when no appliance is active.
      return [
        hob.storeLastRecipes(commands),
        ...(macAddress === undefined ? [] : [programs.storeHistoryCommands({ macAddress, commands })]),
      ];
    },
  },
  recipesModule: {
    module: 'recipes',
    types: COOKING,
    // IH appliances keep their recipes in the hob's state, the other cooking types in the oven's.
    store: ({ recipes }: Recipes, { activeAppliance }) =>
      isIH(activeAppliance?.applianceTypeName) ? hob.storeAllRecipes(recipes) : oven.storeAllRecipes(recipes),
  },
  scheduleModule: {
    module: 'schedule',
    types: `${LAUNDRY} NC WH HW AP`,
    // The programs are stored twice: by id as they came, and as a plain list under the appliance's
    // MAC address.
    store: (byId: Record<string, ScheduledProgram>, { macAddress }) => [
      schedule.storeScheduleProgram(byId),
      schedule.storeAllProgramSchedule({ scheduledPrograms: Object.values(byId), macAddress }),
    ],
  },
  userRecipesModule: {
    module: 'userRecipes',
    types: COOKING,
    store: ({ recipesWithSeriesVersion }: { recipesWithSeriesVersion?: unknown[] }) =>
      hob.storeUcreateRecipe(recipesWithSeriesVersion),
  },
} satisfies Record<string, DashboardRow>;

/**
 * `satisfies` leaves each row its own payload type, so this widens them to one common type. For
 * example, `modulesOf('HW')` finds only `schedule`, and `modulesOf('GROUP')` finds
 * `airConditionerGroupSchedule` and `lastCommandsGroups`.
 */
const rows: readonly DashboardRow[] = Object.values(dashboardModules);

/** What the dashboard of a type, or of a "GROUP", asks for. */
export const modulesOf = (type: string) =>
  rows.filter(({ types }) => types.split(' ').includes(type)).map(({ module }) => module);

/** What is to be stored of a dashboard's answer. A module that can't be used is passed over in silence. */
export function readDashboardModules(modules: Modules<DashboardModule>['modules'], context: Context): Action[] {
  // Every row is tried, whatever the dashboard's type, since the context doesn't say what was
  // asked for.
  return rows.flatMap(({ module: moduleName, store }) => {
    // The `try` is inside the loop, so an error costs only the module that threw it. Its warning
    // in the log is the only trace.
    try {
      const payload = getApplianceDashboardModuleData({
        moduleName,
        moduleData: modules[moduleName],
        onModuleError: () => {},
        isDemoMode: context.isDemoMode,
      });
      // Null stands for a payload that can't be used. `flatMap` then unpacks lists and takes
      // single actions as they are, so a row may return either.
      return payload === null ? [] : (store(payload as never, context) ?? []);
    } catch (error) {
      logger.warn(`[initApplianceDashboard] ${moduleName} is not readable`, error);
      return [];
    }
  });
}
