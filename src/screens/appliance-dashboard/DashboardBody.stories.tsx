/*
 * Shows what is left of a dashboard when the type's own component throws while it is drawn, and
 * that trying again brings it back. The setup fills the store with one wine cellar and makes the
 * registry answer with OwnDashboard, which throws as long as isBroken is true. The play function
 * first checks the replacement, then clears the flag and presses the retry button.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Text } from 'react-native';
import { expect, screen, spyOn, userEvent } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import type { KuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { wineCellars } from '@/appliances/catalogue/families/wineCellars';
import { firstStatus } from '@/appliances/catalogue/firstStatus';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { DashboardBody } from './DashboardBody';
import { dashboardBodies } from './model/dashboardBodies';

const { actions } = appliancesSlice;
const macAddress = 'a';
const model = Object.values(wineCellars)[0]!;

let isBroken: boolean;
/**
 * Reads the module's flag at each draw, so the same component can fail first and succeed after the
 * retry.
 */
function OwnDashboard() {
  if (isBroken) throw new Error('It can’t be drawn');
  return <Text>Its own dashboard</Text>;
}

const meta = {
  component: DashboardBody,
  parameters: { a11y: { test: 'off' } },
  decorators: [asPage],
  beforeEach() {
    // Set anew for each run, since the play function leaves it false.
    isBroken = true;
    const store = getStore() as KuvStore;
    store.register(subsystems);
    // Wraps each plain value as the shadow holds it: onOffStatus '1' becomes { parNewVal: '1',
    // lastUpdate: now }. It stands after the spread, so it wins over the first status.
    const parameters = Object.fromEntries(
      Object.entries({ ...firstStatus(model, macAddress), onOffStatus: '1' }).map(([name, parNewVal]) => [
        name,
        { parNewVal, lastUpdate: new Date().toISOString() },
      ]),
    );
    const connectionStatus = { category: 'CONNECTED' as const };
    store.dispatch(
      actions.storeAppliances([{ ...model.record, macAddress, connectionStatus, lastShadow: { parameters } }]),
    );
    store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands: commandsOf(model) }));
    store.dispatch(actions.setActiveApplianceId(macAddress));
    const dashboards = spyOn(dashboardBodies, 'peek').mockReturnValue(OwnDashboard);
    // React logs errors that a boundary has caught.
    const reports = spyOn(console, 'error').mockImplementation(() => {});
    // Storybook runs this after the story, so later stories get the real registry and console
    // back.
    return () => {
      dashboards.mockRestore();
      reports.mockRestore();
    };
  },
} satisfies Meta<typeof DashboardBody>;
export default meta;

/** What would be asked before a start, or before the cellar is switched off, isn't known here: neither is offered. */
export const InPlaceOfABrokenOne: StoryObj<typeof meta> = {
  async play() {
    const again = await screen.findByTestId('draw-again', {}, { timeout: 20_000 });
    await expect(screen.getByTestId('setting-lightStatus')).toBeVisible();
    await expect(screen.queryByTestId('setting-onOffStatus')).toBeNull();
    await expect(screen.queryByText('Programs')).toBeNull();

    // Has to come before the click, or the retry would throw again.
    isBroken = false;
    await userEvent.click(again);
    await expect(await screen.findByText('Its own dashboard')).toBeVisible();
  },
};
