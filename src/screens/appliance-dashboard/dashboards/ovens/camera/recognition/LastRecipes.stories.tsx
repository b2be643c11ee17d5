/*
 * Checks that the last recipes recover from a failed load once the device is online again. A small
 * epic plays the server: it answers requests with an empty list, but only while online.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { screen } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { utilsSlice } from '@/services/state/utilsSlice';
import { ovenCameraSlice } from '../state/ovenCameraSlice';
import { LastRecipes } from './LastRecipes';

const { retrieveLastCommands, setActiveApplianceId, storeLastCommands } = appliancesSlice.actions;
const { setDeviceIsConnected } = utilsSlice.actions;

/**
 * Offline, the epic emits nothing, so the history stays unset and the component shows its failure
 * note.
 */
const meta = {
  component: LastRecipes,
  decorators: [asPage],
  parameters: {
    slices: [appliancesSlice, ovenCameraSlice, utilsSlice],
    epics: [
      defineEpic('answer', retrieveLastCommands, 'latest', ({ payload }, state) =>
        utilsSlice.selectors.getIsOffline(state) ? [] : [storeLastCommands({ ...payload, commands: [] })],
      ),
    ],
  },
} satisfies Meta<typeof LastRecipes>;
export default meta;

export const BackOnline: StoryObj<typeof meta> = {
  // Runs before rendering, so that the first request is already made offline. The clusters are
  // stored because the component shows only a skeleton without them.
  beforeEach() {
    const { dispatch } = getStore();
    dispatch(setDeviceIsConnected(false));
    dispatch(setActiveApplianceId('oven'));
    dispatch(ovenCameraSlice.actions.storeTolvitasteClusters({}));
  },
  // The failure has to be seen before the connection returns. Nothing presses retry, so the second
  // text needs a new request that starts by itself.
  async play() {
    await screen.findByText('The recipes couldn’t be loaded');
    getStore().dispatch(setDeviceIsConnected(true));
    await screen.findByText('You haven’t cooked a recognised dish yet');
  },
};
