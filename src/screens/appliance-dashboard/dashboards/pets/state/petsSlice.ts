import type { PayloadAction } from '@reduxjs/toolkit';
import type { Progress } from '@/_shared/blocks/page-status/model/Progress';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { Pet } from '@/services/model/records/Pet';
import type { PetTask } from '@/services/model/records/PetTask';
import type { PetChanges } from '../fields/model/petParts';
import type { StoredPet } from '../model/getPetDataFromApiResult';
import { latestFirst, onItsOwnDay, postponed } from '../model/petTaskDates';

export type NewPet = Omit<Pet, 'id'> & { id?: undefined };
export type NewPetTask = Omit<PetTask, 'id'> & { id?: undefined };
type Tasks = readonly PetTask[];
type TaskChange = PayloadAction<{ id: string; data: Partial<PetTask> }>;
type TaskSwitch = { id: string; newStatus: boolean };

const initialState = {
  userPets: [] as readonly StoredPet[],
  /** The pets have been loaded in this session. The list may be empty. */
  hasPetList: false,
  /** The id of the pet whose profile is open. */
  selectedPet: undefined as string | undefined,
  /** The file path of a photo that was picked but isn't being uploaded yet. */
  selectedPetImage: undefined as string | undefined,
  /** The file paths of photos that are being uploaded or have failed to, by pet id. */
  sentPhotos: {} as Readonly<Record<string, string | undefined>>,
  petTasks: [] as Tasks,
  /** The tasks have been loaded in this session. The list may be empty. */
  hasTaskList: false,
  defaultPetTasks: [] as Tasks,
  petTasksHistory: [] as Tasks,
  taskHistoryProgress: 'loading' as Progress,
  /** The last change has failed. */
  errorOnUpdate: false,
  /** The progress of the photo upload, from 0 to 1. */
  photoProgress: undefined as number | undefined,
  isLoadingPetData: false,
  isLoadingPetTasks: false,
};

type PetsState = typeof initialState;

const to = settersOf<PetsState>();

/** The service may write the ids as numbers. Routes name a task by a text. */
type ReceivedTasks = readonly (Omit<PetTask, 'id'> & { id: string | number })[] | undefined;

/** Its days may come with a time, which says nothing. */
const received = (tasks: ReceivedTasks): PetTask[] =>
  (tasks ?? []).map((task) => ({
    ...task,
    id: String(task.id),
    startDate: task.startDate?.slice(0, 10),
    endsAt: task.endsAt?.slice(0, 10),
  }));

const changed = (tasks: Tasks, { payload: { id, data } }: TaskChange) =>
  tasks.map((task) => (task.id === id ? { ...task, ...data } : task));

/** A request that changes a pet or a task. */
const changing =
  <Given>() =>
  (state: PetsState, _: PayloadAction<Given>) => {
    state.errorOnUpdate = false;
  };

/** The person's dogs and cats, and what is to be done for them. */
export const petsSlice = defineSlice({
  name: 'pets',
  initialState,
  reducers: {
    storePetData(state, { payload = [] }: PayloadAction<readonly StoredPet[] | undefined>) {
      state.userPets = payload;
      state.hasPetList = true;
    },
    storeEditedPetData(state, { payload: { petData } }: PayloadAction<{ petData: Partial<StoredPet> }>) {
      state.userPets = state.userPets.map((pet) => (pet.petId === petData.petId ? { ...pet, ...petData } : pet));
    },
    storeDeletePet(state, { payload }: PayloadAction<string>) {
      state.userPets = state.userPets.filter(({ petId }) => petId !== payload);
    },
    /** Drops a picked photo, as it was meant for the previous pet. */
    setSelectedPet(state, { payload }: PayloadAction<string | undefined>) {
      if (payload !== state.selectedPet) state.selectedPetImage = undefined;
      state.selectedPet = payload;
    },
    setSelectedPetImage: to('selectedPetImage'),

    storeUpcomingPetTasks(state, { payload }: PayloadAction<ReceivedTasks>) {
      state.petTasks = latestFirst(received(payload).map(onItsOwnDay), 'nextNotificationDate');
      state.hasTaskList = true;
    },
    storeDefaultPetTasks(state, { payload }: PayloadAction<ReceivedTasks>) {
      state.defaultPetTasks = received(payload);
    },
    storePetTasksHistory(state, { payload }: PayloadAction<ReceivedTasks>) {
      state.petTasksHistory = latestFirst(received(payload), 'notificationDate');
      state.taskHistoryProgress = 'ready';
    },
    /** A failed reload keeps the stored history. */
    taskHistoryFailed(state) {
      if (state.taskHistoryProgress !== 'ready') state.taskHistoryProgress = 'failed';
    },
    updatePetTask(state, change: TaskChange) {
      state.petTasks = changed(state.petTasks, change);
    },
    updatePetTaskDefault(state, change: TaskChange) {
      state.defaultPetTasks = changed(state.defaultPetTasks, change);
    },
    setPostponedPetTask(state, { payload }: PayloadAction<string>) {
      state.petTasks = state.petTasks.map((task) => (task.id === payload ? postponed(task) : task));
    },

    setErrorOnUpdate: to('errorOnUpdate'),
    setPhotoProgress: to('photoProgress'),
    setPetDataLoading: to('isLoadingPetData'),
    setPetTasksLoading: to('isLoadingPetTasks'),

    retrievePetData: request(),
    /** Its `image` is a photo on the device. */
    addNewPetData: changing<NewPet>(),
    /**
     * Changes the pet as the service has it by then. With `editPhoto` the picked photo is assigned to it and then removed
     * from `selectedPetImage`. If none was picked, the one that has failed is sent again.
     */
    editPetData(state, action: PayloadAction<{ petData: StoredPet; changes?: PetChanges; editPhoto?: boolean }>) {
      state.errorOnUpdate = false;
      if (!action.payload.editPhoto) return;
      const { petId } = action.payload.petData;
      state.sentPhotos = { ...state.sentPhotos, [petId]: state.selectedPetImage ?? state.sentPhotos[petId] };
      state.selectedPetImage = undefined;
    },
    photoEnded(state, { payload }: PayloadAction<string>) {
      state.sentPhotos = { ...state.sentPhotos, [payload]: undefined };
      state.photoProgress = undefined;
    },
    /** Takes the pet's id. The pet is removed from the store only after the request has succeeded. */
    deletePet: changing<string>(),

    retrieveUpcomingPetTasks: request(),
    retrieveDefaultPetTasks: request(),
    retrievePetTasksHistory(state) {
      if (state.taskHistoryProgress === 'failed') state.taskHistoryProgress = 'loading';
    },
    addPetTask: changing<NewPetTask>(),
    editPetTask: changing<PetTask>(),
    deletePetTask: changing<{ id: string; deleteAll: boolean }>(),
    /** Takes the task's id. */
    postponePetTask: changing<string>(),
    skipPetTaskDate: changing<{ id: string; date?: string }>(),
    /** Marks a task as done, or as not done. */
    updatePetTaskActiveStatus: changing<TaskSwitch>(),
    /** Switches a default task on or off. */
    updatePetTaskSettings: changing<TaskSwitch>(),
  },
  selectors: {
    getUserPets: (state) => state.userPets,
    hasPetList: (state) => state.hasPetList,
    getSelectedPetDetails: (state) => state.userPets.find(({ petId }) => petId === state.selectedPet),
    getSelectedPetImage: (state) => state.selectedPetImage,
    getSentPhoto: (state, petId: string) => state.sentPhotos[petId],
    getPetTasks: (state) => state.petTasks,
    hasTaskList: (state) => state.hasTaskList,
    getDefaultPetTasks: (state) => state.defaultPetTasks,
    getPetTasksHistory: (state) => state.petTasksHistory,
    getTaskHistoryProgress: (state) => state.taskHistoryProgress,
    getPhotoProgress: (state) => state.photoProgress,
    getErrorOnUpdate: (state) => state.errorOnUpdate,
    getIsLoadingPetData: (state) => state.isLoadingPetData,
    getIsLoadingPetTasks: (state) => state.isLoadingPetTasks,
  },
});
