/*
 * Checks that useScenario requests the scenario again when its page returns from below another
 * appliance's page, after the stored scenario has been forgotten in between.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Text } from 'react-native';
import { expect, screen, waitFor } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { restsUnderOther, visitOther } from '@/appliances/components/restsUnderOther';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { energySlice } from '../state/energySlice';
import { useScenario } from './useScenario';

const { storeAppliances } = appliancesSlice.actions;
const { forgetScenario, retrieveScenario, setCurrentScenario } = energySlice.actions;

const Scenario = () => <Text>{useScenario('own').reading ?? 'loading'}</Text>;

const Page = restsUnderOther(Scenario);

/**
 * The epic answers each request with null, so the reading can become 'read' without any scenario.
 */
const meta = {
  title: 'Energy/Scenario of the open appliance',
  component: Page,
  parameters: {
    slices: [appliancesSlice, energySlice],
    epics: [defineEpic('answer', retrieveScenario, 'latest', () => [setCurrentScenario(null)])],
  },
  // The hook sends no request without an inverter, and the text would then stay at 'loading'.
  beforeEach: () => void getStore().dispatch(storeAppliances([{ macAddress: 'inverter', applianceTypeName: 'IN' }])),
} satisfies Meta<typeof Page>;
export default meta;

export const IsReadAgainAfterAnotherAppliancesPage: StoryObj<typeof meta> = {
  async play() {
    // Waits for the first answer before leaving, so that the 'read' expected afterwards must come
    // from a second request.
    await visitOther(await screen.findByText('read'), () => getStore().dispatch(forgetScenario()));
    await waitFor(() => expect(screen.getByText('read')).toBeVisible());
  },
};
