/*
 * Converts the recipe filter between its editable form, with sets and complete ranges, and the
 * form that is stored and sent, with arrays and nested ranges. `reopened` leads to the first and
 * `savedFilterOf` to the second, which uses `filtersCounter` to see whether there is anything to
 * save. They need the same range of durations, or an untouched end would count as a filter.
 */
import type { Bounds, PermanentFilters } from '@/services/model/records/recipeFilters';

export type Range = Required<Bounds>;

export type FilterGroup =
  | 'selectedFoodCourses'
  | 'selectedFoodDiets'
  | 'selectedMainIngredientsSet'
  | 'selectedCountriesSet'
  | 'selectedOccasionsSet'
  | 'selectedIntolerancesSet'
  | 'selectedSeasonsSet';

export type FilterSwitch = 'withProbe' | 'withVideo' | 'steam' | 'favourite';

/** The filter's state while it's edited. */
export interface RecipeFilterState
  extends Record<FilterGroup, ReadonlySet<string>>, Record<FilterSwitch, boolean | null | undefined> {
  /** Minutes. */
  duration: Range;
  /**
   * Levels from 0 to 2, both ends included.
   */
  difficulty: Range;
}

/**
 * In minutes; the fallback for ends that the catalogue doesn't give.
 */
export const ANY_DURATION: Range = { minValue: 1, maxValue: 1000 };
export const ANY_DIFFICULTY: Range = { minValue: 0, maxValue: 2 };

/**
 * Missing lists become empty sets. A duration of 0 is replaced by the given bound like a missing
 * one, but a difficulty of 0 is kept, as it's a valid level. The favourites flag is taken from the
 * argument, not from `saved`.
 */
export function getFiltersInitialValue(
  saved: PermanentFilters | undefined,
  minDuration: number,
  maxDuration: number,
  favourite = false,
): RecipeFilterState {
  const { durationData, difficultyData } = saved?.filtersInformation ?? {};
  const { withProbe = false, withVideo = false, steam = false } = saved ?? {};
  return {
    selectedFoodCourses: new Set(saved?.selectedFoodCourses),
    selectedFoodDiets: new Set(saved?.selectedFoodDiets),
    selectedMainIngredientsSet: new Set(saved?.selectedMainIngredients),
    selectedCountriesSet: new Set(saved?.selectedCountries),
    selectedOccasionsSet: new Set(saved?.selectedOccasions),
    selectedIntolerancesSet: new Set(saved?.selectedIntolerances),
    selectedSeasonsSet: new Set(saved?.selectedSeasons),
    withProbe,
    withVideo,
    steam,
    favourite,
    duration: { minValue: durationData?.minValue || minDuration, maxValue: durationData?.maxValue || maxDuration },
    difficulty: { ...ANY_DIFFICULTY, ...difficultyData },
  };
}

/** Converts a saved filter to its editable form, including the favourites. */
export const reopened = (saved: PermanentFilters | undefined, { minValue, maxValue }: Range) =>
  getFiltersInitialValue(saved, minValue, maxValue, !!saved?.favourite);

/**
 * Three groups keep their names; the others lose the ending `Set`.
 */
const choicesOf = (filters: RecipeFilterState) => ({
  selectedFoodCourses: [...filters.selectedFoodCourses],
  selectedFoodDiets: [...filters.selectedFoodDiets],
  selectedMainIngredients: [...filters.selectedMainIngredientsSet],
  selectedCountries: [...filters.selectedCountriesSet],
  selectedOccasions: [...filters.selectedOccasionsSet],
  selectedIntolerances: [...filters.selectedIntolerancesSet],
  selectedSeasons: [...filters.selectedSeasonsSet],
});

/**
 * The number of active filter groups. `durations` is the range of the whole catalogue, which doesn't count as a filter.
 */
export function filtersCounter(filters: RecipeFilterState, durations: Range) {
  const { withProbe, withVideo, steam, favourite, duration, difficulty } = filters;
  // An end of 0 counts as not set. In a catalogue of 5 to 240 minutes, 10 to 60 differs at both
  // ends but adds just 1 to the count.
  const isBounded = (end: keyof Range) => duration[end] > 0 && duration[end] !== durations[end];
  return [
    ...Object.values(choicesOf(filters)).map((chosen) => chosen.length > 0),
    withProbe,
    withVideo,
    steam,
    favourite,
    isBounded('minValue') || isBounded('maxValue'),
    difficulty.minValue !== ANY_DIFFICULTY.minValue || difficulty.maxValue !== ANY_DIFFICULTY.maxValue,
  ].filter(Boolean).length;
}

/** Converts the edited filter to the form that is stored and sent. Multilevel cooking excludes probe and video. */
export function savedFilterOf(filters: RecipeFilterState, durations: Range, multilevel = false): PermanentFilters {
  // Spread last in the full form below, so that it overrides the probe and video switches.
  const always = { offset: 0, multilevel, ...(multilevel && { withProbe: false, withVideo: false }) };
  // An unfiltered search is kept short, without empty lists or ranges.
  if (filtersCounter(filters, durations) === 0) return always;
  // An end of 0 falls back to the catalogue's range, then to 1 or 1000.
  const durationAt = (end: keyof Range) => filters.duration[end] || durations[end] || ANY_DURATION[end];
  // Probe, video and favourites are null when off, whereas `steam` keeps its false.
  return {
    ...choicesOf(filters),
    filtersInformation: {
      difficultyData: filters.difficulty,
      durationData: { maxValue: durationAt('maxValue'), minValue: durationAt('minValue') },
    },
    withProbe: filters.withProbe || null,
    withVideo: filters.withVideo || null,
    steam: filters.steam,
    favourite: filters.favourite || null,
    ...always,
  };
}
