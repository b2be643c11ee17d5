/*
 * Collects the data for a new pet and saves it with one action. Type and name live in the draft,
 * while the photo comes back from the camera page as a parameter of this route. The page therefore
 * joins both sources when it decides whether something has changed and when it saves.
 */
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { PetType } from '@/services/model/records/Pet';
import { petsSlice } from '../state/petsSlice';
import { PhotoProgress } from '../components/PhotoProgress';
import { usePetChange } from '../components/usePetChange';
import { AddPetForm } from './AddPetForm';

/**
 * The flag makes the camera page return the photo through this route's parameters instead of
 * storing it for the selected pet.
 */
const takePhoto = () => NavigationService.navigate('AddPetCamera', { isForNewPet: true });

/** Adds a pet with its name and type. All other data can be added in its profile. */
export function AddPetScreen() {
  const { photo, fromAddTask } = useKuvRoute<'AddPet'>().params;
  const draft = useDraft<{ type?: PetType; name: string }>({ name: '' });
  const { type, name } = draft.values;
  // What remains in saving is spread on the page, so submit is taken out first.
  const { submit, ...saving } = usePetChange('new pet');
  const closePage = useClosePage();

  // The type is checked before the name, so only one problem is shown at a time. A name of spaces
  // counts as missing, since the trimmed name is what gets saved.
  const missing = !type ? 'PET.ADD_PET.NO_TYPE' : !name.trim() ? 'PET.ADD_PET.NO_NAME' : undefined;
  return (
    <DraftPage
      {...saving}
      title={translate('PET.ADD_PET.TITLE')}
      subtitle={translate(fromAddTask ? 'PET.ADD_PET.FOR_TASK' : 'PET.ADD_PET.DESCRIPTION')}
      isLeftClose
      draft={{ ...draft, isChanged: draft.isChanged || !!photo }}
      saveLabel={translate('PET.ADD_PET.CONFIRM')}
      problem={missing && translate(missing)}
      guardsWhileSaving
      onSave={() => submit(petsSlice.actions.addNewPetData({ name: name.trim(), type, image: photo }), closePage)}
    >
      <AddPetForm
        selectedPetType={type}
        name={name}
        image={photo}
        isSaving={saving.isSaving}
        onChoosePetType={(chosen) => draft.change({ type: chosen })}
        onChangePetName={(typed) => draft.change({ name: typed })}
        onAddPhoto={takePhoto}
      />
      {saving.isSaving && !!photo && <PhotoProgress />}
    </DraftPage>
  );
}
