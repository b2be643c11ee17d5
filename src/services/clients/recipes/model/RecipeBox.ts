import { DAY_MS } from '@/app/core/durations';
import type { OwnRecipe, PersonalDuration } from '../../../model/records/Recipe';

export interface Cooking {
  applianceType: string;
  /** The id of a recipe of the cookbook or of an own one. */
  id: string;
  timestamp: string;
}

const HISTORY_LENGTH = 10;

/** The data that the recipe service stores for one person. */
export class RecipeBox {
  /** Both lists start with the newest. */
  favourites: readonly string[] = [];
  history: readonly Cooking[] = [];
  readonly ownRecipes = new Map<string, OwnRecipe>();
  private readonly durations = new Map<string, Map<string, PersonalDuration>>();
  private recipesWritten = 0;

  setFavourite(id: string, isFavourite: boolean) {
    const others = this.favourites.filter((known) => known !== id);
    this.favourites = isFavourite ? [id, ...others] : others;
  }

  noteCooking(cooking: Omit<Cooking, 'timestamp'>, daysAgo = 0) {
    const timestamp = new Date(Date.now() - daysAgo * DAY_MS).toISOString();
    this.history = [{ ...cooking, timestamp }, ...this.history.filter(({ id }) => id !== cooking.id)];
  }

  cookedOn(applianceType: string | undefined) {
    return this.history.filter((cooking) => cooking.applianceType === applianceType).slice(0, HISTORY_LENGTH);
  }

  /** Without an id a new recipe is created. */
  keepOwnRecipe(draft: Omit<OwnRecipe, 'id'>, id = `own-${++this.recipesWritten}`): OwnRecipe {
    const recipe = { ...draft, id, probe: draft.probe ?? draft.steps.some(({ probe }) => probe) };
    this.ownRecipes.set(id, recipe);
    return recipe;
  }

  durationsOf(macAddress: string, category: string) {
    const key = `${macAddress} ${category}`;
    const durations = this.durations.get(key) ?? new Map<string, PersonalDuration>();
    this.durations.set(key, durations);
    return durations;
  }
}
