/*
 * Runs `deactivatePetWidget` against a test cloud, in steps that build on each other: no widget
 * yet, a failing request, a successful one, and a link that switches the widget on again.
 */
import { expect, test } from 'vitest';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { deactivatePetWidget } from './deactivatePetWidget';

const world = withCloud();
const { actions, selectors } = widgetsSlice;
const widget = () => selectors.getPetWidget(world.store.getState());

test('the pets’ widget is switched off here and in the cloud, and a link brings it back', async () => {
  // The widgets haven't been retrieved yet, so the thunk finds nothing to change and must not add
  // a widget.
  world.store.dispatch(deactivatePetWidget());
  expect(widget()).toBeUndefined();

  world.store.dispatch(actions.retrieveWidgets());
  await expect.poll(widget).toMatchObject({ default: false });
  await world.control('faults', { path: 'configuration/widget', status: 400 });
  world.store.dispatch(deactivatePetWidget());
  const { getHttpError } = appliancesSlice.selectors;
  // Both values are polled together, as the widget is already changed in the store until the
  // failure arrives and undoes it.
  await expect.poll(() => [widget()?.default, getHttpError(world.store.getState())]).toEqual([false, true]);

  world.store.dispatch(deactivatePetWidget());
  // Checked without polling, since the thunk updates the store before it returns.
  expect(widget()).toMatchObject({ default: true, visible: false, currentStatus: 'WIDGET_DISABLED' });
  await expect
    .poll(async () => {
      // Emptying the list first ensures that the widget read next comes from the cloud and not
      // from the local update.
      world.store.dispatch(actions.saveWidgets([]));
      world.store.dispatch(actions.retrieveWidgets());
      await expect.poll(widget).toBeDefined();
      return widget()?.default;
    })
    .toBe(true);

  const params = { applianceType: 'Activate', series: 'PET' };
  world.store.dispatch(appliancesSlice.actions.navigateDeepLink({ route: 'ApplianceDashboard', params }));
  await expect.poll(widget).toMatchObject({ default: false, visible: true });
});
