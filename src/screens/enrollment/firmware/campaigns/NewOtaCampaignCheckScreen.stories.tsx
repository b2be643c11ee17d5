/*
 * Shows the checking page in a story whose focus the test controls through a small hand-made
 * navigation object. The store is given an available update as soon as the page mounts. The play
 * function first sees that nothing is opened while the page lacks focus, then gives it focus and
 * waits for the update page to be requested.
 */
import { NavigationContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useLayoutEffect } from 'react';
import { expect, screen, spyOn, waitFor } from 'storybook/test';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { otaSlice } from '../../state/otaSlice';
import { NewOtaCampaignCheckScreen } from './NewOtaCampaignCheckScreen';

let isFocused = false;
/**
 * Holds listeners of whatever event name, so calling them all stands for the focus event.
 */
const listeners = new Set<() => void>();
const page = {
  getParent: () => undefined,
  isFocused: () => isFocused,
  addListener(_: string, listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

/** The update was found while another page lay on top. */
function Found() {
  const dispatch = useAppDispatch();
  useLayoutEffect(() => {
    dispatch(appliancesSlice.actions.setActiveApplianceId('aa'));
    const campaign = { jobId: 'j1', macAddress: 'aa', state: 'QUEUED', otaUpdate: 'AVAILABLE' } as const;
    dispatch(otaSlice.actions.setActiveOtaCampaign(campaign));
  }, [dispatch]);
  return <NewOtaCampaignCheckScreen />;
}

const meta = {
  title: 'Enrollment/Looking for an update',
  component: Found,
  parameters: { slices: [appliancesSlice, demoSlice, otaSlice] },
  render: () => (
    <NavigationContext value={page as never}>
      <Found />
    </NavigationContext>
  ),
} satisfies Meta<typeof Found>;
export default meta;

export const OpensTheUpdateAtTheReturn: StoryObj<typeof meta> = {
  play: async () => {
    // Replaced before the first check, so that a premature call would be recorded instead of
    // navigating.
    const replace = spyOn(NavigationService, 'replace').mockReturnValue(undefined);
    await screen.findByText('Looking for an update');
    await expect(replace).not.toHaveBeenCalled();
    isFocused = true;
    // The flag has to change first: whoever asks `isFocused()` in response must get the new
    // answer.
    listeners.forEach((listener) => listener());
    await waitFor(() => expect(replace).toHaveBeenCalledWith('OtaUpdateNow'));
    replace.mockRestore();
  },
};
