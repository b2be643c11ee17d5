/*
 * Measures how much of a pet's profile is filled in and derives colors, tags and a reminder from
 * it. The share of filled parameters becomes a percentage, and bandOf reduces that to one of three
 * bands, which are the keys of the tables below.
 */
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { Pet } from '@/services/model/records/Pet';

/**
 * These 11 keys are the divisor of the percentage, or 10 of them for a crossbreed. Adding one
 * lowers the result of pets that lack it.
 */
export const petParamsToCheck = [
  'image',
  'type',
  'gender',
  'dob',
  'weight',
  'isHalfBreed',
  'breed',
  'particularSigns',
  'microchipCode',
  'medicalInfo',
  'professionals',
] as const satisfies readonly (keyof Pet)[];

type Bands<Look> = Record<'LOW' | 'MEDIUM' | 'HIGH', Look>;

export const progressBarColors: Bands<{ primaryColor: string; secondaryColor: string }> = {
  LOW: { primaryColor: colors.orangeRed, secondaryColor: colors.cinderella },
  MEDIUM: { primaryColor: colors.supernova, secondaryColor: colors.astra },
  HIGH: { primaryColor: colors.veniceBlu, secondaryColor: colors.ziggurat },
};

/**
 * The percentages are fixed for a band and not the pet's own: a profile at 75 gets the tag with
 * 100.
 */
export const completionTagPropsValues: Bands<{ percent: number; sliceColor: string; text: string }> = {
  LOW: { percent: 15, sliceColor: colors.orangeRed, text: 'PET.EDIT_PET_COMPLETION.LOW' },
  MEDIUM: { percent: 60, sliceColor: colors.yellowSea, text: 'PET.EDIT_PET_COMPLETION.MEDIUM' },
  HIGH: { percent: 100, sliceColor: colors.green, text: 'PET.EDIT_PET_COMPLETION.HIGH' },
};

/**
 * The limits belong to the higher band. 3 of 11 parameters are about 27 and LOW, but 3 of 10 are
 * exactly 30 and MEDIUM.
 */
const bandOf = (percentage: number) => (percentage < 30 ? 'LOW' : percentage < 70 ? 'MEDIUM' : 'HIGH');

/** A crossbreed has no breed, so that field doesn't count. */
const countedParams = (pet: Pet) => petParamsToCheck.filter((param) => !(param === 'breed' && pet.isHalfBreed));

/** False and an empty list count as filled in. */
const isFilled = (value: unknown) => value !== undefined && value !== null && value !== '' && value !== 0;

/**
 * Without a pet the count is 0.
 */
export const getCompiledParamsLength = (pet: Pet | undefined): number =>
  pet ? countedParams(pet).filter((param) => isFilled(pet[param])).length : 0;

/** From 0 to 100, not rounded. */
export const getPetProfileCompletionPercentage = (pet: Pet) =>
  (getCompiledParamsLength(pet) * 100) / countedParams(pet).length;

export const getPetProgressBarColors = (percentage: number) => progressBarColors[bandOf(percentage)];

export const getCompletionTagProps = (pet: Pet) =>
  completionTagPropsValues[bandOf(getPetProfileCompletionPercentage(pet))];

/** Of the pets with a low percentage, the one that was added first. */
export function getNotCompletedPet<Known extends Pet>(pets: readonly Known[]): Known | null {
  const isLacking = (pet: Known) => bandOf(getPetProfileCompletionPercentage(pet)) === 'LOW';
  // Pets without a creation time are left out, which the assertions in the sort rely on. filter
  // also returns a new array, so sorting doesn't reorder the caller's list.
  const lacking = pets.filter((pet) => !!pet.createdAtUnix && isLacking(pet));
  return lacking.sort((a, b) => a.createdAtUnix! - b.createdAtUnix!)[0] ?? null;
}
