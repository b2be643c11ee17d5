export interface Bounds {
  minValue?: number;
  maxValue?: number;
}

/**
 * The filters of a recipe search, as they are saved and sent. A recipe has to match one value of each non-empty group.
 */
export interface PermanentFilters {
  offset?: number;
  selectedFoodCourses?: readonly string[];
  /** Here a recipe has to match all values. */
  selectedFoodDiets?: readonly string[];
  selectedMainIngredients?: readonly string[];
  selectedCountries?: readonly string[];
  selectedOccasions?: readonly string[];
  /** Recipes that contain any of these are excluded. */
  selectedIntolerances?: readonly string[];
  selectedSeasons?: readonly string[];
  /** Difficulty from 0 to 2; duration in minutes. */
  filtersInformation?: { difficultyData?: Bounds; durationData?: Bounds };
  /** The following switches only filter when they are true. */
  withProbe?: boolean | null;
  withVideo?: boolean | null;
  steam?: boolean | null;
  favourite?: boolean | null;
  multilevel?: boolean;
  /** Names without "RECIPE.INGREDIENTS.". Recipes that use most of them come first. */
  ingredients?: readonly string[];
}

/** The edition of the seasonal recipes that a model's attributes name. */
export interface SeasonalBundle {
  bundleName?: string;
  bundleVersion?: string;
}

/** The search for one appliance. */
export interface RecipeSearch extends PermanentFilters, SeasonalBundle {
  applianceType?: string;
  macAddress?: string;
  brand?: string;
  series?: string;
  seriesVersion?: string;
  monostepOnly?: boolean;
  probeType?: string;
  /** Only what is in season. */
  seasonal?: boolean;
}

/** The available filters for one type of appliance. The values are text keys. */
export interface FilterCatalogue {
  courses: readonly string[];
  diets: readonly string[];
  mainIngredients: readonly string[];
  countries: readonly string[];
  occasions: readonly string[];
  intolerances: readonly string[];
  seasons: readonly string[];
  duration: Required<Bounds>;
  difficulty: Required<Bounds>;
  /** Whether there are any such recipes. */
  withProbe: boolean;
  withVideo: boolean;
  steam: boolean;
}
