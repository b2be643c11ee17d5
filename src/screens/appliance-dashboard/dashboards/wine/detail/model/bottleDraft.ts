import type { WineBottle, WineType } from '@/services/model/records/wineRecords';
import type { Climate } from './climate';
import { isVintage, priceToType, typedNumber } from './wineNumbers';

/** The form's state for a wine. Numbers and grapes are strings as typed. */
export interface BottleDraft extends Pick<
  WineBottle,
  'name' | 'wineYard' | 'image' | 'quantity' | 'country' | 'region' | 'tags' | 'userRating' | 'zone'
> {
  type: WineType | undefined;
  year: string;
  price: string;
  grapes: string;
  /** The selected climate for the bottle's zone. It isn't stored with the wine. */
  climate?: Climate;
}

/** The form's initial state. For a recognised wine, it has the rating service's data. */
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
  price: priceToType(wine.price),
  tags: wine.tags ?? [],
  userRating: wine.userRating ?? 0,
  zone: wine.zone,
});

const listed = (text: string) =>
  text
    .split(',')
    .map((part) => part.trim())
    .filter(Boolean);

/** Converts the form's fields to the request's format. */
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

/** The text key of why the wine can't be saved. */
export function problemOf({ name, type, country, year }: BottleDraft, isKnown: boolean): string | undefined {
  if (!isVintage(year)) return 'WC.ADD_BOTTLE.YEAR_WRONG';
  if (isKnown) return undefined;
  if (!name.trim()) return 'WC.ADD_BOTTLE.NAME_FIRST';
  if (!type) return 'WC.ADD_BOTTLE.TYPE_FIRST';
  return country ? undefined : 'WC.ADD_BOTTLE.COUNTRY_FIRST';
}
