/*
 * Tests the help pages from the requests they make to the files they save. Most tests dispatch to
 * a store connected to a test cloud, inject a fault where needed and wait until the selectors show
 * the outcome. Manuals are also fetched from a small local server that plays another host. The
 * last tests call plain functions with tables of input and result.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { withCloud } from '../../../cloud/test/withCloud';
import type { Appliance } from '@/appliances/model/Appliance';
import { HttpService } from '@/services/HttpService';
import { helpRequests } from './helpRequests';
import { downloadPdf } from './manualFiles';
import { getArrayOfObjWithoutDuplicates } from './model/getArrayOfObjWithoutDuplicates';
import { manualIn } from './model/manualIn';
import type { ApplianceModel } from './model/queries';
import { waysToAssistance } from './model/waysToAssistance';
import { chatbotSlice } from './problem-analysis/state/chatbotSlice';
import { supportSlice } from './state/supportSlice';

// Vitest hoists these mocks above the imports, so the modules under test already load the native
// file code on top of the test library.
vi.mock('expo-file-system', () => import('@/platform/files/test/phoneLibrary'));
vi.mock('@/platform/files/files', () => vi.importActual('@/platform/files/files.native'));
vi.mock('@/platform/files/transfers', () => vi.importActual('@/platform/files/transfers.native'));
vi.mock('@/platform/files/outside', () => ({ outside: { save: async (path: string) => path } }));

const world = withCloud();
const state = () => world.store.getState();
const { actions, selectors } = supportSlice;
/**
 * Makes the test cloud answer a path with an error, a delay or another kind of body.
 */
const trouble = (fault: object) => world.control('faults', fault);

// Also puts the clock back if the chatbot test fails halfway, so that later tests don't run on
// faked intervals.
afterEach(() => void vi.useRealTimers());

describe('the requests of the help pages', () => {
  // The series is called "own" so that a test can tell when it is sent unchanged.
  const washer: Appliance = { macAddress: 'a', applianceTypeName: 'WM', series: 'own' };
  // Undefined leaves the attribute out, while an empty string keeps it with an empty value. Both
  // cases occur in the table below.
  const modelWith = (plmCode?: string) =>
    ({
      code: 'MODEL',
      attributes: plmCode === undefined ? [] : [{ parName: 'plmCode', parValue: plmCode }],
    }) as ApplianceModel;
  const requests = (appliance: Partial<Appliance>, model?: ApplianceModel) =>
    helpRequests({ appliance: { ...washer, ...appliance }, model, language: 'en', isDemo: false });

  // The plmCode is used only if it isn't empty and the serial number has exactly 20 signs. At 19
  // or 21 signs the model's code is used, and without a model there is none.
  test.for([
    [20, modelWith('ABC'), 'ABC'],
    [20, modelWith(''), 'MODEL'],
    [20, modelWith(), 'MODEL'],
    [19, modelWith('ABC'), 'MODEL'],
    [21, modelWith('ABC'), 'MODEL'],
    [20, undefined, undefined],
  ] as const)('the manual for a serial number of %i signs (%#)', ([length, model, code]) => {
    // Gives undefined both when no manual is requested and when the request has no code.
    expect(requests({ serialNumber: '1'.repeat(length) }, model).find(actions.retrieveManual.match)?.payload.code).toBe(
      code,
    );
  });

  // Some versions have guides under another series: "dunel" is looked up as "dunelTouch".
  // "zorTouch4.0" has no such replacement and keeps the appliance's series. The version is sent as
  // it is in each case.
  test.for([
    ['dunel', 'dunelTouch'],
    ['zorTouch4.0Evo', 'zorTouch4.0'],
    ['zorTouch4.0', 'own'],
  ])('the guides of %s are those of %s', ([seriesVersion, series]) => {
    expect(requests({ seriesVersion }).find(actions.retrieveSupportCategory.match)?.payload).toMatchObject({
      series,
      seriesVersion,
    });
  });

  // The action has series A and version B in both rows. For OV they arrive as B and A, for DW as
  // they were.
  test.for([
    ['OV', { series: 'B', seriesVersion: 'A' }],
    ['DW', { series: 'A', seriesVersion: 'B' }],
  ] as const)('only an oven has series and version exchanged: %s', async ([applianceType, sent]) => {
    // The spy lets requests through and only records them. The path is the third argument and the
    // query the sixth.
    const request = vi.spyOn(HttpService.getInstance(), 'request$');
    onTestFinished(() => request.mockRestore());
    world.store.dispatch(actions.retrieveSupportCategory({ applianceType, series: 'A', seriesVersion: 'B' }));
    await vi.waitFor(() =>
      expect(request.mock.calls.find((call) => call[2] === 'support/categories')?.[5]).toMatchObject(sent),
    );
  });
});

test('of two guides asked for, the later one stays, however slow the first', async () => {
  // The first guide is held back for 200 ms, so its answer would come after that of the second.
  await trouble({ path: 'support/steps', delayMs: 200 });
  world.store.dispatch(actions.retrieveSupportGuideHelpSteps({ category: 'dishes' }));
  // Leaves the first request time to go out, so that it is the one delayed.
  await new Promise((resolve) => setTimeout(resolve, 50));
  world.store.dispatch(actions.retrieveSupportGuideHelpSteps({ category: 'wine' }));
  await vi.waitFor(() => expect(selectors.getSupportStepLoading(state())).toBe(false));
  // Waits past the 200 ms. A late answer for "dishes" would have replaced "wine" by then.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(selectors.getSupportSteps(state())?.id).toBe('wine');
});

test('nobody is sent to the service of another model, also when that of the own one isn’t known', async () => {
  const washer = { applianceType: 'WM', brand: 'tresk' };
  const dishwasher = { applianceType: 'DW', brand: 'pelva' };
  const contactsOf = (model: typeof washer) => selectors.getAssistance(state(), model);
  world.store.dispatch(actions.retrieveAssistance(washer));
  await vi.waitFor(() => expect(contactsOf(washer)).toBeDefined());
  await trouble({ path: 'assistance', status: 500 });
  world.store.dispatch(actions.retrieveAssistance(dishwasher));
  await vi.waitFor(() => expect(selectors.hasAnyFailed(state())).toBe(true));
  // The washer's contacts are in the store at this point. They must not stand in for the
  // dishwasher's.
  expect(contactsOf(dishwasher)).toBeUndefined();
  // The same request again, now answered, which shows that a failure doesn't block a later try.
  world.store.dispatch(actions.retrieveAssistance(dishwasher));
  await vi.waitFor(() => expect(contactsOf(dishwasher)).toBeDefined());
});

describe('manuals', () => {
  test("a request that fails is told, a product without a manual isn't, and none gets another's", async () => {
    world.store.dispatch(actions.retrieveManual({ code: 'TWD9614' }));
    await vi.waitFor(() => expect(selectors.getManuals(state())).toBeDefined());
    // A 404 means that the product has no manual. It is stored as an empty list under its own
    // code, not marked as a failure.
    await trouble({ path: 'manual', status: 404 });
    world.store.dispatch(actions.retrieveManual({ code: 'PLAIN' }));
    await vi.waitFor(() => expect(selectors.getManuals(state())).toEqual({ productCode: 'PLAIN', manuals: [] }));
    expect(selectors.hasAnyFailed(state())).toBe(false);

    // Puts a real manual back into the store, so that there is one that could wrongly be given out
    // for the next code.
    world.store.dispatch(actions.retrieveManual({ code: 'TWD9614' }));
    await vi.waitFor(() => expect(selectors.getManuals(state())?.productCode).toBe('TWD9614'));
    // An HTML page instead of data counts as a failure.
    await trouble({ path: 'manual', answer: 'html' });
    world.store.dispatch(actions.retrieveManual({ code: 'TTD941' }));
    await vi.waitFor(() => expect(selectors.hasAnyFailed(state())).toBe(true));

    const stored = selectors.getManuals(state());
    // The store still holds the manual for TWD9614, and `manualIn` doesn't give it out for another
    // code.
    expect(manualIn(stored, 'TTD941', 'en')).toBeUndefined();
    // Only the title of the PDF isn't compressed.
    const file = await (await fetch(manualIn(stored, 'TWD9614', 'de-DE')!.link)).text();
    // The s flag lets the dot match line breaks, as the title comes many lines after the file
    // header.
    expect(file).toMatch(/^%PDF.*TWD 9614/s);
  });

  // Starts a server that gives every request the same answer and collects the names of the headers
  // it receives. Node writes these in lower case, so a lower-case pattern is enough to check them.
  async function foreignHost(status: number, body: string) {
    const heard: string[] = [];
    const server = createServer((request, answer) => {
      heard.push(...Object.keys(request.headers));
      answer.writeHead(status).end(body);
    });
    // Port 0 lets the system choose a free port, which is known only once the server listens.
    await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
    onTestFinished(() => void server.close());
    return { heard, filename: `http://127.0.0.1:${(server.address() as AddressInfo).port}/manual.pdf` };
  }

  test("tokens are not sent to other hosts, and the language can't change the path of the file", async () => {
    const { heard, filename } = await foreignHost(200, '%PDF-1.4');
    // Only "de" of "../de" gets into the file name, so the file stays in its folder. Without a
    // language that part of the name is left out.
    expect(await downloadPdf({ filename, lang: '../de' })).toMatch(/person\/Manual-de-\d+\.pdf$/);
    expect(await downloadPdf({ filename })).toMatch(/person\/Manual-\d+\.pdf$/);
    expect(heard.join()).not.toMatch(/token|authorization/);
  });

  // The second row has status 200, so the status alone isn't enough: the body must be recognised
  // as not being a PDF.
  test.for([
    [404, 'Not found'],
    [200, '<!doctype html><title>Sign in to the hotel</title>'],
  ] as const)('an error page is not saved: %i', async ([status, body]) => {
    // The pattern asks for an error with some message, whatever its wording.
    await expect(downloadPdf(await foreignHost(status, body))).rejects.toThrow(/./);
  });
});

test('the chatbot gets each event four seconds late, and only the last result counts', async () => {
  const status = () => chatbotSlice.selectors.getSendEventDataToEurodataStatus(state());
  const send = () => world.store.dispatch(chatbotSlice.actions.sendEventToEudata({ name: 'problem' }));
  await trouble({ path: 'chatbot-event', status: 500 });
  // Only intervals are faked. The test moves the four seconds by hand, while the pauses made with
  // `setTimeout` and the requests run in real time.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  send();
  await new Promise((resolve) => setTimeout(resolve, 200));
  vi.advanceTimersByTime(3999);
  // Had the event been sent too early, its failure would have arrived during this pause and the
  // status would no longer be WAIT.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(status()).toBe('WAIT');
  // Vitest's `waitFor` advances faked timers at each check, which supplies the missing last
  // millisecond.
  await vi.waitFor(() => expect(status()).toBe('FAIL'));

  // The first event will fail, but only 600 ms after it is sent, when the second has already gone
  // out.
  await trouble({ path: 'chatbot-event', status: 500, delayMs: 600 });
  send();
  vi.advanceTimersByTime(1000);
  send();
  // The first event reaches its four seconds here, the second has waited three. The following
  // pause lets the first request leave before the clock moves on.
  vi.advanceTimersByTime(3000);
  expect(status()).toBe('WAIT');
  await new Promise((resolve) => setTimeout(resolve, 200));
  vi.advanceTimersByTime(1000);
  // With the 200 ms before it, this outlasts the delay of 600 ms, so the first event's failure
  // would have shown by now if it still counted.
  await new Promise((resolve) => setTimeout(resolve, 900));
  await vi.waitFor(() => expect(status()).toBe('SUCCESS'));
});

// The first row counts as local and offers no phone, although one is given. In the second only the
// first record is used, as `isMultipleRecord` is missing. In the third all records count, and the
// one without a phone is skipped.
test.for([
  [
    { country: 'aa', phone: '1', link: 'x' },
    { isLocal: true, phones: [] },
  ],
  [
    { country: 'gb', multipleRecords: [{ phone: '1', link: 'x' }, { phone: '2' }] },
    { isLocal: false, phones: ['1'], link: 'x' },
  ],
  [
    { country: 'gb', isMultipleRecord: true, multipleRecords: [{ phone: '1' }, {}, { phone: '2' }] },
    { isLocal: false, phones: ['1', '2'] },
  ],
] as const)('the ways to an assistance (%#)', ([contacts, ways]) => {
  // `toEqual` ignores undefined properties, so a missing link may be absent or undefined.
  expect(waysToAssistance(contacts)).toEqual(ways);
});

test('of doubled records the first stays', () => {
  const list = [{ id: 1, n: 'a' }, { id: 1, n: 'b' }, { id: 2 }, { id: 2 }];
  // With a key, records are the same if that field matches, so the one with n "b" is dropped
  // though it differs.
  expect(getArrayOfObjWithoutDuplicates(list, 'id')).toEqual([list[0], list[2]]);
  // Without a key the whole contents are compared. Only the fourth record repeats an earlier one,
  // so the first three stay.
  expect(getArrayOfObjWithoutDuplicates(list)).toEqual(list.slice(0, 3));
});
