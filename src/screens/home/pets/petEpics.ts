/*
 * Answers the pet requests of the slice with service calls, and turns the answers into store
 * actions. A photo on the device is uploaded first, and the pet is then sent with the address that
 * came back. Adding ends in a new read of the list, editing writes the sent values straight into
 * the store, and deleting does both: it removes the pet locally and reads again.
 */
import { map, mergeMap, of } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { setUserProperty } from '@/app/frame/analytics/userProperties';
import { requestEpic } from '@/app/frame/requestEpic';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import { FileUpload } from '@/services/model/FileUpload';
import { given } from '@/services/model/given';
import { getPetDataFromApiResult } from './model/getPetDataFromApiResult';
import { petsSlice } from './state/petsSlice';

const { actions, selectors } = petsSlice;
const client = httpClients.utilityMicroService;

/** The address of a photo once the service has it. The demo shows it from where it lies. */
function published(path: string | undefined, state: AppState) {
  // Emits once even without a path, so that the `mergeMap` behind it still sends the pet.
  if (!path || demoSlice.selectors.getIsDemoMode(state)) return of(path);
  const photo = new FileUpload({ path, fieldName: 'image', mimeType: 'image/jpeg' });
  return client.uploadPetPhoto(photo).pipe(map(({ data }) => given(data.url)));
}

export const petEpics = [
  requestEpic('retrievePetDataEpic', {
    on: actions.retrievePetData,
    call: () => client.retrievePetData(),
    store(pets) {
      setUserProperty('PET_NUMBER_ADDED', pets.length);
      // An empty answer isn't stored, so the pets already in the store stay. The last pet
      // therefore goes through `storeDeletePet`, not through this read.
      const stored = pets.length > 0 ? [actions.storePetData(getPetDataFromApiResult(pets))] : [];
      return [...stored, actions.setPetDataLoading(false), actions.setSelectedPetImage(undefined)];
    },
    onFailure: () => [actions.setPetDataLoading(false)],
  }),

  requestEpic('addNewPetDataEpic', {
    on: actions.addNewPetData,
    order: 'inTurn',
    // If the upload fails, `addPet` is never called.
    call: (pet, state) => published(pet.image, state).pipe(mergeMap((image) => client.addPet({ ...pet, image }))),
    store: () => [actions.setErrorOnUpdate(false), actions.retrievePetData()],
    loader: actions.setPetDataLoading,
    onFailure: () => [actions.setErrorOnUpdate(true)],
  }),

  // The picked photo is dropped in any case: left waiting, it would be saved for the next pet that is opened.
  requestEpic('editPetDataEpic', {
    on: actions.editPetData,
    order: 'inTurn',
    // `petId` exists only in the store, so it is split off before sending and put back for the
    // reducer, which finds the pet by it. Without `editPhoto` the upload step yields undefined,
    // and the default `image = pet.image` keeps the old photo.
    call: ({ petData: { petId, ...pet }, editPhoto }, state) =>
      published(editPhoto ? selectors.getSelectedPetImage(state) : undefined, state).pipe(
        mergeMap((image = pet.image) =>
          client.editPet({ ...pet, image }).pipe(map((answer) => ({ ...answer, data: { ...pet, image, petId } }))),
        ),
      ),
    store: (petData) => [
      actions.storeEditedPetData({ petData }),
      actions.setErrorOnUpdate(false),
      actions.setSelectedPetImage(undefined),
    ],
    loader: actions.setPetDataLoading,
    onFailure: () => [actions.setErrorOnUpdate(true), actions.setSelectedPetImage(undefined)],
  }),

  requestEpic('deletePetEpic', {
    on: actions.deletePet,
    call: (petId) => client.deletePet(petId),
    store: (_, petId) => [actions.storeDeletePet(petId), actions.retrievePetData(), actions.retrieveUpcomingPetTasks()],
    loader: actions.setPetDataLoading,
    failureText: 'deletePetEpic: ',
  }),
];
