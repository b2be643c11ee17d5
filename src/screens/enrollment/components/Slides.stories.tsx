/*
 * Checks in a running story that a slide's waiting time has to be sat out only once. The play
 * function waits for the first slide, goes on to the second, returns and expects the button to be
 * ready.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, userEvent, waitFor } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { NavigationService } from '@/app/core/NavigationService';
import { configSlice } from '@/services/configuration/state/configSlice';
import { Slides } from './Slides';

const meta = {
  title: 'Enrollment/Slides',
  component: Slides,
  parameters: { slices: [configSlice] },
  args: {
    slides: [
      { title: 'Switch it on', button: 'GLOBALS.GENERAL.CONTINUE', delay: 1000 },
      { title: 'Hold the key', button: 'GLOBALS.GENERAL.CONTINUE' },
    ],
    onDone: () => {},
  },
  render: (props) => (
    <StoryStack>
      <Slides {...props} />
    </StoryStack>
  ),
} satisfies Meta<typeof Slides>;
export default meta;

export const NobodyWaitsTwice: StoryObj<typeof meta> = {
  play: async ({ canvas }) => {
    const next = () => canvas.getByTestId('next-slide');
    // The delay of 1000 is taken as milliseconds, so the button shows the waiting text for one
    // second before this label.
    await waitFor(() => expect(next()).toHaveTextContent('Continue'));
    await userEvent.click(next());
    await canvas.findByText('Hold the key');
    NavigationService.goBack();
    await canvas.findByText('Switch it on');
    // Deliberately without `waitFor`: a countdown that began anew would show its waiting text
    // here.
    await expect(next()).toHaveTextContent('Continue');
  },
};
