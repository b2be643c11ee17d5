/** Each value is the text key of the category's name. */
export const PetTaskCategory = {
  CLEANING: 'PET.TASK_CATEGORY.CLEANING',
  GROOMING: 'PET.TASK_CATEGORY.GROOMING',
  CUSTOM_TASK: 'PET.TASK_CATEGORY.CUSTOM_TASK',
  PET_FOOD_RESTOCKING: 'PET.TASK_CATEGORY.PET_FOOD_RESTOCKING',
  PROFESSIONAL_APPOINTMENT: 'PET.TASK_CATEGORY.PROFESSIONAL_APPOINTMENT',
  THERAPY_REMINDER: 'PET.TASK_CATEGORY.THERAPY_REMINDER',
  VACCINE_TRACKER: 'PET.TASK_CATEGORY.VACCINE_TRACKER',
  VET_APPOINTMENT: 'PET.TASK_CATEGORY.VET_APPOINTMENT',
} as const;
export type PetTaskCategory = (typeof PetTaskCategory)[keyof typeof PetTaskCategory];

/** Categories that are only used for the tasks that the service suggests. */
export const PetTaskDefaultCategory = {
  GROOMING: PetTaskCategory.GROOMING,
  CLEANING: PetTaskCategory.CLEANING,
} as const;

export const PetFrequencyType = { DAILY: 'DAILY', WEEKLY: 'WEEKLY', MONTHLY: 'MONTHLY' } as const;
export type PetFrequencyType = (typeof PetFrequencyType)[keyof typeof PetFrequencyType];
