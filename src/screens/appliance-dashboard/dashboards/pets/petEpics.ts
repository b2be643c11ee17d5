/*
 * Reads, adds, edits and deletes pets through the utility service and stores the results in the
 * pets slice. Adding and editing first upload the photo, if there is one, and then send the pet
 * with the resulting URL. An edit is applied to the pet as the service has it now, not to the copy
 * on the screen, so that entries from another phone survive. After a successful change the list is
 * read again.
 */
import { catchError, map, mergeMap, of } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { getStore } from '@/app/core/storeHandle';
import { setUserProperty } from '@/appliances/analytics/userProperties';
import { changeStored } from '@/app/frame/changeStored';
import { requestEpic } from '@/app/frame/requestEpic';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import { FileUpload } from '@/services/model/FileUpload';
import { given } from '@/services/model/given';
import { notSent } from '@/services/notSent';
import { tellingShare } from '@/services/tellingShare';
import { withChanges } from './fields/model/petParts';
import { petChangeEpic } from './petChangeEpic';
import { getPetDataFromApiResult } from './model/getPetDataFromApiResult';
import { wholePet } from './model/wholePet';
import { petsSlice } from './state/petsSlice';

const { actions, selectors } = petsSlice;
const client = httpClients.utilityMicroService;

/** Stores the upload progress of a photo, in steps of a tenth. */
function tellProgress(share?: number) {
  // Rounds down, so 0.37 becomes 0.3 and 1 appears only when the upload is complete.
  const progress = share === undefined ? undefined : Math.floor(share * 10) / 10;
  const store = getStore();
  // Reports within the same tenth are dropped, which spares the store's subscribers an update that
  // shows nothing new.
  if (progress !== selectors.getPhotoProgress(store.getState())) store.dispatch(actions.setPhotoProgress(progress));
}

/** Uploads a photo and emits its URL. In the demo the local file is used instead. */
function published(path: string | undefined, state: AppState) {
  // An undefined path passes through as it is, and the edit below then keeps the pet's present
  // image.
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
    // The pet has to wait for the upload, as its record carries the URL that the upload returns.
    call: (pet, state) => published(pet.image, state).pipe(mergeMap((image) => client.addPet({ ...pet, image }))),
    store: () => [actions.setPhotoProgress(undefined), actions.retrievePetData()],
    loader: actions.setPetDataLoading,
    // An upload that breaks off at 0.4, say, would otherwise leave that progress in the store.
    onFailure: () => [actions.setPhotoProgress(undefined)],
  }),

  petChangeEpic('editPetDataEpic', {
    on: actions.editPetData,
    order: 'inTurn',
    // Looks the photo up by the id of the edited pet, since another pet may have been opened by
    // the time this runs.
    call: ({ petData: { petId }, changes, editPhoto }, state) =>
      published(editPhoto ? selectors.getSentPhoto(state, petId) : undefined, state).pipe(
        mergeMap((image) =>
          changeStored(
            client.retrievePetData(),
            (pets) => {
              // Undefined if the pet has been deleted elsewhere; there is then nothing to edit and
              // the change fails.
              const pet = getPetDataFromApiResult(pets)?.find((each) => each.petId === petId);
              // An edit of the photo alone has no `changes`, and an edit without a new photo has
              // no `image`. In both cases the value just read stays.
              return pet && { ...(changes ? withChanges(pet, changes) : pet), image: image ?? pet.image };
            },
            ({ petId: _, ...pet }) => client.editPet(wholePet(pet)),
          ),
        ),
      ),
    // Reads the pets again, as the response to an earlier request may overwrite this change.
    store: ({ sent: petData }, { editPhoto }) => [
      actions.storeEditedPetData({ petData }),
      ...(editPhoto ? [actions.photoEnded(petData.petId)] : []),
      actions.retrievePetData(),
    ],
    loader: actions.setPetDataLoading,
    // There is no `photoEnded` here, so the photo stays stored under the pet's id and can be sent
    // again.
    onFailure: () => [actions.setPhotoProgress(undefined)],
  }),

  petChangeEpic('deletePetEpic', {
    on: actions.deletePet,
    call: (petId) => client.deletePet(petId),
    // The pet leaves the store only now, so a refused deletion leaves it in the list.
    store: (_, petId) => [actions.storeDeletePet(petId), actions.retrievePetData(), actions.retrieveUpcomingPetTasks()],
    loader: actions.setPetDataLoading,
    failureText: 'deletePetEpic: ',
  }),
];
