/*
 * Reads the power state of an air conditioner and builds the thunks that switch it on and off.
 * Both prefer a program command where the unit offers a suitable one, and otherwise send a bare
 * onOffStatus through the menu command.
 */
import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { commandRequest } from '@/appliances/commandRequest';
import type { CommandDetails } from '@/appliances/model/CommandOrder';
import type { CommandName } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { sendMenuCommand } from '../../menus/power';
import { programNameOf } from './model/programNameOf';

const { actions, selectors } = appliancesSlice;

/**
 * A unit counts as on only while it is connected and its last shadow reports '1', so one that
 * loses its connection reads as off. An unknown address also gives off instead of an error.
 */
export function getAirConditionerPower(state: AppState, macAddress: string) {
  const { connectionStatus, lastShadow } = selectors.getAppliance(state, macAddress) ?? {};
  return {
    isOn: connectionStatus?.category === 'CONNECTED' && lastShadow?.parameters?.onOffStatus?.parNewVal === '1',
    isWaiting: selectors.getCommandUnderWayOf(state, macAddress) !== undefined,
    hasFailed: selectors.getCommandProblemOf(state, macAddress) !== undefined,
  };
}

const send =
  (macAddress: string, name: CommandName, details?: CommandDetails): AppThunk =>
  (dispatch, getState) => {
    // commandRequest can come back without a request. Then nothing is dispatched, and the caller
    // isn't told.
    const request = commandRequest(getState(), macAddress, name, details);
    if (request) dispatch(actions.sendApplianceCommand(request));
  };

export const stopAirConditioner =
  (macAddress: string): AppThunk =>
  (dispatch, getState) =>
    dispatch(
      selectors.getCommandsOf(getState(), macAddress)?.stopProgram
        ? send(macAddress, 'stopProgram')
        : sendMenuCommand(macAddress, { onOffStatus: '0' }),
    );

/** Nobody who switches it on means the self-cleaning of last week. */
const isCare = (programName: string) => programName.includes('SELF_CLEAN');

/** The last program with the values that the unit has now; without a known one the unit goes on as it was. */
export const startAirConditioner =
  (macAddress: string, lastCommands?: readonly unknown[]): AppThunk =>
  (dispatch, getState) => {
    // Takes the first earlier program that isn't self-cleaning and is still among the unit's
    // startProgram definitions. If the list holds a self-cleaning run, then a program the unit
    // doesn't know, then a known one, the third is started. Passed lastCommands replace the stored
    // ones even when empty, which leads to the plain switch-on.
    const programs = selectors.getCommandsOf(getState(), macAddress)?.startProgram;
    const definition = (lastCommands ?? selectors.getLastCommandsOf(getState(), macAddress) ?? [])
      .map(programNameOf)
      .filter((name) => !isCare(name))
      .map((name) => programs?.[name])
      .find(Boolean);
    dispatch(
      definition
        ? send(macAddress, 'startProgram', { definition, choices: { onOffStatus: '1' }, keepsOwnValues: true })
        : sendMenuCommand(macAddress, { onOffStatus: '1' }),
    );
  };
