import type { AppThunk } from '@/app/core/storeHandle';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { asOpened } from '../../engine/model/draft/openDraft';
import { getProgramDraft } from '../../engine/state/programDraft';

/** Marks the draft as this favourite without unsaved changes or, without an argument, as a plain program. */
export const markSavedAs =
  (favourite?: { id?: string; favouriteName?: string }): AppThunk =>
  (dispatch, getState) => {
    const draft = getProgramDraft(getState());
    if (!draft) return;
    const origin = favourite ? SendCommandOrigin.FavoriteProgram : SendCommandOrigin.StandardProgram;
    const command = { ...draft.command, origin, parametersUIScreen: asOpened(draft.command.parametersUIScreen) };
    const { id, favouriteName } = favourite ?? {};
    dispatch(selectedCommandSlice.actions.setSelectedCommand({ ...draft, id, SK: undefined, favouriteName, command }));
  };
