/*
 * Checks which response bodies reach a caller, with a client that is defined only for these tests
 * and a stubbed `fetch`. `served` feeds an endpoint one body and collects what the caller sees in
 * order: a cached answer, the new one, or 'failed'. So an expectation such as `[good, 'failed']`
 * is a sequence in time. Cached answers last from one call to the next within a test, so the order
 * of the calls matters, and the cache is cleared before each test. The two tables at the end leave
 * the network out and call `fits` and `sift` directly.
 */
import { lastValueFrom, tap, type Observable } from 'rxjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from '@/platform/storage/storage';
import { CacheService } from './CacheService';
import { defineMicroservice } from './defineMicroservice';
import { endpoints, type Answer, type Body } from './model/endpoint';
import { aList, get, keptFor, listIn, post, storedFirst, withoutSession, type Done } from './model/rows';
import { fits, maybe, numeric, recordOf, sift, text, withoutAnyNulls, type Shape } from './model/shape';

type Rooms = () => Body<{ rooms: { name: string }[] }>;

/**
 * `direct` takes the same list as `kept` but has no cache, so it shows what becomes of a body by
 * itself. `shapeless` and `unchecked` name no shape at all.
 */
const client = defineMicroservice({
  service: 'commands',
  endpoints: endpoints({
    kept: get<Rooms>('kept', keptFor(0), listIn('rooms'), withoutSession),
    storedFirst: get<Rooms>('first', storedFirst, listIn('rooms'), withoutSession),
    direct: get<Rooms>('direct', listIn('rooms'), withoutSession),
    shapeless: get<Rooms>('shapeless', keptFor(0), withoutSession),
    unchecked: get<Rooms>('unchecked', withoutSession),
    anyRecord: get<() => Body<object>>('any', withoutSession, { holds: { payload: {} } }),
    list: get<() => Body<object[]>>('list', withoutSession, aList),
    figures: get<(params: { from?: string; of: string }) => Body<object[]>>('figures', keptFor(5), withoutSession, {
      request: (params) => ({ params }),
    }),
    change: post<(room: { name: string }) => Done>('change', withoutSession),
  }),
});

const good = { payload: { rooms: [{ name: 'Kitchen' }] } };
/**
 * Each of these has content that can't be read as rooms. Bodies that merely lack the list, such as
 * `{}`, are no failure: they count as an empty list further down.
 */
const spoiled = [
  'ok',
  { payload: 'busy' },
  { payload: { rooms: 7 } },
  { payload: { rooms: [null] } },
  { message: 'ok' },
];

/** The result for the caller if the cloud returns this body. */
async function served(call: () => Observable<Answer<unknown>>, body: unknown) {
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(body));
  const seen: unknown[] = [];
  // The failure is appended to what was seen before it. A stream that completes without a value
  // ends as 'failed' too, since `lastValueFrom` then rejects.
  await lastValueFrom(call().pipe(tap(({ data }) => seen.push(data)))).catch(() => seen.push('failed'));
  return seen;
}

beforeEach(() => CacheService.getInstance().clear());

test.each(['kept', 'storedFirst'] as const)('%s: an invalid response fails, the cached one is kept', async (name) => {
  expect(await served(client[name], good)).toEqual([good]);
  // The cache is filled once, before the loop. If one spoiled body were stored, the next round
  // wouldn't begin with `good`.
  for (const body of spoiled) expect(await served(client[name], body)).toEqual([good, 'failed']);
});

test('an invalid response also fails without a cached one', async () => {
  for (const body of spoiled) expect(await served(client.direct, body)).toEqual(['failed']);
});

test.each([
  ['no content', ''],
  ['null', null],
  ['an empty object', {}],
  ['no payload', { payload: null }],
  ['another member alone', { payload: { total: 0 } }],
  ['an object for a list', { payload: { rooms: {} } }],
])('a list that is missing is empty, and replaces a cached one: %s', async (_, body) => {
  const none = [{ payload: { rooms: [] } }];
  // Other members may stay beside the list, so only a part is compared: `{ total: 0 }` becomes an
  // empty `rooms` next to `total`.
  expect(await served(client.direct, body)).toMatchObject(none);
  await served(client.kept, good);
  expect(await served(client.kept, body)).toMatchObject([good, ...none]);
});

test('a damaged record costs only that record', async () => {
  const { rooms } = good.payload;
  // One usable record is enough: `null` and 'attic' are dropped and the kitchen stays. A list of
  // nothing but `null` is among the spoiled bodies and fails.
  expect(await served(client.direct, { payload: { rooms: [null, ...rooms, 'attic'] } })).toEqual([good]);
});

test.each([
  ['a bare list', good.payload.rooms],
  ['a bare record', good.payload],
  ['a list as the payload', { payload: good.payload.rooms }],
  ['a second envelope', { payload: { payload: good.payload } }],
  ['a list of another name', { payload: { total: 1, items: good.payload.rooms } }],
])('a response is read in %s', async (_, body) => {
  expect(await served(client.direct, body)).toMatchObject([good]);
  expect(await served(client.kept, body)).toMatchObject([good]);
});

test('a failure that is told with status 200 is no content', async () => {
  const failure = { errorType: 'Error', errorMessage: 'Cannot read it', errors: [{ code: 7 }] };
  expect(await served(client.anyRecord, failure)).toEqual(['failed']);
  expect(await served(client.list, failure)).toEqual(['failed']);
  await served(client.kept, good);
  expect(await served(client.kept, { payload: null, error: { code: 7 } })).toEqual([good, 'failed']);
  const none = [{ payload: [] }];
  // Empty error members tell of no failure, even with a message beside them. With `error: { code:
  // 7 }` the same empty payload fails.
  expect(await served(client.list, { payload: null, error: null, errors: [], message: 'No rooms' })).toEqual(none);
});

test.each([
  ['nothing', ''],
  ['null', 'null'],
  ['a plain text', 'OK'],
])('a change that is answered with %s has succeeded', async (_, body) => {
  // The text is the raw body here, whereas `served` would encode it as JSON.
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(body));
  const { data } = await lastValueFrom(client.change({ name: 'Attic' }));
  expect(data.payload).toBeUndefined();
});

test('a plain text is no record', async () => {
  vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('Busy'));
  await expect(lastValueFrom(client.unchecked())).rejects.toThrow('wrong shape');
});

test('without a shape an empty response doesn’t replace a cached one, but an explicit "nothing" does', async () => {
  await served(client.shapeless, good);
  // Neither body has a `payload`, so the cached answer stays and the call fails. In the next step
  // the member is present, though empty, and is delivered.
  for (const body of [{}, null]) expect(await served(client.shapeless, body)).toEqual([good, 'failed']);
  expect(await served(client.shapeless, { payload: '' })).toEqual([good, { payload: '' }]);
});

test('only figures of past days that nobody has asked for in a month are deleted, when new ones come', async () => {
  // Only the date is faked. Real timers go on running, which the polling below needs.
  vi.useFakeTimers({ toFake: ['Date'] });
  const kept = async () => (await storage.getAllKeys()).map((key) => key.replace(/.*\?/, '')).toSorted();
  const ask = async (now: string, params: { from?: string; of: string }) => {
    vi.setSystemTime(now);
    await served(() => client.figures(params), { payload: [{}] });
  };
  await ask('2026-01-01', { from: '2026-01-01', of: 'washer' });
  await ask('2026-01-02', { from: '2026-01-02', of: 'heater' });
  await ask('2026-01-02', { of: 'heater' });
  await ask('2026-01-20', { from: '2026-01-20', of: 'washer' });
  expect(await kept()).toHaveLength(4);
  await ask('2026-02-10', { of: 'washer' });
  await ask('2026-02-10', { from: '2026-02-10', of: 'washer' });
  // On 10 February the washer's figures of 1 January are 40 days old and go, while those of 20
  // January are 21 days old and stay. The heater's of 2 January stay at 39 days, as only the
  // washer was asked for in February. Deleting isn't part of the awaited call, hence the polling.
  await vi.waitFor(async () =>
    expect(await kept()).toEqual([
      'from=2026-01-02&of=heater',
      'from=2026-01-20&of=washer',
      'from=2026-02-10&of=washer',
      'of=heater',
      'of=washer',
    ]),
  );
  vi.useRealTimers();
});

test('an invalid response cached by an earlier version is not used', async () => {
  await served(client.kept, good);
  // The entries keep their keys, so the next call finds them. It must then deliver the new
  // response alone, without the stored one before it.
  for (const key of await storage.getAllKeys()) await storage.setItem(key, '{"data":{"payload":{"rooms":7}}}');
  expect(await served(client.kept, good)).toEqual([good]);
});

test.each<[Shape, unknown[], unknown[]]>([
  [{}, [{}, { a: 1 }], [[], null, 'a']],
  [[], [[], [null]], [{}, 'a']],
  [{ name: text }, [{ name: 'a' }], [{}, { name: '' }, { name: 7 }]],
  [maybe([]), [undefined, []], [null, '', {}, 0]],
  [recordOf({}), [{}, { a: {} }], [{ a: null }, [{}]]],
])('shape %#: what fits and what does not', (shape, fitting, others) => {
  // Both lists go through one filter, so a fitting value that is refused fails the test just as a
  // wrong one that is let through.
  expect([...fitting, ...others].filter((value) => fits(value, shape))).toEqual(fitting);
});

test.each<[Shape, unknown, unknown]>([
  [[{ name: text, tags: maybe([text]) }], [{ name: 'a', tags: ['b', ''] }, { name: '' }], [{ name: 'a', tags: ['b'] }]],
  [[(value) => sift(value, { name: text })], [{ id: 7 }], []],
  [{ a: maybe([]), b: maybe({}), c: maybe([]) }, { a: null, b: '' }, {}],
  [
    withoutAnyNulls([{ id: text }]),
    [{ id: 'a', status: { values: null, at: 1 } }, { id: null }],
    [{ id: 'a', status: { at: 1 } }],
  ],
  [{ rooms: recordOf({ id: numeric }) }, { rooms: { a: { id: '7' }, b: null } }, { rooms: { a: { id: 7 } } }],
])('shape %#: what is left out, or brought into form', (shape, value, sifted) => {
  // `sift` wraps its result in a list. `toEqual` ignores members that are undefined, so `{}` also
  // stands for a record whose members were emptied.
  expect(sift(value, shape)).toEqual([sifted]);
});
