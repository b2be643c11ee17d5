import { useState } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { draftOf, problemOf } from '../model/bottleDraft';
import { useSaveBottle } from '../useSaveBottle';
import { useZonePlan } from '../useZonePlan';
import { BottleEditorPanel } from './BottleEditorPanel';
import { RemoveWineDialog } from './RemoveWineDialog';
import { useUploadedPhoto } from './useUploadedPhoto';

interface BottleEditorProps {
  wine: Partial<WineBottle>;
  /** Adds a wine, or bottles to an existing one, instead of editing it. */
  isAdding?: boolean;
  /** The rating service knows the wine. */
  isKnown?: boolean;
  /** Opened from a food inventory. */
  isFromInventory?: boolean;
}

/** The form for checking, editing and saving a bottle. */
export function BottleEditor({ wine, isAdding = false, isKnown = false, isFromInventory = false }: BottleEditorProps) {
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const draft = useDraft(draftOf(wine));
  const plan = useZonePlan(draft.values, isAdding);
  const [isRemoving, setIsRemoving] = useState(false);
  const { save, isSaving, hasFailed } = useSaveBottle({ wine, isAdding, isFromInventory });
  const photo = useUploadedPhoto((image) => draft.change({ image }));
  const problem = photo.isLoading ? 'WC.EDIT_BOTTLE.PHOTO_UNDERWAY' : problemOf(draft.values, isKnown);

  /** An empty change marks the draft as unsaved again, so that leaving asks first. */
  const goOnEditing = () => draft.change({});
  async function saveDraft() {
    if (!(await save(draft.changes, plan))) goOnEditing();
  }
  const askToRemove = () => (isDemoMode ? dispatch(demoSlice.actions.setShowToast(true)) : setIsRemoving(true));

  return (
    <>
      <DraftPage
        title={translate(isAdding ? 'WC.ADD_BOTTLE.ADD' : 'WC.EDIT_BOTTLE.TITLE')}
        draft={draft}
        onSave={() => void saveDraft()}
        saveLabel={translate('WC.ADD_BOTTLE.SAVE')}
        problem={problem && translate(problem)}
        isSaving={isSaving}
        guardsWhileSaving
        hasFailed={hasFailed}
        removeButton={
          isAdding
            ? undefined
            : {
                label: translate('WC.EDIT_BOTTLE.DELETE'),
                variant: 'dangerGhost',
                iconMonochromeName: 'icon.cross.delete',
                onPress: askToRemove,
                testID: 'delete-bottle',
              }
        }
      >
        {photo.hasFailed && <InfoBoxStandalone type="warning" description={translate('WC.EDIT_BOTTLE.PHOTO_FAILED')} />}
        <BottleEditorPanel
          wine={wine}
          draft={draft.values}
          onChange={draft.change}
          isKnown={isKnown}
          isAdding={isAdding}
          plan={plan}
        />
      </DraftPage>
      {isRemoving && wine.id && (
        <RemoveWineDialog
          id={wine.id}
          onClose={() => {
            setIsRemoving(false);
            goOnEditing();
          }}
        />
      )}
    </>
  );
}
