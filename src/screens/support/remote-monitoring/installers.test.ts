/*
 * Runs the installer requests against a test cloud and checks what the selectors then give. The
 * tests cover a change whose following list request fails, and an installer who is added twice.
 */
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../cloud/test/withCloud';
import { sendChange } from '@/app/frame/sendChange';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getInstallerCards } from './state/getInstallerCards';
import { installersSlice } from './state/installersSlice';

const world = withCloud();
const { actions, selectors } = installersSlice;
/**
 * Throws while the list isn't loaded. Inside `waitFor` that merely leads to another try.
 */
const statuses = () =>
  Object.fromEntries(
    getInstallerCards(world.store.getState())!.map(({ installer, status }) => [installer?.fullName, status]),
  );
/**
 * Resolves to whether the change succeeded, as the expectations below use it.
 */
const change = (id: string | undefined, status: 'AUTHORIZED' | 'CANCELED') =>
  world.store.dispatch(sendChange(configSlice.actions.updateInstallerAuthorizationRemoteMonitoring({ id, status })));

test('a person learns who may monitor their appliances, though the cloud answers a change with nothing', async () => {
  world.store.dispatch(actions.retrieveInstallers());
  await vi.waitFor(() => expect(statuses()).toEqual({ 'Tom Hartley': 'PENDING', 'Grace Okafor': 'PENDING' }));
  const tom = getInstallerCards(world.store.getState())!.find(({ installer }) => installer?.fullName === 'Tom Hartley');

  // Only reading the list is made to fail; the change itself still succeeds.
  await world.control('faults', { path: 'remote-monitoring/installers', status: 500 });
  expect(await change(tom?.id, 'AUTHORIZED')).toBe(true);
  // The status comes from the card edited in the store. Grace's open request is no longer shown
  // once Tom is authorized.
  expect(statuses()).toEqual({ 'Tom Hartley': 'AUTHORIZED' });
  // Proves that the list was requested again and that this failed.
  await vi.waitFor(() => expect(selectors.hasListFailed(world.store.getState())).toBe(true));

  expect(await change(tom?.id, 'CANCELED')).toBe(true);
  // Tom's cancelled card is filtered out, so Grace's request shows again.
  await vi.waitFor(() => expect(statuses()).toEqual({ 'Grace Okafor': 'PENDING' }));
});

test('an installer is added once', async () => {
  const profile = { fullName: 'Ada Reed', email: 'ada@reed.example' };
  const add = () => world.store.dispatch(sendChange(actions.addInstaller(profile)));
  // Array elements are evaluated in order, so the flag is read after the request has ended.
  expect([await add(), selectors.isKnown(world.store.getState())]).toEqual([true, false]);
  await vi.waitFor(() => expect(statuses()).toEqual({ 'Ada Reed': 'AUTHORIZED' }));
  // The cloud refuses the same profile with a conflict, which sets the flag.
  expect([await add(), selectors.isKnown(world.store.getState())]).toEqual([false, true]);
});
