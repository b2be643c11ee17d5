/** The values are defined by the service. */
export type WineType = 'RED' | 'ROSÉ' | 'SPARKLING' | 'WHITE' | 'FORTIFIED' | 'DESSERT';

/** A wine in a cellar's list, with the number of its bottles. */
export interface WineBottle {
  id: string;
  /** Its id at the wine-rating service; null when it was entered by hand. */
  vivinoWineId: string | null;
  /** Its page at the wine-rating service, which also sells it. */
  link?: string;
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
  /** What the person has written about it. */
  comment?: string;
  /** Its shelf: "1" to "8". */
  position?: string;
  /** When it was added, ISO 8601. */
  createdAt?: string;
}

/** A wine before it's added. One that is already in the list has an `id`. */
export type NewWine = Omit<WineBottle, 'id'>;

/** Something that happened to a wine. */
export interface WineActivity extends Partial<Omit<WineBottle, 'id'>> {
  id: string;
  wineId: string;
  typeActivity: 'ADDED' | 'ADDED_ONE' | 'REMOVED' | 'TASTED';
  /** ISO 8601. */
  createdAt: string;
  quantity: number;
}

/** A page of a cellar's history. `total` counts all activities that match the filter. */
export interface WineHistoryPage {
  activities: readonly WineActivity[];
  total: number;
}

export interface WineCountry {
  countryShortCode: string;
  countryName: string;
}

/** Both ends are inclusive. A missing end means no limit. */
export interface Span {
  from?: number;
  to?: number;
}

export interface WineSort {
  sortBy?: 'date' | 'name';
  sortType?: 'asc' | 'desc';
}

/** Missing members don't filter. */
export interface WineListFilter {
  type?: readonly WineType[];
  country?: readonly string[];
  grape?: string;
  year?: Span;
  /** In whole euros: a price of 30.50 is within "up to 30". */
  price?: Span;
  /** That many stars or more. */
  rating?: number;
  favourite?: boolean;
}

export interface WineHistoryFilter {
  typeActivity?: WineActivity['typeActivity'];
  type?: readonly WineType[];
  tags?: readonly string[];
  region?: string;
  grape?: string;
  year?: Span;
  /** That many stars or more. */
  userRating?: number;
  /** ISO 8601. */
  dateTo?: string;
}

/** One page of a cellar's wines. */
export interface WineListQuery {
  macAddress: string;
  offset?: number;
  limit?: number;
  sort?: WineSort;
  filter?: WineListFilter;
}

export interface WineHistoryQuery extends Omit<WineListQuery, 'filter'> {
  filter?: WineHistoryFilter;
  /** Asks the service even if the same page was read within the last minute. */
  ignoreCache?: boolean;
}

export type WineYears = Readonly<Record<'min' | 'max', number>>;

/** Lists for filters and pickers. Each member is undefined until it has been loaded. */
export interface WineStaticData {
  countryOrigin?: { countryList: readonly WineCountry[] };
  grapes?: readonly string[];
  regions?: readonly string[];
  /** The tags that wines can have. */
  inventory?: readonly string[];
}

/** The tags of one wine. */
export interface WineTags {
  id: string;
  tags: readonly string[];
}

export interface WineExport {
  cellarId: string;
  format: 'pdf' | 'xls';
}

type Liked = Readonly<{ liked: readonly string[] }>;

/**
 * The result of a person's taste survey: `wines`, `countries` and `foods`, or `chocolates`, `teas`, `coffees` and
 * `foods`.
 */
export interface TastePreferences {
  type?: string;
  preferences?: Readonly<Record<string, Liked>>;
}

/** Recommended wines by type, country and food. The list is empty if there are none. The service writes "ROSÈ". */
export type ExpertSurvey = Readonly<
  Record<string, Readonly<Record<string, Readonly<Record<string, readonly NewWine[]>>>>>
>;
/** Recommended wines by food. */
export type BeginnerSurvey = Readonly<Record<string, readonly NewWine[]>>;

export interface TasteSurvey<Wines = ExpertSurvey | BeginnerSurvey> {
  payload: Wines;
}

/** The stored taste, with the survey's data for the person's level. */
export interface TasteProfile extends TastePreferences, TasteSurvey {
  datatype?: 'Expert' | 'Beginner';
}
