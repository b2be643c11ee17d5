import type { PetTask } from '@/services/model/records/PetTask';

/** The order within each category. */
const orderMap: Readonly<Record<string, number>> = {
  'PET.DEFAULT_TASKS_TITLE.BRUSHING_SETTINGS': 1,
  'PET.DEFAULT_TASKS_TITLE.BATH_SETTINGS': 2,
  'PET.DEFAULT_TASKS_TITLE.NAIL_CARE_SETTINGS': 3,
  'PET.DEFAULT_TASKS_TITLE.VACUUMING_SETTINGS': 1,
  'PET.DEFAULT_TASKS_TITLE.PET_PARENT_LAUNDRY_SETTINGS': 2,
  'PET.DEFAULT_TASKS_TITLE.CLEAN_BOWLS_AND_RUBBER_TOYS_SETTINGS': 3,
  'PET.DEFAULT_TASKS_TITLE.KENNEL_CLEANING_SETTINGS': 4,
  'PET.DEFAULT_TASKS_TITLE.TOYS_CLEANUP_SETTINGS': 5,
};

/** Copies of the tasks with the text keys for the settings page, in order of display. */
export const getDefaultPetTaskRenderData = (tasks: readonly PetTask[]) =>
  tasks
    .map((task) => ({ ...task, taskName: `${task.taskName}_SETTINGS`, timestring: `${task.taskName}_TIMESTRING` }))
    .sort((a, b) => (orderMap[a.taskName] ?? 0) - (orderMap[b.taskName] ?? 0));
