import { subDays } from 'date-fns';
import type { WineActivity, WineBottle } from '../model/records/wineRecords';
import type { DemoAnswers } from '../model/endpoint';
import type { wineCellarEndpoints } from '../model/wineCellarEndpoints';
import { getEStoreMockData } from './getEStoreMockData';

const countries = { it: 'Italy', fr: 'France', es: 'Spain', de: 'Germany', pt: 'Portugal', at: 'Austria' };

const wine = (id: string, name: string, wineYard: string, rest: Partial<WineBottle>): WineBottle => ({
  id: `demo-${id}`,
  vivinoWineId: null,
  name,
  wineYard,
  type: 'RED',
  image: '',
  year: 2019,
  price: 18,
  quantity: 3,
  favourite: false,
  country: 'it',
  region: 'Tuscany',
  grapes: ['Sangiovese'],
  foods: ['BEEF', 'PASTA'],
  rating: 4.1,
  userRating: 0,
  tags: [],
  zone: 1,
  ...rest,
});

const wines = [
  wine('1', 'Chianti Classico', 'Podere del Colle', { favourite: true, userRating: 4.5 }),
  wine('2', 'Riesling trocken', 'Weingut Steinberg', {
    type: 'WHITE',
    year: 2022,
    price: 14,
    country: 'de',
    region: 'Mosel',
    grapes: ['Riesling'],
    foods: ['FISH', 'SPICY'],
    zone: 2,
  }),
  wine('3', 'Rioja Reserva', 'Bodega Alta Vega', {
    year: 2017,
    price: 22,
    quantity: 6,
    country: 'es',
    region: 'Rioja',
    grapes: ['Tempranillo'],
    foods: ['LAMB', 'CHEESE_HARD'],
  }),
  wine('4', 'Crémant de Loire', 'Maison Beaulieu', {
    type: 'SPARKLING',
    year: null,
    price: 16,
    quantity: 2,
    country: 'fr',
    region: 'Loire',
    grapes: ['Chenin Blanc', 'Chardonnay'],
    foods: ['APERITIF', 'SHELLFISH'],
    zone: 2,
  }),
];

const events = ['TASTED', 'ADDED_ONE', 'ADDED', 'ADDED'] as const;
const activities = wines.map((bottle, index): WineActivity => {
  const createdAt = subDays(new Date(), index * 4).toISOString();
  return Object.assign({}, bottle, {
    id: `demo-activity-${index}`,
    wineId: bottle.id,
    typeActivity: events[index]!,
    createdAt,
    quantity: 1,
  });
});

const find = (id?: string) => wines.find((bottle) => bottle.id === id) ?? wines[0]!;
const list = () => ({ payload: wines });
/** Each value once. */
const each = <Value>(values: readonly Value[]) => [...new Set(values)];

export const wineCellarDemoAnswers: DemoAnswers<typeof wineCellarEndpoints> = {
  getCountryList: () => ({
    payload: {
      countryList: Object.entries(countries).map(([countryShortCode, countryName]) => ({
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
  getMyActivities: () => ({ payload: activities }),
  retrieveEStoreData: getEStoreMockData,

  getSingleBottle: ({ id }) => ({ payload: find(id) }),
  addOne: ({ id }) => ({ payload: { ...find(id), quantity: find(id).quantity + 1 } }),
  sendDrink: ({ id }) => ({ payload: { ...find(id), quantity: find(id).quantity - 1 } }),
  sendLike: ({ favourite: { id, favourite } }) => ({ payload: { ...find(id), favourite } }),
  editBottle: ({ data }) => ({ payload: { ...find(data.id), ...data } }),
  deleteBottle: ({ id }) => ({ payload: find(id) }),

  retrieveInventory: () => ({ payload: ['For guests', 'To keep', 'Everyday'] }),
  getAllGrapes: () => ({ payload: each(wines.flatMap(({ grapes }) => grapes)) }),
  getAllRegions: () => ({ payload: each(wines.map(({ region }) => region)) }),
  getMinMaxWineYears: () => ({ payload: { min: 2017, max: 2022 } }),
  getPreferences: () => ({ payload: {} }),
  addMockWines: () => ({ success: true }),
};
