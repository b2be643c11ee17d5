/*
 * Maps received pets, upcoming tasks and task history to actions of the pets slice. The store
 * functions return the action and leave dispatching to their caller.
 */
import { setUserProperty } from '@/appliances/analytics/userProperties';
import type { HomeRows } from '@/appliances/modules/modulePoints';
import type { Pet } from '@/services/model/records/Pet';
import type { PetTask } from '@/services/model/records/PetTask';
import { getPetDataFromApiResult } from './model/getPetDataFromApiResult';
import { petsSlice } from './state/petsSlice';

const { storePetData, storePetTasksHistory, storeUpcomingPetTasks } = petsSlice.actions;

export const homeRows = {
  pets: {
    module: 'pets',
    // Also reports the number of pets as a user property, so calling it has an effect beyond the
    // returned action.
    store(pets: Pet[]) {
      setUserProperty('PET_NUMBER_ADDED', pets.length);
      return storePetData(getPetDataFromApiResult(pets));
    },
  },
  petTaskHistory: { module: 'petTasksHistory', store: (tasks: PetTask[]) => storePetTasksHistory(tasks) },
  petTasks: { module: 'petTasks', store: (tasks: PetTask[]) => storeUpcomingPetTasks(tasks) },
} satisfies HomeRows;
