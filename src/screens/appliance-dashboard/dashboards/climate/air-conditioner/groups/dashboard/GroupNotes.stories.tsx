/*
 * Checks two ways in which a group page must hold back: a failed start that is hours old isn't
 * sent again, and going back from the choice of new members stays on the same page. The first
 * story fills the store by itself and then uses the note's button, while the second renders
 * AddMembers in place of GroupNotes and looks at the open pages.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent } from 'storybook/test';
import { openPages } from '@/_shared/blocks/pagesInStory';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { HOUR_MS } from '@/app/core/durations';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { AddMembers } from '../editor/AddMembers';
import { GroupNotes } from './GroupNotes';

const { actions, selectors } = appliancesSlice;

const meta = {
  component: GroupNotes,
  parameters: { slices: [airConditionerSlice, appliancesSlice] },
  render: () => (
    <StoryStack>
      <GroupNotes />
    </StoryStack>
  ),
} satisfies Meta<typeof GroupNotes>;
export default meta;

export const SwitchesNothingOnHoursLater: StoryObj<typeof meta> = {
  async play() {
    const macAddress = 'unit';
    const { dispatch, getState } = getStore();
    dispatch(actions.storeAppliances([{ macAddress, applianceTypeName: 'AC' }]));
    dispatch(actions.storeAppliancesGroup([{ id: 'flat', name: 'Flat', appliances: [macAddress] }]));
    dispatch(actions.setActiveApplianceId('flat'));
    // The command switches the unit on and is stamped two and a half hours back: a story played at
    // 12:00 gets a command from 09:30.
    const command = {
      ...mapSendCommandPayload(macAddress, 'setParameters', {}, {}, { onOffStatus: '1' }, 'AC'),
      timestamp: new Date(Date.now() - 2.5 * HOUR_MS).toISOString(),
    };
    // The order matters, because GroupNotes looks for failures only among the commands of the last
    // group command.
    dispatch(actions.sendGroupCommands({ commands: [command] }));
    dispatch(actions.storeCommandFailure({ macAddress, command, problem: 'COMMAND_REFUSED' }));
    await userEvent.click(await screen.findByTestId('send-again'));
    await screen.findByText('Nothing has been sent');
    await expect(screen.queryByTestId('send-again')).toBeNull();
    // Sending again would have stored a group command with a new stamp, so equality with the
    // original shows that nothing was sent.
    await expect(selectors.getLastGroupCommand(getState())?.commands).toEqual([command]);
  },
};

/** As by the phone's button. The page shows the group again. */
export const BackFromItsNewMembers: StoryObj = {
  render: () => (
    <StoryStack>
      <AddMembers group={{ id: 'flat', name: 'Flat', appliances: [] }} />
    </StoryStack>
  ),
  async play() {
    // Waits until AddMembers is on the screen, because its handling of the step back exists only
    // from then on.
    await screen.findByTestId('save');
    NavigationService.goBack();
    await expect(openPages()).toEqual(['First', 'Before', 'Story']);
  },
};
