/*
 * Checks the dialect in two ways: over HTTP against one cloud that runs with isStrange, and by
 * calling asPromised, withMore, pathsIn, unusedIn and the answer traits directly. The cloud starts
 * once, and the headers of its session go along with each request that ask sends, while control
 * reaches behind the API to set things up or look inside. Tests that talk to the cloud leave their
 * records in it, so they share state. The last one also switches the dialect and has to put it
 * back.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startCloud } from '../startCloud';
import { controlOf, type Control } from '../test/controlOf';
import { asPromised } from './asPromised';
import { withMore } from './Numbers';
import { pathsIn, unusedIn } from './Operation';
import { answerTraits } from './traits';

let cloud: Awaited<ReturnType<typeof startCloud>>;
let headers: Record<string, string>;

/**
 * The cloud is looked up at each call, because it doesn't exist until beforeAll has run. Calling
 * controlOf(cloud) once while the module loads would hand it undefined.
 */
const control: Control = (path, body) => controlOf(cloud)(path, body);

/**
 * Sends a request with the session's headers and gives back the status along with the parsed body.
 * The given content type is spread in last and so wins over one in the headers. The body is
 * written as JSON whatever that type says, which lets a test send a proper body under a wrong
 * type.
 */
async function ask(method: string, path: string, body?: unknown, contentType = 'application/json') {
  const response = await fetch(`${cloud.url}/api/${path}`, {
    method,
    headers: { ...headers, 'Content-Type': contentType },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  const text = await response.text();
  // JSON.parse throws on an empty text, so an answer without a body comes back as ''. The last
  // test relies on that to tell "nothing" from an empty record.
  return { status: response.status, body: text && JSON.parse(text) };
}

beforeAll(async () => {
  cloud = await startCloud({ isStrange: true });
  // Has to follow the start, since both the control address and the email come from the running
  // cloud.
  headers = (await control('sessions', { email: cloud.email })).headers;
});
afterAll(() => cloud.close());

test('what the maker has stated is what the app asks for, by the same name', () => {
  // A stated request counts as used if a row has its name and, where a path is stated, also its
  // method and address. Parameter names don't matter in that comparison: "list/:id" equals
  // "list/:list", as both shrink to "list/:". A failure lists the names to look up in the stated
  // requests or in the app's tables.
  expect(unusedIn(cloud.routes)).toEqual([]);
});

// The first two entries of a row are for the title and the expected status; the rest is spread
// into ask. Each row breaks one rule alone: the schedule's body has a start but no macAddress, the
// query has macAddress but neither from nor to, and the plain text does hold the eanRecognized
// that is asked for, so that only its content type can be the reason.
test.each<[what: string, status: number, ...Parameters<typeof ask>]>([
  ['an unknown path', 404, 'GET', 'commands/nothing'],
  ['a body that lacks a member', 400, 'POST', 'schedule/air-conditioner', { start: '07:00' }],
  ['a query that lacks a member', 400, 'GET', 'statistics/change-mode?macAddress=a'],
  ['plain text', 415, 'POST', 'label-inventory/smart-inventory/ean', { eanRecognized: '1' }, 'text/plain'],
])('%s is refused with %i', async (_, status, ...request) => {
  expect((await ask(...request)).status).toBe(status);
});

// Follows one place through its life: made, used by an item, mistaken for a food list, and
// deleted. The number from the first answer has to work at each step.
test('places and food lists have numbers, none of which stands for a record of the other kind', async () => {
  const inventory = 'label-inventory/smart-inventory';
  const created = await ask('POST', `${inventory}/positions`, { customName: 'Cellar' });
  const { id } = created.body.payload;
  expect(id).toEqual(expect.any(Number));
  // An item names its place in preservationType, as text. On the way in the number becomes the id
  // behind it, and on the way out that id becomes the same number again, also as text, which is
  // why the list is compared with String(id).
  await ask('POST', `${inventory}/widget/items`, { name: 'Jam', quantity: 1, preservationType: String(id) });
  const items = async () => (await ask('GET', `${inventory}/widget/items?orderBy=recentlyAdded`)).body;
  // The answer is the list itself, with no payload around it, so its first entry is read straight
  // from the body.
  expect((await items())[0]).toMatchObject({ name: 'Jam', preservationType: String(id) });

  // This has to come before the place is deleted. As long as the place exists, a 404 shows that
  // its number isn't taken for a food list's; afterwards it would prove nothing.
  expect((await ask('DELETE', `label-inventory/refrigerator/widget/food-list/${id}`)).status).toBe(404);
  // toMatchObject also compares the length of a list, so the answer must hold exactly one record,
  // still under the number it got when it was made.
  expect((await ask('DELETE', `${inventory}/positions/${id}`)).body.payload).toMatchObject([{ id }]);
});

test('an own recipe has the same number in the history of what was started', async () => {
  const appliances: { macAddress: string; type: string }[] = await control(`appliances?email=${cloud.email}`);
  const macAddress = appliances.find(({ type }) => type === 'IH')?.macAddress;
  // All of the body is promised for a created recipe, so its id is at the top and not inside a
  // payload.
  const { id } = (await ask('POST', 'recipes/user-recipes/IH', { recipeName: 'Jam', steps: [] })).body;
  const start = { programName: 'PROGRAMS.IH.IOT_U_CREATE', parameters: { prCode: '102', zone: '4' } };
  const ancillaryParameters = { uCreateId: String(id) };
  await ask('POST', 'commands/send', { macAddress, commandName: 'startProgram', ...start, ancillaryParameters });
  const { history } = (await ask('GET', `commands/appliance/${macAddress}/history`)).body.payload;
  // The id went out as text but has to return as the number that the recipe was given. Numbers are
  // kept by kind and id together, so the history has to write uCreateId under the same kind as the
  // recipe, or another number could appear. The command just sent is expected first in the
  // history.
  expect(history[0].command.ancillaryParameters).toMatchObject({ uCreateId: id });
});

// withMore drops an empty list from a record, as it counts as nothing. Here the payload is
// promised, so [] has to arrive all the same; a missing member would fail the comparison.
test('a list that was promised is there although it’s empty', async () => {
  const [{ macAddress }] = await control(`appliances?email=${cloud.email}`);
  const { body } = await ask('GET', `ota/active-campaigns?macAddress=${macAddress}`);
  expect(body.payload).toEqual([]);
});

test('a notice has the same id in the history as where it’s told', async () => {
  // The token is registered before the notice is made, so that there is a phone to tell; what it
  // was told is then read through control.
  await ask('POST', 'notifications/push-tokens', { token: 'phone', kind: 'ios' });
  await control('notices', { email: cloud.email, title: 'Hello' });
  const [{ latest }] = await control('push-tokens');
  const { history } = (await ask('GET', 'notifications/history')).body.payload;
  // The notice travels as JSON inside the push message's data, apart from the API's answers, so
  // its historyId needs parsing first. The history has the id as a number, hence the comparison as
  // text.
  expect(String(history[0].id)).toBe(JSON.parse(latest.data.notice).historyId);
});

test('what a page is there to show is never left out', () => {
  // Calls a trait by its operation's name on a bare payload, without the cloud. The second
  // argument is left empty.
  const answer = (name: string, payload: unknown) => answerTraits[name]!({ payload }, {}) as { payload: unknown };
  const parameters = { prCode: '1', rooms: '2' };
  // The list gets another name and each report loses its id, but the parameters, with the rooms in
  // them, stay whole.
  expect(answer('retrieveHistoricalCleaningReports', { reports: [{ id: 1, parameters }] }).payload).toEqual({
    cleanings: [{ parameters }],
  });
  const custom = { id: 1, start: '07:00' };
  // Unlike the reports above, custom keeps its id. toMatchObject leaves open what else the payload
  // holds.
  expect(answer('getScheduledDataAP', { aromaDiffuser: { days: [] }, custom }).payload).toMatchObject({ custom });
  expect(answer('retrieveGuidedWashingCluster', { dishes: ['POTS'] }).payload).toEqual({ contents: ['POTS'] });
  // A filter that is false stays, as "off" is an answer too; withVideo is the one that goes.
  expect(answerTraits.getFilters!({ duration: 20, withVideo: true, steam: false })).toEqual({
    duration: 20,
    steam: false,
  });
});

const rooms = [{ name: 'Attic' }];

// Each row has the promise as it would be stated, the full answer, and what is left of it. With
// "payload" alone, { rooms } has a single member that is a list, so the list replaces it.
// "payload.*" and named members keep the envelope, since the app reads through it. "?" turns the
// envelope round: a payload is unwrapped, and a body without one gets one. "result" isn't in the
// body at all, which gives undefined.
test.each([
  ['payload', { payload: { rooms } }, { payload: rooms }],
  ['payload.*', { payload: { rooms } }, { payload: { rooms } }],
  ['payload.rooms{id, name}, found', { payload: { rooms }, found: 1 }, { payload: { rooms }, found: 1 }],
  ['?', { payload: { rooms } }, rooms],
  ['?', { rooms }, { payload: { rooms } }],
  ['*', { payload: { rooms } }, { payload: { rooms } }],
  ['result', { payload: { rooms } }, undefined],
])('an answer of which "%s" is promised comes in no other known form', (answer, body, promised) => {
  expect(asPromised(body, pathsIn(answer))).toEqual(promised);
});

test('what isn’t there is null in a list and left out elsewhere, except for a connection', () => {
  // The empty rooms and attic vanish, while result stays because cellar is still in it. No id is
  // present, so no revision or modifiedBy is added either.
  expect(withMore({ rooms: [], result: { attic: '', cellar: 1 } })).toEqual({ result: { cellar: 1 } });
  // The entries of a list share the names of all of them: the first gets year as null from the
  // second, and the second gets name and activity from the first. Empty values turn into null
  // instead of vanishing, except connectivity, whose '' is kept as it is.
  expect(
    withMore([
      { name: '', activity: {}, connectivity: '' },
      { year: 1, connectivity: 'none' },
    ]),
  ).toEqual([
    { name: null, activity: null, year: null, connectivity: '' },
    { name: null, activity: null, year: 1, connectivity: 'none' },
  ]);
});

test('a change is answered with what was promised, or with nothing', async () => {
  const [{ macAddress }] = await control(`appliances?email=${cloud.email}`);
  const list = `label-inventory/smart-inventory/${macAddress}/list`;
  // The stated row for this path asks for a name and has no arrow. For a request other than GET
  // that means an answer without content, so the body is ''.
  expect(await ask('POST', list, { name: 'Party' })).toEqual({ status: 200, body: '' });
  await control('dialect', { isOn: false });
  // With the dialect off, the same request answers with the new record in its payload, which shows
  // that the empty answer before came from the dialect and not from the list.
  expect((await ask('POST', list, { name: 'Picnic' })).body.payload).toMatchObject({ name: 'Picnic' });
  // The cloud is shared, so a setting left at false would reach any test that runs after this one.
  await control('dialect', {});
});
