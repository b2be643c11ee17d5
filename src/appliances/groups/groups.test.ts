/*
 * Checks how groups of air conditioners are loaded, changed, commanded and deleted, by dispatching
 * to a real store that talks to a simulated cloud. The tests share that store and cloud and depend
 * on their order: the second loads the groups that the later ones take from the state. Tests that
 * add a group delete it again, since others expect exactly one in the list.
 */
import { lastValueFrom, map } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { translate } from '@/app/core/translate';
import { sendChange } from '@/app/frame/sendChange';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { onceIn, withCloud } from '../../../cloud/test/withCloud';
import { AppliancesMicroservice } from '../AppliancesMicroservice';
import { mapSendCommandPayload } from '../mapSendCommandPayload';
import type { ApplianceCommands } from '../model/ApplianceCommands';
import { appliancesSlice } from '../state/appliancesSlice';
import { getGroupCommands } from './model/getGroupCommands';
import { getActiveApplianceFromGroup } from './state/activeGroup';

const { actions, selectors } = appliancesSlice;
const world = withCloud();
const state = () => world.store.getState();

/**
 * Only the names of the programs are compared, so their contents can stay empty.
 */
const offering = (...names: string[]): ApplianceCommands => ({
  startProgram: Object.fromEntries(names.map((name) => [name, {}])),
});

test('a group offers the programs that all its known members have', () => {
  // The first two units list the same programs in a different order, and the result follows the
  // first member's order. The simple start is left out although both have it.
  const commands = {
    a: offering('A', 'B', 'PROGRAMS.AC.IOT_SIMPLE_START'),
    b: offering('B', 'PROGRAMS.AC.IOT_SIMPLE_START', 'A'),
    c: offering('B'),
  };
  // Each letter becomes a member. Nothing is known of "x", so it doesn't narrow what "abcx"
  // offers, which is B, and a group of "x" alone offers nothing.
  const groups = ['ab', 'abcx', 'x'].map((members) => ({ id: members, name: '', appliances: [...members] }));
  expect(getGroupCommands(groups, commands)).toEqual([{ ab: ['A', 'B'] }, { abcx: ['B'] }, { x: [] }]);
});

test('the groups are loaded after the home is shown, since the cards show their schedules', async () => {
  // This has to be checked before the home is shown, as that is what triggers the loading.
  expect(selectors.getAppliancesGroup(state())).toEqual([]);
  world.store.dispatch(sessionSlice.actions.homeShown());
  await vi.waitFor(() => expect(selectors.getAppliancesGroup(state())).toMatchObject([{ name: 'Whole flat' }]));
});

test('air conditioners are grouped, controlled together, and separated', async () => {
  const named = (name: string) => selectors.getAppliancesGroup(state()).find((group) => group.name === name);
  const units = Object.values(selectors.getAppliances(state())).filter(
    ({ applianceTypeName }) => applianceTypeName === 'AC',
  );
  const members = units.map(({ macAddress }) => macAddress);

  // The real function is kept before it's replaced, so that the mock can still create the group.
  // Its response is emptied, which proves that the new group reaches the state by reading the list
  // again and not from the response.
  const { createNewGroupOfAppliances: create } = AppliancesMicroservice;
  vi.spyOn(AppliancesMicroservice, 'createNewGroupOfAppliances').mockImplementationOnce((group) =>
    create(group).pipe(map(() => ({ status: 200, data: {} as never }))),
  );
  world.store.dispatch(actions.createGroup({ name: 'Upstairs', appliances: members }));
  await vi.waitFor(() => expect(named('Upstairs')?.appliances).toEqual(members));
  world.store.dispatch(actions.editGroup({ id: named('Upstairs')!.id, name: 'Attic' }));
  await vi.waitFor(() => expect(named('Attic')).toBeDefined());
  expect(named('Upstairs')).toBeUndefined();

  // The spy lets requests through and only records them. It's set after the group was edited, so
  // that it sees little besides the commands.
  const posted = vi.spyOn(globalThis, 'fetch');
  const groupId = named('Attic')!.id;
  const commands = units.map((unit) =>
    mapSendCommandPayload(unit.macAddress, 'setParameters', {}, {}, { tempSel: '19' }, 'AC'),
  );
  world.store.dispatch(actions.sendGroupCommands({ commands, groupId }));
  // Checked without waiting: each member must count as busy as soon as the group's command is
  // dispatched, before any response.
  expect(members.every((macAddress) => selectors.getCommandUnderWayOf(state(), macAddress))).toBe(true);
  await vi.waitFor(() => expect(selectors.isAnyCommandUnderWay(state())).toBe(false));
  const sends = posted.mock.calls.flatMap(([address]) =>
    typeof address === 'string' && address.includes('/send') ? [address] : [],
  );
  // The calls were read above, because restoring the spy clears them. It's restored before the
  // assertion, so that a failure here doesn't leave it in place for later tests.
  posted.mockRestore();
  expect(sends).toEqual([expect.stringContaining(`appliance-group/${groupId}/send-commands`)]);

  world.store.dispatch(actions.deleteGroup(named('Attic')!.id));
  await vi.waitFor(() => expect(named('Attic')).toBeUndefined());
  // The toast follows the deletion after a delay, so at this moment the list has already lost the
  // group while the toast is still hidden.
  expect(selectors.getShowGroupToast(state()).visible).toBe(false);
  await vi.waitFor(() => expect(selectors.getShowGroupToast(state())).toEqual({ visible: true, type: 'DELETE_ALL' }));
});

test('a change of a group is there once it’s accepted', async () => {
  const [group] = selectors.getAppliancesGroup(state());
  const name = `Flat ${Date.now()}`;
  expect(await world.store.dispatch(sendChange(actions.editGroup({ id: group!.id, name })))).toBe(true);
  // Read right after the change was accepted, without waiting. The list is then loaded once more,
  // which replaces the array, so a different reference shows that the second reading has arrived.
  // The name must survive it.
  const changed = selectors.getAppliancesGroup(state());
  expect(changed).toMatchObject([{ name }]);
  await onceIn(world.store, (latest) => selectors.getAppliancesGroup(latest) !== changed);
  expect(selectors.getAppliancesGroup(state())).toMatchObject([{ name }]);
});

test('a group that was made elsewhere without a name is called by its place in the list', async () => {
  const [group] = selectors.getAppliancesGroup(state());
  const name = `${translate('AC.GROUP_NAME')} 1`;
  // An empty name isn't replaced by the stored one, since only a missing name falls back to that.
  // The group is first in the list, at index 0, and is therefore shown with the number 1.
  expect(await world.store.dispatch(sendChange(actions.editGroup({ id: group!.id, name: '' })))).toBe(true);
  const changed = selectors.getAppliancesGroup(state());
  expect(changed).toMatchObject([{ name }]);
  await onceIn(world.store, (latest) => selectors.getAppliancesGroup(latest) !== changed);
  expect(selectors.getAppliancesGroup(state())).toMatchObject([{ name }]);
});

test('what another phone has changed in a group stays, and its last unit isn’t taken out', async () => {
  const [group] = selectors.getAppliancesGroup(state());
  const { id, appliances } = group!;
  const [first = '', ...rest] = appliances;
  const send = (edit: Parameters<typeof actions.editGroup>[0]) =>
    world.store.dispatch(sendChange(actions.editGroup(edit)));
  // Asks the service itself, because the store's list may differ from what is saved.
  const members = async () => {
    const { payload } = (await lastValueFrom(AppliancesMicroservice.getApplianceGroup())).data;
    return payload.groups?.find((one) => one.id === id);
  };
  // Bypasses the store, as another phone would, so the state still lists the first unit. Renaming
  // must start from the service's members and not bring that unit back.
  await lastValueFrom(AppliancesMicroservice.editGroup({ ...group!, appliances: rest }));
  expect(await send({ id, name: 'Downstairs' })).toBe(true);
  expect(await members()).toMatchObject({ name: 'Downstairs', appliances: rest });
  // Taking out all remaining units would empty the group, so the change is refused.
  expect(await send({ id, leaving: rest })).toBe(false);
  // Joining units are added before leaving ones are removed, so all members can be exchanged in
  // one change.
  expect(await send({ id, joining: [first], leaving: rest })).toBe(true);
  expect((await members())?.appliances).toEqual([first]);
  // Puts the other units back for the tests that follow.
  expect(await send({ id, joining: rest })).toBe(true);
});

test('a deleted group is gone although the service’s answer was lost', async () => {
  const named = () => selectors.getAppliancesGroup(state()).find(({ name }) => name === 'Guests');
  const { appliances } = selectors.getAppliancesGroup(state())[0]!;
  world.store.dispatch(actions.createGroup({ name: 'Guests', appliances }));
  await vi.waitFor(() => expect(named()).toBeDefined());
  // Set only once the group exists, so that the fault meets the deletion and not the creation.
  await world.control('faults', { path: 'appliance-group', isChange: true, answer: 'cut' });
  // Null, unlike true or false, means that the outcome is unknown. The list is then read again,
  // and that removes the group from the state.
  expect(await world.store.dispatch(sendChange(actions.deleteGroup(named()!.id)))).toBeNull();
  await vi.waitFor(() => expect(named()).toBeUndefined(), { timeout: 5000 });
});

test('a group whose first unit was removed from the account is represented by the next one', () => {
  const [group] = selectors.getAppliancesGroup(state());
  // Only the store gets the unknown unit, placed first. The lookup finds no appliance for it and
  // moves on to the next member.
  world.store.dispatch(actions.storeAppliancesGroup([{ ...group!, appliances: ['gone', ...group!.appliances] }]));
  world.store.dispatch(actions.setActiveApplianceId(group!.id));
  expect(getActiveApplianceFromGroup(state())?.macAddress).toBe(group!.appliances[0]);
});
