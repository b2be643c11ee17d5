/*
 * Connects one value of a wine to a draft page with a text input. The parameter from the route
 * selects the functions in `parameterFields`: `read` turns the wine into text, `problemOf` checks
 * the text and `write` turns it back into fields. The text lives in the draft until it's saved.
 */
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { keepInDemo } from '../changeWine';
import { getEditHeaderTitle } from '../model/wineTexts';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { WineValueInput } from './components/WineValueInput';
import { parameterFields } from './model/editedParameter';
import { useStoredWine } from './useStoredWine';
import { useWineChange } from './useWineChange';

/** Edits a single value of a stored wine. */
export function EditBottleParameterScreen() {
  const dispatch = useAppDispatch();
  const { item, parameter } = useKuvRoute<'EditBottleParameter'>().params;
  const wine = useStoredWine(item);
  const { read, write, problemOf } = parameterFields[parameter];
  const draft = useDraft({ text: read(wine) });
  // Checked for each new text. Parameters without `problemOf` have no problem to show.
  const problem = problemOf?.(draft.values.text);
  const { submit, ...saving } = useWineChange();
  const closePage = useClosePage();
  function save({ text }: { text: string }) {
    const changed = write(text);
    // If the demo has kept the change, no request is sent and the page closes at once.
    if (dispatch(keepInDemo(wine, changed))) return NavigationService.goBack();
    // Sends only the id and the written fields, not the whole wine. `closePage` is handed over
    // instead of called, so `useWineChange` decides when the page closes.
    submit(wineCellarSlice.actions.editBottle({ id: wine.id, ...changed }), closePage);
  }
  return (
    <DraftPage
      {...saving}
      title={translate(getEditHeaderTitle(parameter))}
      draft={draft}
      problem={problem && translate(problem)}
      onSave={save}
    >
      <WineValueInput parameter={parameter} text={draft.values.text} onChange={(text) => draft.change({ text })} />
    </DraftPage>
  );
}
