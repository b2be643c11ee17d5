import type { WineBottle, WineType } from '@/services/model/records/wineRecords';
import type { Climate } from './climate';
import { isVintage, typedNumber } from './wineNumbers';

/** A wine as its form holds it: numbers and grapes as they are typed. */
export interface BottleDraft extends Pick<
  WineBottle,
  'name' | 'wineYard' | 'image' | 'quantity' | 'country' | 'region' | 'tags' | 'userRating' | 'zone'
> {
  type: WineType | undefined;
  year: string;
  price: string;
  grapes: string;
  /** How the bottle's zone is to be kept, once the person has chosen it. It's no part of the wine. */
  climate?: Climate;
}

/** What a wine has of which nobody has told anything. */
export const blankWine: Omit<WineBottle, 'id' | 'type'> = {
  vivinoWineId: null,
  name: '',
  wineYard: '',
  image: '',
  year: null,
  price: null,
  quantity: 1,
  favourite: false,
  country: '',
  region: '',
  grapes: [],
  foods: [],
  rating: 0,
  userRating: 0,
  tags: [],
};

/** The service leaves out what it doesn't know. Only `vivinoWineId` stays missing: null would say "entered by hand". */
export function wholeWine(wine: WineBottle): WineBottle {
  const { vivinoWineId: _, ...blanks } = blankWine;
  const missing = Object.entries(blanks).filter(([field]) => wine[field as keyof WineBottle] == null);
  return { ...wine, ...Object.fromEntries(missing) };
}

/** Of a new bottle most may be missing; a recognised one brings what the rating service knows. */
export const draftOf = (wine: Partial<WineBottle>): BottleDraft => ({
  name: wine.name ?? '',
  wineYard: wine.wineYard ?? '',
  image: wine.image ?? '',
  quantity: wine.quantity ?? 1,
  type: wine.type,
  country: wine.country ?? '',
  region: wine.region ?? '',
  grapes: [wine.grapes ?? []].flat().join(', '),
  year: wine.year?.toString() ?? '',
  price: wine.price?.toString() ?? '',
  tags: wine.tags ?? [],
  userRating: wine.userRating ?? 0,
  zone: wine.zone,
});

const listed = (text: string) =>
  text
    .split(',')
    .map((part) => part.trim())
    .filter(Boolean);

/** The fields that were entered, as the service keeps them. */
export function enteredFields({
  year,
  price,
  grapes,
  climate: _,
  ...texts
}: Partial<BottleDraft>): Partial<WineBottle> {
  return {
    ...texts,
    ...(year !== undefined && { year: typedNumber(year) }),
    ...(price !== undefined && { price: typedNumber(price) }),
    ...(grapes !== undefined && { grapes: listed(grapes) }),
  };
}

/** The key of what keeps the wine from being saved. */
export function problemOf({ name, type, country, year }: BottleDraft, isKnown: boolean): string | undefined {
  if (!isVintage(year)) return 'WC.ADD_BOTTLE.YEAR_WRONG';
  if (isKnown) return undefined;
  if (!name.trim()) return 'WC.ADD_BOTTLE.NAME_FIRST';
  if (!type) return 'WC.ADD_BOTTLE.TYPE_FIRST';
  return country ? undefined : 'WC.ADD_BOTTLE.COUNTRY_FIRST';
}
