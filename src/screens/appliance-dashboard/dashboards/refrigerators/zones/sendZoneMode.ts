import type { AppThunk } from '@/app/core/storeHandle';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import {
  activeModeOf,
  NO_MODE,
  runningSwitchesOf,
  switchedOff,
  switchesOfMode,
  valuesOfMode,
  zonesOfMode,
  type ModeEntry,
} from '../model/zoneModes';
import { sendZoneParameters, type ZoneCommand } from './sendZoneParameters';
import { getRefrigeratorStatus } from './state/refrigeratorStatus';

export const turnModeOn = (program: CommandDefinition, command?: ZoneCommand) =>
  sendZoneParameters(valuesOfMode(program, command?.zone), { ...command, commandName: 'startProgram', program });

/** Without any parameters nothing is sent. */
export const turnModesOff = (switches: readonly string[], command?: ZoneCommand) =>
  sendZoneParameters(switchedOff(switches), { ...command, commandName: 'stopProgram' });

/**
 * Switches off the active modes of the zones that a temperature profile sets. What lies soft-frozen or at 0 °C in another
 * one stays so.
 */
export const disableActivatedDefaultModes = (): AppThunk => (dispatch, getState) =>
  dispatch(turnModesOff(runningSwitchesOf(getRefrigeratorStatus(getState()), ['fridge', 'freezer', 'upper'])));

/** Sets or clears the mode of a zone of the active appliance. Other modes in the affected zones are switched off. */
export const sendZoneMode =
  (zone: RefrigeratorZone, { commandType, options }: ModeEntry, command?: ZoneCommand): AppThunk =>
  (dispatch, getState) => {
    const status = getRefrigeratorStatus(getState());
    if (activeModeOf(status, zone).commandType === commandType) return;
    const kept = switchesOfMode(options);
    const ending = runningSwitchesOf(status, kept.length > 0 ? zonesOfMode(options) : [zone]).filter(
      (name) => !kept.includes(name),
    );
    dispatch(turnModesOff(ending, { ...command, zone }));
    if (commandType !== NO_MODE) dispatch(turnModeOn(options, { ...command, zone }));
  };
