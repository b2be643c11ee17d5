import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { getStore } from '@/app/core/storeHandle';
import { claimFailure } from '@/appliances/claimFailure';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ReachNotes } from './ReachNotes';

const { sendApplianceCommand, storeCommandFailure } = appliancesSlice.actions;

const meta = {
  component: ReachNotes,
  args: { macAddress: 'a', reach: 'REACHABLE' },
  parameters: { slices: [appliancesSlice] },
  render: (args) => (
    <StoryStack>
      <ReachNotes {...args} />
    </StoryStack>
  ),
} satisfies Meta<typeof ReachNotes>;
export default meta;

export const LeavesNothingToTellForAToast: StoryObj<typeof meta> = {
  async play() {
    const command = { macAddress: 'a' } as CommandPayload;
    const request = { commandName: 'setParameters', sendCommandPayload: command, applianceMacAddress: 'a' } as const;
    getStore().dispatch(sendApplianceCommand(request));
    getStore().dispatch(storeCommandFailure({ macAddress: 'a', problem: 'COMMAND_NOT_SENT' }));
    await screen.findByTestId('send-again');
    await expect(claimFailure('a')).toBe(false);
  },
};
