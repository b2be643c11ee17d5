/*
 * Registers the screens of the pet tasks, each behind a dynamic import, so a screen's code is
 * fetched when its `load` is called. The detail screen also declares its string parameter
 * `taskId`.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

export const petTasks: Subsystem = {
  name: 'petTasks',
  screens: {
    [Screen.PetTasks]: { load: async () => (await import('./list/PetTasksScreen')).PetTasksScreen },
    AddPetTask: { load: async () => (await import('./adding/AddPetTaskScreen')).AddPetTaskScreen },
    PetTaskDetail: {
      load: async () => (await import('./detail/PetTaskDetailScreen')).PetTaskDetailScreen,
      subject: { params: { taskId: 'string' } },
    },
    PetDefaultTasks: { load: async () => (await import('./DefaultTaskSettingsScreen')).DefaultTaskSettingsScreen },
  },
};
