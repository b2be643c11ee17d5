/*
 * Tells from the reported values whether the active unit is cleaning itself, and from its history
 * when it was last told to. The search takes the first match, so it relies on the newest entry
 * coming first.
 */
import type { AppState } from '@/app/core/AppState';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { getActiveApplianceLastCommands, getMappedShadowParameters } from '@/appliances/state/activeAppliance';
import { isProgramNameSelfClean } from '../model/acProgramNames';
import { programNameOf } from '../model/programNameOf';

export function getIsSelfCleaning(state: AppState) {
  const { onOffStatus, selfCleaningStatus, selfCleaning56Status } = getMappedShadowParameters(state);
  // Either status is enough. A missing power status doesn't count as off.
  return onOffStatus !== '0' && (selfCleaningStatus === '1' || selfCleaning56Status === '1');
}

/** The last self-cleaning in the active unit's history. */
export const getLastSelfClean = (state: AppState) =>
  getActiveApplianceLastCommands(state)?.find((entry): entry is CommandHistory =>
    isProgramNameSelfClean(programNameOf(entry)),
  )?.command?.timestamp;
