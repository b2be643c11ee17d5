import type { AppState } from '@/app/core/AppState';
import { translate } from '@/app/core/translate';
import { isTransitional } from '@/appliances/model/phases/laundryPhases';
import type { Phase } from '@/appliances/model/phases/Phase';
import { isOtherRun, type Run } from '@/appliances/model/presentRun';
import { activeApplianceStatus, getActiveApplianceLastShadowParameters } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getReach } from '@/screens/appliance-dashboard/state/getReach';
import { isActiveUpdating } from '@/screens/enrollment/state/campaigns';
import { canDrive } from '@/screens/appliance-dashboard/model/reach';

const { getActiveApplianceId, getPresentRun } = appliancesSlice.selectors;

const BUSY = 'COOKING_START.BUSY';

const byPhase: Partial<Record<Phase, string>> = {
  STARTING_PROGRAM: 'COOKING_START.STARTING',
  SCHEDULED: 'COOKING_START.SCHEDULED',
  ERROR: 'COOKING_START.FAULT',
  PREHEATING: BUSY,
  COOKING: BUSY,
  PROCESSING: BUSY,
  HEATING: BUSY,
  BLENDING: BUSY,
  PAUSE: BUSY,
  PAUSING_PROGRAM: BUSY,
  RESUMING_PROGRAM: BUSY,
  ENDING_PROGRAM: BUSY,
  WATER_DISCHARGE: BUSY,
};

const changeable: readonly (Phase | undefined)[] = ['PREHEATING', 'COOKING', 'PAUSE'];

function outOfReach(state: AppState) {
  const reach = getReach(state);
  if (canDrive(reach)) return undefined;
  return ['TITLE', 'DESCRIPTION'].map((part) => translate(`APPLIANCE_DASHBOARD.${reach}_${part}`)).join('. ');
}

const updating = (state: AppState) =>
  isActiveUpdating(state) ? translate('WASHING_CMD&CTRL.UPDATING_FIRMWARE_STATUS.DESC') : undefined;

const openDoor = (state: AppState) =>
  getActiveApplianceLastShadowParameters(state)?.doorStatus?.parNewVal === '1'
    ? translate('COOKING_START.DOOR_OPEN')
    : undefined;

/** The translated reason why the active oven or microwave can't start a program now; undefined if it can. */
export function getCookingObstacle(state: AppState) {
  const phase = activeApplianceStatus(state);
  const key = phase && byPhase[phase];
  return outOfReach(state) ?? updating(state) ?? (key ? translate(key) : openDoor(state));
}

/** The same for changing the running program; with `meant` only that one, not another that has begun since. */
export function getChangeObstacle(state: AppState, meant?: Run) {
  const present = getPresentRun(state, getActiveApplianceId(state) ?? '');
  const phase = activeApplianceStatus(state);
  const isRunning = changeable.includes(phase) && !(meant && isOtherRun(meant, present));
  // Until the appliance has answered a stop, nobody knows that the program has ended.
  const key = (phase && isTransitional(phase) && byPhase[phase]) || 'COOKING_START.NOT_RUNNING';
  return outOfReach(state) ?? (isRunning ? undefined : translate(key));
}

/** The same for a program that has to be restarted to change it. */
export const getRestartObstacle = (state: AppState, meant?: Run) => getChangeObstacle(state, meant) ?? openDoor(state);
