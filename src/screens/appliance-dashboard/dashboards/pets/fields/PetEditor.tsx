/*
 * Connects a draft of texts with the pet's record. textsOf supplies the starting texts, PetFields
 * displays the draft's values and reports edits to it, and saving submits an editPetData action
 * with the stored pet and the draft's changes. The page is given closePage as the second argument
 * of that submit.
 */
import type { ReactNode } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import type { StoredPet } from '../model/getPetDataFromApiResult';
import { petsSlice } from '../state/petsSlice';
import { usePetChange } from '../components/usePetChange';
import type { PetFieldSection, PetTexts } from './model/PetField';
import { textsOf, type PetPart } from './model/petParts';
import { PetFields } from './PetFields';

interface PetEditorProps {
  title: string;
  pet: StoredPet;
  part: PetPart;
  sections: readonly PetFieldSection[];
  /**
   * Returns a text key, which is translated below, or undefined if the values can be saved.
   */
  problemOf?: (texts: PetTexts) => string | undefined;
  /** Rendered above the fields. */
  children?: ReactNode;
  /** A button that deletes the record. */
  removeButton?: (submit: ReturnType<typeof usePetChange>['submit']) => ButtonRecord;
}

/** Edits a part of a pet's record. The three pages that use it only differ in their fields. */
export function PetEditor(props: PetEditorProps) {
  const { title, pet, part, sections, problemOf, removeButton, children } = props;
  const draft = useDraft(textsOf(pet, part));
  // submit is split off because the rest of the result is spread onto DraftPage as props.
  const { submit, ...saving } = usePetChange(pet.petId);
  const closePage = useClosePage();
  // An untouched draft counts as a problem itself, so problemOf isn't asked before something has
  // changed.
  const problem = draft.isChanged ? problemOf?.(draft.values) : 'BLOCKS.SETTINGS.NO_CHANGE';
  return (
    <DraftPage
      {...saving}
      title={title}
      draft={draft}
      guardsWhileSaving
      problem={problem && translate(problem)}
      onSave={() =>
        submit(petsSlice.actions.editPetData({ petData: pet, changes: { part, texts: draft.changes } }), closePage)
      }
      removeButton={removeButton?.(submit)}
    >
      {children}
      <PetFields sections={sections} texts={draft.values} onChange={draft.change} />
    </DraftPage>
  );
}
