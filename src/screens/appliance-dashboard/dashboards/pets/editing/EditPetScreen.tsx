import type { Action } from '@reduxjs/toolkit';
import { Box } from '@/_shared/design-system/components/Box';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import { openPetTab } from '../components/openPetTab';
import { PetPortrait } from '../components/PetPortrait';
import { withPet } from '../components/withPet';
import { aboutSections } from '../fields/model/aboutFields';
import { PetEditor } from '../fields/PetEditor';
import type { StoredPet } from '../model/getPetDataFromApiResult';
import { petsSlice } from '../state/petsSlice';

/** Deletes a pet after a confirmation, and closes its pages after the service's response. */
function useDeletePet({ petId, name }: StoredPet) {
  const { immersivePopupV2 } = useNotification();
  return (submit: (action: Action, onDone: () => void) => void) =>
    immersivePopupV2('', {
      contents: [
        {
          title: translate('PET.EDIT_PET.DELETE_TITLE', { name }),
          description: translate('PET.EDIT_PET.DELETE_DESCRIPTION'),
        },
      ],
      primaryButton: {
        label: translate('PET.EDIT_PET.DELETE'),
        variant: 'dangerPrimary',
        onPress: () => submit(petsSlice.actions.deletePet(petId), () => openPetTab(Screen.PetDashboard)),
        testID: 'confirm-delete',
      },
      secondaryButton: { label: translate('GLOBALS.GENERAL.CANCEL'), onPress() {} },
    });
}

export const EditPetScreen = withPet(({ pet }) => {
  const askToDelete = useDeletePet(pet);
  return (
    <PetEditor
      title={translate('PET.EDIT_PET.TITLE', { name: pet.name })}
      pet={pet}
      part="about"
      sections={aboutSections}
      problemOf={({ name }) => (name?.trim() ? undefined : 'PET.ADD_PET.NO_NAME')}
      removeButton={(submit) => ({
        label: translate('PET.EDIT_PET.DELETE'),
        variant: 'dangerGhost',
        onPress: () => askToDelete(submit),
        testID: 'delete-pet',
      })}
    >
      <Box alignItems="center">
        <PetPortrait pet={pet} place="editor" />
      </Box>
    </PetEditor>
  );
});
