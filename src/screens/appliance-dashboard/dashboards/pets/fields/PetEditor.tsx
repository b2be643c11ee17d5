import type { ReactNode } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { StoredPet } from '@/screens/home/pets/model/getPetDataFromApiResult';
import { petsSlice } from '@/screens/home/pets/state/petsSlice';
import { usePetChange } from '../usePetChange';
import type { PetFieldSection, PetTexts } from './model/PetField';
import { PetFields } from './PetFields';

interface PetEditorProps {
  title: string;
  pet: StoredPet;
  sections: readonly PetFieldSection[];
  /** What the pet's record holds for these fields, and the record with other texts. */
  saved: PetTexts;
  withTexts: (texts: PetTexts) => StoredPet;
  problemOf?: (texts: PetTexts) => string | undefined;
  /** Above the fields. */
  children?: ReactNode;
  /** What is to be done when the person thinks better of it. */
  removeButton?: (submit: ReturnType<typeof usePetChange>['submit'], keepDraft: () => void) => ButtonRecord;
}

/** Changes a part of a pet's record. The three pages that do so differ only by their fields. */
export function PetEditor(props: PetEditorProps) {
  const { title, pet, sections, saved, withTexts, problemOf, removeButton, children } = props;
  const draft = useDraft(saved);
  const { submit, isSaving, hasFailed } = usePetChange(pet.petId);
  const problem = draft.isChanged ? problemOf?.(draft.values) : 'BLOCKS.SETTINGS.NO_CHANGE';
  return (
    <DraftPage
      title={title}
      draft={draft}
      isSaving={isSaving}
      hasFailed={hasFailed}
      problem={problem && translate(problem)}
      onSave={(texts) => submit(petsSlice.actions.editPetData({ petData: withTexts(texts) }), NavigationService.goBack)}
      removeButton={removeButton?.(submit, () => draft.change({}))}
    >
      {children}
      <PetFields sections={sections} texts={draft.values} onChange={draft.change} />
    </DraftPage>
  );
}
