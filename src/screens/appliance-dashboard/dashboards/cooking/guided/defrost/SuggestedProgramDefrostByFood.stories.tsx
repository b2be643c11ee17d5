/*
 * Shows the defrosting proposal for a microwave without a connection and checks the power it
 * names. The route's parameters come from the app's own table, and the store gets its appliance
 * before the page is drawn.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { defrostTable } from '@/services/clients/guided/defrostTable';
import { configSlice } from '@/services/configuration/state/configSlice';
import { SuggestedProgramDefrostByFood } from './SuggestedProgramDefrostByFood';

/**
 * The first food and its first weight are taken from the table, so the page finds a matching row
 * whatever the table holds.
 */
const [food] = defrostTable.foods;
const params = { category: food?.category, weight: food?.times[0]?.weight };

/**
 * The route context stands in for a navigator, because the page reads its category and weight from
 * the route.
 */
const meta = {
  component: SuggestedProgramDefrostByFood,
  parameters: { slices: [appliancesSlice, configSlice] },
  decorators: [
    (Story) => (
      <NavigationRouteContext value={{ key: 'page', name: 'SuggestedProgramDefrostByFood', params }}>
        <Story />
      </NavigationRouteContext>
    ),
    asPage,
  ],
} satisfies Meta<typeof SuggestedProgramDefrostByFood>;
export default meta;

/** It's set by hand, and at its usual full power frozen food would cook. */
export const MicrowaveWithoutConnection: StoryObj<typeof meta> = {
  beforeEach() {
    const { dispatch } = getStore();
    const { setActiveApplianceId, storeAppliances } = appliancesSlice.actions;
    dispatch(storeAppliances([{ macAddress: 'a', applianceTypeName: 'MW', connectivity: 'none' }]));
    dispatch(setActiveApplianceId('a'));
  },
  async play() {
    // Waits for the text to appear. The anchors keep a value such as 1150 W from matching.
    await expect(await screen.findByText(/^150\sW$/)).toBeVisible();
  },
};
