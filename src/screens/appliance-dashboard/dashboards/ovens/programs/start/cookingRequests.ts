import type { AppState } from '@/app/core/AppState';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import {
  requestOf,
  SendCommandOrigin,
  type AncillaryValues,
  type SendCommandRequest,
} from '@/appliances/model/CommandPayload';
import {
  getActiveApplianceCommands,
  getCurrentApplianceTypeOptions,
  getStartProgram,
} from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { expectedParameters } from '@/appliances/state/expectedParameters';
import type { ProgramCommand, Values } from '@/programs/engine/model/ProgramCommand';
import { without } from '@/programs/engine/model/values';
import { getOVpayload } from '../../ovenPayloads';
import { getHasManualPreheat } from '../../state/ovenFacts';
import { openCookingDraft } from '../model/cookingDraft';
import { runningChange } from '../model/runningChange';

const { getActiveAppliance } = appliancesSlice.selectors;

/** The start command of a draft, with further ancillary values; undefined without an active appliance. */
export function startRequest(
  state: AppState,
  draft: ProgramCommand,
  originScreen?: string,
  ancillaries?: AncillaryValues | false,
) {
  const appliance = getActiveAppliance(state);
  if (!appliance) return undefined;
  const options = getCurrentApplianceTypeOptions(state);
  const payload = getOVpayload(draft, 'startProgram', getActiveApplianceCommands(state), appliance, options);
  const ancillaryParameters = { ...payload.ancillaryParameters, ...ancillaries };
  return { ...requestOf({ ...payload, ancillaryParameters }), originScreen };
}

/**
 * The start command of a program with its default settings, for starting it directly from a list. An oven that preheats
 * by the clock is told of it beside the parameters only.
 */
export function quickStartRequest(state: AppState, programName: string): SendCommandRequest | undefined {
  const program = getStartProgram(state)?.[programName];
  const draft = openCookingDraft({ command: { programName, origin: SendCommandOrigin.AllProgramListOV } }, program);
  const request = startRequest(state, draft, AnalyticsScreen.QEM_PROGRAMS);
  if (!program || !request) return undefined;
  const payload = request.sendCommandPayload;
  const { prCode, preheatStatus, tempSel, prTime } = mapCommandParameters(program.parameters);
  const all = { ...payload.parameters, prCode, preheatStatus, tempSel, prTime };
  const parameters = getHasManualPreheat(state) ? without(all, 'preheatStatus') : all;
  return { ...request, sendCommandPayload: { ...payload, parameters } };
}

/**
 * The command that changes the running program's temperature or duration. A generic program isn't in the oven's
 * catalogue.
 */
export function changeRequest(state: AppState, draft: ProgramCommand, running: Values, isGeneric: boolean) {
  const oven = getActiveAppliance(state);
  if (!oven) return undefined;
  const payload = getOVpayload(isGeneric ? draft : undefined, 'setParameters', getActiveApplianceCommands(state), oven);
  const { tempSel, prTime } = draft.command.parameters;
  // An unchanged temperature is the present one: somebody else may have set it since the page was opened. What stays cold
  // keeps it too, whatever was chosen before that began.
  const isKept = tempSel === running.tempSel || running.tempSel === '0';
  const present = expectedParameters(state, oven.macAddress)?.tempSel?.parNewVal ?? running.tempSel;
  const heat = isKept ? present : tempSel;
  return requestOf(runningChange(payload, { tempSel: heat, prTime }, running, isGeneric));
}
