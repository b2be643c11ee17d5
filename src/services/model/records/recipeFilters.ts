export interface Bounds {
  minValue?: number;
  maxValue?: number;
}

/** A search for recipes, as it's saved and sent. A recipe has to match one choice of each group that has any. */
export interface PermanentFilters {
  offset?: number;
  selectedFoodCourses?: readonly string[];
  /** A recipe has to suit all of them. */
  selectedFoodDiets?: readonly string[];
  selectedMainIngredients?: readonly string[];
  selectedCountries?: readonly string[];
  selectedOccasions?: readonly string[];
  /** What a recipe must be free of. */
  selectedIntolerances?: readonly string[];
  selectedSeasons?: readonly string[];
  /** Difficulty from 0 to 2; duration in minutes. */
  filtersInformation?: { difficultyData?: Bounds; durationData?: Bounds };
  /** Switches narrow the search only when they're true. */
  withProbe?: boolean | null;
  withVideo?: boolean | null;
  steam?: boolean | null;
  favourite?: boolean | null;
  multilevel?: boolean;
  /** Names without "RECIPE.INGREDIENTS.". Those recipes come first that use most of them. */
  ingredients?: readonly string[];
}

/** The edition of the seasonal recipes that a model's attributes name. */
export interface SeasonalBundle {
  bundleName?: string;
  bundleVersion?: string;
}

/** The search with the appliance that it's for. */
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

/** What the recipes of one kind of appliance can be told apart by. All are text keys. */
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
  /** Whether any recipe has it. */
  withProbe: boolean;
  withVideo: boolean;
  steam: boolean;
}
