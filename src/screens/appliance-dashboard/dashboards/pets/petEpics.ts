import { catchError, map, mergeMap, of } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { getStore } from '@/app/core/storeHandle';
import { setUserProperty } from '@/appliances/analytics/userProperties';
import { requestEpic } from '@/app/frame/requestEpic';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import { FileUpload } from '@/services/model/FileUpload';
import { given } from '@/services/model/given';
import { notSent } from '@/services/notSent';
import { tellingShare } from '@/services/tellingShare';
import { petChangeEpic } from './petChangeEpic';
import { getPetDataFromApiResult } from './model/getPetDataFromApiResult';
import { wholePet } from './model/wholePet';
import { petsSlice } from './state/petsSlice';

const { actions, selectors } = petsSlice;
const client = httpClients.utilityMicroService;

/** Stores the upload progress of a photo, in steps of a tenth. */
function tellProgress(share?: number) {
  const progress = share === undefined ? undefined : Math.floor(share * 10) / 10;
  const store = getStore();
  if (progress !== selectors.getPhotoProgress(store.getState())) store.dispatch(actions.setPhotoProgress(progress));
}

/** Uploads a photo and emits its URL. In the demo the local file is used instead. */
function published(path: string | undefined, state: AppState) {
  if (!path || demoSlice.selectors.getIsDemoMode(state)) return of(path);
  return tellingShare(tellProgress, (tellShare) =>
    client.uploadPetPhoto(
      new FileUpload({ path, fieldName: 'image', mimeType: 'image/jpeg', onProgress: tellShare() }),
    ),
  ).pipe(
    map(({ data }) => given(data.url)),
    catchError(notSent),
  );
}

export const petEpics = [
  requestEpic('retrievePetDataEpic', {
    on: actions.retrievePetData,
    call: () => client.retrievePetData(),
    store(pets) {
      setUserProperty('PET_NUMBER_ADDED', pets.length);
      return [actions.storePetData(getPetDataFromApiResult(pets)), actions.setPetDataLoading(false)];
    },
    onFailure: () => [actions.setPetDataLoading(false)],
  }),

  petChangeEpic('addNewPetDataEpic', {
    on: actions.addNewPetData,
    order: 'inTurn',
    call: (pet, state) => published(pet.image, state).pipe(mergeMap((image) => client.addPet({ ...pet, image }))),
    store: () => [actions.setPhotoProgress(undefined), actions.retrievePetData()],
    loader: actions.setPetDataLoading,
    onFailure: () => [actions.setPhotoProgress(undefined)],
    rereads: () => actions.retrievePetData(),
  }),

  // Reads the photo from the store, as its upload may have ended after this form was opened.
  petChangeEpic('editPetDataEpic', {
    on: actions.editPetData,
    order: 'inTurn',
    call({ petData, editPhoto }, state) {
      const stored = selectors.getUserPets(state).find((pet) => pet.petId === petData.petId) ?? petData;
      const { petId, ...pet } = { ...petData, image: stored.image };
      return published(editPhoto ? selectors.getSentPhoto(state, petId) : undefined, state).pipe(
        mergeMap((image = pet.image) =>
          client
            .editPet(wholePet({ ...pet, image }))
            .pipe(map((answer) => ({ ...answer, data: { ...pet, image, petId } }))),
        ),
      );
    },
    // Reads the pets again, as the response to an earlier request may overwrite this change.
    store: (petData, { editPhoto }) => [
      actions.storeEditedPetData({ petData }),
      ...(editPhoto ? [actions.photoEnded(petData.petId)] : []),
      actions.retrievePetData(),
    ],
    loader: actions.setPetDataLoading,
    onFailure: () => [actions.setPhotoProgress(undefined)],
  }),

  petChangeEpic('deletePetEpic', {
    on: actions.deletePet,
    call: (petId) => client.deletePet(petId),
    store: (_, petId) => [actions.storeDeletePet(petId), actions.retrievePetData(), actions.retrieveUpcomingPetTasks()],
    loader: actions.setPetDataLoading,
    failureText: 'deletePetEpic: ',
  }),
];
