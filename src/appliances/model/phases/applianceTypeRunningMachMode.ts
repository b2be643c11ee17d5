/*
 * Tells from an appliance's type and its reported machine mode whether it counts as running. Most
 * types look the mode up in a table, while `RVC` is decided by the modes that don't count.
 */
import type { ApplianceType } from '../ApplianceType';
import { MachineMode, TOMachineMode } from '../machineModes';
import { OVMachModes } from './cookingPhases';
import { RVCMachModes } from './homePhases';

const { EXECUTION_MODE, PAUSE_MODE, DELAY_START_SELECTION_MODE, DELAY_START_EXECUTION_MODE, TEST_MODE } = MachineMode;

/**
 * A paused program and a delayed start count as running too.
 */
const washing = [EXECUTION_MODE, DELAY_START_EXECUTION_MODE, PAUSE_MODE];
const ovens = [OVMachModes.EXECUTION_MODE, OVMachModes.DELAY_START_EXECUTION_MODE, OVMachModes.PAUSE_MODE];

/** The machine modes in which each type counts as running. Other types never do. */
const runningModes: { readonly [Type in ApplianceType]?: readonly string[] | 'always' } = {
  WD: washing,
  WM: washing,
  NC: washing,
  LC: washing,
  TD: [...washing, DELAY_START_SELECTION_MODE, TEST_MODE],
  DW: [...washing, DELAY_START_SELECTION_MODE],
  IH: 'always',
  AC: 'always',
  MW: ovens,
  OV: ovens,
  KT: [OVMachModes.EXECUTION_MODE, OVMachModes.PAUSE_MODE],
  BL: [EXECUTION_MODE, OVMachModes.PAUSE_MODE],
  TO: [EXECUTION_MODE, TOMachineMode.PAUSE_MODE],
};

export function applianceTypeRunningMachMode(machMode: string, type: string): boolean {
  // A mode that isn't known here therefore counts as running, unlike for the types in the table.
  if (type === 'RVC') return machMode !== RVCMachModes.CHARGING && machMode !== RVCMachModes.STANDBY;
  const modes = runningModes[type as ApplianceType];
  // A type without an entry gives false. Mode "4" is running for TD and DW, but not for WM.
  return modes === 'always' || (modes?.includes(machMode) ?? false);
}
