/*
 * Shows the tile for adding an appliance and checks that a press opens the choice of a type.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, spyOn } from 'storybook/test';
import { NavigationService } from '@/app/core/NavigationService';
import { AddApplianceTile } from './AddApplianceTile';

export default { title: 'Home/Add tile', component: AddApplianceTile } satisfies Meta;

export const LeadsToEnrollment: StoryObj = {
  async play({ canvas, userEvent }) {
    // The replacement does nothing, so the press is recorded without a navigator being needed.
    const navigate = spyOn(NavigationService, 'navigate').mockImplementation(() => undefined);
    await userEvent.click(canvas.getByRole('button', { name: 'Add an appliance' }));
    await expect(navigate).toHaveBeenCalledWith('SelectApplianceType');
  },
};
