import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getSelectedCommand } from '@/appliances/state/selectedCommand';
import type { SelectedCommand } from '@/appliances/state/selectedCommandSlice';
import type { Machine, ProgramDraft } from '../model/draft/ProgramDraft';

const { getActiveAppliance, getActiveApplianceId } = appliancesSlice.selectors;

/** Undefined until the programs are loaded. A new object with each status message, so don't subscribe to it. */
export const getMachine = createSelector(
  [getActiveAppliance, getActiveApplianceCommands],
  (appliance, commands): Machine | undefined => appliance && commands && { appliance, commands },
);

const isDraftFor = (selected: SelectedCommand | null, macAddress: string | null): selected is ProgramDraft =>
  selected?.command?.parametersUIScreen !== undefined && selected.draftFor === macAddress;

/** The selected command, if it's a draft for the active appliance; otherwise undefined. */
export function getProgramDraft(state: AppState): ProgramDraft | undefined {
  const selected = getSelectedCommand(state);
  return isDraftFor(selected, getActiveApplianceId(state)) ? selected : undefined;
}
