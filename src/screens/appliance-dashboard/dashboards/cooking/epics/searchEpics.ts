/*
 * Fills the lists of recipes: filtered, video, seasonal and daily ones, those of recipesSlice, and
 * the catalogue of filters. The filtered, video and seasonal lists all go through search, which
 * adds the appliance's model, and their answers are merged by withPage into the pages stored at
 * that moment, at the offset of the request. The video, seasonal and recipesSlice requests also
 * add the kept diet themselves. The seasonal one may need the catalogue first, to find the option
 * for its season.
 */
import { catchError, map, of, switchMap } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { rootConfig } from '@/app/core/rootConfig';
import { ProbeType } from '@/appliances/model/series';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import type { FilterCatalogue, RecipeSearch, SeasonalBundle } from '@/services/model/records/recipeFilters';
import { findDateSeason, SEASONS } from '@/services/model/statisticsSteps';
import { getSupportsWirelessProbe } from '../../ovens/state/ovenFacts';
import { usableOptions } from '../lists/model/filterSections';
import { withPage } from '../model/RecipePages';
import { searchedModel } from '../model/searchedModel';
import { hobsSlice } from '../state/hobsSlice';
import { dietOf, getKeptFilter } from '../state/keptDiet';
import { recipesSlice } from '../state/recipesSlice';
import { cookingEpic, type Asker } from './cookingEpic';
import { hobLoader } from './hobLoader';

const { actions, selectors } = hobsSlice;
const client = httpClients.hobsMicroservice;

/**
 * Appliance types whose series, not their series version, is sent as seriesVersion when the
 * filters are read.
 */
const FILTERED_BY_SERIES = ['IH', 'MW', 'TO', 'BL', 'KT', 'CH', 'MB'];

function search({ offset = 0, ...wanted }: RecipeSearch, state: AppState) {
  const probeType = getSupportsWirelessProbe(state) ? ProbeType.WIRELESS : ProbeType.WIRED;
  const model = searchedModel(appliancesSlice.selectors.getActiveAppliance(state), probeType);
  // The model is spread last, so appliance fields in the wanted filter can't override it. Without
  // an offset the first page is read.
  return client.sendFilters({ ...wanted, ...model }, { limit: rootConfig.paginationElements, offset });
}

const readFilters = ({ applianceType, series, seriesVersion, brand }: Asker) =>
  client.getFilters({
    applianceType,
    seriesVersion: FILTERED_BY_SERIES.includes(applianceType) ? series : seriesVersion,
    brand,
  });

/** The filter for the season of the bundle, else for the present one. Its name stands in the catalogue of filters. */
function seasonFilter(catalogue: Partial<FilterCatalogue> | undefined, { bundleName = '' }: SeasonalBundle) {
  const named = (text: string, season: string) => text.toUpperCase().includes(season.toUpperCase());
  // Upper and lower case don't matter: a bundle named "WINTER SOUPS" matches a season called
  // "winter". If several seasons fit, the first in SEASONS wins.
  const season = SEASONS.find((each) => named(bundleName, each)) ?? findDateSeason(new Date()).name;
  const selectedSeasons = usableOptions(catalogue?.seasons).filter((option) => named(option, season));
  // Undefined adds nothing when spread, so without a matching option the search still runs, just
  // without selectedSeasons.
  return selectedSeasons.length > 0 ? { selectedSeasons } : undefined;
}

/** The lists of recipes. */
export const searchEpics = [
  cookingEpic('sendFilters', {
    on: actions.sendFilters,
    request: 'search',
    loader: hobLoader('RECIPE_FILTER'),
    call: (filter, _, state) => search(filter, state),
    store: (page, { payload: { offset, favourite }, state }) => {
      const pages = withPage(selectors.getFilteredRecipes(state), page, offset);
      // Remembers whether these pages show favourites, as storeFavourites only updates the pages
      // if they do. A null becomes undefined.
      return [actions.storedFilteredRecipes({ ...pages, areFavourites: favourite ?? undefined })];
    },
  }),
  cookingEpic('retrieveVideoRecipesEpic', {
    on: actions.retrieveVideoRecipes,
    request: 'videoRecipes',
    loader: hobLoader('VIDEO_RECIPES'),
    call: ({ offset }, _, state) => search({ ...dietOf(getKeptFilter(state)), offset, withVideo: true }, state),
    store: (page, { payload, state }) => [
      actions.storeVideoRecipes(withPage(selectors.getVideoRecipes(state), page, payload.offset)),
    ],
  }),
  cookingEpic('retrieveSeasonalRecipes', {
    on: actions.retrieveSeasonalRecipes,
    request: 'seasonalRecipes',
    loader: hobLoader('SEASONAL_RECIPES'),
    call(bundle, asker, state) {
      const known = selectors.getFilters(state);
      // A catalogue from the store saves the extra request. If reading it fails, the error ends
      // here as undefined, so the seasonal search goes ahead without a season filter.
      const catalogue = known
        ? of(known)
        : readFilters(asker).pipe(
            map(({ data }) => data),
            catchError(() => of(undefined)),
          );
      const wanted = { ...dietOf(getKeptFilter(state)), ...bundle, seasonal: true };
      // The season filter is spread last and so replaces any selectedSeasons already in the
      // bundle.
      return catalogue.pipe(switchMap((filters) => search({ ...wanted, ...seasonFilter(filters, bundle) }, state)));
    },
    store: (page, { payload, state }) => [
      actions.storeSeasonalRecipes(withPage(selectors.getSeasonalRecipes(state), page, payload.offset)),
    ],
  }),
  cookingEpic('retrieveDailyRecipe', {
    on: actions.retrieveDailyRecipe,
    request: 'dailyRecipe',
    loader: hobLoader('DAILY_RECIPE'),
    call: (_, { applianceType, series, seriesVersion, brand }) =>
      client.getDailyRecipe({ applianceType, series, seriesVersion, brand }),
    // An answer without a recipe stores undefined, which replaces the recipe of before.
    store: (body) => [actions.storeDailyRecipe(body?.payload?.recipe)],
  }),
  cookingEpic('retrieveFilters', {
    on: actions.retrieveFilters,
    request: 'filters',
    loader: hobLoader('RECIPE_FILTER'),
    call: (_, asker) => readFilters(asker),
    store: (catalogue) => [actions.storeFilters(catalogue)],
  }),
  cookingEpic('retrieveRecipes', {
    on: recipesSlice.actions.retrieveRecipes,
    request: 'ksdaRecipes',
    loader: recipesSlice.actions.setKSDARecipesLoading,
    failureText: 'Error in Store retrieve-recipes epic inside resipes store',
    // Type, brand and series come from the action; only the address is the active appliance's.
    // This reads a single page of at most 30 recipes, and each answer replaces the list.
    call: ({ applianceType, brand, series }, { macAddress }, state) =>
      client.sendFilters(
        { ...dietOf(getKeptFilter(state)), macAddress, applianceType, brand, series, monostepOnly: false },
        { limit: 30, offset: 0 },
      ),
    store: (list) => [recipesSlice.actions.storeRecipesKSDA(list)],
  }),
];
