/*
 * Tests the dashboard of a wine cellar in a browser, with a store that is filled before each
 * story. One story checks that switching off needs a confirmation, the other that a new fault
 * scrolls the page back to the top. Both act through the visible page or the store, and then wait
 * for the effect.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { asPage } from '@/notifications/asPage';
import { getStore } from '@/app/core/storeHandle';
import { addTexts } from '@/app/core/translate';
import type { KuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { wineCellars } from '@/appliances/catalogue/families/wineCellars';
import { firstStatus } from '@/appliances/catalogue/firstStatus';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import texts from '../texts/en.json';
import { WineCellarDashboard } from './WineCellarDashboard';

const { actions, selectors } = appliancesSlice;
const macAddress = 'a';
const model = Object.values(wineCellars)[0]!;

const meta = {
  component: WineCellarDashboard,
  args: { macAddress },
  parameters: { a11y: { test: 'off' } },
  decorators: [asPage],
  // Prepares one connected cellar in demo mode. The appliance and its commands are stored under
  // the same address that is then made active and passed to the component, so all of these must
  // match.
  beforeEach() {
    addTexts(texts);
    const store = getStore() as KuvStore;
    store.register(subsystems);
    store.dispatch(demoSlice.actions.setDemo(true));
    const lastUpdate = new Date().toISOString();
    // Brings each value into the form of a reported parameter, with its time. The power status
    // comes last in the spread and so overrides the model's first status: the cellar starts
    // switched on, which the first story needs.
    const parameters = Object.fromEntries(
      Object.entries({ ...firstStatus(model, macAddress), onOffStatus: '1' }).map(([name, parNewVal]) => [
        name,
        { parNewVal, lastUpdate },
      ]),
    );
    const connectionStatus = { category: 'CONNECTED' as const };
    store.dispatch(
      actions.storeAppliances([{ ...model.record, macAddress, connectionStatus, lastShadow: { parameters } }]),
    );
    store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands: commandsOf(model) }));
    store.dispatch(actions.setActiveApplianceId(macAddress));
  },
} satisfies Meta<typeof WineCellarDashboard>;
export default meta;

/**
 * The requested power value that the store holds for this cellar, or undefined if there's none.
 */
const wish = () => selectors.getWishOf(getStore().getState(), macAddress, 'onOffStatus')?.value;

export const AsksBeforeItsSwitchedOff: StoryObj<typeof meta> = {
  async play() {
    await userEvent.click(await screen.findByRole('switch', { name: 'Power' }));
    await screen.findByText(/Turn the wine cellar off/, {}, { timeout: 20_000 });
    // The question is open at this point, and the switch alone mustn't have requested anything.
    // Only the button may lead to the value "0".
    await expect(wish()).toBeUndefined();
    await userEvent.click(screen.getByRole('button', { name: 'Turn off' }));
    await waitFor(() => expect(wish()).toBe('0'));
  },
};

export const ShowsANewFaultToWhoeverHasScrolledDown: StoryObj<typeof meta> = {
  // The low frame makes the content higher than the visible part, so that the switch can be
  // scrolled out of sight.
  render: (args) => (
    <View style={{ height: 300 }}>
      <WineCellarDashboard {...args} />
    </View>
  ),
  async play() {
    const power = await screen.findByRole('switch', { name: 'Power' });
    // Measured from the top of the window. Once the switch has been scrolled out above it, the
    // value is negative.
    const isInSight = () => power.getBoundingClientRect().top >= 0;
    screen.getByText('Wines').scrollIntoView();
    await expect(isInSight()).toBe(false);
    // The fault arrives as an update of the appliance's reported data, while the page is scrolled
    // down.
    const errors = { parNewVal: '08', lastUpdate: new Date().toISOString() };
    getStore().dispatch(actions.updateShadow({ macAddress, data: { errors } }));
    await waitFor(() => expect(isInSight()).toBe(true));
  },
};
