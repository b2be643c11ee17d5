import { createAction } from '@reduxjs/toolkit';
import type { Pet } from '@/screens/appliance-dashboard/dashboards/pets/model/Pet';
import type { PetTask } from '@/screens/appliance-dashboard/dashboards/pets/model/PetTask';
import type { HubWidget } from '../model/HubWidget';

/** What the hub is given. Its slice takes these over when it comes. */
export const storePetData = createAction<readonly Pet[]>('hubs/STORE_PET_DATA');
export const setSelectedPetImage = createAction<string | undefined>('hubs/SET_SELECTED_PET_IMAGE');
export const storePetTasksHistory = createAction<readonly PetTask[]>('hubs/STORE_PET_TASKS_HISTORY');
export const storeUpcomingPetTasks = createAction<readonly PetTask[]>('hubs/STORE_UPCOMING_PET_TASKS');
export const storePinnedAppliances = createAction<readonly unknown[]>('hubs/STORE_PINNED_APPLIANCES');
export const storeDownloadedFile = createAction<{ key: string; publicUrl: string }>('hubs/STORE_DOWNLOADED_FILE');
/** Switches on a widget that is only offered. */
export const activeWidget = createAction<HubWidget>('hubs/ACTIVE_WIDGET');
