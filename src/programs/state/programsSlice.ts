import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { Reminder } from '@/appliances/favourites/model/Reminder';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { turnsTo, type OneAtATime } from '@/appliances/state/turnsTo';
import type { ProgramFilters, ProgramSort } from '../model/ProgramFilters';
import type { ProgramListEntry, ProgramsInEvidence } from '../model/ProgramListEntry';

export const PROGRAMS_STATE_KEY = 'programs';

type Entries = readonly ProgramListEntry[];

interface AllPrograms {
  programList: Entries;
  filteredProgramList: Entries;
  filters: ProgramFilters;
  sort: ProgramSort;
  programsInEvidence?: ProgramsInEvidence;
}

interface ProgramsState extends OneAtATime {
  // Of the appliance whose dashboard is open.
  allPrograms: AllPrograms;
  favoriteCommands: readonly FavoriteCommand[];
  haveFavouritesFailed: boolean;
  programListRules: readonly unknown[];

  // By MAC address.
  /** What was cooked last. */
  history: Record<string, readonly unknown[] | undefined>;
  lastCommandsSent: Record<string, CommandPayload | undefined>;

  /** The names of the programs that the maker presents as special. */
  premiumPrograms: readonly string[];
}

const ofOneAppliance = {
  allPrograms: { programList: [], filteredProgramList: [], filters: {}, sort: {} },
  favoriteCommands: [],
  programListRules: [],
};

const initialState: ProgramsState = {
  ...ofOneAppliance,
  others: {},
  haveFavouritesFailed: false,
  history: {},
  lastCommandsSent: {},
  premiumPrograms: [],
};

export interface NewFavorite {
  command: FavoriteCommand;
  favoriteName: string;
}

interface ProgramsPage extends Pick<AllPrograms, 'filters' | 'sort'> {
  rawPrograms: Entries;
  filteredPrograms: Entries;
}

const hasId = (id: string | undefined) => (favorite: FavoriteCommand) =>
  id !== undefined && [favorite.id, favorite.SK].includes(id);

/** The service may number its favourites, but routes and other records name them as texts. */
export const withTextId = (favorite: FavoriteCommand) =>
  typeof favorite.id === 'number' ? { ...favorite, id: String(favorite.id) } : favorite;

/** The active appliance's programs, its favourites, and the commands that were sent last. */
export const programsSlice = defineSlice({
  name: PROGRAMS_STATE_KEY,
  initialState,
  // Still needed after a restart, when a cycle started the evening before has ended.
  persist: ['lastCommandsSent'],
  reducers: {
    turnTo: turnsTo<ProgramsState>(ofOneAppliance),
    clearAllPrograms(state) {
      state.allPrograms = initialState.allPrograms;
    },
    initializeProgramsPage({ allPrograms }, { payload }: PayloadAction<ProgramsPage>) {
      const { rawPrograms: programList, filteredPrograms: filteredProgramList, ...page } = payload;
      Object.assign(allPrograms, { programList, filteredProgramList, ...page });
    },
    storeFilteredAllPrograms(state, { payload }: PayloadAction<Entries>) {
      state.allPrograms.filteredProgramList = payload;
    },
    updateAllProgramsFilters(state, { payload }: PayloadAction<ProgramFilters>) {
      Object.assign(state.allPrograms.filters, payload);
    },
    updateAllProgramsSorting(state, { payload }: PayloadAction<ProgramSort>) {
      Object.assign(state.allPrograms.sort, payload);
    },
    storeProgramsInEvidence(state, { payload }: PayloadAction<ProgramsInEvidence>) {
      state.allPrograms.programsInEvidence = payload;
    },
    setProgramListRules(state, { payload }: PayloadAction<readonly unknown[] | undefined>) {
      state.programListRules = Array.isArray(payload) ? payload : [];
    },
    setPremiumPrograms(state, { payload }: PayloadAction<readonly string[]>) {
      state.premiumPrograms = payload;
    },

    storeFavoriteCommands(state, { payload }: PayloadAction<readonly FavoriteCommand[]>) {
      const known = state.favoriteCommands;
      // The service sends the reminders by themselves.
      state.favoriteCommands = payload
        .map(withTextId)
        .map((favorite) => ({ reminder: known.find(hasId(favorite.id ?? favorite.SK))?.reminder, ...favorite }));
    },
    storeFavoriteReminder(state, { payload }: PayloadAction<{ favoriteId?: string; reminder?: Reminder | null }>) {
      const favorite = state.favoriteCommands.find(hasId(payload.favoriteId));
      if (favorite) favorite.reminder = payload.reminder ?? null;
    },

    storeHistoryCommands(state, { payload }: PayloadAction<{ macAddress: string; commands: readonly unknown[] }>) {
      state.history[payload.macAddress] = payload.commands;
    },
    storeApplianceLastCommandSent(state, { payload }: PayloadAction<{ macAddress: string; command: CommandPayload }>) {
      state.lastCommandsSent[payload.macAddress] = payload.command;
    },

    /** Rebuilds the list of programs from the dictionary, the favourites and the rules. */
    mapProgramsList: request<null>(),
    filterAllPrograms: request(),
    retrieveProgramsInEvidence: request<{ applianceType: string; brand: string; series: string }>(),
    retrievePremiumPrograms: request(),
    startedFromList: request(),
    retrieveFavoriteCommands(state) {
      state.haveFavouritesFailed = false;
    },
    failToReadFavourites(state) {
      state.haveFavouritesFailed = true;
    },
    /** The response with all favourites has no reminders, so each is requested by the favourite's id. */
    retrieveFavoriteReminder: request<string>(),
    createFavoriteCommand: request<NewFavorite>(),
    /** Replacements wait for each other, so each names its appliance: another one may be open by then. */
    replaceFavoriteCommand: request<
      Pick<FavoriteCommand, 'favouriteName' | 'command'> & { macAddress: string; favoriteId: string }
    >(),
    /** `goBack` navigates back once the favourite is deleted. */
    deleteFavoriteCommand: request<{ commandId: string; goBack?: boolean }>(),
  },
  selectors: {
    getListedApplianceId: (state) => state.owner,
    getAllProgramsList: (state) => state.allPrograms.programList,
    getFilteredProgramList: (state) => state.allPrograms.filteredProgramList,
    getAllProgramsFilters: (state) => state.allPrograms.filters,
    getAllProgramsSort: (state) => state.allPrograms.sort,
    getProgramsInEvidence: (state) => state.allPrograms.programsInEvidence,
    getProgramListRules: (state) => state.programListRules,
    getPremiumPrograms: (state) => state.premiumPrograms,
    getFavoriteCommands: (state) => state.favoriteCommands,
    haveFavouritesFailed: (state) => state.haveFavouritesFailed,
    getFavoriteCommand: (state, id: string | undefined) => state.favoriteCommands.find(hasId(id)),
    getLastCommandsSent: (state) => state.lastCommandsSent,
  },
});
