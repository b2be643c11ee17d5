/*
 * Shows the offline help for an appliance with a rebooting update campaign, and checks that a
 * notice replaces the steps that ask to unplug it.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useLayoutEffect } from 'react';
import { expect, screen } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { useAppDispatch } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { supportSlice } from '@/screens/support/state/supportSlice';
import { otaSlice } from '../../state/otaSlice';
import { NotConnectedApplianceTroubleshootingScreen } from './NotConnectedApplianceTroubleshootingScreen';

const macAddress = 'aa';
const guide = { steps: [{ title: 'Restart it', description: 'Unplug it for a minute.' }] };

function Offline() {
  const dispatch = useAppDispatch();
  // A layout effect fills the store before the browser paints. The guide is stored too, so the
  // missing steps in the check below can't be put down to an absent guide.
  useLayoutEffect(() => {
    dispatch(appliancesSlice.actions.storeAppliances([{ macAddress } as never]));
    dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
    const campaign = { jobId: 'j1', macAddress, state: 'REBOOTING', runningSince: Date.now() };
    dispatch(otaSlice.actions.setActiveOtaCampaign(campaign));
    dispatch(supportSlice.actions.storeHelpTutorial(guide as never));
  }, [dispatch]);
  return <NotConnectedApplianceTroubleshootingScreen />;
}

const meta = {
  component: Offline,
  parameters: { slices: [appliancesSlice, otaSlice, supportSlice] },
  render: () => (
    <StoryStack>
      <Offline />
    </StoryStack>
  ),
} satisfies Meta<typeof Offline>;
export default meta;

export const KeepsAnUpdatePluggedIn: StoryObj<typeof meta> = {
  async play() {
    // The notice is awaited first. Before the page has rendered the steps would be absent as well,
    // and the second check would prove nothing.
    await screen.findByText('The update isn’t confirmed');
    await expect(screen.queryByText('Unplug it for a minute.')).toBeNull();
  },
};
