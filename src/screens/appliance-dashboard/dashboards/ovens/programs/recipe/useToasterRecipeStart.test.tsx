import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { toasterOvens } from '@/appliances/catalogue/families/smallKitchen';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationQueue } from '@/notifications/NotificationQueue';
import { NotificationContext, notificationsOf } from '@/notifications/useNotification';
import { machineOf } from '@/programs/engine/test/machineOf';
import texts from '../texts/en.json';
import { useToasterRecipeStart } from './useToasterRecipeStart';

const { actions, selectors } = appliancesSlice;

test('a toaster is sent a recipe by the button that says so, and not by closing the question', async () => {
  vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  addTexts(texts);
  const store = createKuvStore();
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  const { appliance, commands } = machineOf(toasterOvens.kivra7);
  const { macAddress } = appliance;
  store.dispatch(actions.storeAppliances([{ ...appliance, connectionStatus: { category: 'CONNECTED' } }]));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
  store.dispatch(actions.setActiveApplianceId(macAddress));

  const queue = new NotificationQueue(async () => true);
  const close = () => queue.remove(() => true);
  let startRecipe = (_idRef: string) => {};
  function Recipe() {
    ({ startRecipe } = useToasterRecipeStart());
    return null;
  }
  drawOnce(
    store,
    <NotificationContext value={notificationsOf(queue, [])}>
      <Recipe />
    </NotificationContext>,
  );
  const ask = () =>
    vi.waitFor(() => {
      startRecipe('51#TO');
      const [notice] = queue.getQueued();
      if (notice?.kind !== 'immersivePopupV2') throw new Error('Nothing is asked');
      return notice.props.primaryButton;
    });
  const sent = () => selectors.getCommandUnderWayOf(store.getState(), macAddress);

  await ask();
  close();
  const send = await ask();
  expect(sent()).toBeUndefined();
  expect(send?.label).toBe('Send settings');
  send?.onPress();
  close();
  await vi.waitFor(() => expect(sent()?.parameters).toMatchObject({ recipeId: '51' }));
});
