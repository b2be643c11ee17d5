import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { getMappedCommand } from '../../engine/model/commands/getMappedCommand';
import { getProgramDraft } from '../../engine/state/programDraft';

/** A cabinet's functions are programs of their own, which share a place on its panel. */
export function useUpdateProgramFunction() {
  const store = useStore<AppState>();

  // By the dictionary, as there is no list of programs yet for a detail that was opened from a card.
  function updateProgramFunction(prCode: string) {
    const programs = getStartProgram(store.getState());
    const position = getProgramDraft(store.getState())?.command.parameters.prPosition;
    const sibling = Object.keys(programs ?? {})
      .map((programId) => getMappedCommand({ programId }, programs))
      .find(({ command: { parameters } }) => parameters.prPosition === position && parameters.prCode === prCode);
    // The detail that is open makes its draft anew.
    if (sibling) store.dispatch(selectedCommandSlice.actions.setSelectedCommand(sibling));
  }

  return { updateProgramFunction };
}
