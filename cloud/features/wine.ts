import { wineCellarDemoAnswers as demo } from '@/services/clients/WineCellarDemoAnswers';
import { countBottles } from '@/services/model/records/countBottles';
import type { WineActivity, WineBottle } from '@/services/model/records/wineRecords';
import { wineCellarEndpoints } from '@/services/model/wineCellarEndpoints';
import type { Person } from '../accounts/Person';
import { kept, payloadOf, saved } from '../api/answers';
import { documentAddress, publish } from '../api/assets';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';

const at = (macAddress: string | undefined, kind: string) => `api/winecellar/${macAddress}/${kind}`;
const winesOf = ({ records }: Person, macAddress?: string) => records.list(at(macAddress, 'bottles')) as WineBottle[];
const each = (values: readonly string[]) => [...new Set(values)];
const sampleWines = () => (demo.getMyWines?.({ macAddress: '' })?.payload ?? []) as WineBottle[];

/** One page of a list. */
const page = <Item>(items: readonly Item[], { skip = '0', limit = '10' }: Record<string, string>) =>
  items.slice(Number(skip), Number(skip) + Number(limit));

/** Writes down what happened to a wine. */
function remember(
  { records }: Person,
  macAddress: string,
  wine: WineBottle,
  typeActivity: WineActivity['typeActivity'],
) {
  const createdAt = new Date().toISOString();
  const activity = { ...wine, id: crypto.randomUUID(), wineId: wine.id, typeActivity, createdAt, quantity: 1 };
  records.add(at(macAddress, 'history'), activity);
}

function addWine(person: Person, macAddress: string, wine: Partial<WineBottle>) {
  const bottle = person.records.add(at(macAddress, 'bottles'), { quantity: 1, ...wine }) as WineBottle;
  remember(person, macAddress, bottle, 'ADDED');
  return bottle;
}

function findWine(person: Person, macAddress?: string, id?: string) {
  const wine = winesOf(person, macAddress).find((bottle) => bottle.id === id);
  if (!wine) throw new Refusal(404, { message: 'No such wine' });
  return wine;
}

const changeBy =
  (difference: 1 | -1): NonNullable<Handlers<typeof wineCellarEndpoints>['addOne']> =>
  ({ person, path: { macAddress, id } }) => {
    const wine = findWine(person, macAddress, id);
    const quantity = Math.max(0, wine.quantity + difference);
    remember(person, macAddress!, wine, difference > 0 ? 'ADDED_ONE' : 'TASTED');
    return { payload: person.records.merge(`${at(macAddress, 'bottles')}/${id}`, { quantity }) as WineBottle };
  };

const handlers: Handlers<typeof wineCellarEndpoints> = {
  retrieveWineList: ({ person, query }) => ({ payload: winesOf(person, query.macAddress) }),
  getMyWines: ({ person, path }) => ({ payload: winesOf(person, path.macAddress) }),
  getMyWinesFiltered({ person, path, query, body }) {
    const { favourite } = (body.filter ?? {}) as { favourite?: boolean };
    const wines = winesOf(person, path.macAddress).filter((wine) => !favourite || wine.favourite);
    return { payload: page(wines, query) };
  },
  getMyActivities({ person, path, query }) {
    const newestFirst = (person.records.list(at(path.macAddress, 'history')) as WineActivity[]).toReversed();
    return { payload: page(newestFirst, query) };
  },

  getSingleBottle: ({ person, path }) => ({ payload: findWine(person, path.macAddress, path.id) }),
  addOne: changeBy(1),
  sendDrink: changeBy(-1),
  sendLike({ person, address, path, body }) {
    findWine(person, path.macAddress, path.id);
    return { payload: person.records.merge(address, body) as WineBottle };
  },
  /** A wine without an id is new. */
  editBottle({ person, address, path, body }) {
    if (!body.id) return { payload: addWine(person, path.macAddress!, body) };
    findWine(person, path.macAddress, body.id);
    return { payload: person.records.merge(`${address}/${body.id}`, body) as WineBottle };
  },
  deleteBottle({ person, address, path }) {
    const wine = findWine(person, path.macAddress, path.id);
    remember(person, path.macAddress!, wine, 'REMOVED');
    person.records.remove(address);
    return { payload: wine };
  },

  getAllGrapes: ({ person, path }) => ({
    payload: each(winesOf(person, path.macAddress).flatMap(({ grapes }) => grapes)),
  }),
  getAllRegions: ({ person, path }) => ({
    payload: each(winesOf(person, path.macAddress).map(({ region }) => region)),
  }),
  getMinMaxWineYears({ person, path }) {
    const years = winesOf(person, path.macAddress).flatMap(({ year }) => year ?? []);
    return { payload: { min: Math.min(...years, 2030), max: Math.max(...years, 1950) } };
  },
  getPreferences: saved('payload'),
  sendPreferences: kept(),

  addMockWines({ person, path }) {
    for (const wine of sampleWines()) addWine(person, path.cellarId!, wine);
    return { success: true };
  },
  sendPhoto: () => ({ payload: sampleWines()[0]! }),
  scanDemo: () => ({ payload: sampleWines()[0]! }),
  uploadPhoto: async ({ headers, body }) => ({ url: await publish(body.get('image'), `http://${headers.host}`) }),
  restoreWineList({ person, body }) {
    const cellarId = body.get('cellarId') as string;
    return { payload: { results: sampleWines().map((wine) => addWine(person, cellarId, wine)) } };
  },
  exportWineList: ({ headers }) => ({ valid: true, src: documentAddress(`http://${headers.host}`, 'example.pdf') }),
};

export const feature: Feature = (cloud) => ({
  clients: [serve('winecellar', wineCellarEndpoints, handlers, demo)],
  homeModules: {
    wineBottlesCount({ person }) {
      const cellars = cloud.homes.of(person).filter(({ record }) => record.applianceTypeName === 'WC');
      const counts = cellars.map(({ macAddress }) => [macAddress, countBottles(winesOf(person, macAddress))]);
      return { counts: Object.fromEntries(counts) };
    },
  },
  furnishAppliance({ macAddress, record }, { person, isLivedIn }) {
    if (!isLivedIn || record.applianceTypeName !== 'WC') return;
    person.records.addAll(`api/winecellar/${macAddress}/bottles`, payloadOf(demo.getMyWines?.({ macAddress })));
  },
});
