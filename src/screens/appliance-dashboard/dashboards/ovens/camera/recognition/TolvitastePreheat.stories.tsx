/*
 * Plays the case in which the oven keeps heating after a stop, and checks that "Next" can send
 * another one. The story fills the store with an oven whose reported values equal those of the
 * last start command, because the page only shows its preheating step if they match. It then
 * presses the button and reads the command under way from the store.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, waitFor } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { asPage } from '@/notifications/asPage';
import { programsSlice } from '@/programs/state/programsSlice';
import { PREHEAT_FAMILY } from '../model/recognisedStart';
import { TolvitastePreheat } from './TolvitastePreheat';

const { actions, selectors } = appliancesSlice;
const macAddress = 'oven';

const meta = {
  component: TolvitastePreheat,
  decorators: [asPage],
  parameters: { slices: [appliancesSlice, programsSlice] },
} satisfies Meta<typeof TolvitastePreheat>;
export default meta;

export const StoppedOnceMoreWhileItHeatsOn: StoryObj<typeof meta> = {
  async play() {
    const { dispatch, getState } = getStore();
    const underWay = () => selectors.getCommandUnderWayOf(getState(), macAddress);
    const started = { prCode: '4', tempSel: '180', prTime: '30' };
    const reported = Object.entries({ ...started, machMode: '2', remoteCtrValid: '1' }).map(([name, parNewVal]) => [
      name,
      { parNewVal, lastUpdate: new Date().toISOString() },
    ]);
    const oven = { macAddress, applianceTypeName: 'OV', connectionStatus: { category: 'CONNECTED' } } as const;
    dispatch(actions.storeAppliances([{ ...oven, lastShadow: { parameters: Object.fromEntries(reported) } }]));
    dispatch(actions.setActiveApplianceId(macAddress));
    // This family marks the start as a preheating for the recognition; without it getPreheatPhase
    // returns undefined and there is no "Next".
    const ancillaryParameters = { programFamily: PREHEAT_FAMILY };
    const command = { commandName: 'startProgram', parameters: started, ancillaryParameters } as unknown;
    dispatch(programsSlice.actions.storeApplianceLastCommandSent({ macAddress, command: command as CommandPayload }));
    // Any running status other than PREHEATING counts as the ended phase, whose button sends the
    // stop.
    dispatch(actions.storeApplianceStatus({ macAddress, status: 'COOKING' }));

    const pressNext = () => screen.getByRole('button', { name: 'Next' }).click();
    // The press is inside the retry because getByRole throws until the button has been rendered.
    await waitFor(async () => {
      pressNext();
      await expect(underWay()?.commandName).toBe('stopProgram');
    });
    // Kept to compare by identity: the second command has the same name, so only a different
    // object shows that it was replaced.
    const first = underWay();
    dispatch(actions.storeApplianceStatus({ macAddress, status: 'ENDING_PROGRAM' }));
    dispatch(actions.stopOverdue(macAddress));
    await waitFor(async () => {
      pressNext();
      await expect(underWay()).not.toBe(first);
    });
  },
};
