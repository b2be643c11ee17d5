/*
 * Checks which parameters are sent when an earlier program is started again. The helper fills the
 * store, presses the button in the dialog and returns the parameters of the command under way. The
 * stories differ only in whether the earlier command brings values of its own.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { getStore } from '@/app/core/storeHandle';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { StartAgain } from './StartAgain';

const { actions, selectors } = appliancesSlice;
const programName = 'PROGRAMS.WC.RED';

const meta = {
  component: StartAgain,
  args: { command: { programName, parameters: { prCodeZ2: '1', tempSelZ2: '14' } }, onClose: () => {} },
  parameters: { slices: [appliancesSlice] },
  render: (args) => (
    <StoryStack>
      <StartAgain {...args} />
    </StoryStack>
  ),
} satisfies Meta<typeof StartAgain>;
export default meta;

/** The parameters that are sent when the program is started again. */
async function startedAgain() {
  const { dispatch, getState } = getStore();
  const connectionStatus = { category: 'CONNECTED' } as const;
  // The dialog takes the programs and the reach from the active appliance, so it must be stored,
  // connected and active. Otherwise the button stays disabled and the click starts nothing.
  dispatch(actions.storeAppliances([{ macAddress: 'a', applianceTypeName: 'WC', connectionStatus }]));
  dispatch(actions.setActiveApplianceId('a'));
  const parameters = { prCode: { fixedValue: '1', typology: 'fixed' }, tempSel: { defaultValue: '16' } };
  const commands = { startProgram: { [programName]: { parameters } } } as unknown as ApplianceCommands;
  dispatch(actions.storeApplianceCommands({ applianceId: 'a', commands }));
  await userEvent.click(await screen.findByTestId('start-again'));
  // Reads the state anew at each attempt of waitFor, as the command may reach the store only some
  // time after the click.
  const sent = () => selectors.getCommandUnderWayOf(getState(), 'a')?.parameters;
  await waitFor(() => expect(sent()).toBeDefined());
  return sent();
}

export const LeavesTheOtherZoneAlone: StoryObj<typeof meta> = {
  async play() {
    // The dialog sets the defined prCode and tempSel to null, which keeps their 1 and 16 from
    // being sent. Only the two earlier values of Z2 remain.
    await expect(await startedAgain()).toEqual({ prCodeZ2: '1', tempSelZ2: '14' });
  },
};

export const StartsAsUsualWithoutEarlierValues: StoryObj<typeof meta> = {
  args: { command: { programName } },
  async play() {
    // Without earlier parameters the dialog passes no choices, so the definition decides: the
    // fixed value 1 and the default 16.
    await expect(await startedAgain()).toEqual({ prCode: '1', tempSel: '16' });
  },
};
