/*
 * Shows the failure page in a connected state first, then takes the connection away in the store
 * and expects the title to follow while the page stays open.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { fn, screen } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { utilsSlice } from '@/services/state/utilsSlice';
import { LoadFailure } from './LoadFailure';

const meta = {
  component: LoadFailure,
  args: { onRetry: fn() },
  parameters: { slices: [utilsSlice] },
} satisfies Meta<typeof LoadFailure>;
export default meta;

/**
 * The button is awaited first, so the page has rendered before the state changes.
 */
export const Offline: StoryObj<typeof meta> = {
  async play() {
    await screen.findByRole('button', { name: 'Try again' });
    getStore().dispatch(utilsSlice.actions.setDeviceIsConnected(false));
    await screen.findByText('You’re offline');
  },
};
