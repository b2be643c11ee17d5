import { lastValueFrom, tap, type Observable } from 'rxjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from '@/platform/storage/storage';
import { CacheService } from './CacheService';
import { defineMicroservice } from './defineMicroservice';
import { endpoints, type Answer, type Body } from './model/endpoint';
import { get, keptFor, listIn, storedFirst, withoutSession } from './model/rows';
import { fits, maybe, recordOf, text, type Shape } from './model/shape';

type Rooms = () => Body<{ rooms: { name: string }[] }>;

const client = defineMicroservice({
  service: 'commands',
  endpoints: endpoints({
    kept: get<Rooms>('kept', keptFor(0), listIn('rooms'), withoutSession),
    storedFirst: get<Rooms>('first', storedFirst, listIn('rooms'), withoutSession),
    direct: get<Rooms>('direct', listIn('rooms'), withoutSession),
    shapeless: get<Rooms>('shapeless', keptFor(0), withoutSession),
  }),
});

const good = { payload: { rooms: [{ name: 'Kitchen' }] } };
const spoiled = [{}, null, 'ok', { payload: null }, { payload: { rooms: {} } }, { payload: { rooms: [null] } }];

/** The result for the caller if the cloud returns this body. */
async function served(call: () => Observable<Answer<unknown>>, body: unknown) {
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(body));
  const seen: unknown[] = [];
  await lastValueFrom(call().pipe(tap(({ data }) => seen.push(data)))).catch(() => seen.push('failed'));
  return seen;
}

beforeEach(() => CacheService.getInstance().clear());

test.each(['kept', 'storedFirst'] as const)('%s: an invalid response fails, the cached one is kept', async (name) => {
  expect(await served(client[name], good)).toEqual([good]);
  for (const body of spoiled) expect(await served(client[name], body)).toEqual([good, 'failed']);
});

test('an invalid response also fails without a cached one', async () => {
  for (const body of spoiled) expect(await served(client.direct, body)).toEqual(['failed']);
});

test('without a shape an empty response doesn’t replace a cached one, but an explicit "nothing" does', async () => {
  await served(client.shapeless, good);
  for (const body of [{}, null]) expect(await served(client.shapeless, body)).toEqual([good, 'failed']);
  expect(await served(client.shapeless, { payload: '' })).toEqual([good, { payload: '' }]);
});

test('an invalid response cached by an earlier version is not used', async () => {
  await served(client.kept, good);
  for (const key of await storage.getAllKeys()) await storage.setItem(key, '{"data":{"payload":{"rooms":7}}}');
  expect(await served(client.kept, good)).toEqual([good]);
});

test.each<[Shape, unknown[], unknown[]]>([
  [{}, [{}, { a: 1 }], [[], null, 'a']],
  [[], [[], [null]], [{}, 'a']],
  [{ name: text }, [{ name: 'a' }], [{}, { name: '' }, { name: 7 }]],
  [maybe([]), [undefined, null, '', []], [{}, 0]],
  [recordOf({}), [{}, { a: {} }], [{ a: null }, [{}]]],
])('shape %#: what fits and what does not', (shape, fitting, others) => {
  expect([...fitting, ...others].filter((value) => fits(value, shape))).toEqual(fitting);
});
