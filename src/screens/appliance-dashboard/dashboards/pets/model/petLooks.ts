import type { IconName } from '@/_shared/kuv-ui/components/visuals/model/IconName';
import { translate } from '@/app/core/translate';
import { PetProfession, PetType } from '@/services/model/records/Pet';
import { PetFrequencyType, PetTaskCategory } from './petTaskEnums';

const typeNames: Record<PetType, string> = {
  [PetType.DOG]: 'PET.PET_TYPES.DOG',
  [PetType.CAT]: 'PET.PET_TYPES.CAT',
};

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

const frequencyNames: Record<PetFrequencyType, string> = {
  [PetFrequencyType.DAILY]: 'PET.TASK_FREQUENCY_TYPE.DAILY',
  [PetFrequencyType.WEEKLY]: 'PET.TASK_FREQUENCY_TYPE.WEEKLY',
  [PetFrequencyType.MONTHLY]: 'PET.TASK_FREQUENCY_TYPE.MONTHLY',
};

const professionNames: Record<PetProfession, string> = {
  [PetProfession.VET]: 'PET.PROFESSIONS.VET',
  [PetProfession.GROOMER]: 'PET.PROFESSIONS.GROOMER',
  [PetProfession.PET_SITTER]: 'PET.PROFESSIONS.PET_SITTER',
  [PetProfession.OTHER]: 'PET.PROFESSIONS.OTHER',
};

/** `name` may be an unknown value from the service. */
const among = <Value>(table: Readonly<Record<string, Value>>, name: string | undefined) =>
  name !== undefined && Object.hasOwn(table, name) ? table[name] : undefined;

export function getPetTextAndIcon(type: string | undefined): { text: string; icon: PetType | '' } {
  const name = among(typeNames, type);
  return name ? { text: translate(name), icon: type as PetType } : { text: '', icon: '' };
}

export const getTaskCategoryIcon = (category: string | undefined) => among(categoryIcons, category);

export function getFrequencyTypeText(frequencyType: string | undefined) {
  const name = among(frequencyNames, frequencyType);
  return name && translate(name);
}

export function getProfessionTitle(profession: string | undefined) {
  const name = among(professionNames, profession);
  return name ? translate(name) : '';
}
