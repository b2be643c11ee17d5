import { members } from '@/appliances/model/phases/members';

/** Each is its own label. */
export const WaterTrackingUnit = { MILLILITER: 'ml', CENTILITRE: 'cl', LITER: 'l' } as const;
export type WaterTrackingUnit = (typeof WaterTrackingUnit)[keyof typeof WaterTrackingUnit];

export const WaterTrackingViewType = members('DAILY', 'WEEKLY', 'MONTHLY');
export type WaterTrackingViewType = keyof typeof WaterTrackingViewType;

export const PetFrequencyType = members('DAILY', 'WEEKLY', 'MONTHLY');
export const PetProfession = members('GROOMER', 'PET_SITTER', 'OTHER');
export const Gender = members('FEMALE', 'MALE');

/** The kinds of the tasks that the service gives every pet. They are text keys too. */
export const PetTaskDefaultCategory = {
  CLEANING: 'PET.TASK_CATEGORY.CLEANING',
  GROOMING: 'PET.TASK_CATEGORY.GROOMING',
} as const;

export const PetTaskCategory = {
  ...PetTaskDefaultCategory,
  CUSTOM_TASK: 'PET.TASK_CATEGORY.CUSTOM_TASK',
  PET_FOOD_RESTOCKING: 'PET.TASK_CATEGORY.PET_FOOD_RESTOCKING',
  PROFESSIONAL_APPOINTMENT: 'PET.TASK_CATEGORY.PROFESSIONAL_APPOINTMENT',
  THERAPY_REMINDER: 'PET.TASK_CATEGORY.THERAPY_REMINDER',
  VACCINE_TRACKER: 'PET.TASK_CATEGORY.VACCINE_TRACKER',
  VET_APPOINTMENT: 'PET.TASK_CATEGORY.VET_APPOINTMENT',
} as const;
