/*
 * Ties together the draft of a bottle, the list of stored wines, the zone plan, the photo upload
 * and the saving. Values flow down to BottleEditorPanel and changes come back through
 * draft.change; saving then gets the draft's changes and the plan. Removing a wine is a separate
 * change with its own dialog, and the page counts as saved when either of the two has succeeded.
 * Saving and removing both go through outsideDemo.
 */
import { useState } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { getBottleStored } from '../../state/wineSelectors';
import { knownWine } from '../model/bottleChange';
import { draftOf, problemOf } from '../model/bottleDraft';
import { typedNumber } from '../model/wineNumbers';
import { useSaveBottle } from '../useSaveBottle';
import { useWineChange } from '../useWineChange';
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
  const outsideDemo = useOutsideDemo();
  const draft = useDraft(draftOf(wine));
  const stored = useAppSelector(getBottleStored);
  // Uses the year from the draft, not the wine's own, so the match is renewed as the vintage is
  // typed: a stored 2019 is found for '2019' but not for '2018'. Nothing is looked up when
  // editing.
  const present = isAdding ? knownWine({ ...wine, year: typedNumber(draft.values.year) }, stored) : undefined;
  // Further bottles go where the wine's others lie, whose zone keeps its climate.
  const usual = (present?.quantity !== 0 && numberOf(present?.zone)) || undefined;
  // A zone chosen in the form goes first. Without a match, with 0 bottles left or without a number
  // for the zone, there is no usual one to fall back on.
  const zone = draft.values.zone ?? usual;
  // The second argument is true if the bottle goes to a new place: with 2 as the usual zone it is
  // false for zone 2 and true for zone 1. It is also true without a usual zone, and false when
  // editing.
  const plan = useZonePlan({ ...draft.values, zone }, isAdding && (!usual || zone !== usual));
  const [isRemoving, setIsRemoving] = useState(false);
  // The rest is spread into the page before isSaved is set there, so the combined value wins.
  const { save, ...saving } = useSaveBottle({ wine, isAdding, isFromInventory });
  const removal = useWineChange();
  const photo = useUploadedPhoto((image) => draft.change({ image }));
  // A running upload goes before other problems, since the draft doesn't have the new image yet.
  const problem = photo.isLoading ? 'WC.EDIT_BOTTLE.PHOTO_UNDERWAY' : problemOf(draft.values, isKnown);

  return (
    <>
      <DraftPage
        {...saving}
        title={translate(isAdding ? 'WC.ADD_BOTTLE.ADD' : 'WC.EDIT_BOTTLE.TITLE')}
        draft={draft}
        onSave={() => outsideDemo(() => save(draft.changes, plan))}
        saveLabel={translate('WC.ADD_BOTTLE.SAVE')}
        problem={problem && translate(problem)}
        isSaved={saving.isSaved || removal.isSaved}
        guardsWhileSaving
        removeButton={
          isAdding
            ? undefined
            : {
                label: translate('WC.EDIT_BOTTLE.DELETE'),
                variant: 'dangerGhost',
                iconMonochromeName: 'icon.cross.delete',
                onPress: () => outsideDemo(() => setIsRemoving(true)),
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
          present={present?.quantity}
          plan={plan}
        />
      </DraftPage>
      {isRemoving && wine.id && (
        <RemoveWineDialog id={wine.id} removal={removal} onClose={() => setIsRemoving(false)} />
      )}
    </>
  );
}
