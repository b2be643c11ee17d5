/*
 * Connects recipe requests, dashboard modules and appliance events to one recipe box for each
 * person. Requests work through a short-lived desk around that box, so favourites, own recipes and
 * cooking durations last beyond the request. Appliance events feed the same state: a start is
 * noted in the history of everyone who shares the appliance. For ovens, changes of duration are
 * added up as well, so that the whole cooking time can be saved later as a personal one.
 */
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { hobsDemoAnswers } from '@/services/clients/HobsDemoAnswers';
import { entriesFor, entryOf } from '@/services/clients/recipes/cookbook';
import { fillRecipeBox } from '@/services/clients/recipes/fillRecipeBox';
import { RecipeBox } from '@/services/clients/recipes/model/RecipeBox';
import { filtersOf } from '@/services/clients/recipes/model/searchRecipes';
import { coilConfiguration, ingredientsFrom, RecipeDesk } from '@/services/clients/recipes/RecipeDesk';
import { hobsEndpoints } from '@/services/model/hobsEndpoints';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { Call, Handlers } from '../api/Handlers';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';

/**
 * A missing, zero or unreadable limit becomes undefined, which means no limit was given. The
 * offset starts at 0.
 */
const pageOf = ({ query }: Call) => ({ offset: Number(query.offset ?? 0), limit: Number(query.limit) || undefined });

/**
 * Only undefined counts as missing; values such as null, false or an empty list pass through.
 */
function found<Value>(value: Value | undefined): Value {
  if (value === undefined) throw new Refusal(404, { message: 'No such recipe' });
  return value;
}

/** The id of the recipe that a start refers to: one of the recipe book, or a person's own. */
function recipeOf({ recipeId, ancillaryParameters }: Partial<CommandPayload>, box: RecipeBox) {
  // The recipe book is asked first, so its id wins over an own recipe.
  if (entryOf(recipeId)) return recipeId;
  // Both places where a start may carry an own recipe's id are tried in turn. `String` lets
  // numeric ids match too, and a missing id becomes 'undefined', which then has to be found in the
  // box like any other.
  return [recipeId, ancillaryParameters?.uCreateId].map(String).find((id) => box.ownRecipes.has(id));
}

/** The minutes with which the last program was started, and its whole time if they were changed later. */
function minutesCooked(appliance: HomeAppliance | undefined, before = 0) {
  const start = appliance?.history.find(({ command }) => command?.commandName === 'startProgram')?.command;
  // The program time of an `MW` is divided by 60: a `prTime` of 90 gives 1.5 minutes. Other types
  // are taken as minutes already.
  const perMinute = appliance?.record.applianceTypeName === 'MW' ? 60 : 1;
  const meant = Number(start?.parameters?.prTime ?? 0);
  // If an oven was started with 40, and after 10 minutes was set to 45, `meant` is 40 and `set` is
  // 10 + 45 = 55. A status time that is zero or missing falls back to the one at the start.
  return { meant: meant / perMinute, set: before + (Number(appliance?.status.prTime) || meant) / perMinute };
}

export const feature: Feature = ({ homes }) => {
  // Boxes live in memory and are tied to the person object, so a new object for the same person
  // would begin with an empty box.
  const boxes = new WeakMap<Person, RecipeBox>();
  /** How long an oven had cooked when its program got another duration, which counts from then on. */
  const minutesBefore = new WeakMap<HomeAppliance, number>();

  // Creates the box on first use and stores it at once, so later callers change the same one.
  function boxOf(person: Person) {
    const box = boxes.get(person) ?? new RecipeBox();
    boxes.set(person, box);
    return box;
  }

  // Made anew for each call, because picture addresses depend on the host that was requested.
  // Anything that should last belongs in the box.
  const desk = ({ person, headers }: Call) =>
    new RecipeDesk({
      box: boxOf(person),
      cloudUrl: `http://${headers.host}`,
      // Appliances are looked up together with the person; one that isn't found counts as having
      // no steam.
      hasSteam: (macAddress) => !!homes.find(macAddress, person)?.model.attributes.steam,
    });

  /** The request names no appliance, so the personal cooking time comes from the first appliance that has one. */
  function detail(call: Call, id = '') {
    // The recipe is built once for each of the person's appliances. If none has personal cooking
    // data, or there are no appliances, it is built again without one; an unknown id ends as a 404
    // in `found`.
    const recipes = homes.of(call.person).map(({ macAddress }) => desk(call).detail(id, macAddress));
    return found(recipes.find((recipe) => recipe?.userCookingData) ?? desk(call).detail(id));
  }

  // Makes the handlers for both setting and clearing a favourite. The body is optional, as a
  // request to delete may have none.
  const heart = (isFavourite: boolean) => (call: Call) => ({
    payload: found(desk(call).setFavourite(call.path.recipeId ?? '', isFavourite, call.body?.macAddress)),
  });

  const handlers: Handlers<typeof hobsEndpoints> = {
    getRecipeDetail: (call) => ({ payload: detail(call, call.path.id) }),
    getDailyRecipe: (call) => ({ payload: { recipe: desk(call).daily(call.query.applianceType) } }),
    sendFilters: (call) => desk(call).search(call.body, pageOf(call)),
    getFilters: ({ query }) => filtersOf(entriesFor(query.applianceType)),
    sendIngredients: (call) => ({ payload: desk(call).search(call.body, { limit: call.body.limit }) }),
    getIngredients(call) {
      const { offset, limit } = pageOf(call);
      return { payload: { ingredientsResult: ingredientsFrom(offset, limit) } };
    },
    // Without a type of appliance, the filters are those for ovens.
    retriveMainIngredients: ({ body }) => ({ payload: filtersOf(entriesFor(body?.applianceType ?? 'OV')) }),
    retrieveCoilConfiguration: ({ body }) => ({ payload: coilConfiguration(body?.recipeIds, body?.portion) }),

    sendIsFavourite: heart(true),
    favouriteDelete: heart(false),

    sendCreatedRecipe: ({ person, body }) => boxOf(person).keepOwnRecipe(body),
    editCreatedRecipe: ({ person, path, body }) => ({ payload: boxOf(person).keepOwnRecipe(body, path.recipeId) }),
    deleteUcreateRecipe: ({ person, path }) => ({ payload: boxOf(person).ownRecipes.delete(path.recipeId ?? '') }),

    getCustomisedHabitDurations: (call) => desk(call).durations(call.path.macAddress ?? '', call.query.category),
    updateNewHabitForDuration(call) {
      const { macAddress = '', id = '' } = call.path;
      const appliance = homes.find(macAddress, call.person);
      // If no duration was changed, the map gives undefined and `before` takes its default of 0.
      const { set, meant } = minutesCooked(appliance, appliance && minutesBefore.get(appliance));
      desk(call).keepDuration(macAddress, call.query.category ?? 'recipes', id, set, meant);
      return { payload: {} };
    },
    resetCustomDurationHabit(call) {
      desk(call).resetDurations(call.path.macAddress ?? '', call.query.category ?? 'recipes', call.body);
      return { payload: {} };
    },
  };
  const modules = (call: Call) => desk(call).modules(call.body);

  return {
    clients: [serve('recipes', hobsEndpoints, handlers, hobsDemoAnswers)],
    dashboardModules: {
      recipes: (call) => modules(call).recipes(),
      recipeFiltered: (call) => modules(call).recipeFiltered(),
      favoriteRecipes: (call) => modules(call).favoriteRecipes(),
      recipeHistory: (call) => modules(call).recipeHistory(),
      userRecipes: (call) => modules(call).userRecipes(),
    },
    furnishHome({ person, isLivedIn }, appliances) {
      const ovens = appliances.filter(({ record }) => record.applianceTypeName === 'OV');
      if (isLivedIn)
        fillRecipeBox(
          boxOf(person),
          ovens.map(({ macAddress }) => macAddress),
        );
    },
    listens: {
      // Clears the minutes at the start instead of the end of a cycle, so they can still be saved
      // after cooking, but don't count towards the next program.
      cycleStarted: (appliance) => void minutesBefore.delete(appliance),
      statusChanged(appliance, changes) {
        // Entries that repeat the old value aren't changes and would count cooked time again.
        const news = changes.filter(({ parOldVal, parNewVal }) => parOldVal !== parNewVal);
        // Gives NaN if the parameter hasn't changed. The comparison with 0 below is then false, so
        // only an update in which both times change is counted.
        const former = (name: string) => Number(news.find(({ parName }) => parName === name)?.parOldVal);
        // What the old program had already cooked: with 40 minutes set and 25 remaining before the
        // change, 15 have passed.
        const passed = former('prTime') - former('remainingTimeMM');
        // Needs a running activity, as new times on an idle oven aren't cooking. The sum grows
        // with every further change in the same cycle.
        if (appliance.record.applianceTypeName === 'OV' && appliance.activity && passed > 0)
          minutesBefore.set(appliance, (minutesBefore.get(appliance) ?? 0) + passed);
      },
      commandExecuted(appliance, { command }) {
        if (command?.commandName !== 'startProgram') return;
        const applianceType = appliance.record.applianceTypeName;
        // Everyone who has the appliance gets the entry, not just whoever started it. The id is
        // resolved for each box, because an own recipe is known only to its owner's box.
        for (const box of Array.from(homes.peopleOf(appliance), boxOf)) {
          const id = recipeOf(command, box);
          // Starts without a known recipe leave no trace in the history.
          if (id) box.noteCooking({ applianceType, id });
        }
      },
    },
  };
};
