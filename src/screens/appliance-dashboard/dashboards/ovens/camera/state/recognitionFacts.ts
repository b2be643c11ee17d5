/*
 * Derives from the store whether the oven is running something that the recognition started. The
 * state has no flag for it: the newest start command is compared with the values that the oven
 * reports, and its origin is then read from the command.
 */
import type { AppState } from '@/app/core/AppState';
import {
  activeApplianceStatus,
  getActiveApplianceLastCommandsIncludingTolvitaste,
  getActiveApplianceLastShadowParameters,
} from '@/appliances/state/activeAppliance';
import { hasProgram } from '../../dashboard/model/runningCommand';
import { getNewestStart } from '../../state/getNewestStart';
import { isRecognitionCommand, type History } from '../model/clusters';
import { PreheatPhase } from '../model/getPreheatAnalyzingContent';
import { PREHEAT_FAMILY } from '../model/recognisedStart';

export const getRecognitionHistory = (state: AppState) =>
  getActiveApplianceLastCommandsIncludingTolvitaste(state) as History | undefined;

/**
 * The last start command, if the oven reports the same values. Otherwise another program has been started at its panel.
 */
function getRunningStart(state: AppState, values: readonly ('prCode' | 'tempSel' | 'prTime')[]) {
  if (!hasProgram(activeApplianceStatus(state))) return undefined;
  const start = getNewestStart(state);
  const reported = getActiveApplianceLastShadowParameters(state);
  // If 180 was sent as tempSel and the oven reports 200, the start no longer counts. Values are
  // compared strictly, as strings.
  return values.every((name) => start?.parameters?.[name] === reported?.[name]?.parNewVal) ? start : undefined;
}

/**
 * Compares just the program code, so a dish still counts after its temperature or time was
 * changed.
 */
export const getIsTolvitasteRunning = (state: AppState) => isRecognitionCommand(getRunningStart(state, ['prCode']));

/** Undefined unless the oven is preheating for a recognition. */
export function getPreheatPhase(state: AppState) {
  const start = getRunningStart(state, ['prCode', 'tempSel', 'prTime']);
  if (start?.ancillaryParameters?.programFamily !== PREHEAT_FAMILY) return undefined;
  // Each other status with a program, such as COOKING, means that the heating up is over.
  return activeApplianceStatus(state) === 'PREHEATING' ? PreheatPhase.IN_PROGRESS : PreheatPhase.ENDED;
}
