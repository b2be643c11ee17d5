import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getSelectedCommand } from '@/appliances/state/selectedCommand';
import type { SelectedCommand } from '@/appliances/state/selectedCommandSlice';
import type { Machine, ProgramDraft } from '../model/draft/ProgramDraft';

const { getActiveAppliance, getActiveApplianceId } = appliancesSlice.selectors;

/** The open appliance, once its programs are there. Another object with every status message: read it, don't select it. */
export const getMachine = createSelector(
  [getActiveAppliance, getActiveApplianceCommands],
  (appliance, commands): Machine | undefined => appliance && commands && { appliance, commands },
);

const isDraftFor = (selected: SelectedCommand | null, macAddress: string | null): selected is ProgramDraft =>
  selected?.command?.parametersUIScreen !== undefined && selected.draftFor === macAddress;

/** The selected command, once it has been opened on the appliance in sight. */
export function getProgramDraft(state: AppState): ProgramDraft | undefined {
  const selected = getSelectedCommand(state);
  return isDraftFor(selected, getActiveApplianceId(state)) ? selected : undefined;
}
