import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { blockedOptions, canSwitchDryingOff } from './model/draft/changeDraft';
import { commandToSend } from './model/draft/commandToSend';
import { cycleOf } from './model/draft/ProgramDraft';
import { figuresOf, isChanged } from './model/draft/readDraft';
import { getProgramDraft } from './state/programDraft';
import { useUpdateCommandParameter } from './useUpdateCommandParameter';

/**
 * The program that `useOpenProgram` has opened, for its screen, drawers and pages; undefined before that.
 * Status messages from the appliance don't cause a re-render.
 */
export function useProgramDraft() {
  const store = useStore<AppState>();
  const draft = useAppSelector(getProgramDraft);
  const commands = useAppSelector(getActiveApplianceCommands);
  const appliance = useApplianceRecord();
  const classes = useAppSelector(appliancesSlice.selectors.getEnergyEfficiencyDW)?.programs;
  const { update } = useUpdateCommandParameter();
  if (!draft || !commands || !appliance) return undefined;

  const machine = { appliance, commands };
  /** Read from the store, so that it includes changes that haven't been rendered yet. */
  const latest = () => getProgramDraft(store.getState()) ?? draft;
  return {
    draft,
    machine,
    cycle: cycleOf(machine, draft.command.programName),
    figures: figuresOf(machine, draft, classes),
    isChanged: isChanged(draft),
    blocked: blockedOptions(machine, draft),
    canSwitchDryingOff: canSwitchDryingOff(machine, draft),
    change: update,
    command: () => commandToSend(machine, latest()),
  };
}
export type OpenProgram = NonNullable<ReturnType<typeof useProgramDraft>>;
