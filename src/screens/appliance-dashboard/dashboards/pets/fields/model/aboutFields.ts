/*
 * Describes the general fields of a pet and converts them between the record and editable texts.
 * aboutTexts writes unknown values as '', and withAbout turns empty texts back into undefined, so
 * both must handle the same names as the sections. The yes-or-no helpers and filled also serve the
 * medical fields.
 */
import { Gender, PetType, type Pet } from '@/services/model/records/Pet';
import { birthDateOf, dayOfBirth } from '../../model/birthday';
import { among } from '../../model/petLooks';
import type { PetFieldSection, PetTexts } from './PetField';

/**
 * Both answers are non-empty strings and therefore truthy, which lets booleanOf tell "no" from
 * "not answered".
 */
const YES = '1';
const NO = '0';

/**
 * False gives '0', while null and undefined give ''.
 */
export const answerOf = (value: boolean | undefined) => (value == null ? '' : value ? YES : NO);
/**
 * Reverses answerOf: '1' is true, '0' is false, and '' or a missing answer is undefined.
 */
export const booleanOf = (answer: string | undefined) => (answer ? answer === YES : undefined);

export const yesOrNo = [
  { value: YES, label: 'PET.EDIT_PET.YES', icon: 'checkmark' },
  { value: NO, label: 'PET.EDIT_PET.NO', icon: 'x-close' },
] as const;

export const petTypes = [
  { value: PetType.DOG, label: 'PET.PET_TYPES.DOG', icon: 'dog' },
  { value: PetType.CAT, label: 'PET.PET_TYPES.CAT', icon: 'cat' },
] as const;

/**
 * The names are the keys under which texts are read and changed. A field whose name is missing in
 * aboutTexts would start empty, and withAbout would not save it.
 */
export const aboutSections: readonly PetFieldSection[] = [
  {
    fields: [
      { name: 'name', title: 'PET.ADD_PET.PET_NAME_PLACEHOLDER', kind: 'text', autoCapitalize: 'words', maxLength: 40 },
      { name: 'type', title: 'PET.ADD_PET.PET_TYPE', kind: 'choice', choices: petTypes },
      {
        name: 'gender',
        title: 'PET.EDIT_PET.GENDER',
        kind: 'choice',
        choices: [
          { value: Gender.FEMALE, label: 'PET.EDIT_PET.FEMALE', icon: 'female' },
          { value: Gender.MALE, label: 'PET.EDIT_PET.MALE', icon: 'male' },
        ],
      },
    ],
  },
  {
    fields: [
      { name: 'dob', title: 'PET.EDIT_PET.BIRTH_DATE', kind: 'day' },
      { name: 'weight', title: 'PET.EDIT_PET.WEIGHT', kind: 'weight' },
    ],
  },
  {
    fields: [
      {
        name: 'isHalfBreed',
        title: 'PET.EDIT_PET.HALF_BREED',
        kind: 'choice',
        choices: yesOrNo,
      },
      {
        name: 'breed',
        title: 'PET.EDIT_PET.BREED',
        kind: 'text',
        autoCapitalize: 'sentences',
        maxLength: 60,
        // Both "no" and a missing answer leave the breed visible. Hiding it doesn't remove it, as
        // withAbout still writes its text.
        isShown: ({ isHalfBreed }) => isHalfBreed !== YES,
      },
      { name: 'particularSigns', title: 'PET.EDIT_PET.SIGNS', kind: 'text', multiline: true, maxLength: 200 },
      {
        name: 'microchipCode',
        title: 'PET.EDIT_PET.MICROCHIP_CODE',
        kind: 'text',
        autoCapitalize: 'none',
        maxLength: 30,
      },
    ],
  },
];

/**
 * The birth date is cut to its day, so '2021-04-12T00:00:00.000+09:00' becomes '2021-04-12'. A
 * weight of 0 counts as unknown.
 */
export const aboutTexts = (pet: Pet): PetTexts => ({
  name: pet.name,
  type: pet.type ?? '',
  gender: pet.gender ?? '',
  dob: dayOfBirth(pet.dob),
  weight: pet.weight ? String(pet.weight) : '',
  isHalfBreed: answerOf(pet.isHalfBreed),
  breed: pet.breed ?? '',
  particularSigns: pet.particularSigns ?? '',
  microchipCode: pet.microchipCode ?? '',
});

/** Replaces an empty record by undefined, as it would count as filled in. */
export const filled = <Value extends object>(record: Value): Value | undefined =>
  Object.values(record).some((value) => value !== undefined && value !== '') ? record : undefined;

/** Merges the values into the pet. Empty ones are removed, so that they don't count as filled in. */
export function withAbout<Known extends Pet>(pet: Known, texts: PetTexts): Known {
  // The texts must be complete, because a missing one is treated like an emptied one and removes
  // the value. withChanges ensures this by merging the changes over the current texts. The name is
  // the exception: if it's blank, the stored one stays.
  const day = texts.dob ?? '';
  return {
    ...pet,
    name: texts.name?.trim() || pet.name,
    type: among(PetType, texts.type),
    gender: among(Gender, texts.gender),
    // An unchanged date keeps its stored offset, as another phone's offset would change it.
    dob: day === dayOfBirth(pet.dob) ? pet.dob : day ? birthDateOf(day) : undefined,
    weight: Number(texts.weight) || undefined,
    isHalfBreed: booleanOf(texts.isHalfBreed),
    breed: texts.breed?.trim() || undefined,
    particularSigns: texts.particularSigns?.trim() || undefined,
    microchipCode: texts.microchipCode?.trim() || undefined,
  };
}
