/*
 * Tests that a toaster oven gets its command by the main button of a question, both for a recipe
 * and for a repeated start. withToaster builds a store with one connected toaster and a
 * notification queue. Its ask function draws a page around a hook, presses until the question is
 * queued and returns the main button, after which the tests read the command under way from the
 * store.
 */
import { expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { toasterOvens } from '@/appliances/catalogue/families/smallKitchen';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationQueue } from '@/notifications/NotificationQueue';
import { NotificationContext, notificationsOf } from '@/notifications/useNotification';
import { machineOf } from '@/programs/engine/test/machineOf';
import { toasterCard } from '../../toaster/model/toasterCard';
import { useToasterStart } from '../../toaster/useToasterStart';
import texts from '../texts/en.json';
import { useToasterRecipeStart } from './useToasterRecipeStart';

const { actions, selectors } = appliancesSlice;

function withToaster() {
  // No navigator is mounted here, so navigation is replaced by a stub.
  vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  addTexts(texts);
  const store = createKuvStore();
  // The epics are left out so that the subsystems' side effects don't run.
  store.register(subsystems.map(({ epics: _, ...subsystem }) => subsystem));
  const { appliance, commands } = machineOf(toasterOvens.kivra7);
  const { macAddress } = appliance;
  store.dispatch(actions.storeAppliances([{ ...appliance, connectionStatus: { category: 'CONNECTED' } }]));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
  store.dispatch(actions.setActiveApplianceId(macAddress));

  const queue = new NotificationQueue(async () => true);
  return {
    toaster: { ...appliance, applianceTypeName: 'TO' } as ApplianceRecord,
    close: () => queue.remove(() => true),
    sent: () => selectors.getCommandUnderWayOf(store.getState(), macAddress),
    /** The main button of the question that this press opens. */
    ask: (usePress: () => () => void) => {
      // A hook needs a component to run in, so Page hands the latest press out through this
      // variable.
      let press = () => {};
      function Page() {
        press = usePress();
        return null;
      }
      drawOnce(
        store,
        <NotificationContext value={notificationsOf(queue, [])}>
          <Page />
        </NotificationContext>,
      );
      // The question is queued asynchronously. The throw below makes waitFor press again until a
      // notice is there.
      return vi.waitFor(() => {
        press();
        const [notice] = queue.getQueued();
        if (notice?.kind !== 'immersivePopupV2') throw new Error('Nothing is asked');
        return notice.props.primaryButton;
      });
    },
  };
}

test('a toaster is sent a recipe by the button that says so, and not by closing the question', async () => {
  const { ask, close, sent } = withToaster();
  const useRecipe = () => {
    const { startRecipe } = useToasterRecipeStart();
    return () => startRecipe('51#TO');
  };
  // The first question is closed without an answer. That nothing is under way is checked only
  // after the second one has opened, which gives a wrongly sent command the time to show up.
  await ask(useRecipe);
  close();
  const send = await ask(useRecipe);
  expect(sent()).toBeUndefined();
  expect(send?.label).toBe('Send settings');
  send?.onPress();
  // Closing after the press must not take the answer back, as the command is still expected below.
  close();
  // The number before the '#' is what arrives: '51#TO' becomes recipeId '51'.
  await vi.waitFor(() => expect(sent()?.parameters).toMatchObject({ recipeId: '51' }));
});

test('a toaster heats as before when it’s started again', async () => {
  const { ask, close, sent, toaster } = withToaster();
  const parameters = { prCode: '1', cookingMode: '3', tempSel: '230', prTime: '4' };
  const card = toasterCard({ command: { programName: 'PROGRAMS.TO.MANUAL', parameters } });
  const start = await ask(() => useToasterStart(toaster)(card).onPress);
  start?.onPress();
  close();
  await vi.waitFor(() => expect(sent()?.parameters).toMatchObject(parameters));
});
