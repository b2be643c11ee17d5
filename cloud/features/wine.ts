/*
 * Runs the wine cellars: bottles, history, tastes, label scans, and lists that are exported or
 * restored. Nearly every call builds a short-lived Cellar over the person's records, keyed by the
 * appliance's address, so the handlers share no state of their own. Those that need to know the
 * homes are defined inside the feature, where they can look up appliances. Adding or editing
 * bottles may also touch the food inventory, and furnishing fills cellars with samples and a
 * matching history.
 */
import { wineCellarDemoAnswers as demo } from '@/services/clients/WineCellarDemoAnswers';
import { pastOf } from '@/services/clients/wines/pastOf';
import { otherSampleWines, sampleWines } from '@/services/clients/wines/sampleWines';
import { profileOf } from '@/services/clients/wines/tasteSurvey';
import { waterHeaterSeriesCodes } from '@/appliances/model/series';
import { foodCategoryKey } from '@/services/model/records/foodCategories';
import { countBottles } from '@/services/model/records/countBottles';
import type { NewWine, WineBottle } from '@/services/model/records/wineRecords';
import { mimeTypeOf } from '@/platform/files/mimeTypes';
import { wineCellarEndpoints } from '@/services/model/wineCellarEndpoints';
import type { Person } from '../accounts/Person';
import { publish } from '../api/assets';
import { serve } from '../api/Client';
import type { Call, Handlers } from '../api/Handlers';
import { pickByPhoto } from '../api/pickByPhoto';
import type { Feature } from '../Feature';
import { Larder } from '../food/Larder';
import { Refusal } from '../http/Refusal';
import { Cellar } from '../wine/Cellar';
import { manyWines } from '../wine/manyWines';
import { wineDocument } from '../wine/wineDocument';
import { sheetOf, winesOfSheet } from '../wine/wineSheet';

type Operations = Handlers<typeof wineCellarEndpoints>;

const cellarOf = ({ person, path }: Pick<Call, 'person' | 'path'>) => new Cellar(person.records, path.macAddress ?? '');
/**
 * Drops duplicates and keeps the order in which the values first appear.
 */
const each = <Value>(values: readonly Value[]) => [...new Set(values)];

/** One page of a list. */
const page = <Item>(items: readonly Item[], { skip = '0', limit = '10' }: Record<string, string>) =>
  items.slice(Number(skip), Number(skip) + Number(limit));

/** Every third label isn't recognised. */
const UNKNOWN = 'unknown';
/**
 * Without "as const" the marker would widen to a plain string, and the comparison in scan could no
 * longer tell it from a wine by its type.
 */
const labels = [
  sampleWines[0]!,
  sampleWines[5]!,
  UNKNOWN,
  otherSampleWines[0]!,
  otherSampleWines[3]!,
  UNKNOWN,
] as const;

/**
 * A recognised label comes back as a full draft of one bottle, unrated and untagged. An
 * unrecognised one gives an empty object. Nothing is stored in either case.
 */
const scan: Operations['sendPhoto'] = ({ body }) => {
  const label = pickByPhoto(body, labels);
  return label === UNKNOWN ? {} : { ...label, quantity: 1, userRating: 0, favourite: false, tags: [] };
};

/**
 * Name, yard and year make a wine the same; other details may differ. A stored wine may lack yard
 * or year, which then count as '' and null.
 */
const isSame = (a: Partial<NewWine>, b: NewWine) =>
  a.name === b.name && (a.wineYard ?? '') === b.wineYard && (a.year ?? null) === b.year;

const handlers: Operations = {
  retrieveWineList: ({ person, query }) => ({ payload: new Cellar(person.records, query.macAddress ?? '').wines }),
  getMyWines: (call) => ({ payload: cellarOf(call).wines }),
  // The body goes to the cellar and the query picks the page: skip 20 and limit 10 give places 20
  // to 29, and a page past the end is empty.
  getMyWinesFiltered: (call) => ({ payload: page(cellarOf(call).list(call.body), call.query) }),
  getMyActivities(call) {
    // Kept whole until the total is taken, since the page alone wouldn't tell how many there are.
    const activities = cellarOf(call).history(call.body);
    return { payload: { activities: page(activities, call.query), total: activities.length } };
  },

  getSingleBottle: (call) => ({ payload: cellarOf(call).find(call.path.id) }),
  sendLike: (call) => ({ payload: cellarOf(call).change(call.path.id!, { favourite: call.body.favourite }) }),
  addOne(call) {
    const cellar = cellarOf(call);
    // The count is raised from the stored bottle, not from a number the app sends.
    const { id, quantity } = cellar.find(call.path.id);
    return { payload: cellar.change(id, { quantity: quantity + 1 }) };
  },
  sendDrink: (call) => ({ payload: cellarOf(call).drink(call.path.id!) }),
  deleteBottle: (call) => ({ payload: cellarOf(call).remove(call.path.id!) }),
  editTag: (call) => ({ payload: cellarOf(call).change(call.body.id, { tags: call.body.tags }) }),

  // The demo's tags come first, then those on the person's own wines, each once.
  retrieveInventory: (call) => ({
    payload: each([
      ...(demo.retrieveInventory?.({ macAddress: '' })?.payload ?? []),
      ...cellarOf(call).wines.flatMap(({ tags }) => tags),
    ]),
  }),
  getAllGrapes: (call) => ({ payload: each(cellarOf(call).wines.flatMap(({ grapes }) => grapes)) }),
  // An empty or missing region becomes an empty array, which flatMap drops.
  getAllRegions: (call) => ({ payload: each(cellarOf(call).wines.flatMap(({ region }) => region || [])) }),
  // The lower end is never later than the current year. The upper end is the latest year in the
  // cellar, even if that has passed; the 0 merely has no effect. Without any years, both ends are
  // the current year.
  getMinMaxWineYears(call) {
    const years = cellarOf(call).wines.flatMap(({ year }) => year ?? []);
    const now = new Date().getFullYear();
    return { payload: { min: Math.min(now, ...years), max: Math.max(...years, years.length ? 0 : now) } };
  },

  // The profile is worked out from the taste on each request, so only the taste itself has to be
  // set.
  getPreferences: (call) => ({ payload: profileOf(cellarOf(call).taste) }),
  sendPreferences(call) {
    cellarOf(call).taste = call.body;
    return {};
  },

  sendPhoto: scan,
  scanDemo: scan,
  uploadPhoto: async ({ headers, body }) => ({ url: await publish(body.get('image'), `http://${headers.host}`) }),
  addMockWines(call) {
    for (const wine of sampleWines) cellarOf(call).add(wine);
    return { success: true };
  },
  /** If a wine already exists, its number of bottles is replaced by that of the sheet. */
  async restoreWineList({ person, body }) {
    // The cellar is named in the form here, not in the path.
    const cellar = new Cellar(person.records, String(body.get('cellarId')));
    // Only reading the sheet is awaited. The wines are then handled one after the other, so the
    // results keep the order of the sheet.
    const results = (await winesOfSheet(body.get('xls'))).map((wine) => {
      const known = cellar.wines.find((other) => isSame(wine, other));
      return known ? cellar.change(known.id, wine) : cellar.add(wine);
    });
    return { payload: { results } };
  },
};

/** For appliances other than wine cellars, new bottles are also added to the food inventory. */
function putAmongFood(
  { homes }: Parameters<Feature>[0],
  { path, person }: Pick<Call, 'path' | 'person'>,
  { name }: WineBottle,
  quantity: number,
) {
  // Taking bottles away leaves the food as it is. An appliance that isn't found doesn't count as a
  // wine cellar, so its bottles are added.
  if (quantity <= 0 || homes.find(path.macAddress, person)?.record.applianceTypeName === 'WC') return;
  const food = { name, quantity, category: foodCategoryKey('WINE'), preservationType: 'fridge' };
  new Larder(person.records, path.macAddress!).addItem(food);
}

/** Adds wines to a cellar, together with a history. */
function furnish({ records }: Person, macAddress: string, wines: readonly NewWine[]) {
  const cellar = new Cellar(records, macAddress);
  // Numbering goes on after the wines already there: with 12 of them, the first new id ends in
  // -13.
  const first = cellar.wines.length + 1;
  const stored = wines.map((wine, index): WineBottle => ({ ...wine, id: `${macAddress}-${first + index}` }));
  // Derived from the wines with their ids, so the ids must be given first.
  const past = pastOf(stored);
  cellar.furnish(stored, past);
  return { wines: stored.length, activities: past.length };
}

export const feature: Feature = (cloud) => ({
  clients: [
    serve(
      'winecellar',
      wineCellarEndpoints,
      {
        ...handlers,
        addBottle(call) {
          const wine = cellarOf(call).add(call.body);
          putAmongFood(cloud, call, wine, wine.quantity);
          return { payload: wine };
        },
        editBottle(call) {
          // Must be read before the change, because only the difference goes to the food: from 3
          // to 5 bottles adds 2, from 5 to 3 adds none.
          const { quantity } = cellarOf(call).find(call.body.id);
          const wine = cellarOf(call).change(call.body.id!, call.body);
          putAmongFood(cloud, call, wine, wine.quantity - quantity);
          return { payload: wine };
        },
        async exportWineList({ person, headers, body: { cellarId, format } }) {
          // Looked up on behalf of the person; a cellar not found that way is refused before any
          // records are read.
          const appliance = cloud.homes.find(cellarId, person);
          if (!appliance) throw new Refusal(404, { message: 'No such cellar' });
          const { wines } = new Cellar(person.records, cellarId);
          const { nickName = 'Wine list' } = appliance.record;
          // Every format other than pdf gives a spreadsheet.
          const isDocument = format === 'pdf';
          const content = await (isDocument ? wineDocument(nickName, wines) : sheetOf(wines));
          const ending = isDocument ? 'pdf' : 'xlsx';
          const file = new File([new Uint8Array(content)], `wines.${ending}`, { type: mimeTypeOf(ending) });
          return { valid: true, src: await publish(file, `http://${headers.host}`) };
        },
      },
      demo,
    ),
  ],
  homeModules: {
    wineBottlesCount({ person }) {
      const cellars = cloud.homes.of(person).filter(({ record }) => record.applianceTypeName === 'WC');
      const counts = cellars.map(({ macAddress }) => [
        macAddress,
        countBottles(new Cellar(person.records, macAddress).wines),
      ]);
      return { counts: Object.fromEntries(counts) };
    },
  },
  furnishAppliance({ macAddress, record }, { person, isLivedIn }) {
    if (!isLivedIn || record.applianceTypeName !== 'WC') return;
    // Cellars of this one series start with the other sample list.
    const isList = record.series === waterHeaterSeriesCodes.K_JD_48;
    furnish(person, macAddress, isList ? otherSampleWines : sampleWines);
  },
  controls: {
    /** Adds many wines, for performance tests. */
    'POST wines': ({ body: { macAddress, count = 1000 } }) => {
      const appliance = cloud.homes.find(macAddress);
      // The wines go into the records of the first person found for the appliance. With nobody
      // there, the request is refused like one for an unknown appliance.
      const person = appliance && [...cloud.homes.peopleOf(appliance)][0];
      if (!person) throw new Refusal(404, { error: `No appliance ${macAddress}` });
      return furnish(person, macAddress, manyWines(Number(count)));
    },
  },
});
