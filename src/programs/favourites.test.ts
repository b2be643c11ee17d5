/*
 * Takes one favourite from creation over a weekly reminder to its deletion, against the store that
 * withCloud provides. An action is dispatched, and vi.waitFor polls until its outcome shows. The
 * reminder steps are checked on the arguments of the spied navigate call, the others on the
 * favourites in the store. The order matters: the reminder steps and the deletion use the id that
 * is found after creating.
 */
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../cloud/test/withCloud';
import { NavigationService } from '@/app/core/NavigationService';
import { programsSlice } from './state/programsSlice';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { localTimeOf, weeklyReminder } from '@/appliances/favourites/model/Reminder';

const { actions, selectors } = appliancesSlice;
const world = withCloud();
const state = () => world.store.getState();
const favourites = () => programsSlice.selectors.getFavoriteCommands(state());

test('a favourite is kept, reminds of itself, and is parted with', async () => {
  const opened = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
  // Looks up the latest navigation anew at each call, so polling sees a call that comes later.
  const shown = () => (opened.mock.lastCall![1] as { selectedCommandValues: FavoriteCommand }).selectedCommandValues;
  const washer = Object.values(selectors.getAppliances(state())).find(({ nickName }) => nickName === 'Washer-dryer')!;
  world.store.dispatch(actions.setActiveApplianceId(washer.macAddress));
  // The first list has to be there before it's counted. Counted too early, it would give 0, and
  // the later check for one more would fail on the loaded favourites.
  await vi.waitFor(() => expect(favourites().length).toBeGreaterThan(0));
  const known = favourites().length;

  const command = { command: { programName: 'PROGRAMS.WM_WD.MIXED' } };
  world.store.dispatch(programsSlice.actions.createFavoriteCommand({ command, favoriteName: 'Socks' }));
  await vi.waitFor(() => expect(favourites()).toHaveLength(known + 1));
  const { id = '', favouriteName } = favourites().at(-1)!;
  expect(favouriteName).toBe('Socks');

  // The type differs from the 'WD' expected below, which shows that it's replaced on the way to
  // the cloud.
  const data = { ...weeklyReminder([0, 2], '07:05'), type: 'XX' };
  world.store.dispatch(actions.updateFavoriteReminder({ id, favoriteId: id, data }));
  await vi.waitFor(() => expect(shown()).toMatchObject({ id, reminder: { days: [0, 2], active: true, type: 'WD' } }));
  expect(opened.mock.lastCall?.[0]).toBe('ProgramCycleDetails');
  expect(localTimeOf(shown().reminder!)).toBe('07:05');
  world.store.dispatch(actions.deleteFavoriteReminder({ reminderId: id, favoriteId: id }));
  await vi.waitFor(() => expect(shown().reminder).toBeUndefined());

  world.store.dispatch(programsSlice.actions.deleteFavoriteCommand({ commandId: id }));
  await vi.waitFor(() => expect(favourites()).toHaveLength(known));
  world.store.dispatch(programsSlice.actions.retrieveFavoriteCommands());
  await vi.waitFor(() => expect(favourites().map((favourite) => favourite.favouriteName)).not.toContain('Socks'));
});
