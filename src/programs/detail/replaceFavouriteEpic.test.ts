/*
 * Checks how replacing, creating and marking favourites behaves against a simulated cloud, above
 * all when a request fails halfway or its answer is lost. The tests share one world and have to
 * run in this order: the football kit becomes the rugby kit, then the hockey kit, and the later
 * tests start from what the earlier ones left, the active appliance included. Results are checked
 * both in the store and by reading the favourites from the cloud again.
 */
import { lastValueFrom, map, of, throwError } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { sendChange } from '@/app/frame/sendChange';
import { AppliancesMicroservice } from '@/appliances/AppliancesMicroservice';
import { weeklyReminder } from '@/appliances/favourites/model/Reminder';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { CronMicroservice } from '@/services/clients/CronMicroservice';
import { HttpFailure } from '@/services/HttpFailure';
import { withCloud } from '../../../cloud/test/withCloud';
import { changeDraft } from '../engine/model/draft/changeDraft';
import { openDraft } from '../engine/model/draft/openDraft';
import { isChanged } from '../engine/model/draft/readDraft';
import { getMachine, getProgramDraft } from '../engine/state/programDraft';
import { programsSlice } from '../state/programsSlice';
import { markSavedAs } from './favourite/markSavedAs';

const { actions, selectors } = appliancesSlice;
const { actions: programs, selectors: ofPrograms } = programsSlice;
const world = withCloud();
const state = () => world.store.getState();
/**
 * Looks only in the store, so it can find an entry that the cloud no longer has. `readAnew` is for
 * checking the cloud.
 */
const named = (name: string) =>
  ofPrograms.getFavoriteCommands(state()).find(({ favouriteName }) => favouriteName === name);
/** Whether the cloud has accepted it. */
const replace = (favourite: Parameters<typeof programs.replaceFavoriteCommand>[0]) =>
  world.store.dispatch(sendChange(programs.replaceFavoriteCommand(favourite)));

/** What the cloud has kept for a favourite, also for a deleted one. */
async function reminderOf(favouriteId: string) {
  // Asks the service directly, past the store, because the store's list may no longer hold the
  // favourite in question.
  const macAddress = selectors.getActiveApplianceId(state())!;
  const { data } = await lastValueFrom(AppliancesMicroservice.retrieveFavoriteDetail({ macAddress, favouriteId }));
  return data.payload.reminder;
}

const expectFault = (fault: object) => world.control('faults', fault);

/**
 * Makes the washer the active appliance and waits until its favourites have arrived. The result
 * has the shape that `replaceFavoriteCommand` takes, so a test only adds the new name.
 */
async function footballKit() {
  const washer = world.applianceOf('WD');
  world.store.dispatch(actions.setActiveApplianceId(washer.macAddress));
  world.store.dispatch(programs.retrieveFavoriteCommands());
  const { id = '', command } = await vi.waitUntil(() => named('Football kit'));
  return { macAddress: washer.macAddress, favoriteId: id, command };
}

async function readAnew(name: string) {
  // Emptying the list first makes the wait below meaningful. Otherwise it would end at once with
  // the entry that was already in the store.
  world.store.dispatch(programs.storeFavoriteCommands([]));
  world.store.dispatch(programs.retrieveFavoriteCommands());
  return vi.waitUntil(() => named(name));
}

test('the running cycle stays read-only when it becomes a favourite', async () => {
  const { favoriteId: id, command } = await footballKit();
  const machine = await vi.waitUntil(() => getMachine(state()));
  // The current run command is what makes this draft a running one, and `isRunning` must survive
  // `markSavedAs`.
  const running = openDraft(machine, { command, currentRunCommand: { parameters: { temp: '30' } } })!;
  world.store.dispatch(selectedCommandSlice.actions.setSelectedCommand(running));
  world.store.dispatch(markSavedAs({ id, favouriteName: 'Football kit' }));
  expect(getProgramDraft(state())).toMatchObject({ id, favouriteName: 'Football kit', isRunning: true });
});

test('a change that is made while a favourite is being saved is still unsaved', async () => {
  const { favoriteId: id, command } = await footballKit();
  const machine = await vi.waitUntil(() => getMachine(state()));
  const sent = openDraft(machine, { command })!;
  // `sent` stands for what went to the cloud, `later` for what the user has open by the time the
  // answer comes.
  const later = changeDraft(machine, sent, { spinSpeed: '0' });
  world.store.dispatch(selectedCommandSlice.actions.setSelectedCommand(later));
  // With the sent parameters given, the draft is compared with those, so the later spin speed
  // still counts as a change. Without them, as in the second call, the draft as it is now counts
  // as saved.
  world.store.dispatch(markSavedAs({ id }, sent.command.parametersUIScreen));
  expect(isChanged(getProgramDraft(state())!)).toBe(true);
  world.store.dispatch(markSavedAs({ id }));
  expect(isChanged(getProgramDraft(state())!)).toBe(false);
});

test('a favourite that could not be replaced is still there, and that stays told', async () => {
  const old = await footballKit();
  // Reading the old favourite succeeds. Saving the new one fails, as does reading the list afterwards.
  await expectFault({ path: 'favourite/', delayMs: 1 });
  // Both uses are spent by the time of `readAnew` below, which needs the cloud to answer normally
  // again.
  await expectFault({ path: '/favourite', status: 400, times: 2 });
  expect(await replace({ ...old, favouriteName: 'Rugby kit' })).toBe(false);
  // Polled, because the reading of the list may fail only after the result of the replacement is
  // known.
  await vi.waitFor(() => expect(ofPrograms.haveFavouritesFailed(state())).toBe(true));
  expect((await readAnew('Football kit')).id).toBe(old.favoriteId);
});

test('of a favourite whose old form could not be deleted, no second one stays', async () => {
  const old = await footballKit();
  // The new favourite already exists when the deletion of the old one is refused. The expected
  // result is therefore false, with the new form gone again and the old one kept under its ID.
  await expectFault({ path: `/favourite/${old.favoriteId}`, isChange: true, status: 500 });
  expect(await replace({ ...old, favouriteName: 'Rugby kit' })).toBe(false);
  expect((await readAnew('Football kit')).id).toBe(old.favoriteId);
  expect(named('Rugby kit')).toBeUndefined();
});

test('a favourite whose old form was deleted without an answer stays in its new form', async () => {
  const old = await footballKit();
  await expectFault({ path: `/favourite/${old.favoriteId}`, isChange: true, answer: 'cut' });
  // Null stands apart from true and false here: the answer was cut off, so the outcome isn't
  // known. As the name stays the same, only the ID tells the new form from the old.
  expect(await replace({ ...old, favouriteName: 'Football kit' })).toBeNull();
  expect((await readAnew('Football kit')).id).not.toBe(old.favoriteId);
});

test('a favourite stays in its new form, if its old one is deleted only after the gateway has given up', async () => {
  const old = await footballKit();
  const { favoriteId } = old;
  const reminder = { id: favoriteId, favoriteId, data: weeklyReminder([4], '18:00') };
  world.store.dispatch(actions.updateFavoriteReminder(reminder));
  // The reminder has to be in the cloud before the replacement starts, or there would be nothing
  // to carry over.
  await vi.waitFor(async () => expect(await reminderOf(favoriteId)).toBeDefined());
  // Taken before the spy is set, so that the delayed call below performs the real deletion.
  const { deleteFavoriteCommand: remove } = AppliancesMicroservice;
  vi.spyOn(AppliancesMicroservice, 'deleteFavoriteCommand').mockImplementationOnce((favourite) => {
    // The caller gets the 504 at once, while the deletion itself starts 300 ms later.
    setTimeout(() => remove(favourite).subscribe(), 300);
    return throwError(() => new HttpFailure('', { response: { status: 504, data: undefined } }));
  });
  expect(await replace({ ...old, favouriteName: 'Football kit' })).toBeNull();
  // The old reminder disappears with the late deletion. Waiting for this ensures that the list is
  // read after the deletion and not before it.
  await vi.waitFor(async () => expect(await reminderOf(favoriteId)).toBeUndefined());
  const { id = '' } = await readAnew('Football kit');
  expect(id).not.toBe(favoriteId);
  expect(await reminderOf(id)).toMatchObject({ days: [4] });
  // The world outlives the test, so the reminder is removed again and the next test starts with a
  // football kit that has none.
  world.store.dispatch(actions.deleteFavoriteReminder({ reminderId: id, favoriteId: id }));
  await vi.waitFor(async () => expect(await reminderOf(id)).toBeUndefined());
});

test('a replaced favourite is there once, and keeps its reminder', async () => {
  const old = await footballKit();
  const { favoriteId } = old;
  world.store.dispatch(
    actions.updateFavoriteReminder({ id: favoriteId, favoriteId, data: weeklyReminder([4], '18:00') }),
  );
  await vi.waitFor(() => expect(named('Football kit')?.reminder?.days).toEqual([4]));

  // Dispatched without waiting for the cloud's answer, so that the next line can watch for the new
  // name in the store, where it must already carry the reminder.
  world.store.dispatch(programs.replaceFavoriteCommand({ ...old, favouriteName: 'Rugby kit' }));
  expect((await vi.waitUntil(() => named('Rugby kit'))).reminder?.days).toEqual([4]);
  const { id = '', command } = await readAnew('Rugby kit');
  expect(named('Football kit')).toBeUndefined();
  expect(command?.parameters).toEqual(old.command?.parameters);
  // Fetches the reminder for the entry that was just read anew, so days equal to [4] now come from
  // the cloud and not from the earlier state.
  world.store.dispatch(programs.retrieveFavoriteReminder(id));
  await vi.waitFor(() => expect(named('Rugby kit')?.reminder?.days).toEqual([4]));
  await vi.waitFor(async () => expect(await reminderOf(favoriteId)).toBeUndefined());

  // The cloud accepts the reminder, but files it elsewhere.
  vi.spyOn(CronMicroservice, 'updatePeriodicalReminder').mockReturnValueOnce(
    of({ status: 200, data: { payload: null } }),
  );
  // A reminder without a payload in its answer isn't taken as carried over: the rugby kit keeps
  // its ID and no hockey kit remains.
  expect(await replace({ ...old, favoriteId: id, favouriteName: 'Hockey kit' })).toBeNull();
  expect((await readAnew('Rugby kit')).id).toBe(id);
  expect(named('Hockey kit')).toBeUndefined();

  // Without the old favourite's record nobody knows whether it has a reminder.
  vi.spyOn(AppliancesMicroservice, 'retrieveFavoriteDetail').mockReturnValueOnce(
    of({ status: 200, data: {} as never }),
  );
  // Both false and null would do. What matters is that the replacement isn't reported as done and
  // that the old favourite keeps its reminder.
  expect(await replace({ ...old, favoriteId: id, favouriteName: 'Hockey kit' })).not.toBe(true);
  expect((await readAnew('Rugby kit')).id).toBe(id);
  expect(await reminderOf(id)).toMatchObject({ days: [4] });
});

test('the open favourite stays one when it is replaced, also if the cloud numbers its records', async () => {
  // Switches the cloud's way of answering for this test. It's switched back at the end because the
  // tests that follow use the same cloud.
  const speak = (isOn: boolean) => world.control('dialect', { isOn });
  await speak(true);
  const { id: favoriteId = '', command } = await readAnew('Rugby kit');
  const macAddress = selectors.getActiveApplianceId(state())!;
  const machine = await vi.waitUntil(() => getMachine(state()));
  const opened = { ...openDraft(machine, { command })!, id: favoriteId };
  world.store.dispatch(selectedCommandSlice.actions.setSelectedCommand(opened));
  world.store.dispatch(
    programs.replaceFavoriteCommand({ macAddress, favoriteId, command, favouriteName: 'Hockey kit' }),
  );
  await vi.waitUntil(() => named('Hockey kit'));
  // `toBe` asks for the very same entry, so the ID in the open draft must have moved on to the new
  // favourite and must match the way the list holds it.
  expect(ofPrograms.getFavoriteCommand(state(), getProgramDraft(state())?.id)).toBe(named('Hockey kit'));
  await speak(false);
});

test('a favourite that the cloud saves without returning it is read from the list', async () => {
  const { createFavoriteCommand: create } = AppliancesMicroservice;
  // The favourite is really created, and only the answer is emptied. The new ID can then come from
  // nowhere but the list.
  const silently: typeof create = (favourite) =>
    create(favourite).pipe(map(() => ({ status: 200, data: {} as never })));
  // Set twice, once for the replacement of the hockey kit and once for the creation of the towels.
  vi.spyOn(AppliancesMicroservice, 'createFavoriteCommand')
    .mockImplementationOnce(silently)
    .mockImplementationOnce(silently);
  const { id: favoriteId = '', command = {} } = await readAnew('Hockey kit');
  const macAddress = selectors.getActiveApplianceId(state())!;
  expect(await replace({ macAddress, favoriteId, command, favouriteName: 'Hockey kit' })).toBe(true);
  await readAnew('Hockey kit');
  const kits = ofPrograms.getFavoriteCommands(state()).filter(({ favouriteName }) => favouriteName === 'Hockey kit');
  // One comparison checks two things: a single entry means that no duplicate is left, and false
  // means that it isn't the old one.
  expect(kits.map(({ id }) => id === favoriteId)).toEqual([false]);
  const towels = programs.createFavoriteCommand({ command: { command } as never, favoriteName: 'Towels' });
  expect(await world.store.dispatch(sendChange(towels))).toBe(true);
  await vi.waitUntil(() => named('Towels'));
});

test('a replacement that had to wait goes to its own appliance, though another one is open by then', async () => {
  const macAddress = selectors.getActiveApplianceId(state())!;
  const create = vi.spyOn(AppliancesMicroservice, 'createFavoriteCommand');
  // Both replacements start here without being awaited, so they are still under way when the
  // active appliance changes below.
  const renamed = ['Hockey kit', 'Towels'].map((name) => {
    const { id: favoriteId = '', command } = named(name)!;
    return replace({ macAddress, favoriteId, command, favouriteName: `${name} 2` });
  });
  const other = Object.keys(selectors.getAppliances(state())).find((id) => id !== macAddress)!;
  world.store.dispatch(actions.setActiveApplianceId(other));
  expect(await Promise.all(renamed)).toEqual([true, true]);
  // Each creation must carry the address from its own request, not that of the appliance that is
  // active when its turn comes.
  expect(create.mock.calls.map(([favourite]) => favourite.macAddress)).toEqual([macAddress, macAddress]);
  // The store now serves the other appliance, and the renamed favourite must not turn up in its
  // list.
  expect(named('Towels 2')).toBeUndefined();
});
