/*
 * Checks that stopping a washer-dryer addresses only the unit in sight. The buttons come from the
 * paused phase in the args, while the unit comes from the stored appliance, whose unitName is WM.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { getAppliancePhase } from '@/appliances/model/phases/getAppliancePhase';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { PhaseButtons } from './PhaseButtons';

const { actions, selectors } = appliancesSlice;

const meta = {
  component: PhaseButtons,
  args: { applianceType: 'LC', phase: getAppliancePhase('PAUSE', undefined, 'LC', 'WM'), isDisabled: false },
  parameters: { slices: [appliancesSlice] },
} satisfies Meta<typeof PhaseButtons>;
export default meta;

export const StopsTheUnitInSightWhileTheOtherWorks: StoryObj<typeof meta> = {
  async play() {
    const { dispatch, getState } = getStore();
    const value = (parNewVal: string) => ({ parNewVal, lastUpdate: '' });
    // Both units have a mode of their own, so the command has to pick one by unitName.
    const parameters = { WMmachMode: value('3'), TDmachMode: value('2') };
    dispatch(
      actions.storeAppliances([
        { macAddress: 'a', applianceTypeName: 'LC', unitName: 'WM', lastShadow: { parameters } },
      ]),
    );
    dispatch(actions.setActiveApplianceId('a'));
    await userEvent.click(await screen.findByTestId('stopProgram'));
    // The comparison covers the whole object: a parameter for the TD unit beside WMonOffStatus
    // would fail it.
    await expect(selectors.getLastRunCommandOf(getState(), 'a', 'WM')?.parameters).toEqual({ WMonOffStatus: '0' });
  },
};
