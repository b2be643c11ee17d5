/*
 * Turns the raw strings of pets and tasks into what a screen shows: translated texts and icon
 * names. The lookups pass their string through `among` first, so a value outside the known enums
 * gives an empty or undefined result instead of a text key that doesn't exist.
 */
import type { IconName } from '@/_shared/kuv-ui/components/visuals/model/IconName';
import { translate } from '@/app/core/translate';
import { PetProfession, PetType } from '@/services/model/records/Pet';
import { PetFrequencyType, PetTaskCategory } from './petTaskEnums';

/**
 * The Record type makes a new category fail to compile until it has an icon here.
 */
const categoryIcons: Record<PetTaskCategory, IconName> = {
  [PetTaskCategory.CLEANING]: 'quenix-cleaning',
  [PetTaskCategory.GROOMING]: 'vokra317-washing-care',
  [PetTaskCategory.CUSTOM_TASK]: 'petFingerPrint',
  [PetTaskCategory.PET_FOOD_RESTOCKING]: 'petBowl',
  [PetTaskCategory.PROFESSIONAL_APPOINTMENT]: 'petUser',
  [PetTaskCategory.THERAPY_REMINDER]: 'petPill',
  [PetTaskCategory.VACCINE_TRACKER]: 'syringe',
  [PetTaskCategory.VET_APPOINTMENT]: 'petHealthLevel',
};

/** The member of an enum that the text stands for. The service may have others. */
export const among = <Value extends string>(values: Readonly<Record<string, Value>>, text: string | undefined) =>
  Object.values(values).find((value) => value === text);

export function getPetTextAndIcon(type: string | undefined): { text: string; icon: PetType | '' } {
  const icon = among(PetType, type);
  return icon ? { text: translate(`PET.PET_TYPES.${icon.toUpperCase()}`), icon } : { text: '', icon: '' };
}

/**
 * Expects the enum's value, not its key: 'PET.TASK_CATEGORY.CLEANING' finds an icon, while plain
 * 'CLEANING' gives undefined.
 */
export function getTaskCategoryIcon(category: string | undefined) {
  const known = among(PetTaskCategory, category);
  return known && categoryIcons[known];
}

/**
 * An unknown frequency gives undefined, whereas an unknown profession below gives an empty string.
 */
export const getFrequencyTypeText = (frequencyType: string | undefined) =>
  among(PetFrequencyType, frequencyType) && translate(`PET.TASK_FREQUENCY_TYPE.${frequencyType}`);

export const getProfessionTitle = (profession: string | undefined) =>
  among(PetProfession, profession) ? translate(`PET.PROFESSIONS.${profession}`) : '';
