/*
 * Shows a group with all three buttons and tests their order on the page, which isn't the order of
 * the args.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn } from 'storybook/test';
import { ButtonGroup } from './ButtonGroup';

const meta = {
  component: ButtonGroup,
  args: {
    padding: 0,
    buttonPrimary: { label: 'Add appliance', onPress: fn() },
    buttonSecondary: { label: 'Scan the label again', variant: 'secondary', onPress: fn() },
    buttonGhost: { label: 'Cancel', variant: 'primaryNeutral', onPress: fn() },
  },
} satisfies Meta<typeof ButtonGroup>;
export default meta;

export const AllThree: StoryObj<typeof meta> = {
  play: async ({ canvas }) => {
    // `getAllByRole` returns elements in document order, so the texts are listed from top to
    // bottom.
    const labels = canvas.getAllByRole('button').map((button) => button.textContent);
    await expect(labels).toEqual(['Scan the label again', 'Add appliance', 'Cancel']);
  },
};
