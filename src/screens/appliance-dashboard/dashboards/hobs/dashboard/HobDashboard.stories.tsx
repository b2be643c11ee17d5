/*
 * Draws the hob dashboard over a store whose history request is answered from a module variable,
 * and checks that a dish started elsewhere gets its name without a press on the page. `beforeEach`
 * puts an idle hob and a first history into the store. The story then changes the history first
 * and the hob's report second, because the report is what makes the dashboard ask again.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { hobs } from '@/appliances/catalogue/families/hobs';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { machineOf } from '@/programs/engine/test/machineOf';
import { programsSlice } from '@/programs/state/programsSlice';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { HobDashboard } from './HobDashboard';

const { actions } = appliancesSlice;
const { appliance, commands } = machineOf(hobs.kivra6);
const { macAddress } = appliance;

/** What the cloud knows of the starts from all phones. */
let history: object[] = [];

const guided = (prStr: string) => ({
  command: {
    programName: 'PROGRAMS.IH.IOT_SPECIAL_GUIDED',
    attributes: { prStr },
    parameters: { prCode: '103', zone: '3' },
    ancillaryParameters: { programFamily: '[special]' },
  },
});

/**
 * Replaces the stored appliance with a connected one that reports this code on zone 3. Code '0'
 * goes with power '0', another code such as '103' with power '6'.
 */
const report = (prCode: string) => {
  const value = (parNewVal: string) => ({ parNewVal, lastUpdate: '' });
  const parameters = { prCodeZ3: value(prCode), powerZ3: value(prCode === '0' ? '0' : '6') };
  getStore().dispatch(
    actions.storeAppliances([
      { ...appliance, connectionStatus: { category: 'CONNECTED' }, lastShadow: { parameters } },
    ]),
  );
};

const meta = {
  component: HobDashboard,
  args: { macAddress },
  parameters: {
    slices: [appliancesSlice, demoSlice, hobsSlice, programsSlice],
    epics: [
      defineEpic('history', actions.retrieveLastCommands, 'latest', () => [
        actions.storeLastCommands({ macAddress, commands: history }),
      ]),
    ],
  },
  decorators: [
    (Story) => (
      <NavigationRouteContext value={{ key: 'page', name: 'ApplianceDashboard', params: {} }}>
        <Story />
      </NavigationRouteContext>
    ),
    asPage,
  ],
  // The history is set anew here because the story adds to it, and the variable outlives a single
  // run.
  beforeEach() {
    history = [guided('Salmon')];
    report('0');
    getStore().dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands }));
    getStore().dispatch(actions.setActiveApplianceId(macAddress));
  },
} satisfies Meta<typeof HobDashboard>;
export default meta;

export const NamesWhatAnotherPhoneHasStarted: StoryObj<typeof meta> = {
  async play() {
    // Waits until the first history is drawn, so the second name can only come from a later
    // request.
    await screen.findByText('Salmon');
    // Has to come before the report: the epic reads `history` when the request arrives, and the
    // report triggers that request.
    history = [guided('Chicken breast'), ...history];
    report('103');
    await expect(await screen.findByText('Chicken breast')).toBeVisible();
  },
};
