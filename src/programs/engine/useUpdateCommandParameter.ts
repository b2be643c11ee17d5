/*
 * Gives components a function that applies changes to the open draft and stores the result. The
 * rules themselves run in `changeDraft`; this hook only fetches its input and dispatches its
 * output.
 */
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { changeDraft } from './model/draft/changeDraft';
import type { Info } from './model/rules/ParameterMaps';
import type { Changes } from './model/rules/UpdateCommandParametersManager';
import { getMachine, getProgramDraft } from './state/programDraft';

/** Changes options of the open program. Each call reads the latest draft, so quick successive changes all count. */
export function useUpdateCommandParameter() {
  const store = useStore<AppState>();

  function update(values: Changes, additionalInfo?: Info) {
    // Read at the time of the call and not of the render, so a second call builds on the first.
    const [machine, draft] = [getMachine(store.getState()), getProgramDraft(store.getState())];
    // Without loaded programs or a draft for the active appliance the change is dropped silently.
    if (!machine || !draft) return;
    const { parametersUIScreen, parameters, ancillaryParameters } = changeDraft(
      machine,
      draft,
      values,
      additionalInfo,
    ).command;
    const { updateNewSelectedCommandParameters } = selectedCommandSlice.actions;
    // Only these three parts of the command are handed on, not the whole draft.
    store.dispatch(updateNewSelectedCommandParameters({ parametersUIScreen, parameters, ancillaryParameters }));
  }

  return { update };
}
