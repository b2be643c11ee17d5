/*
 * Plays through two cases of ReachNotes that depend on effects and clicks. Both put a failed
 * command of appliance 'a' straight into the store and then wait for the button that sends it
 * again.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { getStore } from '@/app/core/storeHandle';
import { claimFailure } from '@/appliances/claimFailure';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ReachNotes } from './ReachNotes';

const { sendApplianceCommand, storeCommandFailure } = appliancesSlice.actions;

const meta = {
  component: ReachNotes,
  args: { macAddress: 'a', reach: 'REACHABLE' },
  parameters: { slices: [appliancesSlice, liveSlice] },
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
    // The failure below is stored without a command, unlike in the other story, so the request
    // that carries the command is dispatched first.
    getStore().dispatch(sendApplianceCommand(request));
    getStore().dispatch(storeCommandFailure({ macAddress: 'a', problem: 'COMMAND_NOT_SENT' }));
    await screen.findByTestId('send-again');
    // The button is in sight by now, and the note's effect has claimed the failure. A second claim
    // therefore gets false, which leaves a toast nothing to tell.
    await expect(claimFailure('a')).toBe(false);
  },
};

export const ShowsThatNewsAreAwaitedBeforeItIsSentAgain: StoryObj<typeof meta> = {
  async play() {
    const command = { macAddress: 'a', commandName: 'startProgram' } as CommandPayload;
    // The button is busy only if news are due and the failed command has been sent again, so the
    // click alone wouldn't be enough.
    getStore().dispatch(liveSlice.actions.setStale(0));
    getStore().dispatch(storeCommandFailure({ macAddress: 'a', problem: 'COMMAND_FAILED', command }));
    const button = await screen.findByTestId('send-again');
    await userEvent.click(button);
    await expect(button).toHaveAttribute('aria-busy', 'true');
  },
};
