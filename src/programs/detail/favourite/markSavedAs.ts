import type { AppThunk } from '@/app/core/storeHandle';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { asOpened } from '../../engine/model/draft/openDraft';
import type { ParameterViews } from '../../engine/model/options/ParameterView';
import { getProgramDraft } from '../../engine/state/programDraft';

/**
 * Marks the draft as this favourite or, without an argument, as a plain program. `saved` is what the cloud has got: a
 * change that was made since then is still unsaved.
 */
export const markSavedAs =
  (favourite?: { id?: string; favouriteName?: string }, saved?: ParameterViews): AppThunk =>
  (dispatch, getState) => {
    const draft = getProgramDraft(getState());
    if (!draft) return;
    const origin = favourite ? SendCommandOrigin.FavoriteProgram : SendCommandOrigin.StandardProgram;
    const command = { ...draft.command, origin, parametersUIScreen: asOpened(draft.command.parametersUIScreen, saved) };
    const { id, favouriteName } = favourite ?? {};
    dispatch(selectedCommandSlice.actions.setSelectedCommand({ ...draft, id, SK: undefined, favouriteName, command }));
  };
