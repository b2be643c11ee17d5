import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import type { CommandPayload } from '@/appliances/model/CommandPayload';

export const PROGRAMS_STATE_KEY = 'programs';

interface ProgramsState {
  /** Of the appliance whose dashboard is open. */
  favoriteCommands: readonly FavoriteCommand[];
  programListRules: readonly unknown[];
  /** What was cooked last, by MAC address. */
  history: Record<string, readonly unknown[] | undefined>;
  /** The last command that went out to each appliance, by MAC address. */
  lastCommandsSent: Record<string, CommandPayload | undefined>;
}

const initialState: ProgramsState = { favoriteCommands: [], programListRules: [], history: {}, lastCommandsSent: {} };

export interface NewFavorite {
  command: FavoriteCommand;
  favoriteName: string;
}

/** The programs that a person keeps, and what belongs to the list of programs. */
export const programsSlice = defineSlice({
  name: PROGRAMS_STATE_KEY,
  initialState,
  reducers: {
    storeFavoriteCommands(state, { payload }: PayloadAction<readonly FavoriteCommand[]>) {
      state.favoriteCommands = payload;
    },
    setProgramListRules(state, { payload }: PayloadAction<readonly unknown[] | undefined>) {
      state.programListRules = payload ?? [];
    },
    storeHistoryCommands(state, { payload }: PayloadAction<{ macAddress: string; commands: readonly unknown[] }>) {
      state.history[payload.macAddress] = payload.commands;
    },
    storeApplianceLastCommandSent(state, { payload }: PayloadAction<{ macAddress: string; command: CommandPayload }>) {
      state.lastCommandsSent[payload.macAddress] = payload.command;
    },
    /** Has the list of programs made anew, from the dictionary, the favourites and the rules. */
    mapProgramsList: request<null>(),
    retrieveFavoriteCommands: request(),
    createFavoriteCommand: request<NewFavorite>(),
    deleteFavoriteCommand: request<{ commandId: string; goBack?: boolean }>(),
    retrievePremiumPrograms: request(),
  },
  selectors: {
    getFavoriteCommands: (state) => state.favoriteCommands,
    getProgramListRules: (state) => state.programListRules,
    getLastCommandsSent: (state) => state.lastCommandsSent,
    getHistoryCommandsOf: (state, macAddress: string) => state.history[macAddress],
  },
});
