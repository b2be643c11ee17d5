/*
 * Runs the requests of the home and the dashboards against a test cloud that can be told to fail,
 * and looks at the results through the selectors. The tests build on each other: the second one
 * expects favourites that the first has loaded. What arrives over the network is awaited with
 * `waitFor`, whereas checks without it are about the state right after a dispatch.
 */
import { expect, test, vi } from 'vitest';
import { logger } from '@/app/core/logger';
import { programsSlice } from '@/programs/state/programsSlice';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { appliancesSlice } from '../state/appliancesSlice';
import { withCloud } from '../../../cloud/test/withCloud';

/**
 * `vi.mock` is moved above the imports, so what its factory returns has to be created in
 * `vi.hoisted` to exist by then.
 */
const network = vi.hoisted(() => {
  const listeners = new Set<(isOnline: boolean) => void>();
  return {
    subscribe(listener: (isOnline: boolean) => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    tell: (isOnline: boolean) => listeners.forEach((listener) => listener(isOnline)),
  };
});
vi.mock('@/platform/network/network', () => ({ network }));

const { actions, selectors } = appliancesSlice;
const world = withCloud();
const state = () => world.store.getState();
const macOf = (name: string) =>
  Object.values(selectors.getAppliances(state())).find(({ nickName }) => nickName === name)!.macAddress;
const favourites = () => programsSlice.selectors.getFavoriteCommands(state()).map(({ favouriteName }) => favouriteName);

test('the home’s modules are loaded after the list, and those of an appliance when it is opened', async () => {
  await vi.waitFor(() => expect(selectors.isHomeInitialised(state())).toBe(true));
  expect(widgetsSlice.selectors.getAllWidgets(state())[0]?.name).toBe('HUBS.WIDGET.PET');
  expect(configSlice.selectors.getMultiAccountEnabledForThisCountry(state())).toMatchObject({ groupExperience: true });
  expect(configSlice.select(state()).shoppingECommerce).toBe(true);
  const washer = macOf('Washer-dryer');
  expect(selectors.getLastCommandsOf(state(), washer)).toHaveLength(3);

  world.store.dispatch(actions.setActiveApplianceId(washer));
  await vi.waitFor(() => expect(favourites()).toContain('Football kit'));
  world.store.dispatch(actions.setActiveApplianceId(macOf('Hood')));
  // Checked without waiting, since the hood must not show the favourites of the washer-dryer even
  // for a moment.
  expect(favourites()).toEqual([]);
});

test('a dashboard that was opened without a network gets its data when the network is back', async () => {
  const warned = vi.spyOn(logger, 'warn');
  const fault = { path: 'dashboard', status: 404 };
  await world.control('faults', fault);
  // A page that was open below another appliance's goes on with what it had.
  world.store.dispatch(actions.setActiveApplianceId(macOf('Washer-dryer')));
  // Read right after the dispatch, so these favourites must already be in the store from the
  // earlier opening.
  expect(favourites()).toContain('Football kit');
  world.store.dispatch(actions.setActiveApplianceId(macOf('Dryer')));
  await vi.waitFor(() => expect(warned).toHaveBeenCalledWith('[initApplianceDashboard] error', expect.anything()));
  expect(favourites()).toEqual([]);
  // The failed request is still waiting here, and this news sets off its repeat.
  network.tell(true);
  await vi.waitFor(() => expect(favourites()).not.toEqual([]));
});

test('what a busy service hasn’t answered comes a moment later, at home as well', async () => {
  const read = () => [favourites().length > 0, selectors.isHomeInitialised(state())];
  await world.control('faults', { path: 'unified/', status: 429, times: 2 });
  // Without the reset, the flag could still be true from an earlier load and prove nothing.
  // Resetting it doesn't trigger a request, hence the explicit one in the next line.
  world.store.dispatch(actions.setHomeInitialised(false));
  world.store.dispatch(actions.initHomepage());
  world.store.dispatch(actions.setActiveApplianceId(world.applianceOf('DW').macAddress));
  expect(read()).toEqual([false, false]);
  // The default limit of `waitFor`, one second, could run out during the pauses between the
  // attempts.
  await vi.waitFor(() => expect(read()).toEqual([true, true]), { timeout: 4000 });
});

test('a response without modules isn’t taken for that of the home', async () => {
  const warned = vi.spyOn(logger, 'warn');
  const { fetch: request } = globalThis;
  // An empty response has the status 200, so it's the missing body that has to be noticed. Other
  // addresses go to the `fetch` saved above; calling the global one here would call the mock
  // again.
  vi.spyOn(globalThis, 'fetch').mockImplementation((address, options) =>
    (address as string).endsWith('unified/home') ? Promise.resolve(new Response()) : request(address, options),
  );
  world.store.dispatch(actions.initHomepage());
  await vi.waitFor(() => expect(warned).toHaveBeenCalledWith('[initHomepage] error', expect.anything()));
});
