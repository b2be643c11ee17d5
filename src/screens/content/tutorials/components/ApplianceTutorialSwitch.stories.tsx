/*
 * Shows two overlay tutorials through the switch on a dark box, and checks that skipping reports
 * the end exactly once.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, userEvent } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { ApplianceTutorialSwitch } from './ApplianceTutorialSwitch';

const meta = {
  title: 'Content/Overlay tutorials',
  component: ApplianceTutorialSwitch,
  args: { onDone: fn() },
  render: (args) => (
    <Box height={760} backgroundColor="#444444">
      <ApplianceTutorialSwitch {...args} />
    </Box>
  ),
} satisfies Meta<typeof ApplianceTutorialSwitch>;
export default meta;
type Story = StoryObj<typeof meta>;

/**
 * `isScan` is needed: with 'WC' alone the switch renders null, and `getByTestId` would throw.
 */
export const WineScan: Story = {
  args: { applianceType: 'WC', isScan: true },
  play: async ({ canvas, args }) => {
    await userEvent.click(canvas.getByTestId('SkipBtn'));
    await expect(args.onDone).toHaveBeenCalledOnce();
  },
};

/**
 * Has no `play`, so it only proves that the overlay renders.
 */
export const AllPrograms: Story = { args: { applianceType: 'WM', visible: true } };
