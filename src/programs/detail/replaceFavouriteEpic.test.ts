import { expect, test, vi } from 'vitest';
import { weeklyReminder } from '@/appliances/favourites/model/Reminder';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { withCloud } from '../../../cloud/test/withCloud';
import { openDraft } from '../engine/model/draft/openDraft';
import { getMachine, getProgramDraft } from '../engine/state/programDraft';
import { programsSlice } from '../state/programsSlice';
import { markSavedAs } from './favourite/markSavedAs';

const { actions, selectors } = appliancesSlice;
const { actions: programs, selectors: ofPrograms } = programsSlice;
const world = withCloud();
const state = () => world.store.getState();
const named = (name: string) =>
  ofPrograms.getFavoriteCommands(state()).find(({ favouriteName }) => favouriteName === name);

const expectFault = (fault: object) =>
  fetch(`${world.cloud.url}/control/faults`, { method: 'POST', body: JSON.stringify(fault) });

async function footballKit() {
  const washer = Object.values(selectors.getAppliances(state())).find(
    ({ applianceTypeName }) => applianceTypeName === 'WD',
  )!;
  world.store.dispatch(actions.setActiveApplianceId(washer.macAddress));
  world.store.dispatch(programs.retrieveFavoriteCommands());
  const { id = '', command } = await vi.waitUntil(() => named('Football kit'));
  return { favoriteId: id, command };
}

async function readAnew(name: string) {
  world.store.dispatch(programs.storeFavoriteCommands([]));
  world.store.dispatch(programs.retrieveFavoriteCommands());
  return vi.waitUntil(() => named(name));
}

test('the running cycle stays read-only when it becomes a favourite', async () => {
  const { favoriteId: id, command } = await footballKit();
  const machine = await vi.waitUntil(() => getMachine(state()));
  const running = openDraft(machine, { command, currentRunCommand: { parameters: { temp: '30' } } })!;
  world.store.dispatch(selectedCommandSlice.actions.setSelectedCommand(running));
  world.store.dispatch(markSavedAs({ id, favouriteName: 'Football kit' }));
  expect(getProgramDraft(state())).toMatchObject({ id, favouriteName: 'Football kit', isRunning: true });
});

test('a favourite that could not be replaced is still there', async () => {
  const old = await footballKit();
  // Reading the old favourite succeeds, saving the new one fails.
  await expectFault({ path: 'favourite/', delayMs: 1 });
  await expectFault({ path: '/favourite', status: 400 });
  world.store.dispatch(programs.replaceFavoriteCommand({ ...old, favouriteName: 'Rugby kit' }));
  await vi.waitFor(() => expect(selectors.getFailedChange(state())).toBe('favourite'));
  expect((await readAnew('Football kit')).id).toBe(old.favoriteId);
});

test('a replaced favourite is there once, and keeps its reminder', async () => {
  const old = await footballKit();
  const { favoriteId } = old;
  world.store.dispatch(
    actions.updateFavoriteReminder({ id: favoriteId, favoriteId, data: weeklyReminder([4], '18:00') }),
  );
  await vi.waitFor(() => expect(named('Football kit')?.reminder?.days).toEqual([4]));

  world.store.dispatch(programs.replaceFavoriteCommand({ ...old, favouriteName: 'Rugby kit' }));
  expect((await vi.waitUntil(() => named('Rugby kit'))).reminder?.days).toEqual([4]);
  const { id = '', command } = await readAnew('Rugby kit');
  expect(named('Football kit')).toBeUndefined();
  expect(command?.parameters).toEqual(old.command?.parameters);
  world.store.dispatch(programs.retrieveFavoriteReminder(id));
  await vi.waitFor(() => expect(named('Rugby kit')?.reminder?.days).toEqual([4]));
});
