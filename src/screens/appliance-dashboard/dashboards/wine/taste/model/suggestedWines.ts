import type { BeginnerSurvey, ExpertSurvey, NewWine, TasteProfile } from '@/services/model/records/wineRecords';
import { levelOf, likedOf, likes, questionsOf, tasteOptions, typeOfSurvey } from './survey';

/** From 0 to 100: the percentage of answered questions for the profile's level. */
export function completionOf(profile: TasteProfile | undefined): number {
  const fields = questionsOf[levelOf(profile)];
  return Math.round((100 * fields.filter((field) => likedOf(profile, field).length > 0).length) / fields.length);
}

const once = (wines: readonly NewWine[]) => [
  ...new Map(wines.map((wine) => [[wine.name, wine.wineYard, wine.year].join(), wine])).values(),
];

function forExpert(survey: ExpertSurvey, profile: TasteProfile) {
  const ofLikedTypes = Object.entries(survey).filter(([type]) => likes(profile, 'wines', typeOfSurvey(type)));
  const inCountries = (isWanted: (country: string) => boolean) =>
    ofLikedTypes
      .flatMap(([, byCountry]) => Object.entries(byCountry))
      .filter(([country]) => isWanted(country))
      .flatMap(([, byFood]) => Object.entries(byFood))
      .flatMap(([food, wines]) => (likes(profile, 'foods', food) ? wines : []));
  const found = inCountries((country) => likes(profile, 'countries', country));
  return found.length > 0 ? found : inCountries(() => true);
}

/** Wines that also match the preferred sweets and drinks come first. */
function forBeginner(survey: BeginnerSurvey, profile: TasteProfile) {
  const hints = (['chocolates', 'coffees', 'teas'] as const).flatMap((field) =>
    tasteOptions[field].flatMap(({ id, suits = [] }) => (likes(profile, field, id) ? suits : [])),
  );
  const weight = ({ type }: NewWine) => hints.filter((hint) => hint === type).length;
  const found = likedOf(profile, 'foods').flatMap((food) => survey[food] ?? []);
  return found.sort((a, b) => weight(b) - weight(a));
}

/**
 * The survey's wines that match this taste. If there is none from a preferred country, other countries are included.
 */
export const suggestedWines = (profile: TasteProfile): readonly NewWine[] =>
  once(
    levelOf(profile) === 'ENROLLMENT_WC.EXPERT'
      ? forExpert(profile.payload as ExpertSurvey, profile)
      : forBeginner(profile.payload as BeginnerSurvey, profile),
  );
