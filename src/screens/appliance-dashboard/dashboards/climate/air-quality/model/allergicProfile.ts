/*
 * Converts between the stored allergic profile and the answers that a person gives. `answersOf`
 * reads a profile, `withChosen` applies a new selection of allergens, and `saveRequestOf` builds
 * the request from the result. The catalogue of allergens follows the pollen parameters of the
 * charts, so both know the same plants.
 */
import { translate } from '@/app/core/translate';
import type { AllergicProfileRequest } from '@/services/configuration/model/requests';
import type { Allergen, AllergicProfile } from '@/services/model/records/air';
import { parametersOf, parameterTitle } from './outdoorAir';
import type { AllergyParams } from './routes';

export const AllergicProfileType = { allergic: 'allergic', no_allergic: 'no_allergic' } as const;
export type AllergicProfileType = keyof typeof AllergicProfileType;

export const MEDIUM = 0;
export const HIGH = 1;
export const levelTitle = (val: number) =>
  val === HIGH ? 'AP.MODE_ALLERGY.LEVEL_HIGH' : 'AP.MODE_ALLERGY.LEVEL_MEDIUM';

/** The answers that the person has confirmed. */
export interface AllergyAnswers {
  val: AllergicProfileType | undefined;
  /** In the order of selection. */
  pollens: readonly Allergen[];
}

/**
 * Built anew on each call, so that the texts are translated at that time and not when the module
 * loads.
 */
export const allergenCatalogue = (): Allergen[] =>
  parametersOf.POLLEN.map((allergyId) => ({
    allergyId,
    title: translate(parameterTitle(allergyId)),
    question: translate(`AP.ALLERGIC_PROFILE.HOW_${allergyId.toUpperCase()}`),
    val: MEDIUM,
  }));

/** The allergen's name in the current language, as the stored one may be in another. Empty for an unknown allergen. */
export const catalogueTitle = ({ allergyId }: Allergen) =>
  allergenCatalogue().find((entry) => entry.allergyId === allergyId)?.title ?? '';

/**
 * Anything but an array counts as no allergens, and entries without an id are dropped.
 */
export const allergensOf = ({ pollens }: AllergicProfile): readonly Allergen[] =>
  Array.isArray(pollens) ? pollens.filter((entry) => entry?.allergyId) : [];

/**
 * A missing `allergic` means that the question is still unanswered, which differs from a no.
 */
export function answersOf(profile: AllergicProfile = {}): AllergyAnswers {
  const val = profile.allergic ? AllergicProfileType.allergic : AllergicProfileType.no_allergic;
  return { val: profile.allergic === undefined ? undefined : val, pollens: allergensOf(profile) };
}

/** Allergens that were already selected keep their levels. */
export function withChosen(before: readonly Allergen[], ids: readonly string[]): Allergen[] {
  // Earlier selections come first, so `find` returns them with their levels before it reaches the
  // catalogue's `MEDIUM` entries. Ids found in neither are left out.
  const known = [...before, ...allergenCatalogue()];
  return ids.flatMap((id) => known.find(({ allergyId }) => allergyId === id) ?? []);
}

export const pollenLevelOf = ({ val }: AllergyAnswers) => (val === AllergicProfileType.allergic ? '1' : '0');

export const COMPLETE = 100;
/**
 * Per cent, for an unanswered question or an allergy without any allergens.
 */
const WITHOUT_ALLERGENS = 33;

export const saveRequestOf = (
  { val, pollens }: AllergyAnswers,
  { originScreen, isFromOption, activeApplianceId }: AllergyParams,
): AllergicProfileRequest => ({
  allergicProfile: { allergic: val === AllergicProfileType.allergic, pollens, originScreen },
  completion: val === AllergicProfileType.no_allergic || pollens.length > 0 ? COMPLETE : WITHOUT_ALLERGENS,
  isFromOption,
  activeApplianceId: isFromOption ? null : activeApplianceId,
});
