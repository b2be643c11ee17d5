/*
 * Shows the mode page of two heaters side by side in one store and plays two situations: switching
 * between the heaters, and a mode change reported while a temperature is being set. `beforeEach`
 * fills the store with both heaters and identical commands, and the stories then drive the pages
 * through clicks and through actions dispatched to the same store. As the heaters differ only in
 * their address, a choice that leaks from one to the other becomes visible.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Suspense } from 'react';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { useAppSelector } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import { Rest } from '@/app/frame/navigation/withSubject';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { configSlice } from '@/services/configuration/state/configSlice';
import { waterHeaterSlice } from '../state/waterHeaterSlice';
import { ElecWHModeSettingsScreen } from './ElecWHModeSettingsScreen';

const { actions, selectors } = appliancesSlice;

/** Each heater's page rests while the other's is open, as those of the app do. */
function Pages() {
  const active = useAppSelector(selectors.getActiveApplianceId);
  return ['first', 'second'].map((heater) => (
    <Suspense key={heater}>{active === heater ? <ElecWHModeSettingsScreen /> : <Rest />}</Suspense>
  ));
}

const meta = {
  title: 'Water heaters/Mode',
  component: Pages,
  parameters: { slices: [appliancesSlice, configSlice, demoSlice, waterHeaterSlice] },
  decorators: [asPage],
  beforeEach() {
    const { dispatch } = getStore();
    const heaters = ['first', 'second'].map((macAddress) => ({ macAddress, applianceTypeName: 'WH' as const }));
    const tempSel = { typology: 'range', minimumValue: 40, maximumValue: 75, defaultValue: '50' } as const;
    // Both modes share one temperature range, 40 to 75 with 50 as default, and differ only in the
    // fixed `machMode`: '1' for Eco and '2' for Max.
    const modeOf = (machMode: string) => ({ parameters: { machMode: { fixedValue: machMode }, tempSel } });
    const commands = { startProgram: { 'PROGRAMS.WH.ECO': modeOf('1'), 'PROGRAMS.WH.MAX': modeOf('2') } };
    dispatch(actions.storeAppliances(heaters));
    for (const { macAddress: applianceId } of heaters)
      dispatch(actions.storeApplianceCommands({ applianceId, commands }));
    // Both stories rely on 'first' being active when they start.
    dispatch(actions.setActiveApplianceId('first'));
  },
} satisfies Meta<typeof Pages>;
export default meta;

/**
 * The choice of Max has to stay with the first heater: it is absent on the second one's page and
 * is back on return, although nothing was sent.
 */
export const IsChosenForItsHeaterOnly: StoryObj<typeof meta> = {
  async play() {
    await userEvent.click(await screen.findByRole('radio', { name: 'Max' }));
    await screen.findByRole('radio', { name: 'Max', checked: true });
    getStore().dispatch(actions.setActiveApplianceId('second'));
    await waitFor(() => expect(screen.getByRole('radio', { name: 'Max' })).not.toBeChecked());
    getStore().dispatch(actions.setActiveApplianceId('first'));
    await waitFor(() => expect(screen.getByRole('radio', { name: 'Max' })).toBeChecked());
  },
};

/** Somebody at the heater chooses another mode, for which the temperature isn't meant. */
export const KeepsTheModeOfItsTemperature: StoryObj<typeof meta> = {
  async play() {
    // Stands for a report from the heater itself: it changes the stored state without touching the
    // page's own choice.
    const report = (parNewVal: string) =>
      getStore().dispatch(
        actions.updateAppliance({
          macAddress: 'first',
          lastShadow: { parameters: { machMode: { parNewVal, lastUpdate: new Date().toISOString() } } },
        }),
      );
    report('1');
    await screen.findByRole('radio', { name: 'Eco', checked: true });
    // A step of the temperature also fixes the mode it was made for, here Eco, so the next report
    // must not move the selection.
    await userEvent.click(screen.getByRole('button', { name: 'Increase: Temperature' }));
    report('2');
    // An unchanged selection gives nothing to wait for. Checking at once could pass before the
    // page has been redrawn with the report, so the story gives it 100 ms first.
    await new Promise((resolve) => setTimeout(resolve, 100));
    await expect(screen.getByRole('radio', { name: 'Eco' })).toBeChecked();
  },
};
