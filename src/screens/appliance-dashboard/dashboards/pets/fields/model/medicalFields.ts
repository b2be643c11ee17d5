/*
 * Describes a pet's health fields and converts them to and from one flat record of texts.
 * Vaccination dates stand there under the vaccine's name, beside the fixed names for therapy,
 * people and sterilization. Saving compares with the texts of the stored pet, so that untouched
 * dates stay as they are.
 */
import type { Pet, PetVaccination } from '@/services/model/records/Pet';
import { vaccinesOf } from '../../model/petVaccines';
import { answerOf, booleanOf, filled, yesOrNo } from './aboutFields';
import type { PetFieldSection, PetTexts } from './PetField';

/** Copies the list with a vaccination's new date. Each vaccine occurs once. */
export const getPetVaccinePayload = (
  vaccines: readonly PetVaccination[] = [],
  name: string,
  date: string,
): PetVaccination[] =>
  vaccines.some((each) => each.name === name)
    ? vaccines.map((each) => ({ name: each.name, date: each.name === name ? date : each.date }))
    : [...vaccines, { name, date }];

/**
 * Depends on the pet's type because its vaccines do. A vaccine's key is both the field's name and
 * its title, and also the name stored with the vaccination.
 */
export const medicalSections = ({ type }: Pet): readonly PetFieldSection[] => [
  {
    title: 'PET.MEDICAL.VACCINES',
    fields: vaccinesOf(type).map(({ vaccine, frequency }) => ({
      name: vaccine,
      title: vaccine,
      kind: 'day',
      yearsValid: frequency,
    })),
  },
  {
    title: 'PET.MEDICAL.HEALTH',
    fields: [
      { name: 'sterilization', title: 'PET.MEDICAL.STERILIZATION', kind: 'choice', choices: yesOrNo },
      { name: 'therapy', title: 'PET.MEDICAL.THERAPY', kind: 'text', multiline: true, maxLength: 300 },
      { name: 'people', title: 'PET.MEDICAL.PEOPLE', kind: 'text', multiline: true, maxLength: 300 },
    ],
  },
];

/**
 * The fixed names come last and would win over a vaccine with the same name.
 */
export function medicalTexts({ medicalInfo }: Pet): PetTexts {
  const { vaccines, therapy, people, sterilization } = medicalInfo ?? {};
  return {
    ...Object.fromEntries((vaccines ?? []).map(({ name, date }) => [name, date?.slice(0, 10) ?? ''])),
    therapy: therapy ?? '',
    people: people ?? '',
    sterilization: answerOf(sterilization),
  };
}

export function withMedical<Known extends Pet>(pet: Known, texts: PetTexts): Known {
  // Stored dates are shortened to the day here, so comparing texts keeps an untouched date from
  // losing the rest.
  const before = medicalTexts(pet);
  // Cleared dates leave the list first, then changed ones are replaced or appended. Entries that
  // had no date before are kept, as their empty text isn't a change.
  const vaccines = vaccinesOf(pet.type)
    .filter(({ vaccine }) => texts[vaccine] && texts[vaccine] !== before[vaccine])
    .reduce<readonly PetVaccination[]>(
      (list, { vaccine }) => getPetVaccinePayload(list, vaccine, texts[vaccine]!),
      // Vaccinations whose date was cleared are removed.
      (pet.medicalInfo?.vaccines ?? []).filter(({ name }) => !before[name] || texts[name] !== ''),
    );
  // Other properties of the medical record are carried over. An answer of "no" is false, which
  // filled counts as content.
  const medicalInfo = filled({
    ...pet.medicalInfo,
    vaccines: vaccines.length > 0 ? vaccines : undefined,
    therapy: texts.therapy?.trim() || undefined,
    people: texts.people?.trim() || undefined,
    sterilization: booleanOf(texts.sterilization),
  });
  return { ...pet, medicalInfo };
}
