/*
 * Tests the favourite epics against the test cloud, by what the store holds, what the cloud has
 * kept or what was sent. Since answers come later, a test dispatches and then polls with
 * vi.waitFor; where it checks without waiting, the state has to be right at once. Lost and refused
 * answers are arranged with world.control before the change is sent. The signal that the app is
 * back is replaced, so a test decides when a failed reminder deletion is repeated.
 */
import { lastValueFrom, map, timer } from 'rxjs';
import { expect, test, vi } from 'vitest';
import { sendChange } from '@/app/frame/sendChange';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { AppliancesMicroservice } from '@/appliances/AppliancesMicroservice';
import { localTimeOf, weeklyReminder } from '@/appliances/favourites/model/Reminder';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { CronMicroservice } from '@/services/clients/CronMicroservice';
import { withCloud } from '../../../cloud/test/withCloud';
import { programsSlice } from '../state/programsSlice';

/**
 * vi.mock is moved to the top of the module, ahead of ordinary constants. Without vi.hoisted, its
 * factory couldn't reach this object. The empty method is replaced once the factory has run.
 */
const phone = vi.hoisted(() => ({ isTakenUp() {} }));
vi.mock(import('@/appliances/live/returned'), async (original) => {
  const { Subject } = await import('rxjs');
  const returned$ = new Subject<number>();
  phone.isTakenUp = () => returned$.next(0);
  // Only the signal is replaced; the module's other exports stay real.
  return { ...(await original()), returned$ };
});

const { actions, selectors } = appliancesSlice;
const { actions: programs, selectors: ofPrograms } = programsSlice;
const world = withCloud();
const state = () => world.store.getState();
const favourites = () => ofPrograms.getFavoriteCommands(state());
const names = (list: readonly FavoriteCommand[] = favourites()) => list.map(({ favouriteName }) => favouriteName);

function open(type: string) {
  world.store.dispatch(actions.setActiveApplianceId(world.applianceOf(type).macAddress));
}

/**
 * Waits for the list of all programs and not just for the favourites, so that both are filled
 * before a test goes on.
 */
async function openWasherDryer() {
  open('WD');
  await vi.waitFor(() => expect(names(ofPrograms.getAllProgramsList(state()))).toContain('Football kit'));
}

/** What the cloud has kept for a favourite, also for a deleted one. */
async function reminderOf(favouriteId: string) {
  // Asks for the appliance that is open at this moment, so it's of use only while the favourite's
  // own appliance is still open.
  const macAddress = selectors.getActiveApplianceId(state())!;
  const { data } = await lastValueFrom(AppliancesMicroservice.retrieveFavoriteDetail({ macAddress, favouriteId }));
  return data.payload.reminder;
}

/**
 * Returns before the favourite is saved. Whoever needs its id has to wait for the name first.
 */
function keep(favoriteName: string) {
  const command = { command: { commandName: 'startProgram' as const, programName: 'PROGRAMS.WM_WD.MIXED' } };
  world.store.dispatch(programs.createFavoriteCommand({ command, favoriteName }));
}

test('a favourite is saved, has a reminder, and is deleted', async () => {
  await openWasherDryer();
  keep('Socks');
  await vi.waitFor(() => expect(names()).toContain('Socks'));
  // The newly saved favourite is the last one, as the epic appends it.
  const { id = '' } = favourites().at(-1)!;

  const reminder = () => ofPrograms.getFavoriteCommand(state(), id)?.reminder;
  // No day on which the clocks change.
  const now = new Date('2026-01-14T12:00');
  const data = { ...weeklyReminder([0, 2], '07:05', now), type: 'XX' };
  world.store.dispatch(actions.updateFavoriteReminder({ id, favoriteId: id, data }));
  await vi.waitFor(() => expect(reminder()).toMatchObject({ days: [0, 2], active: true, type: 'WD' }));
  expect(localTimeOf(reminder()!, now)).toBe('07:05');
  // As whenever the appliance is back online.
  world.store.dispatch(programs.storeFavoriteCommands(favourites().map(({ reminder: _, ...favourite }) => favourite)));
  // A list without reminders says nothing about them, so the known one has to survive. The store
  // changes during the dispatch, which is why nothing is awaited.
  expect(reminder()).toMatchObject({ days: [0, 2] });
  world.store.dispatch(actions.deleteFavoriteReminder({ reminderId: id, favoriteId: id }));
  // Null stands for a reminder known to be absent, so a missing field wouldn't do here.
  await vi.waitFor(() => expect(reminder()).toBeNull());

  world.store.dispatch(actions.updateFavoriteReminder({ id, favoriteId: id, data }));
  await vi.waitFor(() => expect(reminder()).toMatchObject({ active: true }));
  // Takes away the reminder's own id, so that deleting the favourite has to fall back to the
  // favourite's id for its reminder.
  const nameless = { ...reminder()!, id: '' };
  world.store.dispatch(programs.storeFavoriteReminder({ favoriteId: id, reminder: nameless }));
  world.store.dispatch(programs.deleteFavoriteCommand({ commandId: id }));
  await vi.waitFor(() => expect(names(ofPrograms.getAllProgramsList(state()))).not.toContain('Socks'));
  // Empties the store first, so that the wait below can only be met by a fresh answer from the
  // cloud.
  world.store.dispatch(programs.storeFavoriteCommands([]));
  world.store.dispatch(programs.retrieveFavoriteCommands());
  await vi.waitFor(() => expect(names()).toContain('Football kit'));
  expect(names()).not.toContain('Socks');
  // The reminder is deleted after the favourite and nobody waits for it, so the cloud has to be
  // asked repeatedly.
  await vi.waitFor(async () => expect(await reminderOf(id)).toBeUndefined());
});

test('a deleted favourite’s reminder ends, although answers were lost', async () => {
  await openWasherDryer();
  keep('Curtains');
  await vi.waitFor(() => expect(names()).toContain('Curtains'));
  const { id = '' } = favourites().at(-1)!;
  world.store.dispatch(actions.updateFavoriteReminder({ id, favoriteId: id, data: weeklyReminder([0], '07:05') }));
  // The cloud itself must have the reminder before the faults are set. Otherwise its absence at
  // the end would prove nothing.
  await vi.waitFor(async () => expect(await reminderOf(id)).toBeDefined());
  // The answer to the deletion is lost, so deleteFavourite has to find out whether the favourite
  // is gone before it turns to the reminder. The next fault then makes that second deletion fail
  // too, which leaves it waiting for the signal.
  await world.control('faults', { path: 'commands/appliance', isChange: true, answer: 'cut' });
  await world.control('faults', { path: 'schedule/reminder', isChange: true, status: 503 });
  world.store.dispatch(programs.deleteFavoriteCommand({ commandId: id }));
  await vi.waitFor(async () => {
    // A Subject doesn't keep its values: a signal sent before the failed deletion listens for it
    // is lost. So it's sent again at each attempt.
    phone.isTakenUp();
    expect(await reminderOf(id)).toBeUndefined();
  });
});

test('a favourite whose deletion never arrived keeps its reminder', async () => {
  await openWasherDryer();
  keep('Blankets');
  await vi.waitFor(() => expect(names()).toContain('Blankets'));
  const { id = '' } = favourites().at(-1)!;
  world.store.dispatch(actions.updateFavoriteReminder({ id, favoriteId: id, data: weeklyReminder([0], '07:05') }));
  await vi.waitFor(async () => expect(await reminderOf(id)).toBeDefined());
  // Here the favourite stays in the cloud although the failure leaves that open, so its reminder
  // mustn't be touched.
  await world.control('faults', { path: `favourite/${id}`, isChange: true, status: 504 });
  expect(await world.store.dispatch(sendChange(programs.deleteFavoriteCommand({ commandId: id })))).toBeNull();
  // The check whether the favourite is gone comes after BUSY_MS, 1000 ms. Waiting 1500 ms leaves
  // 500 for it; looking sooner would pass even if the reminder were deleted a moment later.
  await new Promise((resolve) => setTimeout(resolve, 1500));
  expect(await reminderOf(id)).toMatchObject({ days: [0] });
});

test('two quick saves keep both', async () => {
  await openWasherDryer();
  keep('Towels');
  // Sent before the first save is answered. If one answer overwrote the list of the other, a name
  // would be missing below.
  keep('Jeans');
  await vi.waitFor(() =>
    expect(names(ofPrograms.getAllProgramsList(state()))).toEqual(expect.arrayContaining(['Towels', 'Jeans'])),
  );
});

test('the open appliance keeps its favourites and filters when it is named again', async () => {
  await openWasherDryer();
  world.store.dispatch(programs.updateAllProgramsFilters({ quickFilter: 'eco' }));
  open('WD');
  // Checked without waiting on purpose: a wait would also pass if the list were emptied and loaded
  // again.
  expect(names()).toContain('Football kit');
  expect(ofPrograms.getAllProgramsFilters(state()).quickFilter).toBe('eco');

  open('OV');
  await vi.waitFor(() => expect(names()).toContain('Friday pizza'));
  open('OV');
  expect(names()).toContain('Friday pizza');
});

test('a robot’s favourites come with its dashboard', async () => {
  open('RVC');
  keep('Fridays');
  await vi.waitFor(() => expect(names()).toContain('Fridays'));
  world.store.dispatch(programs.storeFavoriteCommands([]));
  // Names the same appliance again. With the list emptied and no read of favourites dispatched
  // here, they have to come back through opening it.
  open('RVC');
  await vi.waitFor(() => expect(names()).toContain('Fridays'));
});

test('a late response for a favourite doesn’t change the next appliance', async () => {
  await openWasherDryer();
  keep('Late');
  // The appliance changes while the save is still under way.
  open('DW');
  // Without this wait, the checks below could pass before the late answer has had a chance to do
  // harm.
  await vi.waitFor(() => expect(loadersSlice.selectors.getLoader(state(), 'setFavoriteCommand')).toBe(false));
  await vi.waitFor(() => expect(names()).toEqual(['After dinner']));
  // Compares the foreign entries with an empty list, so a failure shows which ones got in.
  expect(ofPrograms.getAllProgramsList(state()).filter(({ key }) => !key.startsWith('PROGRAMS.DW.'))).toEqual([]);
});

test('a reminder is sent to its own appliance, also while another one is under way', async () => {
  await openWasherDryer();
  // Has to be read before the dishwasher is opened, which changes the active appliance.
  const macAddress = selectors.getActiveApplianceId(state());
  // The answer takes 100 ms, so both reminders are still under way when the appliance changes.
  const answer = timer(100).pipe(map(() => ({ status: 200, data: { payload: undefined } })));
  const send = vi.spyOn(CronMicroservice, 'updatePeriodicalReminder').mockReturnValue(answer);
  for (const id of ['one', 'other'])
    world.store.dispatch(actions.updateFavoriteReminder({ id, data: weeklyReminder([0], '07:05') }));
  open('DW');
  await vi.waitFor(() => expect(send).toHaveBeenCalledTimes(2));
  // Both requests must carry the address of the washer-dryer, in the order in which they were
  // dispatched.
  expect(send.mock.calls).toMatchObject(['one', 'other'].map((id) => [{ data: { id, macAddress } }]));
});
