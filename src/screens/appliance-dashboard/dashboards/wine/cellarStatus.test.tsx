/*
 * Draws a cellar's status as the dashboard and the appliance's card show it, from statuses that
 * are reported through the test cloud. The store must have the cellar, and it must be the active
 * one, before the dashboard's card is drawn. The second test covers models whose reported status
 * can't be taken literally.
 */
import { expect, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import appTexts from '@/generated/texts/app.en.json';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { ActivityInfoWC } from './ActivityInfoWC';
import { WCStatusCard } from './zones/WCStatusCard';

const world = withCloud();

// An error outranks a cellar that is on: '1' with errors '04' needs attention. The last column
// concerns the appliance's card, which says "Switched off" just for the first row.
test.each([
  [{ onOffStatus: '0', errors: '00' }, 'Switched off', true],
  [{ onOffStatus: '1', errors: '00' }, 'Keeping cool', false],
  [{ onOffStatus: '1', errors: '04' }, 'Needs attention', false],
])('a cellar that reports %j is "%s", and off on its card: %s', async (status, onDashboard, isOffAtHome) => {
  addTexts(appTexts);
  const { macAddress } = world.applianceOf('WC');
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  await world.control(`appliances/${macAddress}/status`, status);
  // The status reaches the store some time after `control` has answered, so the card is drawn
  // again until it fits.
  await vi.waitFor(() => expect(drawOnce(world.store, <WCStatusCard isStale={false} />)).toContain(onDashboard));
  const card = drawOnce(world.store, <ActivityInfoWC macAddress={macAddress} online />);
  // The number of bottles is expected even on the card of a cellar that is off.
  expect([card.includes('bottles'), card.includes('Switched off')]).toEqual([true, isOffAtHome]);
});

test.each(['WC-rank8', 'WC-kivra9'])('a %s, which says that it’s off while it cools, keeps cool', async (model) => {
  const { email } = world.cloud;
  const { macAddress } = await world.control('appliances', { email, model, status: { onOffStatus: '0' } });
  const { actions, selectors } = appliancesSlice;
  // The cellar was added in the cloud after the store was set up, so it has to be fetched before
  // it can be made active.
  world.store.dispatch(actions.retrieveAppliances());
  await vi.waitFor(() => expect(selectors.getAppliance(world.store.getState(), macAddress)).toBeDefined());
  world.store.dispatch(actions.setActiveApplianceId(macAddress));
  // The status is '0', as in the first row above, yet here it must not read as switched off.
  expect(drawOnce(world.store, <WCStatusCard isStale={false} />)).toContain('Keeping cool');
});
