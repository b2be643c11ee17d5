/*
 * Runs the app's REST clients against a cloud that is started for these tests, and checks what
 * they send, what they read and how changes affect cached answers. `operations` holds the
 * arguments and the expected request of each method, and `clients` turns that table into calls. A
 * spy on `fetch` notes requests to the API in `sent` and passes them on; single tests put their
 * own answer before it for one request. The first group signs in, the second removes that session
 * and turns on the demo mode. Both share the same singletons and the same cloud, whose records
 * outlast a test.
 */
import { firstValueFrom, lastValueFrom, map, takeUntil, timer, toArray, type Observable } from 'rxjs';
import { afterAll, beforeAll, beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { AuthDataService } from '@/account/session/AuthDataService';
import { env, rootConfig } from '@/app/core/rootConfig';
import { createKuvStore } from '@/app/shell/store';
import { MultipleModeSelection } from '@/notifications/model/notificationRecords';
import { storage } from '@/platform/storage/storage';
import { startCloud } from '../../cloud/startCloud';
import { controlOf } from '../../cloud/test/controlOf';
import { CacheService } from './CacheService';
import { sampleWines } from './clients/wines/sampleWines';
import { getPurchaseLink } from './configuration/model/readEntries';
import { isUnconfirmed, statusOf } from './HttpFailure';
import { httpClients } from './httpClients';
import { HttpService } from './HttpService';
import type { Answer } from './model/endpoint';
import type { GarmentLabel } from './model/records/garmentRecords';
import { operations, PHOTO } from './test/operations';

// Vitest moves these calls above the imports, so the clients are already loaded with the
// replacements. That way the `.native` variants of the file functions run here.
vi.mock('expo-file-system', () => import('@/platform/files/test/phoneLibrary'));
vi.mock('@/platform/files/files', () => vi.importActual('@/platform/files/files.native'));
vi.mock('@/platform/files/transfers', () => vi.importActual('@/platform/files/transfers.native'));

/**
 * `reads` is a dotted path below the answer's `data`. A row without it makes no claim about the
 * answer, and its operation may also fail with one of a few statuses.
 */
type Row = [args: unknown[], request: string, reads?: string];
type Call = (...args: unknown[]) => Observable<unknown>;

const clients = Object.entries(operations).map(([client, rows]) => ({
  client,
  rows: Object.entries(rows as Record<string, Row>).map(([name, [args, request, reads]]) => {
    // The methods have different parameters, which a table can't express, so they're all treated
    // as `Call`. The request is built anew at each call, as several tests go through the same
    // rows.
    const methods = httpClients[client as keyof typeof operations] as unknown as Record<string, Call>;
    return { name, call: () => methods[name]!(...args), request, reads };
  }),
}));

const names = (text: string) => new Set(text.split(/\s+/));
/** Operations that are sent without session tokens, also in the demo. */
const open = names(
  `fetchLanguagesList retrieveAssetsList getMaintenanceInstructions tryProfileHabit getNearbyPlaces
  findPlaces`,
);
/** Operations that send no content type: they have no body, or a multipart form, which gets its type from the platform. */
const bare = names(
  `retrieveFoodItemRefrigerator retrieveFoodCategoryRefrigerator
  retrieveFoodCategoryTemperature retrieveTarNixCategory retrieveFoodListRefrigerator retrieveFoodListInventory
  deleteFoodItemInventoryList deleteShoppingListRef retrieveDetailShoppingList deleteFoodItemShoppingList
  deleteSmartStorageShoppingList retrieveSmartStorageDetailShoppingList itemDetails deleteItem tagList
  retrieveDishPlacerCategories retrieveDishPlacerTypologies retrieveDishPlacerPositions predictSymbols
  retrieveSnapWashCycle retrieveSnapWashDW sendPhoto scanDemo uploadPhoto restoreWineList updloadGenericFile readReceiptDates
  uploadPetPhoto`,
);

/**
 * The address is noted without the API's base, and the body as it was handed to `fetch`: a JSON
 * text or a form.
 */
interface Sent {
  request: string;
  headers: Record<string, string>;
  body: unknown;
}

let cloud: Awaited<ReturnType<typeof startCloud>>;
/**
 * Tests assign a new array in order to count from that moment on. The spy reads the variable at
 * each request, so it writes to the current one.
 */
let sent: Sent[] = [];

/** Whether the response contains everything that the callers read. */
const holds = (answer: unknown, path = '') =>
  !path || path.split('.').reduce<any>((value, name) => value?.[name], (answer as Answer<unknown>)?.data) !== undefined;

/**
 * Some operations complete without a value. The default turns that into undefined, where
 * `lastValueFrom` would reject. With a cached answer before the fresh one, this is the fresh one.
 */
const last = (stream: Observable<unknown>) => lastValueFrom(stream, { defaultValue: undefined });
const setSession = (session?: Parameters<AuthDataService['updateAuthData']>[0]) =>
  firstValueFrom(AuthDataService.getInstance().updateAuthData(session), { defaultValue: undefined });

/**
 * Only the two tokens that come back as headers are issued by the cloud; the other values are
 * fixed texts. The cloud must be running already, which holds because the outer `beforeAll` runs
 * before that of a group.
 */
async function signIn() {
  const { headers } = await controlOf(cloud)('sessions', { email: cloud.email });
  const tokens = { sfIdToken: headers['id-token'], cognitoIdToken: headers['cognito-token'], sfAccessToken: 'a' };
  await setSession({ sessionId: 's', cognitoIdentityId: 'i', sfUserId: 'u', sfPersonAccountId: 'p', ...tokens });
}

beforeAll(async () => {
  cloud = await startCloud();
  env.API_URL = `${cloud.url}/api/`;
  // Equal addresses switch off the short first attempt in `makeRequestWithFallback`, so that no
  // request is repeated at a second address.
  env.API_URL_CACHED = env.API_URL;
  rootConfig.demo.loadingsMs = 0;
  createKuvStore();
  HttpService.getInstance().setLocalLanguage('de');
  // The real function has to be taken before the spy is installed: calling `globalThis.fetch` from
  // within the spy would call the spy again.
  const send = globalThis.fetch;
  // A request is noted before it's sent, so one that fails counts as well. An implementation that
  // a test sets for one request replaces this whole function: such a request appears in `sent`
  // only if the test passes it on to this one.
  vi.spyOn(globalThis, 'fetch').mockImplementation((address, { method, headers, body } = {}) => {
    const request = `${method} ${(address as string).replace(env.API_URL, '')}`;
    if ((address as string).startsWith(env.API_URL)) sent.push({ request, headers: headers as Sent['headers'], body });
    return send(address, { method, headers, body });
  });
});
afterAll(() => cloud.close());

beforeEach(async () => {
  await CacheService.getInstance().clear();
  sent = [];
});

describe('with a session', () => {
  beforeAll(signIn);

  test.each(clients)(
    '$client sends what its services expect, and they answer in the shape that is read',
    async ({ rows }) => {
      const outcomes = [];
      for (const { name, call, reads } of rows) {
        sent = [];
        // These statuses are fine, since the record may not exist. Any other error fails the test.
        const answer = await last(call()).catch((error: unknown) => {
          // These statuses pass only for operations whose answer isn't read. For the others, even
          // a 404 would leave the shape unchecked, so it fails with the name of the operation and
          // the original error as its cause.
          if (reads || ![400, 404, 409].includes(statusOf(error) ?? 0)) throw new Error(name, { cause: error });
        });
        const [{ request, headers } = { request: '', headers: {} }] = sent;
        // If nothing was sent, the headers are empty and both traits are true. The expectation
        // below therefore says `!request ||` for both.
        const traits = { isOpen: !('id-token' in headers), isBare: !('Content-Type' in headers) };
        outcomes.push({ name, request, ...traits, holds: holds(answer, reads) });
      }
      // The rows are compared together, so a failure shows all deviating operations of a client at
      // once.
      expect(outcomes).toEqual(
        rows.map(({ name, request }) => ({
          name,
          request,
          isOpen: !request || open.has(name),
          isBare: !request || bare.has(name),
          holds: true,
        })),
      );
    },
  );

  test('a cloud that takes no more than its maker has stated refuses none of them', async () => {
    const control = controlOf(cloud);
    await control('dialect', {});
    // Whether the record exists doesn't matter here.
    for (const { call } of clients.flatMap(({ rows }) => rows)) await last(call()).catch(() => undefined);
    const { refused } = await control('dialect');
    // The mode is switched off before the comparison, so that a failure doesn't leave it on for
    // the tests that follow.
    await control('dialect', { isOn: false });
    expect(refused).toEqual([]);
  });

  test.each<[string, () => Observable<unknown>, unknown]>([
    [
      'the series by the name that the food locator knows',
      () =>
        httpClients.labelInventoryMicroService.retrieveFoodLocatorRefrigerator({
          foodCategory: 'x',
          series: 'multidoorBrik83Kivra5',
        }),
      { foodCategory: 'x', series: 'MultidoorBrik83Kivra5' },
    ],
    [
      'a new shopping list as not completed',
      () => httpClients.labelInventoryMicroService.createShoppingListRef({ macAddress: 'r', name: 'A', icon: 'b' }),
      { name: 'A', icon: 'b', completed: false },
    ],
    [
      'an item without its place',
      () =>
        httpClients.labelInventoryMicroService.addFoodItemToList({
          macAddress: 'r',
          foodList: 'f',
          data: { name: 'A', qty: 1 },
        }),
      { name: 'A', qty: 1 },
    ],
    [
      'a food list with its place',
      () =>
        httpClients.labelInventoryMicroService.editFoodListRefrigerator({
          macAddress: 'r',
          inventoryId: 'f',
          name: 'A',
        }),
      { macAddress: 'r', inventoryId: 'f', name: 'A' },
    ],
    [
      'a jolly function without its appliance, at every depth',
      () =>
        httpClients.hobsMicroservice.sendCreatedJollyFunction({
          macAddress: 'o',
          steps: [{ macAddress: 'o', time: 1 }],
        } as never),
      { steps: [{ time: 1 }] },
    ],
    ['a list as it is', () => httpClients.configMicroservice.updateWidgets([]), []],
    [
      'what also names the record in the path',
      () => httpClients.cronMicroservice.deleteSchedulation({ macAddress: 'p', type: 'SLEEP' }),
      { macAddress: 'p', type: 'SLEEP' },
    ],
  ])('the body has %s', async (_, call, body) => {
    await last(call());
    // The body is compared as a whole, so a member too many fails as well: the item must have lost
    // `macAddress` and `foodList`, while the food list must still have its `macAddress`.
    expect(JSON.parse(sent[0]!.body as string)).toEqual(body);
  });

  const washes = { programsCounter: 3, mostUsedPrograms: [{ programName: 'COTTON', count: 3 }] };
  // One or two envelopes lead to the same result, a single `payload`. A list stays a list and
  // isn't turned into the record with `mostUsedPrograms`.
  test.each([
    ['a payload', { payload: washes }, washes],
    ['an inner payload', { payload: { payload: washes } }, washes],
    ['a list', { payload: [{ programName: 'MILK', counter: 2 }] }, [{ programName: 'MILK', counter: 2 }]],
  ])('statistics of programs are read from %s', async (_, body, payload) => {
    vi.mocked(fetch).mockResolvedValueOnce(Response.json(body));
    const { data } = await lastValueFrom(httpClients.statisticsMicroService.retrieveStatistics({ macAddress: 'w' }));
    expect(data).toEqual({ payload });
  });

  test('the file of a receipt is read from a plain text', async () => {
    // This body isn't JSON, so the operation has to hand the text through as it is.
    vi.mocked(fetch).mockResolvedValueOnce(new Response('JVBERi0xLjQ='));
    const { data } = await lastValueFrom(httpClients.utilityMicroService.retrieveGenericFileDownload({ key: 'r' }));
    expect(data).toBe('JVBERi0xLjQ=');
  });

  test('the proposal of a dryer leads to the shop of a known brand', async () => {
    const { data } = await lastValueFrom(httpClients.blogMicroservice.retrieveTDPurchaseProposalDetail('pelva'));
    expect(getPurchaseLink(data.items)).toBe('https://shop.kuv.example/dryers');
  });

  test('a photo travels as a form, with what is asked about it', async () => {
    await last(httpClients.labelInventoryMicroService.retrieveSnapWashCycle({ imagePath: PHOTO }));
    const form = sent[0]!.body as FormData;
    // The call gives only the path of the image, so the type and the capacity are filled in by the
    // operation.
    expect(form.get('payload')).toBe('{"applianceType":"WD","capacity":5000}');
    // The part has to contain the bytes of the file, not its path.
    expect(await (form.get('image') as File).text()).toMatch(/^%PDF/);
  });

  const { configMicroservice, cronMicroservice, labelInventoryMicroService, winecellarMicroservice } = httpClients;
  const mine = { macAddress: 'mine' };
  // The id of the shopping list is passed as `foodList`, since the test removes a shopping item
  // with the operation for the inventory.
  const fridge = { ...mine, foodList: 'fridge' };
  test.each<
    [string, save: () => Observable<any>, read: () => Observable<any>, remove: (id: string) => Observable<any>]
  >([
    [
      'a receipt',
      () => configMicroservice.saveReceiptWidget({ receiptName: 'Oven', category: 'Kitchen' }),
      () => configMicroservice.saveAllReceipts(),
      (uuid) => configMicroservice.deleteSingleReceiptWallet({ uuid }),
    ],
    [
      'a wine',
      () => winecellarMicroservice.addBottle({ ...mine, data: sampleWines[0]! }),
      () => winecellarMicroservice.getMyWines(mine),
      (id) => winecellarMicroservice.deleteBottle({ ...mine, id }),
    ],
    [
      'food on a shopping list',
      () =>
        labelInventoryMicroService.addFoodItemToShoppingList({
          ...mine,
          shoppingList: 'fridge',
          data: { name: 'Egg' },
        }),
      () => labelInventoryMicroService.retrieveDetailShoppingList({ ...mine, shoppingList: 'fridge' }),
      (foodListItem) => labelInventoryMicroService.deleteFoodItemInventoryList({ ...fridge, foodListItem }),
    ],
    [
      'a heat pump’s schedule',
      () => cronMicroservice.insertATWSchedule({ ...mine, name: 'Evening', active: true, days: [] }),
      () => cronMicroservice.getAirToWaterSchedule('mine'),
      (SK) => cronMicroservice.deleteATWSchedule({ ...mine, SK }),
    ],
    [
      'a category with a slash',
      () =>
        configMicroservice
          .saveReceiptWidget({ category: 'House/Garden' })
          .pipe(map(() => ({ data: { payload: { id: 'House/Garden' } } }))),
      () => configMicroservice.saveAllCategories(),
      (category) => configMicroservice.deleteCategoryWallet(category),
    ],
  ])('%s is kept until it’s deleted', async (_, save, readAll, remove) => {
    // Receipts are known by `uuid`, the other records by `id`, which then serves as the default.
    // The category's answer is mapped to this form in its row.
    const { id, uuid = id } = (await lastValueFrom(save())).data.payload;
    // The lists have different shapes, so the id is searched for in their JSON text.
    expect(JSON.stringify(await lastValueFrom(readAll()))).toContain(uuid);
    await lastValueFrom(remove(uuid));
    expect(JSON.stringify(await lastValueFrom(readAll()))).not.toContain(uuid);
    // The first answer may have been lost.
    vi.mocked(fetch).mockResolvedValueOnce(answerWith(404));
    // For a deletion, a 404 with an empty body is a success, because the record is gone either
    // way. A 404 with an HTML page isn't, as it needn't come from the service that holds the
    // record.
    expect(await lastValueFrom(remove(uuid))).toMatchObject({ status: 404 });
    vi.mocked(fetch).mockResolvedValueOnce(new Response('<html>Not found</html>', { status: 404 }));
    await expect(lastValueFrom(remove(uuid))).rejects.toThrow('404');
  });

  const eggs = { ...mine, shoppingList: 'fridge' };
  // The same record twice: with `tags: null` as the service sends it, and with `tags: []` as the
  // caller must get it.
  const [untold, untagged] = [null, []].map((tags) => ({ payload: { items: [{ name: 'Egg', tags }] } }));
  test.each<[string, read: () => Observable<Answer<unknown>>, body: unknown, expected: unknown]>([
    [
      'faults',
      () => configMicroservice.retrieveErrorLog('mine'),
      { currentError: null, errorLogs: null },
      { currentError: [], errorLogs: [] },
    ],
    [
      'energy providers',
      () => httpClients.smartgridMicroservice.retrieveSmartSolar(),
      { payload: { count: 0, providers: null } },
      { payload: { count: 0, providers: [] } },
    ],
    [
      'groups',
      () => httpClients.appliancesMicroService.getApplianceGroup(),
      { payload: { groups: null } },
      { payload: { groups: [] } },
    ],
    ['tags', () => labelInventoryMicroService.retrieveDetailShoppingList(eggs), untold, untagged],
    ['tags', () => labelInventoryMicroService.retrieveSmartStorageDetailShoppingList(eggs), untold, untagged],
  ])('that there are no %s may be told by null', async (_, read, body, expected) => {
    vi.mocked(fetch).mockResolvedValueOnce(Response.json(body));
    expect((await lastValueFrom(read())).data).toEqual(expected);
  });

  test('a change without an answer may have been made, a reading changes nothing', async () => {
    const { createShoppingListRef, retrieveShoppingListRef } = httpClients.labelInventoryMicroService;
    const requests = [
      createShoppingListRef({ macAddress: 'r', name: 'A', icon: 'b' }),
      retrieveShoppingListRef({ macAddress: 'r' }),
    ];
    const outcomes = [];
    for (const request of requests) {
      // A rejected `fetch` gives no status, so nobody knows whether the request has arrived. The
      // failure goes straight to `isUnconfirmed`, which must say true for the new list and false
      // for the reading.
      vi.mocked(fetch).mockRejectedValueOnce(new TypeError('Network request failed'));
      outcomes.push(await last(request).catch(isUnconfirmed));
    }
    expect(outcomes).toEqual([true, false]);
  });

  const { appliancesMicroService } = httpClients;
  const press = (parameters: object) => appliancesMicroService.sendCommand({ ...mine, parameters } as never);
  // `arrivals` is the order in which the two changes get through: `[1, 2]` means that the second
  // waited for the first, `[2, 1]` that it went past it.
  test.each<[string, first: () => Observable<unknown>, second: () => Observable<unknown>, arrivals: number[]]>([
    [
      'the last choice counts',
      () => configMicroservice.setAllergicProfile({ grass: true } as never),
      () => configMicroservice.setAllergicProfile({ grass: false } as never),
      [1, 2],
    ],
    [
      'the last choice counts, also if it’s sent by POST',
      () => configMicroservice.postUnitMeasure({ mass: 'lb' }),
      () => configMicroservice.postUnitMeasure({ mass: 'kg' }),
      [1, 2],
    ],
    [
      'a plan that is deleted stays so',
      () => cronMicroservice.sendScheduleAP({ ...mine, type: 'sleepMode', timezoneOffset: 0 } as never),
      () => cronMicroservice.deleteSchedulation({ ...mine, type: 'sleepMode' }),
      [1, 2],
    ],
    ['a command never waits', () => press({ onOffStatus: '1' }), () => press({ onOffStatus: '0' }), [2, 1]],
  ])('on a slow network %s, though nobody waits for the answers', async (_, first, second, arrivals) => {
    const { promise: network, resolve: connect } = Promise.withResolvers<void>();
    const arrived: number[] = [];
    // The implementations are used up in the order of the calls to `fetch`, so 1 belongs to the
    // first change. It hangs until `connect`, whereas 2 arrives as soon as it's sent.
    const arriving = (change: number, after?: Promise<void>) =>
      vi.mocked(fetch).mockImplementationOnce(async () => {
        await after;
        arrived.push(change);
        return new Response('{"payload":{}}');
      });
    arriving(1, network);
    arriving(2);
    const waiting = [first().subscribe(), second().subscribe()];
    // In this time a second change that doesn't wait gets through, as the command must. One that
    // waits hasn't been sent when both subscriptions end, and it still has to go out after
    // `connect`.
    await new Promise((resolve) => setTimeout(resolve, 50));
    waiting.forEach((subscription) => subscription.unsubscribe());
    connect();
    await vi.waitFor(() => expect(arrived).toEqual(arrivals));
  });

  test('an upload that the service refuses is no success', async () => {
    // The fault is ordered anew before each upload that is to meet it.
    const refuse = () => controlOf(cloud)('faults', { status: 500 });
    await refuse();
    expect(await last(httpClients.utilityMicroService.updloadGenericFile({ file: PHOTO }))).toBe(false);
    await refuse();
    const sheet = { values: { uri: PHOTO, name: 'a.xls' }, cellarId: 'mine' };
    // The uploads report a refusal in different ways: a file gives `false`, a wine list `null`,
    // and a photo rejects with the text of the service. Callers of the first two have to look at
    // the value.
    expect(await last(winecellarMicroservice.restoreWineList(sheet))).toBe(null);
    vi.mocked(fetch).mockResolvedValueOnce(new Response('No label in sight', { status: 422 }));
    await expect(last(winecellarMicroservice.uploadPhoto(PHOTO))).rejects.toThrow('No label in sight');
    await expect(last(winecellarMicroservice.uploadPhoto(''))).rejects.toThrow('Invalid image path!');
  });

  test('a name that would lead to another address isn’t sent', async () => {
    const deletion = last(configMicroservice.deleteCategoryWallet('..')).catch(statusOf);
    // In a path, `..` means the level above, so the deletion would go to another resource. It
    // fails with status 412, and `sent` shows that nothing went out.
    expect([await deletion, sent]).toEqual([412, []]);
  });

  test('demo data come from any address, without a token, or not at all', async () => {
    const { retrieveMock } = configMicroservice;
    expect(await last(retrieveMock(`${cloud.url}/assets/WM/PREMIUM_PROGRAMS.json`))).toHaveLength(3);
    // An address without a file completes without a value and doesn't fail; `last` makes undefined
    // of that.
    expect(await last(retrieveMock(`${cloud.url}/nowhere`))).toBeUndefined();
  });

  test('cached responses that a change makes outdated are not used again', async () => {
    const { retrievePetData, addPet, deletePet } = httpClients.utilityMicroService;
    const shown = async () =>
      (await lastValueFrom(retrievePetData().pipe(toArray()))).map(({ data }) => data.map(({ name }) => name));
    await last(addPet({ name: 'Bello' }));
    const [before = []] = await shown();
    expect(before).toContain('Bello');
    const { data } = await firstValueFrom(retrievePetData());
    await last(deletePet(data.find(({ name }) => name === 'Bello')!.id));
    // Exactly one answer is expected. If the cached list were still used, it would come first,
    // with Bello in it, and the array would have two entries.
    expect(await shown()).toEqual([before.filter((name) => name !== 'Bello')]);
  });

  test('a change whose answer is lost is seen at once, and what is cached stays for a phone without a network', async () => {
    const { addFoodItemToShoppingList, retrieveDetailShoppingList } = labelInventoryMicroService;
    const list = { ...mine, shoppingList: 'market' };
    const add = (name: string) => last(addFoodItemToShoppingList({ ...list, data: { name } }));
    const shown = async (ignoreCache?: boolean) => {
      const answers = await lastValueFrom(retrieveDetailShoppingList({ ...list, ignoreCache }).pipe(toArray()));
      return answers.map(({ data }) => data.payload.items.map(({ name }) => name));
    };
    await add('Milk');
    expect([await shown(), await shown()]).toEqual([[['Milk']], [['Milk']]]);

    const send = vi.mocked(fetch).getMockImplementation()!;
    const { promise: arrival, resolve: arrive } = Promise.withResolvers<void>();
    // The reading goes out at once, before Tea is added, but its answer is held back until
    // `arrive` is called.
    vi.mocked(fetch).mockImplementationOnce((...request) => send(...request).finally(() => arrival));
    sent = [];
    const late = shown(true);
    // The reading must have used up its implementation before the next one is set. Otherwise the
    // change could take the wrong one.
    await vi.waitFor(() => expect(sent).toHaveLength(1));
    // The cloud gets the change and makes it, and only the phone sees a failure.
    vi.mocked(fetch).mockImplementationOnce(async (...request) => {
      await send(...request);
      throw new TypeError('Network request failed');
    });
    await expect(add('Tea')).rejects.toThrow();
    // The cached list is still shown first, which is all that a phone without a network would
    // have, and a fresh one follows. Before the change, the cached list alone was enough.
    expect(await shown()).toEqual([['Milk'], ['Milk', 'Tea']]);
    arrive();
    // The answer that was held back knows only Milk. The reading has to notice the change and end
    // with a list that has Tea as well.
    expect((await late).at(-1)).toEqual(['Milk', 'Tea']);
  });

  // `add` isn't sent until a row subscribes to it, `send` is the spy that passes requests on, and
  // `read` loads the same list that is checked afterwards.
  type Change = (add: Observable<unknown>, send: typeof fetch, read: () => Promise<unknown>) => unknown;
  // Tests further up use this as well. They run after the whole body of the group has been
  // evaluated, so the constant is set by then.
  const answerWith = (status: number) => new Response('', { status });
  test.each<[string, Change]>([
    [
      'nobody waits for any more',
      (add, send) => {
        const waiting = add.subscribe();
        // This is set in time although the subscription comes first, because `HttpService` awaits
        // the session before it calls `fetch`. Unsubscribing doesn't cancel the request, so the
        // change is still made.
        vi.mocked(fetch).mockImplementationOnce((...request) => {
          waiting.unsubscribe();
          return send(...request);
        });
      },
    ],
    [
      'fails at the service after it was made',
      async (add, send) => {
        vi.mocked(fetch).mockImplementationOnce((...request) => send(...request).then(() => answerWith(500)));
        await expect(last(add)).rejects.toThrow();
      },
    ],
    [
      'the service still makes when the list has been read again',
      async (add, send, read) => {
        // The request is kept and answered with 504, and the cloud gets it only at the end of the
        // row. Five seconds later by the clock, the list is read without the new item. That answer
        // must not pass for the current one once the change has been made after all.
        const { promise, resolve } = Promise.withResolvers<Parameters<typeof fetch>>();
        vi.mocked(fetch).mockImplementationOnce(async (...request) => {
          resolve(request);
          return answerWith(504);
        });
        await expect(last(add)).rejects.toThrow();
        vi.useFakeTimers({ now: Date.now() + 5000, toFake: ['Date'] });
        await read();
        await send(...(await promise));
      },
    ],
    [
      'makes answers outdated that the phone can’t delete',
      async (add) => {
        // Cached answers can't be found for deletion while this rejects. The change must succeed
        // regardless, and the next reading must not rely on the old list.
        const deleting = vi.spyOn(storage, 'getAllKeys').mockRejectedValue(new Error('The disk is full'));
        expect(await last(add)).toMatchObject({ status: 200 });
        deleting.mockRestore();
      },
    ],
  ])('the list shows a change that %s', async (name, change) => {
    const { addFoodItemToShoppingList, retrieveDetailShoppingList } = labelInventoryMicroService;
    // The time serves as an address of its own for each row, so that items from other tests aren't
    // in the list.
    const list = { macAddress: String(Date.now()), shoppingList: 'market' };
    const read = () => last(retrieveDetailShoppingList(list));
    const add = (item: string) => addFoodItemToShoppingList({ ...list, data: { name: item } });
    // Registered before the row runs, so the clock is also put right if the test fails.
    onTestFinished(() => void vi.useRealTimers());
    // An empty list isn't cached.
    await last(add('Milk'));
    // This caches a list that has only Milk. Without it, the check at the end couldn't tell an
    // outdated answer from a new one.
    await read();
    await change(add(name), vi.mocked(fetch).getMockImplementation()!, read);
    // The name of the row is also the name of the item. Reading is repeated, since a change that
    // nobody waits for may be completed later.
    await vi.waitFor(async () => expect(JSON.stringify(await read())).toContain(name));
  });

  const { hobsMicroservice: kitchen, sharingMicroservice: family } = httpClients;
  const oven = { ...mine, applianceType: 'OV' };
  const readRecipe = () => kitchen.getRecipeDetail({ id: 'soup' });
  const readFood = () => labelInventoryMicroService.retrieveSmartInventoryItemList(mine);
  test.each<[string, read: () => Observable<unknown>, change: () => Observable<unknown>]>([
    [
      'a dish’s own time',
      () => kitchen.getCustomisedHabitDurations('a'),
      () => kitchen.updateNewHabitForDuration({ macAddress: 'a', id: 'soup' }),
    ],
    ['a new favourite', readRecipe, () => kitchen.sendIsFavourite({ ...oven, recipeId: 'soup' })],
    ['a former favourite', readRecipe, () => kitchen.favouriteDelete({ ...oven, recipeId: 'soup' })],
    ['new food', readFood, () => labelInventoryMicroService.multipleInsertSmartInventoryItems({ ...mine, items: [] })],
    ['eaten food', readFood, () => labelInventoryMicroService.removeSmartInventoryItems({ ...mine, itemIds: [] })],
    ['the first invitation', family.retrieveMultiAccountMyGroupInfo, family.createInvitation],
    [
      'an accepted invitation',
      family.retrieveMultiAccountMyGroupInfo,
      () => family.updateInvitation({ code: 'a', status: 'ACCEPTED' }),
    ],
    [
      'an accepted person',
      family.retrieveMultiAccountMyGroupInfo,
      () => family.answerRequest({ userGroupId: 'a', status: 'ACCEPTED' }),
    ],
    ['a removed person', family.retrieveMultiAccountMyGroupInfo, () => family.removeUserFromGroup('a')],
  ])('what is being read is asked for again after a change: %s', async (_, read, change) => {
    const { promise: arrival, resolve: arrive } = Promise.withResolvers<void>();
    const send = vi.mocked(fetch).getMockImplementation()!;
    vi.mocked(fetch).mockImplementationOnce((...request) => send(...request).finally(() => arrival));
    // Whether the service has such a recipe or person doesn't matter here.
    const done = last(read()).catch(() => undefined);
    await vi.waitFor(() => expect(sent).toHaveLength(1));
    // This answer bypasses the spy, so the change isn't noted in `sent`.
    vi.mocked(fetch).mockResolvedValueOnce(new Response('{"payload":{}}'));
    await last(change());
    arrive();
    await done;
    // The two entries are the reading that was held back and its repetition. With a single one,
    // the caller would have received the state from before the change.
    expect(sent.map(({ request }) => request)).toEqual(Array(2).fill(sent[0]!.request));
  });

  test('a garment that was looked at is only deleted once the service has answered', async () => {
    const { updateItem, itemDetails, deleteItem } = labelInventoryMicroService;
    await last(updateItem({ id: 'shirt' } as GarmentLabel));
    await last(itemDetails('shirt'));
    vi.mocked(fetch).mockResolvedValueOnce(answerWith(500));
    // `firstValueFrom` is essential here: if the deletion first delivered the cached details of
    // the shirt, it would resolve with them and hide the refusal.
    await expect(firstValueFrom(deleteItem('shirt'))).rejects.toThrow();
  });

  test('a cached response is used for its time, but not if the clock has been put back since', async () => {
    const requests = async () => {
      sent = [];
      await last(labelInventoryMicroService.tagList());
      return sent.length;
    };
    // The answer is stored with a time half an hour ahead, and the second reading needs no
    // request. Back on the real clock, that answer lies in the future and must not be used, so one
    // more request is sent.
    vi.useFakeTimers({ now: Date.now() + 30 * 60_000, toFake: ['Date'] });
    expect([await requests(), await requests()]).toEqual([1, 0]);
    vi.useRealTimers();
    expect(await requests()).toBe(1);
  });

  test('a response that the phone can store but not read back is requested again', async () => {
    const { retrievePetData, addPet } = httpClients.utilityMicroService;
    await last(addPet({ name: 'Rex' }));
    // Writing still works, and only reading back fails. The operation must turn to the service
    // then, and not pass the error on.
    const reading = vi.spyOn(storage, 'getItem').mockRejectedValue(new Error('Row too big to fit into CursorWindow'));
    expect((await lastValueFrom(retrievePetData())).data).toContainEqual(expect.objectContaining({ name: 'Rex' }));
    reading.mockRestore();
  });

  test('a schedule that was never saved is neither changed nor deleted, but the end of a running program is', async () => {
    const { updateACScheduledProgram, deleteACScheduledProgram } = httpClients.cronMicroservice;
    await last(updateACScheduledProgram({ macAddress: 'a', start: '08:00' }));
    await last(deleteACScheduledProgram({ macAddress: 'a', maintenance: false }));
    expect(sent).toEqual([]);
    // Only `scheduleEnd` differs from the deletion before, which sent nothing. It makes the
    // request go out although no saved schedule is named.
    await last(deleteACScheduledProgram({ macAddress: 'a', maintenance: false, scheduleEnd: true }));
    expect(sent).toMatchObject([{ request: 'DELETE schedule/air-conditioner/undefined' }]);
  });
});

describe('in the demo', () => {
  beforeAll(async () => {
    // The session of the first group has to go first, as it would otherwise add its tokens to the
    // requests.
    await setSession();
    HttpService.getInstance().setIsDemoMode(true);
  });
  // The service is a singleton, so the mode would stay on after this group.
  afterAll(() => HttpService.getInstance().setIsDemoMode(false));

  test.each(clients)('$client returns the same shape, fails, or completes without a value', async ({ rows }) => {
    const outcomes = rows.map(async ({ name, call, reads }) => {
      // All rows run at the same time, so each stream is ended after two seconds if it doesn't
      // complete by itself. A failure becomes its message.
      const answer = await last(call().pipe(takeUntil(timer(2000)))).catch(({ message }: Error) => message);
      // 'No session' is what `HttpService` throws for a request that needs tokens. In the demo
      // this counts as no answer.
      const isSilent = answer === undefined || answer === 'No session';
      const { data } = (answer ?? {}) as Partial<Answer<object>>;
      // `{ payload: {} }` is blank and passes, but `{ payload: [] }` isn't, as its JSON is `[]`.
      // It must then hold what the callers read.
      const isBlank = data && !Object.values(data).some((part) => part && JSON.stringify(part) !== '{}');
      // A row in order adds nothing, and any other adds its name and answer, so the flattened list
      // shows just the deviations.
      return isSilent || isBlank || holds(answer, reads) ? [] : [name, answer];
    });
    expect((await Promise.all(outcomes)).flat()).toEqual([]);
    expect(sent.filter(({ headers }) => headers['id-token'])).toEqual([]);
  });

  test('notices stay read or deleted', async () => {
    const client = httpClients.notificationsMicroService;
    const history = async () => (await firstValueFrom(client.retrieveNotifications())).data.payload.history;
    const [first, second] = await history();
    // Notices are addressed by their `date`, for marking as well as for deleting.
    await last(client.setAsReadNotification(first!.date));
    await last(client.updateNotificationList({ actionType: MultipleModeSelection.DELETE, ids: [second!.date] }));
    const now = await history();
    // The first notice keeps its place and its content; only `readed` may differ.
    expect(now[0]).toEqual({ ...first, readed: true });
    expect(now.map(({ date }) => date)).not.toContain(second!.date);
  });
});
