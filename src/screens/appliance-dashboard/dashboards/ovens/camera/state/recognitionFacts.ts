import type { AppState } from '@/app/core/AppState';
import {
  activeApplianceStatus,
  getActiveApplianceLastCommands,
  getActiveApplianceLastCommandsIncludingTolvitaste,
  getActiveApplianceLastShadowParameters,
} from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { hasProgram } from '../../dashboard/model/runningCommand';
import type { CookingCommand } from '../../model/CookingCommand';
import { isRecognitionCommand, type History } from '../model/clusters';
import { PreheatPhase } from '../model/getPreheatAnalyzingContent';
import { PREHEAT_FAMILY } from '../model/recognisedStart';

const timeOf = ({ timestamp = '' }: CookingCommand) => Date.parse(timestamp) || 0;

export const getRecognitionHistory = (state: AppState) =>
  getActiveApplianceLastCommandsIncludingTolvitaste(state) as History | undefined;

/**
 * The last start command, if the oven reports the same values. Otherwise another program has been started at its panel.
 */
function getRunningStart(state: AppState, values: readonly ('prCode' | 'recipeId' | 'tempSel' | 'prTime')[]) {
  if (!hasProgram(activeApplianceStatus(state))) return undefined;
  const macAddress = appliancesSlice.selectors.getActiveApplianceId(state) ?? '';
  const histories = [getRecognitionHistory(state), getActiveApplianceLastCommands(state) as History | undefined];
  const [start] = [
    programsSlice.selectors.getLastCommandsSent(state)[macAddress],
    ...histories.flatMap((history = []) => history.map((entry) => entry?.command)),
  ]
    .flatMap((command) => (command?.commandName === 'startProgram' ? [command] : []))
    .sort((one, other) => timeOf(other) - timeOf(one));
  const reported = getActiveApplianceLastShadowParameters(state);
  return values.every((name) => start?.parameters?.[name] === reported?.[name]?.parNewVal) ? start : undefined;
}

export const getIsTolvitasteRunning = (state: AppState) => isRecognitionCommand(getRunningStart(state, ['prCode']));

/** Undefined unless the oven is preheating for a recognition. */
export function getPreheatPhase(state: AppState) {
  const start = getRunningStart(state, ['prCode', 'tempSel', 'prTime']);
  if (start?.ancillaryParameters?.programFamily !== PREHEAT_FAMILY) return undefined;
  return activeApplianceStatus(state) === 'PREHEATING' ? PreheatPhase.IN_PROGRESS : PreheatPhase.ENDED;
}
