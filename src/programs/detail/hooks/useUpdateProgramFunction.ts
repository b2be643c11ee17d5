import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { getMappedCommand } from '../../engine/model/commands/getMappedCommand';
import { getProgramDraft } from '../../engine/state/programDraft';

/** The functions of a garment cabinet are separate programs that share one position on its panel. */
export function useUpdateProgramFunction() {
  const store = useStore<AppState>();

  // Uses the dictionary, as the list of programs isn't loaded when the detail was opened from a card.
  function updateProgramFunction(prCode: string) {
    const programs = getStartProgram(store.getState());
    const position = getProgramDraft(store.getState())?.command.parameters.prPosition;
    const sibling = Object.keys(programs ?? {})
      .map((programId) => getMappedCommand({ programId }, programs))
      .find(({ command: { parameters } }) => parameters.prPosition === position && parameters.prCode === prCode);
    // The open detail screen then creates a new draft.
    if (sibling) store.dispatch(selectedCommandSlice.actions.setSelectedCommand(sibling));
  }

  return { updateProgramFunction };
}
