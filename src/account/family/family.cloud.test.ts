/*
 * Runs the family's thunks and store against a test cloud, with other people acting through plain
 * requests of their own. Actions go either through the app's store or through such a person, and
 * the tests then compare what both sides see. The store is emptied after each test, but families
 * live on in the cloud, so tests undo what others would stumble over, and the order of the first
 * one matters.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { mixpanel } from '@/app/frame/analytics/MixpanelService';
import { MixpanelRoleType } from '@/app/frame/analytics/model/vocabulary';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { AppDispatch } from '@/app/core/storeHandle';
import { requestFor } from '@/notifications/manager/useShownNotice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { withCloud } from '../../../cloud/test/withCloud';
import type { SharingGroup } from '../model/SharingGroup';
import * as thunks from './multiAccountThunks';
import { multiAccountSlice } from './state/multiAccountSlice';

const { actions, selectors } = multiAccountSlice;
const world = withCloud();
/**
 * Reads world.store at each call and not when the module is loaded. The cast gives thunks their
 * own result types back.
 */
const dispatch = ((action: never) => world.store.dispatch(action)) as AppDispatch;
const state = () => world.store.getState();
const group = () => selectors.getMultiAccountMyGroupInfo(state());
const members = () => group()?.users.map(({ email, status, isOwner }) => `${email} ${isOwner ? 'OWNER' : status}`);

/** Another person with their own store. */
async function other(email: string) {
  // The control request opens a session for this email, and its headers make the later calls count
  // as that person's.
  const { headers } = await world.control('sessions', { email });
  const call = async (method: string, path: string, body?: object) => {
    const sent = { method, headers, body: body && JSON.stringify(body) };
    const answer = await fetch(`${world.cloud.url}/api/${path}`, sent);
    // The body is spread after the HTTP status, so a field called status in it would win.
    return { status: answer.status, ...(await answer.json()) };
  };
  return {
    call,
    accept: (code: string) => call('PUT', `sharing/invitation/${code}`, { status: 'ACCEPTED' }),
    // Leaving needs the person's userGroupId, which is looked up in the group as they see it
    // themselves.
    async leave() {
      const { users } = (await call('GET', 'sharing/group')).payload as SharingGroup;
      const own = users.find((user) => user.email === email);
      return call('POST', 'sharing/group/leave', { userGroupId: own?.userGroupId });
    },
    appliances: async (): Promise<string[]> =>
      (await call('GET', 'commands/appliance')).payload.appliances.map(({ macAddress }: any) => macAddress),
  };
}
/**
 * Reads the store, so the group has to be loaded with that person in it; otherwise this throws.
 */
const idOf = (email: string) => group()!.users.find((user) => user.email === email)!.userGroupId!;
const invite = async () => (await dispatch(thunks.createInvitation())).data!.code;

/**
 * What the active notice would show, or undefined when there is none.
 */
const shownNotice = () => {
  const notice = notificationsSlice.selectors.getActiveNotification(state());
  return notice && dispatch(requestFor(notice))?.props;
};

const HOME = 'home@kuv.example';
const TOM = 'single@kuv.example';

// The text is needed with its placeholder, since a test below checks that the person's name is
// filled in.
beforeAll(() => addTexts({ 'NOTICES.FAMILY.ASKS_TITLE': '{{personName}} wants to join' }));
beforeEach(async () => {
  // Loading the family depends on whether sharing is enabled, so that has to be known before the
  // first retrieval.
  await vi.waitFor(() => expect(configSlice.selectors.getMultiAccountEnabledForThisCountry(state())).toBeDefined());
  await vi.waitFor(() => expect(appliancesSlice.selectors.isListLoaded(state())).toBe(true));
  // Changes before the live connection is established aren't received.
  await vi.waitFor(() => expect(liveSlice.selectors.isLive(state())).toBe(true));
  // Starts each test from the cloud's current family, since the store was reset after the last
  // one.
  await dispatch(thunks.retrieveMyGroupInfo());
});
afterEach(() => {
  vi.restoreAllMocks();
  // Clears the family in the store alone; nothing is sent to the cloud.
  dispatch(actions.reset());
});

// First, since notices of the other tests load the family again.
test('analytics get a new family once, and none when it can’t be loaded', async () => {
  expect(members()).toEqual([]);
  await invite();
  // Loads the new family before the spies exist, so what is told about it here isn't counted.
  await dispatch(thunks.retrieveMyGroupInfo());
  const set = vi.spyOn(mixpanel, 'setUserProperty');
  const remove = vi.spyOn(mixpanel, 'removeUserProperty');
  // The home's data may set other properties at the same time.
  const toldOfFamily = () => set.mock.calls.flatMap(([name, value]) => (/^(group|role)/i.test(name) ? [value] : []));
  await dispatch(thunks.retrieveMyGroupInfo());
  // The same family loaded once more is no news.
  expect(toldOfFamily()).toEqual([]);
  dispatch(actions.reset());
  // After the reset the family counts as new again. Two retrievals at once must still tell it a
  // single time, which makes exactly two values: the id and the role.
  await Promise.all([dispatch(thunks.retrieveMyGroupInfo()), dispatch(thunks.retrieveMyGroupInfo())]);
  expect(toldOfFamily()).toEqual([group()!.id, MixpanelRoleType.OWNER]);

  await world.control('faults', { path: 'sharing/group', status: 500 });
  await dispatch(thunks.retrieveMyGroupInfo());
  // Two removals, as many as there were properties set.
  expect(remove).toHaveBeenCalledTimes(2);
  // A failure of 500 leaves no group and sets the error.
  expect([group(), selectors.getMyGroupInfoError(state())]).toEqual([null, true]);
  await world.control('faults', { path: 'sharing/group', status: 404 });
  await dispatch(thunks.retrieveMyGroupInfo());
  // A 404 means that there is no family, which is an ordinary answer: an empty list and no error.
  expect([members(), selectors.getMyGroupInfoError(state())]).toEqual([[], null]);
});

test('a family grows and shrinks on every phone at once, and its appliances with it', async () => {
  const tom = await other(TOM);
  // Taken before Tom joins, so it is the number of the home's own appliances.
  const ownCount = Object.keys(appliancesSlice.selectors.getAppliances(state())).length;
  const count = () => Object.keys(appliancesSlice.selectors.getAppliances(state())).length;
  const [washer] = await tom.appliances();

  await tom.accept(await invite());
  // The test doesn't load the group itself here; the change has to arrive by the live connection.
  await vi.waitFor(() => expect(members()).toEqual([`${HOME} OWNER`, `${TOM} PENDING`]));
  await vi.waitFor(() => expect(shownNotice()).toMatchObject({ title: 'Tom Keller wants to join' }));
  // Accepting an invitation isn't enough: while Tom is pending, he has just his own appliance and
  // the home sees none of his.
  expect([(await tom.appliances()).length, count()]).toEqual([1, ownCount]);

  await dispatch(thunks.answerRequest({ userGroupId: idOf(TOM), status: 'CONFIRMED' }));
  // Tom brings one appliance, so both sides come to ownCount + 1.
  await vi.waitFor(() => expect(count()).toBe(ownCount + 1));
  expect(members()).toEqual([`${HOME} OWNER`, `${TOM} MEMBER`]);
  const { payload } = await tom.call('GET', 'notifications/history');
  expect(payload.history[0]).toMatchObject({ title: 'NOTICES.FAMILY.JOINED_YOU_TITLE' });
  expect(await tom.appliances()).toHaveLength(ownCount + 1);
  // Sharing has to reach the data behind an appliance too, so Tom reads the food lists of the
  // home's fridge.
  const fridge = world.applianceOf('REF').macAddress;
  const lists = await tom.call('GET', `label-inventory/smart-inventory/${fridge}/list`);
  expect(lists.payload.foodLists).not.toEqual([]);

  // Who has it open isn't sent away from the page, which leads home by itself.
  dispatch(appliancesSlice.actions.setActiveApplianceId(washer!));
  await tom.leave();
  await vi.waitFor(() => expect(count()).toBe(ownCount));
  expect(members()).toEqual([`${HOME} OWNER`]);
  // The washer is gone from the store by now, but its id is still the active one.
  expect(appliancesSlice.selectors.getActiveApplianceId(state())).toBe(washer);
  expect(await tom.appliances()).toEqual([washer]);
});

test('an owner can only leave others after naming a new owner, and appliances keep their owners', async () => {
  const tom = await other(TOM);
  await tom.accept(await invite());
  await dispatch(thunks.retrieveMyGroupInfo());
  await dispatch(thunks.answerRequest({ userGroupId: idOf(TOM), status: 'CONFIRMED' }));
  await dispatch(thunks.retrieveMyGroupInfo());

  // Three successors that have to be refused: none, the leaving owner and somebody outside the
  // family.
  for (const newOwnerId of [undefined, idOf(HOME), 'nobody']) {
    const { problem } = await dispatch(thunks.leaveTheGroup({ userGroupId: idOf(HOME), newOwnerId }));
    expect(problem?.code).toMatch(/OWNER_NEEDED|NOT_IN_FAMILY/);
  }
  // The same call with a confirmed member succeeds, which shows that the refusals were due to the
  // successor.
  expect(await dispatch(thunks.leaveTheGroup({ userGroupId: idOf(HOME), newOwnerId: idOf(TOM) }))).not.toHaveProperty(
    'problem',
  );
  const { payload } = (await tom.call('GET', 'sharing/group')) as { payload: SharingGroup };
  // The array has to match in length as well, so Tom is the sole person left and has become the
  // owner.
  expect(payload.users).toMatchObject([{ email: TOM, isOwner: true }]);
  // Only his own appliance remains; the home's left the family with the home.
  expect(await tom.appliances()).toHaveLength(1);
  await dispatch(thunks.retrieveMyGroupInfo());
  expect(members()).toEqual([]);
});

test('after news that the app doesn’t know, the family and the appliances are read again, but seldom', async () => {
  // The spy counts the requests and still lets them through.
  const send = vi.spyOn(globalThis, 'fetch');
  const readings = (path: string) =>
    send.mock.calls.filter(([url]) => typeof url === 'string' && url.endsWith(path)).length;
  /** The news of the tests before may still be on its way. */
  async function untilQuiet() {
    // Ends after 300 ms without a new request. With 5 calls at first and 7 after the pause it goes
    // round again, and stops once it finds 7 twice.
    for (let before = -1; before !== send.mock.calls.length; await pause(300)) before = send.mock.calls.length;
  }
  await untilQuiet();
  // Forgets the calls made so far but keeps spying, so the counts below belong to the two notices.
  send.mockClear();
  const { storeActiveNotification } = notificationsSlice.actions;
  // Two different notices right after each other, which a single loading has to answer.
  for (const historyId of ['1', '2']) dispatch(storeActiveNotification({ type: 'GROUP_USER_ADDED', historyId }));
  await vi.waitFor(() => expect(readings('/commands/appliance')).toBeGreaterThan(0));
  // Counting has to wait, since a second, unwanted reading could still follow the first.
  await untilQuiet();
  expect(readings('/sharing/group')).toBe(1);
});

test('an invitation that is one’s own, used, expired or unknown shows that error until the reset', async () => {
  const [tom, eva] = await Promise.all([other(TOM), other('empty@kuv.example')]);
  // The problem's code, or undefined when the invitation could be read.
  const problemOf = async (code: string) => (await dispatch(thunks.retrieveInvitation(code))).problem?.code;
  const from = async ({ call }: typeof tom) => (await call('POST', 'sharing/invitation')).payload.code as string;

  expect(await problemOf(await invite())).toBe('INVITATION_NOT_FOR_YOU');
  // Eva's acceptance uses the invitation up, so the next person to read it is told so.
  const used = await from(tom);
  await eva.accept(used);
  expect(await problemOf(used)).toBe('INVITATION_USED');
  const old = await from(tom);
  // Comes after the old invitation and before Tom's last one, which therefore is still valid
  // below.
  await world.control('invitations/expire', {});
  expect(await problemOf(old)).toBe('INVITATION_EXPIRED');
  expect(await problemOf('nonsense')).toBe('INVITATION_NOT_FOUND');

  expect(await problemOf(await from(tom))).toBeUndefined();
  expect(selectors.getMultiAccountInvitation(state())?.from?.email).toBe(TOM);
  // A success stores the invitation but leaves the last error in place, here that of 'nonsense',
  // until the reset.
  expect(selectors.getRetrieveMultiAccountInvitationError(state())).toEqual({ code: 'INVITATION_NOT_FOUND' });
  dispatch(actions.reset());
  expect(selectors.getRetrieveMultiAccountInvitationError(state())).toBeNull();
  // Her request exists in the cloud, where the store's reset doesn't reach it.
  await eva.leave();
});

test('without the sharing feature no request is sent', async () => {
  const request = vi.spyOn(globalThis, 'fetch');
  const { storeMultiAccountEnabledThisAccount: store } = configSlice.actions;
  // Sharing can be off in two ways: with no entry for the account, or with an entry whose
  // groupExperience is false.
  for (const sharing of [null, { id: 'x', groupExperience: false }]) {
    dispatch(store(sharing));
    await dispatch(thunks.retrieveMyGroupInfo());
    // The same outcome as a failed loading, though nothing was sent.
    expect([group(), selectors.getMyGroupInfoError(state())]).toEqual([null, true]);
  }
  expect(request).not.toHaveBeenCalled();
  // Switches sharing on again, since afterEach dispatches the reset of the family's slice and not
  // one of the configuration.
  dispatch(store({ id: 'family', groupExperience: true, invitation: true }));
});
