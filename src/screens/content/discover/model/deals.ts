import type { DiscoverItem } from '@/services/configuration/model/Configuration';

export interface Deal {
  id?: string | number;
  title?: string;
  description?: string;
  /** Its picture's address. */
  uri?: string;
  promoCode?: string;
  /** Where it's redeemed. */
  promoUri?: string;
  /** Codes in capitals, as a list or in one text; "ALL" for everywhere. */
  country?: string | readonly string[];
  order?: string | number;
}

/** A promotional article is news, not a deal. */
export const isDeal = (item: DiscoverItem): item is DiscoverItem & Deal =>
  !!item.isPromo && !item.fromLiferay && !item.link;

export const filterPromosByCountry = <Each extends Deal>({
  promos,
  country,
}: {
  promos?: readonly Each[];
  country?: string;
}) =>
  promos?.filter(
    ({ country: valid }) => !valid || valid.includes('ALL') || (!!country && valid.includes(country.toUpperCase())),
  );

/** Mutates the array, so copy lists from the store first. A deal without an order comes last. */
export const sortPromos = <Each extends Deal>(promos: Each[]) =>
  promos.sort(
    ({ order: a = Number.MAX_SAFE_INTEGER }, { order: b = Number.MAX_SAFE_INTEGER }) => Number(a) - Number(b),
  );
