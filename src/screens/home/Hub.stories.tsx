/*
 * Draws the partner score on its own, and plays through the popup that tells of an unlinked
 * provider. The popup hangs on one flag in the energy state: the story raises it, confirms the
 * popup, then checks that both the popup and the flag are gone.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { energySlice } from '@/screens/appliance-dashboard/dashboards/energy/state/energySlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { PartnerScore } from './gamification/PartnerScore';
import { HubSmartSolarUnlinkingPopup } from './logics/HubSmartSolarUnlinkingPopup';

export default { parameters: { slices: [energySlice, configSlice] } } satisfies Meta;

const score = {
  seeds: 1240,
  gems: 18,
  streak: 6,
  missionsDone: 3,
  missionsTotal: 5,
  motivationalPhrases: 'Two more missions, and the week is yours.',
};

export const Score: StoryObj = { render: () => <PartnerScore score={score} onPress={fn()} /> };

export const UnlinkingIsToldOnce: StoryObj = {
  render: () => (
    <NotificationProvider>
      <HubSmartSolarUnlinkingPopup />
    </NotificationProvider>
  ),
  async play() {
    const { dispatch, getState } = getStore();
    // The play function runs after the first render, so the popup is mounted before the flag goes
    // up and has to react to the change.
    dispatch(energySlice.actions.setCheckUnlinking(true));
    await userEvent.click(await screen.findByRole('button', { name: 'Got it' }));
    await waitFor(() => expect(screen.queryByText('Your provider is unlinked')).toBeNull());
    await expect(energySlice.selectors.getCheckUnlinking(getState())).toBe(false);
  },
};
