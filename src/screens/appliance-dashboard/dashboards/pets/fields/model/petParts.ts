import type { Pet, PetProfession } from '@/services/model/records/Pet';
import { aboutTexts, withAbout } from './aboutFields';
import { contactTexts, withContact } from './contactFields';
import { medicalTexts, withMedical } from './medicalFields';
import type { PetTexts } from './PetField';

/** What one page edits: the pet itself, its health, or its contact of a profession. */
export type PetPart = 'about' | 'medical' | PetProfession;

export function textsOf(pet: Pet, part: PetPart): PetTexts {
  if (part === 'about') return aboutTexts(pet);
  return part === 'medical' ? medicalTexts(pet) : contactTexts(pet, part);
}

/** What was changed on such a page. */
export interface PetChanges {
  part: PetPart;
  texts: PetTexts;
}

export function withChanges<Known extends Pet>(pet: Known, { part, texts: changed }: PetChanges): Known {
  const texts = { ...textsOf(pet, part), ...changed };
  if (part === 'about') return withAbout(pet, texts);
  return part === 'medical' ? withMedical(pet, texts) : withContact(pet, part, texts);
}
