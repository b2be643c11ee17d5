import type { ExpertSurvey, TastePreferences, TasteProfile, WineType } from '@/services/model/records/wineRecords';
import { dishes } from '../../model/dishes';
import { wineTypes } from '../../model/wineEnums';
import { WineTypesText } from '../../model/wineTexts';

/** A text key, which is also the survey's name in the request. */
export type TasteLevel = 'ENROLLMENT_WC.BEGINNER' | 'ENROLLMENT_WC.EXPERT';

export interface TasteOption {
  /** The value that is stored for an answer. */
  id: string;
  /** Its text key. */
  value: string;
  /** The types of wine that match this preference. */
  suits?: readonly WineType[];
}

/** A field of the profile. */
export type TasteField = 'wines' | 'countries' | 'chocolates' | 'coffees' | 'teas' | 'foods';

const option = (group: string, id: string, ...suits: readonly WineType[]): TasteOption => ({
  id,
  value: `WC.TASTE.${group}.${id}`,
  suits,
});
const chocolate = option.bind(undefined, 'CHOCO_TYPE');
const coffee = option.bind(undefined, 'COFFEE');
const tea = option.bind(undefined, 'TEA');

const countries = ['it', 'fr', 'es', 'pt', 'de', 'at', 'hu', 'gr', 'us', 'ar', 'cl', 'za', 'au', 'nz'];

export const tasteOptions: Readonly<Record<TasteField, readonly TasteOption[]>> = {
  wines: wineTypes.map((id) => ({ id, value: WineTypesText[id] })),
  countries: countries.map((id) => ({ id, value: `WC.WINE_COUNTRIES.${id.toUpperCase()}` })),
  chocolates: [
    chocolate('DARK', 'RED', 'FORTIFIED'),
    chocolate('MILK', 'RED', 'DESSERT'),
    chocolate('WHITE', 'DESSERT', 'ROSÉ'),
    chocolate('NUT', 'FORTIFIED'),
    chocolate('FRUIT', 'ROSÉ', 'SPARKLING'),
    chocolate('NO_CHOCOLATE'),
  ],
  coffees: [
    coffee('ESPRESSO', 'RED'),
    coffee('CAPPUCCINO', 'WHITE', 'SPARKLING'),
    coffee('LATTE', 'ROSÉ', 'DESSERT'),
    coffee('NO_COFFEE'),
  ],
  teas: [
    tea('BLACK', 'RED'),
    tea('GREEN', 'WHITE'),
    tea('HERBAL', 'WHITE', 'SPARKLING'),
    tea('FRUIT', 'ROSÉ'),
    tea('NO_TEA'),
  ],
  foods: dishes.map(({ food, value }) => ({ id: food, value })),
};

/** The questions of each level, in order. */
export const questionsOf: Readonly<Record<TasteLevel, readonly TasteField[]>> = {
  'ENROLLMENT_WC.EXPERT': ['wines', 'countries', 'foods'],
  'ENROLLMENT_WC.BEGINNER': ['chocolates', 'coffees', 'teas', 'foods'],
};

export const levelOf = (taste: Pick<TasteProfile, 'datatype' | 'type'> | undefined): TasteLevel =>
  /expert$/i.test(taste?.datatype ?? taste?.type ?? '') ? 'ENROLLMENT_WC.EXPERT' : 'ENROLLMENT_WC.BEGINNER';

/** The questions of a level. A link may name an unknown one, which has none. */
export const questionsFor = (level: string): readonly TasteField[] =>
  Object.hasOwn(questionsOf, level) ? questionsOf[level as TasteLevel] : [];

/** The profile's fields, in the order that the service uses. */
const fieldsOf: Readonly<Record<TasteLevel, readonly TasteField[]>> = {
  'ENROLLMENT_WC.EXPERT': ['countries', 'wines', 'foods'],
  'ENROLLMENT_WC.BEGINNER': ['chocolates', 'teas', 'coffees', 'foods'],
};

export const likedOf = (taste: TastePreferences | undefined, field: TasteField): readonly string[] =>
  taste?.preferences?.[field]?.liked ?? [];

/** The services don't agree on small or capital letters for countries. */
export const likes = (taste: TastePreferences | undefined, field: TasteField, id: string) =>
  likedOf(taste, field).some((liked) => liked.toLowerCase() === id.toLowerCase());

/** The countries as the survey's wines have them. */
export function spelledLike(survey: ExpertSurvey | undefined, codes: readonly string[]): readonly string[] {
  const known = Object.values(survey ?? {}).flatMap(Object.keys);
  return codes.map((code) => known.find((each) => each.toLowerCase() === code.toLowerCase()) ?? code);
}

/** The text keys of the preferred types and countries. */
export const likedTexts = (taste: TastePreferences | undefined): readonly string[] =>
  (['wines', 'countries'] as const).flatMap((field) =>
    tasteOptions[field].flatMap(({ id, value }) => (likes(taste, field, id) ? value : [])),
  );

/** Whether both profiles have the same answers and the same level. */
export const isSameTaste = (taste: TastePreferences | undefined, level: TasteLevel, other: TastePreferences): boolean =>
  taste?.type === other.type &&
  questionsOf[level].every((field) => likedOf(taste, field).join() === likedOf(other, field).join());

/** Adds the answer to a question to the profile. Questions that haven't been answered yet are empty. */
export const withLiked = (
  taste: TastePreferences | undefined,
  level: TasteLevel,
  field: TasteField,
  liked: readonly string[],
): TastePreferences => ({
  type: level,
  preferences: Object.fromEntries(
    fieldsOf[level].map((each) => [each, { liked: each === field ? liked : likedOf(taste, each) }]),
  ),
});

const isNone = (id: string) => id.startsWith('NO_');

/** The new answer after an option was pressed. "None" and all other options exclude each other. */
export function toggledOption(answer: readonly string[], id: string): readonly string[] {
  if (isNone(id)) return [id];
  return answer.includes(id)
    ? answer.filter((other) => other !== id)
    : [...answer.filter((other) => !isNone(other)), id];
}

/** The service spells rosé with the wrong accent. */
export const typeOfSurvey = (key: string) => (key === 'ROSÈ' ? 'ROSÉ' : key);

/**
 * The foods for which the survey has no wine of the preferred types and countries. None if that's all of them: one has to
 * be chosen.
 */
export function foodsWithoutWine(survey: ExpertSurvey, taste: TastePreferences | undefined): ReadonlySet<string> {
  const listed = Object.entries(survey)
    .filter(([type]) => likes(taste, 'wines', typeOfSurvey(type)))
    .flatMap(([, byCountry]) => Object.entries(byCountry))
    .filter(([country]) => likes(taste, 'countries', country))
    .flatMap(([, byFood]) => Object.entries(byFood));
  const found = new Set(listed.flatMap(([food, wines]) => (wines.length > 0 ? food : [])));
  const without = new Set(listed.flatMap(([food]) => (found.has(food) ? [] : food)));
  return tasteOptions.foods.every(({ id }) => without.has(id)) ? new Set() : without;
}
