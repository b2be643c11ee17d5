import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { HOUR_MS } from '@/app/core/durations';
import { getStore } from '@/app/core/storeHandle';
import { mapSendCommandPayload } from '@/appliances/mapSendCommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { GroupNotes } from './GroupNotes';

const { actions, selectors } = appliancesSlice;

const meta = {
  component: GroupNotes,
  parameters: { slices: [appliancesSlice] },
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
    const command = {
      ...mapSendCommandPayload(macAddress, 'setParameters', {}, {}, { onOffStatus: '1' }, 'AC'),
      timestamp: new Date(Date.now() - 2.5 * HOUR_MS).toISOString(),
    };
    dispatch(actions.sendGroupCommands({ commands: [command] }));
    dispatch(actions.storeCommandFailure({ macAddress, command, problem: 'COMMAND_REFUSED' }));
    await userEvent.click(await screen.findByTestId('send-again'));
    await screen.findByText('Nothing has been sent');
    await expect(screen.queryByTestId('send-again')).toBeNull();
    await expect(selectors.getLastGroupCommand(getState())?.commands).toEqual([command]);
  },
};
