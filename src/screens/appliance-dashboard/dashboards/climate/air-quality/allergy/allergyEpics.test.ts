/*
 * Tests the allergy epics against a simulated cloud: a save followed by reading back, a save
 * during which the person leaves the page, and a save that fails. The parts build on each other,
 * as they share one store and the spies' call history.
 */
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../../../cloud/test/withCloud';
import { NavigationService } from '@/app/core/NavigationService';
import { sendChange } from '@/app/frame/sendChange';
import { configSlice } from '@/services/configuration/state/configSlice';

const world = withCloud();
const { actions, selectors } = configSlice;
const state = () => world.store.getState();

test('saved allergies are read back, and confirmed only to a person who is still on that page', async () => {
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  const open = vi.spyOn(NavigationService, 'getNavigation');
  // Replaces the current route for later calls, which is how the test moves to another page.
  const openPage = (key: string) => open.mockReturnValue({ getCurrentRoute: () => ({ key }) } as never);
  const save = (allergic: boolean) =>
    world.store.dispatch(sendChange(actions.setAllergicProfile({ allergicProfile: { allergic }, completion: 33 })));
  // Polls, because the profile is read back by a separate request after the save.
  const isRead = (allergic: boolean) =>
    vi.waitFor(() => expect(selectors.getAllergicProfile(state())).toMatchObject({ allergic }));

  openPage('form');
  expect(await save(true)).toBe(true);
  expect(navigate.mock.lastCall).toMatchObject(['AllergicSuccess', { completion: 33 }]);
  await isRead(true);

  // Not awaited yet, so the page changes while the request is running. The success page must not
  // open a second time.
  const saving = save(false);
  openPage('home');
  expect(await saving).toBe(true);
  expect(navigate).toHaveBeenCalledOnce();
  await isRead(false);

  // Two faults, because the failed save is followed by a read, which must fail too. The profile
  // from the last good read stays in the store.
  await world.control('faults', { path: 'allergic-profile', status: 500, times: 2 });
  expect(await save(true)).toBe(false);
  await vi.waitFor(() => expect(selectors.getAllergicProfileUnread(state())).toBe(true));
  expect(selectors.getAllergicProfileLoader(state())).toBe(false);
  expect(selectors.getAllergicProfile(state())).toMatchObject({ allergic: false });
});
