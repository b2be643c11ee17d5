/*
 * Answers the demo's wine cellar requests from one sample cellar, which is prepared when the
 * module loads. The bottles get their ids first, since the activities and the dates of addition
 * refer to them. Nothing changes the cellar: filters are ignored, and preferences are answered but
 * not kept.
 */
import type { DemoAnswers } from '../model/endpoint';
import type { NewWine, WineBottle } from '../model/records/wineRecords';
import type { wineCellarEndpoints } from '../model/wineCellarEndpoints';
import { inWords } from './inWords';
import { wineCountries } from './wines/countries';
import { pastOf } from './wines/pastOf';
import { sampleWines } from './wines/sampleWines';
import { profileOf, surveys } from './wines/tasteSurvey';
import { winePartners } from './wines/winePartners';

/**
 * Ids count from 1, so the first sample becomes 'demo-1'. They follow the order of the samples.
 */
const asStored = (wine: NewWine, index: number): WineBottle => ({ ...wine, id: `demo-${index + 1}` });
const wines = sampleWines.map(asStored);
const activities = pastOf(wines);

/**
 * An unknown or missing id gives the first bottle, so there must be at least one sample.
 */
const find = (id?: string) => wines.find((bottle) => bottle.id === id) ?? wines[0]!;
const additions = activities.filter(({ typeActivity }) => typeActivity === 'ADDED');
/**
 * If a wine was added more than once, the last addition in the list sets its date.
 */
const addedAt = new Map(additions.map(({ wineId, createdAt }) => [wineId, createdAt]));
const list = () => ({
  payload: wines.map((wine) => ({ ...wine, createdAt: addedAt.get(wine.id), tags: inWords(wine.tags) })),
});
/**
 * Drops duplicates and keeps the order of first appearance.
 */
const each = <Value>(values: readonly Value[]) => [...new Set(values)];
/**
 * Wines without a year are dropped here. At least one must have a year, or the minimum and maximum
 * would be infinite.
 */
const years = wines.flatMap(({ year }) => year ?? []);

export const wineCellarDemoAnswers: DemoAnswers<typeof wineCellarEndpoints> = {
  getCountryList: () => ({
    payload: {
      countryList: Object.entries(wineCountries).map(([countryShortCode, countryName]) => ({
        countryShortCode,
        countryName,
      })),
    },
  }),
  getWineTypeList: () => ({
    payload: { wineTypes: ['RED', 'ROSÉ', 'SPARKLING', 'WHITE', 'FORTIFIED', 'DESSERT'] },
  }),
  retrieveWineList: list,
  getMyWines: list,
  getMyWinesFiltered: list,
  getMyActivities: () => ({ payload: { activities, total: activities.length } }),
  retrieveEStoreData: () => inWords(winePartners),

  getSingleBottle: ({ id }) => ({ payload: find(id) }),
  retrieveInventory: () => ({ payload: inWords(['For guests', 'To keep', 'Everyday']) }),
  getAllGrapes: () => ({ payload: each(wines.flatMap(({ grapes }) => grapes)) }),
  getAllRegions: () => ({ payload: each(wines.map(({ region }) => region)) }),
  getMinMaxWineYears: () => ({ payload: { min: Math.min(...years), max: Math.max(...years) } }),
  getPreferences: () => ({ payload: profileOf() }),
  sendPreferences: ({ preferences }) => ({ payload: profileOf(preferences) }),
  getSurveyBeginner: () => ({ payload: surveys.Beginner }),
  getSurveyExpert: () => ({ payload: surveys.Expert }),
  addMockWines: () => ({ success: true }),
};
