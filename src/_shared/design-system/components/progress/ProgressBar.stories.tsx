/*
 * Shows a bar that follows the controls, and below it one bar for each state. The test then finds
 * bars by their accessible names and checks the colour adjustment, the announced value and the
 * lazily loaded animations.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, waitFor } from 'storybook/test';
import { ProgressBarState } from '../../model/ProgressBarState';
import { Box } from '../Box';
import { Typography } from '../Typography';
import { ProgressBar } from './ProgressBar';

const meta = {
  component: ProgressBar,
  args: { state: ProgressBarState.IN_PROGRESS_DETERMINATE, progress: 45 },
  argTypes: { progress: { control: { type: 'range', min: 0, max: 100 } } },
} satisfies Meta<typeof ProgressBar>;
export default meta;

/**
 * The lower bars all get a progress of 100, though only the determinate state uses it. Their
 * labels are the states' values, which lets the test tell them apart.
 */
export const States: StoryObj<typeof meta> = {
  render: (args) => (
    <Box gap={24}>
      <ProgressBar {...args} />
      {Object.values(ProgressBarState).map((state) => (
        <Box key={state} gap={8}>
          <Typography variant="body_sm_regular">{state}</Typography>
          <ProgressBar state={state} progress={100} accessibilityLabel={state} />
        </Box>
      ))}
    </Box>
  ),
  play: async ({ canvas }) => {
    // The bar at the top has no label of its own here and falls back to the general one, so this
    // name matches a single bar.
    const bar = canvas.getByRole('progressbar', { name: 'inProgressDeterminate' });
    // Otherwise a high-contrast mode paints it in the colour of the page.
    await expect(getComputedStyle(bar).forcedColorAdjust).toBe('none');
    await expect(bar).toHaveAttribute('aria-valuenow', '100');
    // The animated parts are loaded lazily. In tests the library doesn't run the animations.
    for (const name of ['inProgressIndeterminate', 'error']) {
      // These two states have no static fill, so the bar is empty until its moving part has been
      // loaded.
      const moving = canvas.getByRole('progressbar', { name });
      await waitFor(() => expect(moving).not.toBeEmptyDOMElement(), { timeout: 10_000 });
    }
  },
};
