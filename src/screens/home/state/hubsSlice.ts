import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { HubWidget } from '@/services/model/records/HubWidget';
import type { Pet } from '@/services/model/records/Pet';
import type { PetTask } from '@/services/model/records/PetTask';
import { latestFirst, onItsOwnDay } from '../model/petTaskDates';

export const MAX_PINNED_APPLIANCES = 4;

interface DownloadedFile {
  key: string;
  publicUrl: string;
}

interface HubsState {
  pinnedAppliances: readonly unknown[];
  userPets: readonly Pet[];
  /** Picked, and not saved yet. */
  selectedPetImage?: string;
  petTasks: readonly PetTask[];
  petTasksHistory: readonly PetTask[];
  downloadedFileUrls: readonly DownloadedFile[];
}

const initialState: HubsState = {
  pinnedAppliances: [],
  userPets: [],
  petTasks: [],
  petTasksHistory: [],
  downloadedFileUrls: [],
};

/** What the home shows beside the appliances. */
export const hubsSlice = defineSlice({
  name: 'hubs',
  initialState,
  reducers: {
    storePinnedAppliances(state, { payload }: PayloadAction<readonly unknown[]>) {
      state.pinnedAppliances = payload.slice(0, MAX_PINNED_APPLIANCES);
    },
    storePetData(state, { payload }: PayloadAction<readonly Pet[]>) {
      state.userPets = payload;
    },
    setSelectedPetImage(state, { payload }: PayloadAction<string | undefined>) {
      state.selectedPetImage = payload;
    },
    storeUpcomingPetTasks(state, { payload }: PayloadAction<readonly PetTask[]>) {
      state.petTasks = latestFirst(payload.map(onItsOwnDay), 'nextNotificationDate');
    },
    storePetTasksHistory(state, { payload }: PayloadAction<readonly PetTask[]>) {
      state.petTasksHistory = latestFirst(payload, 'notificationDate');
    },
    storeDownloadedFile(state, { payload }: PayloadAction<DownloadedFile>) {
      state.downloadedFileUrls = [...state.downloadedFileUrls.filter(({ key }) => key !== payload.key), payload];
    },
    /** Switches on a widget that is only offered. */
    activeWidget: request<HubWidget>(),
  },
  selectors: {
    getPinnedAppliances: (state) => state.pinnedAppliances,
    getUserPets: (state) => state.userPets,
    getSelectedPetImage: (state) => state.selectedPetImage,
    getPetTasks: (state) => state.petTasks,
    getPetTasksHistory: (state) => state.petTasksHistory,
    getDownloadedFileUrls: (state) => state.downloadedFileUrls,
  },
});
