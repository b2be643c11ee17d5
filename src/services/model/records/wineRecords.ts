/** The values are the service's words. */
export type WineType = 'RED' | 'ROSÉ' | 'SPARKLING' | 'WHITE' | 'FORTIFIED' | 'DESSERT';

/** A wine in a cellar's list, with the number of its bottles. */
export interface WineBottle {
  id: string;
  /** Its id at the wine-rating service; null when it was entered by hand. */
  vivinoWineId: string | null;
  name: string;
  wineYard: string;
  type: WineType;
  /** An address, or empty. */
  image: string;
  year: number | null;
  /** Euros a bottle. */
  price: number | null;
  quantity: number;
  favourite: boolean;
  /** ISO 3166, two small letters. */
  country: string;
  region: string;
  grapes: readonly string[] | string;
  foods: readonly string[];
  rating: number;
  userRating: number;
  tags: readonly string[];
  /** 1 is the upper zone of a wine cellar, 2 the lower one. */
  zone?: number;
}

/** Something that happened to a wine. */
export interface WineActivity extends Partial<Omit<WineBottle, 'id'>> {
  id: string;
  wineId: string;
  typeActivity: 'ADDED' | 'ADDED_ONE' | 'REMOVED' | 'TASTED';
  /** ISO 8601. */
  createdAt: string;
  quantity: number;
}

export interface WineCountry {
  countryShortCode: string;
  countryName: string;
}

/** One page of a cellar's wines. The service knows what `sort` and `filter` mean. */
export interface WineListQuery {
  macAddress: string;
  offset?: number;
  limit?: number;
  sort?: unknown;
  filter?: unknown;
}

export interface WineHistoryQuery extends WineListQuery {
  /** Asks the service even if the same page was read within the last minute. */
  ignoreCache?: boolean;
}

/** A person's taste, as the survey found it. */
export interface TastePreferences {
  type?: string;
  preferences?: Record<string, { liked: readonly string[] }>;
}
