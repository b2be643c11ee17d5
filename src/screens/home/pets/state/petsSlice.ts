/*
 * Keeps the pets, their tasks and the flags of requests under way. The storing reducers change
 * this state, while the members made with `request` carry the payloads that the epics answer. A
 * screen dispatches a request, an epic calls the service, and its answer comes back through a
 * storing reducer. Lists are replaced and not changed in place, and a patch for an unknown id
 * changes no entry.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { Pet } from '@/services/model/records/Pet';
import type { PetTask } from '@/services/model/records/PetTask';
import type { StoredPet } from '../model/getPetDataFromApiResult';
import { latestFirst, onItsOwnDay, postponed } from '../model/petTaskDates';

type Tasks = readonly PetTask[];
/**
 * `data` holds just the fields to be replaced.
 */
type TaskChange = PayloadAction<{ id: string; data: Partial<PetTask> }>;
type TaskSwitch = { id: string; newStatus: boolean };

interface PetsState {
  userPets: readonly StoredPet[];
  /** The id of the pet whose profile is open. */
  selectedPet?: string;
  /** Where a photo lies that is picked, and not saved yet. */
  selectedPetImage?: string;
  /**
   * Latest first, and dated by the day of the task rather than of its reminder.
   */
  petTasks: Tasks;
  defaultPetTasks: Tasks;
  petTasksHistory: Tasks;
  /** The last change has failed. */
  errorOnUpdate: boolean;
  /**
   * Adding, editing and deleting turn this on through their epics. A plain read only turns it off,
   * so whoever wants it shown for a read sets it first.
   */
  isLoadingPetData: boolean;
  isLoadingPetTasks: boolean;
}

const initialState: PetsState = {
  userPets: [],
  petTasks: [],
  defaultPetTasks: [],
  petTasksHistory: [],
  errorOnUpdate: false,
  isLoadingPetData: false,
  isLoadingPetTasks: false,
};

/**
 * Makes a reducer that puts the payload into one field. The field's name fixes the payload's type,
 * and an undefined payload clears an optional field.
 */
const sets =
  <Field extends keyof PetsState>(field: Field) =>
  (state: PetsState, { payload }: PayloadAction<PetsState[Field]>) => {
    state[field] = payload;
  };

/**
 * Merges shallowly: `{ id: '7', data: { isDone: true } }` replaces `isDone` of task 7 and keeps
 * its other fields. The order stays, even if a date changes.
 */
const changed = (tasks: Tasks, { payload: { id, data } }: TaskChange) =>
  tasks.map((task) => (task.id === id ? { ...task, ...data } : task));

/** The person's dogs and cats, and what is to be done for them. */
export const petsSlice = defineSlice({
  name: 'pets',
  initialState,
  reducers: {
    // The default covers undefined, which `getPetDataFromApiResult` returns when it was given no
    // pets.
    storePetData(state, { payload = [] }: PayloadAction<readonly StoredPet[] | undefined>) {
      state.userPets = payload;
    },
    // Matches by `petId` and keeps the pet's place in the list.
    storeEditedPetData(state, { payload: { petData } }: PayloadAction<{ petData: Partial<StoredPet> }>) {
      state.userPets = state.userPets.map((pet) => (pet.petId === petData.petId ? { ...pet, ...petData } : pet));
    },
    storeDeletePet(state, { payload }: PayloadAction<string>) {
      state.userPets = state.userPets.filter(({ petId }) => petId !== payload);
    },
    setSelectedPet: sets('selectedPet'),
    setSelectedPetImage: sets('selectedPetImage'),

    storeUpcomingPetTasks(state, { payload }: PayloadAction<Tasks | undefined>) {
      // The day is corrected before sorting, or the order would follow the reminders: a task
      // reminded on 2031-03-07 for the next day belongs before one due on the 7th. Only dates
      // fresh from the service may pass here, as a second pass would add another day. Unreadable
      // dates count as 0 and sort behind later ones.
      state.petTasks = latestFirst((payload ?? []).map(onItsOwnDay), 'nextNotificationDate');
    },
    storeDefaultPetTasks(state, { payload }: PayloadAction<Tasks | undefined>) {
      state.defaultPetTasks = payload ?? [];
    },
    storePetTasksHistory(state, { payload }: PayloadAction<Tasks | undefined>) {
      // Sorted by the date of the notification, which isn't moved to the task's own day.
      state.petTasksHistory = latestFirst(payload ?? [], 'notificationDate');
    },
    updatePetTask(state, change: TaskChange) {
      state.petTasks = changed(state.petTasks, change);
    },
    updatePetTaskDefault(state, change: TaskChange) {
      state.defaultPetTasks = changed(state.defaultPetTasks, change);
    },
    setPostponedPetTask(state, { payload }: PayloadAction<string>) {
      // The task keeps its place, as nothing is sorted until the next read.
      state.petTasks = state.petTasks.map((task) => (task.id === payload ? postponed(task) : task));
    },

    setErrorOnUpdate: sets('errorOnUpdate'),
    setPetDataLoading: sets('isLoadingPetData'),
    setPetTasksLoading: sets('isLoadingPetTasks'),

    retrievePetData: request(),
    /** Its `image` is a photo on the device. */
    addNewPetData: request<Omit<Pet, 'id'>>(),
    /** With `editPhoto` the picked photo becomes the pet's. */
    editPetData: request<{ petData: StoredPet; editPhoto?: boolean }>(),
    /** Takes the pet's id. The pet stays until the service has agreed. */
    deletePet: request<string>(),

    retrieveUpcomingPetTasks: request(),
    retrieveDefaultPetTasks: request(),
    retrievePetTasksHistory: request(),
    addPetTask: request<Omit<PetTask, 'id'>>(),
    editPetTask: request<PetTask>(),
    deletePetTask: request<{ id: string; deleteAll: boolean }>(),
    /** Takes the task's id. */
    postponePetTask: request<string>(),
    skipPetTaskDate: request<{ id: string; date?: string }>(),
    /** Ticks a task off, or takes that back. */
    updatePetTaskActiveStatus: request<TaskSwitch>(),
    /** Switches a default task on or off. */
    updatePetTaskSettings: request<TaskSwitch>(),
  },
  selectors: {
    getUserPets: (state) => state.userPets,
    // Undefined while no profile is open, and also once the open pet has left the list.
    getSelectedPetDetails: (state) => state.userPets.find(({ petId }) => petId === state.selectedPet),
    getSelectedPetImage: (state) => state.selectedPetImage,
    getPetTasks: (state) => state.petTasks,
    getDefaultPetTasks: (state) => state.defaultPetTasks,
    getPetTasksHistory: (state) => state.petTasksHistory,
    getErrorOnUpdate: (state) => state.errorOnUpdate,
    getIsLoadingPetData: (state) => state.isLoadingPetData,
    getIsLoadingPetTasks: (state) => state.isLoadingPetTasks,
  },
});
