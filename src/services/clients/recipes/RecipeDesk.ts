/*
 * Answers the requests of a recipe service from the fixed cookbook and one person's `RecipeBox`.
 * Searches, the daily recipe and the dashboard modules select cookbook entries, and a common step
 * then turns each into a recipe with the person's favourite mark and perhaps a video. Favourites
 * and personal durations are written to the box, so later answers reflect them. The cookbook
 * itself isn't changed.
 */
import { DAY_MS } from '@/app/core/durations';
import { guidedDishOf } from '../guided/guidedDishOf';
import type {
  CatalogueIngredient,
  CoilConfiguration,
  CookedRecipe,
  DurationCategory,
  Recipe,
  RecipeRecord,
} from '../../model/records/Recipe';
import type { RecipeSearch } from '../../model/records/recipeFilters';
import { cookbook, entriesFor, entryOf } from './cookbook';
import { applianceSteps, readMethod, timeFor, type Entry } from './model/readRecipe';
import type { RecipeBox } from './model/RecipeBox';
import { countUsed, searchRecipes } from './model/searchRecipes';

/** The data of one person, and the functions that depend on the demo or the local cloud. */
export interface Kitchen {
  box: RecipeBox;
  /** The base URL of the videos. Without one there are none. */
  cloudUrl?: string;
  /**
   * Decides whether recipes that need steam are offered. The address may be undefined, as for the
   * daily recipe.
   */
  hasSteam(macAddress: string | undefined): boolean;
}

const PAGE_LENGTH = 20;
const PHASES = [1, 2, 3, 4, 5];

/**
 * Duplicates are removed and the names sorted before numbering, so an id is the alphabetical
 * position from 1. A new ingredient shifts the ids of those after it.
 */
const catalogue: readonly CatalogueIngredient[] = [...new Set(cookbook.flatMap(({ ingredients }) => ingredients))]
  .sort()
  .map((name, index) => ({ id: index + 1, name, label: `RECIPE.INGREDIENTS.${name}` }));

export const ingredientsFrom = (offset = 0, limit = catalogue.length) => catalogue.slice(offset, offset + limit);

function phasesOf({ row }: Entry, portions?: number) {
  const steps = applianceSteps(row);
  // All five phases are written, even for shorter recipes: with two steps, `prPhase3_Power` is
  // '0'. The default in the destructuring below replaces each undefined setting by 0.
  const values = PHASES.flatMap((phase) => {
    const step = steps[phase - 1];
    const settings = {
      Power: step?.power,
      Time: step && timeFor(step, 'IH', portions),
      Temp: step?.probe ?? step?.temperature,
    };
    return Object.entries(settings).map(([name, value = 0]) => [`prPhase${phase}_${name}`, String(value)] as const);
  });
  return Object.fromEntries(values);
}

/** The phases of the given recipes, or of all recipes for a hob. */
export const coilConfiguration = (ids?: readonly string[], portions?: number): CoilConfiguration =>
  Object.fromEntries(
    entriesFor('IH')
      .filter(({ summary }) => !ids || ids.includes(summary.idRef))
      .map((entry) => [entry.summary.idRef, phasesOf(entry, portions)]),
  );

/** The simulated recipe service, used by the demo and the local cloud. */
export class RecipeDesk {
  readonly box: RecipeBox;
  private readonly kitchen: Kitchen;

  constructor(kitchen: Kitchen) {
    this.kitchen = kitchen;
    this.box = kitchen.box;
  }

  detail(id: string, macAddress = ''): RecipeRecord | undefined {
    const entry = entryOf(id);
    // A personal duration is looked up per appliance. It is added beside the recipe's own time and
    // doesn't replace it.
    const duration = this.box.durationsOf(macAddress, 'recipes').get(id)?.duration;
    return (
      entry && { ...this.summary(entry), ...readMethod(entry), ...(duration && { userCookingData: { duration } }) }
    );
  }

  search(wanted: RecipeSearch, { offset = 0, limit = PAGE_LENGTH } = {}) {
    const { ingredients, series } = wanted;
    const hasFilms = !!this.kitchen.cloudUrl;
    // Without a base URL there are no videos, so a search for recipes with one finds nothing.
    const entries = wanted.withVideo && !hasFilms ? [] : this.cookable(wanted);
    const found = searchRecipes(entries, wanted, this.box.favourites);
    const recipes = found.slice(offset, offset + limit).map((entry) => ({
      ...this.summary(entry),
      ...(series && { productType: series }),
      ...(ingredients && { recipeIngredients: entry.ingredients.length, nIngredients: countUsed(entry, ingredients) }),
    }));
    // `total` counts the matches before the page is cut: with 45 matches and offset 40, it is 45
    // beside 5 recipes.
    return { total: found.length, recipes };
  }

  /** The recipe of the day. */
  daily(applianceType: string | undefined) {
    const entries = this.cookable({ applianceType });
    // The number of days since 1970 picks the entry, so it changes at midnight UTC: day 20000 with
    // 30 entries gives index 20. For an empty list the index is NaN and the result undefined.
    const entry = entries[Math.floor(Date.now() / DAY_MS) % entries.length];
    return entry && this.summary(entry);
  }

  /** Returns the updated recipe. */
  setFavourite(id: string, isFavourite: boolean, macAddress?: string) {
    // An unknown id is not stored, and the result is then undefined.
    if (entryOf(id)) this.box.setFavourite(id, isFavourite);
    return this.detail(id, macAddress);
  }

  durations(macAddress: string, named?: string) {
    // Any name other than 'programs', even a missing one, is read as 'recipes'.
    const category: DurationCategory = named === 'programs' ? 'programs' : 'recipes';
    return { category, items: [...this.box.durationsOf(macAddress, category).values()] };
  }

  /**
   * `meant` is the default time, used if the cookbook has none. Recipes with several cooking steps are ignored, as one
   * duration can't be split among them.
   */
  keepDuration(macAddress: string, category: string, id: string, duration: number, meant = duration) {
    const recipe = entryOf(id);
    if (recipe && applianceSteps(recipe.row).length > 1) return;
    // The id may belong to a cookbook recipe or to a guided dish. If it is neither, the duration
    // is still kept, but without title and image.
    const { title, image, probe, cookingTime } = this.detail(id) ?? guidedDishOf(id) ?? {};
    const known = this.box.durationsOf(macAddress, category);
    // An earlier default outranks `meant`. If an unknown dish is first kept with 30 minutes and
    // then with 35, its default stays 30.
    const defaultDuration = Number(cookingTime ?? known.get(id)?.defaultDuration ?? meant);
    // Zero or a negative duration stores nothing and leaves an earlier entry as it is.
    if (duration > 0) known.set(id, { id, title, image, probe, duration, defaultDuration });
  }

  resetDurations(macAddress: string, category: string, ids: readonly string[]) {
    for (const id of ids) this.box.durationsOf(macAddress, category).delete(id);
  }

  /** The modules of a cooking appliance's dashboard. */
  modules(wanted: { macAddress: string; applianceType?: string }) {
    const { applianceType } = wanted;
    const model = { macAddress: wanted.macAddress, applianceType };
    // Each module is a function, so its work is done only when it is called, with the box's data
    // of that moment.
    return {
      recipes: () => ({ recipes: this.search(model, { limit: Infinity }).recipes }),
      recipeFiltered: () => this.search(model),
      favoriteRecipes: () => ({
        recipes: this.box.favourites
          .flatMap((id) => entryOf(id) ?? [])
          .filter(({ type }) => type === applianceType)
          .map((entry) => this.summary(entry)),
      }),
      recipeHistory: () => {
        // Cookbook recipes are returned in full, own ones only by id. Entries found in neither
        // place are dropped, and `total` doesn't count them.
        const history = this.box.cookedOn(applianceType).flatMap(({ id, timestamp }): CookedRecipe[] => {
          const entry = entryOf(id);
          if (entry) return [{ recipe: this.summary(entry), timestamp }];
          return this.box.ownRecipes.has(id) ? [{ id_ref: id, timestamp }] : [];
        });
        return { total: history.length, history };
      },
      userRecipes: () => ({
        recipesWithSeriesVersion: [...this.box.ownRecipes.values()].filter(
          (own) => own.applianceType === applianceType,
        ),
      }),
    };
  }

  private cookable({ applianceType, macAddress }: RecipeSearch) {
    const hasSteam = this.kitchen.hasSteam(macAddress);
    // Recipes with steam are left out unless the appliance has it. Search and daily recipe both
    // pass through here.
    return entriesFor(applianceType).filter(({ summary }) => hasSteam || !summary.steam);
  }

  private summary({ summary, row }: Entry): Recipe {
    const { cloudUrl } = this.kitchen;
    // The file name comes from the row's name: 'A_B' becomes 'a-b.mp4'. Without a base URL the
    // string is meaningless, but it is then not used below.
    const film = `${cloudUrl}/assets/videos/recipes/${row.name.toLowerCase().replaceAll('_', '-')}.mp4`;
    return {
      ...summary,
      favourite: this.box.favourites.includes(summary.idRef),
      ...(cloudUrl && row.tags.includes('video') && { video: film }),
    };
  }
}
