/*
 * Holds two groups of string values, each beside a copy from before its last change. Starting a
 * command replaces everything, while later edits are merged into the group they name. The
 * selectors let a reader compare the current values with the previous ones.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export const COMMAND_STATE_KEY = 'command';

type Values = Record<string, string>;

interface EditedValues {
  parameters?: Values;
  ancillaryParameters?: Values;
}

const initialState = {
  parameters: {} as Values,
  ancillaryParameters: {} as Values,
  previousParameters: {} as Values,
  previousAncillaryParameters: {} as Values,
};

const hasValues = (values: Values | undefined) => Object.keys(values ?? {}).length > 0;

/** The parameters that a person is changing before the command is sent, and how they stood before the last change. */
export const commandSlice = defineSlice({
  name: COMMAND_STATE_KEY,
  initialState,
  reducers: {
    // Spreading the initial state empties both previous groups, so nothing from an earlier command
    // remains.
    init: (_, { payload }: PayloadAction<EditedValues>) => ({
      ...initialState,
      parameters: payload.parameters ?? {},
      ancillaryParameters: payload.ancillaryParameters ?? {},
    }),
    storeParameters(state, { payload: { parameters, ancillaryParameters } }: PayloadAction<EditedValues>) {
      // An absent or empty group is skipped, since storing it would overwrite the previous values
      // with the current ones.
      if (hasValues(parameters)) {
        // This has to come before the merge. With a at 1 and b at 2, an edit of a to 3 leaves 1
        // and 2 here and makes the current values 3 and 2.
        state.previousParameters = state.parameters;
        state.parameters = { ...state.parameters, ...parameters };
      }
      if (hasValues(ancillaryParameters)) {
        state.previousAncillaryParameters = state.ancillaryParameters;
        state.ancillaryParameters = { ...state.ancillaryParameters, ...ancillaryParameters };
      }
    },
  },
  selectors: {
    getCommandParameters: (state) => state.parameters,
    getCommandPreviousParameters: (state) => state.previousParameters,
    getCommandAncillaryParameters: (state) => state.ancillaryParameters,
    getCommandPreviousAncillaryParameters: (state) => state.previousAncillaryParameters,
  },
});

export const { init: initCommand, storeParameters: storeCommandParameter } = commandSlice.actions;
