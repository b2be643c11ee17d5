import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

type Values = Record<string, unknown>;

interface CommandParts {
  parameters?: Values;
  ancillaryParameters?: Values;
  /** How the program's screen shows its parameters, by name. */
  parametersUIScreen?: Values;
}

/** The program that a person is preparing, or one of their favourites. */
export interface SelectedCommand {
  id?: string;
  favouriteName?: string;
  command?: CommandParts & { programName?: string; [more: string]: unknown };
  [more: string]: unknown;
}

export interface ProgramToOpen {
  selectedCommandValues: SelectedCommand;
  /** Leaves the drying out. */
  isOnlyWashing?: boolean;
}

const initialState = { selected: null as SelectedCommand | null };

const select = (_: typeof initialState, { payload }: PayloadAction<SelectedCommand | null>) => ({ selected: payload });

export const selectedCommandSlice = defineSlice({
  name: 'selectedCommand',
  initialState,
  reducers: {
    setSelectedCommand: select,
    storeSelectedCommands: select,
    /** Opens the detail of a program with these values. */
    openProgram(state, { payload }: PayloadAction<ProgramToOpen>) {
      state.selected = payload.selectedCommandValues;
    },
    updateNewSelectedCommandParameters(state, { payload }: PayloadAction<CommandParts>) {
      const { parametersUIScreen, parameters, ancillaryParameters } = payload;
      if (state.selected)
        state.selected.command = { ...state.selected.command, parametersUIScreen, parameters, ancillaryParameters };
    },
  },
  selectors: { getSelectedCommand: (state) => state.selected },
});
