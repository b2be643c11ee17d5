/*
 * Returns a function that asks for confirmation in a popup and then hands the delete action to the
 * caller's `submit`. Nothing is dispatched here.
 */
import type { Action } from '@reduxjs/toolkit';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import type { StoredPet } from '../model/getPetDataFromApiResult';
import { petsSlice } from '../state/petsSlice';
import { openPetTab } from '../components/openPetTab';

/** Deletes a pet after a confirmation, and closes its pages after the service's response. */
export function useDeletePet({ petId, name }: StoredPet) {
  const { immersivePopupV2 } = useNotification();
  // `submit` is an argument of the returned function, not of the hook, since the editor provides
  // it only when it builds its button.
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
        // The dashboard opens in `onDone` and not at the press, so the pet's page stays open while
        // the request runs.
        onPress: () => submit(petsSlice.actions.deletePet(petId), () => openPetTab(Screen.PetDashboard)),
        testID: 'confirm-delete',
      },
      secondaryButton: { label: translate('GLOBALS.GENERAL.CANCEL'), onPress() {} },
    });
}
