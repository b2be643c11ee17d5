import type { ExpertSurvey, TastePreferences, WineType } from '@/services/model/records/wineRecords';
import { dishes } from '../../model/dishes';
import { wineTypes } from '../../model/wineEnums';
import { WineTypesText } from '../../model/wineTexts';

/** The key of its name also tells the service which survey was answered. */
export type TasteLevel = 'ENROLLMENT_WC.BEGINNER' | 'ENROLLMENT_WC.EXPERT';

export interface TasteOption {
  /** What an answer stores. */
  id: string;
  /** The key of its name. */
  value: string;
  /** Wines that people like who like this. */
  suits?: readonly WineType[];
}

/** A part of the profile. */
export type TasteField = 'wines' | 'countries' | 'chocolates' | 'coffees' | 'teas' | 'foods';

const likes = (group: string, id: string, ...suits: readonly WineType[]): TasteOption => ({
  id,
  value: `WC.TASTE.${group}.${id}`,
  suits,
});
const chocolate = likes.bind(undefined, 'CHOCO_TYPE');
const coffee = likes.bind(undefined, 'COFFEE');
const tea = likes.bind(undefined, 'TEA');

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

/** The questions of each level, in their order. */
export const questionsOf: Readonly<Record<TasteLevel, readonly TasteField[]>> = {
  'ENROLLMENT_WC.EXPERT': ['wines', 'countries', 'foods'],
  'ENROLLMENT_WC.BEGINNER': ['chocolates', 'coffees', 'teas', 'foods'],
};

/** The profile's fields in the order in which the service keeps them. */
const fieldsOf: Readonly<Record<TasteLevel, readonly TasteField[]>> = {
  'ENROLLMENT_WC.EXPERT': ['countries', 'wines', 'foods'],
  'ENROLLMENT_WC.BEGINNER': ['chocolates', 'teas', 'coffees', 'foods'],
};

export const likedOf = (taste: TastePreferences | undefined, field: TasteField): readonly string[] =>
  taste?.preferences?.[field]?.liked ?? [];

/** Whether both tell the same taste, at the same level. */
export const isSameTaste = (taste: TastePreferences | undefined, level: TasteLevel, other: TastePreferences): boolean =>
  taste?.type === other.type &&
  questionsOf[level].every((field) => likedOf(taste, field).join() === likedOf(other, field).join());

/** A profile in which one more question has been answered; what hasn't been asked yet is empty. */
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

/** The answer after a tap on an option. Whoever eats no chocolate can't like a kind of it. */
export function toggledOption(answer: readonly string[], id: string): readonly string[] {
  if (isNone(id)) return [id];
  return answer.includes(id)
    ? answer.filter((other) => other !== id)
    : [...answer.filter((other) => !isNone(other)), id];
}

/** The service writes rosé with the other accent. */
export const typeOfSurvey = (key: string) => (key === 'ROSÈ' ? 'ROSÉ' : key);

/** The foods for which the survey has no wine of the types and countries that an expert likes. */
export function foodsWithoutWine(survey: ExpertSurvey, taste: TastePreferences | undefined): ReadonlySet<string> {
  const [types, origins] = [likedOf(taste, 'wines'), likedOf(taste, 'countries')];
  const listed = Object.entries(survey)
    .filter(([type]) => types.includes(typeOfSurvey(type)))
    .flatMap(([, byCountry]) => Object.entries(byCountry))
    .filter(([country]) => origins.includes(country))
    .flatMap(([, byFood]) => Object.entries(byFood));
  const found = new Set(listed.flatMap(([food, wines]) => (wines.length > 0 ? food : [])));
  return new Set(listed.flatMap(([food]) => (found.has(food) ? [] : food)));
}
