/*
 * Shows the page for a failed request on top of a small stack of pages, and checks that going back
 * is handed to `onClose` instead of removing the page.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, waitFor } from 'storybook/test';
import { openPages } from '@/_shared/blocks/pagesInStory';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { NavigationService } from '@/app/core/NavigationService';
import { utilsSlice } from '@/services/state/utilsSlice';
import { LabelNotRecognized } from './LabelNotRecognized';

const meta = {
  component: LabelNotRecognized,
  args: { hasFailed: true, onClose: fn(), onTryAgain: fn(), onInsertManually: fn() },
  parameters: { slices: [utilsSlice] },
  decorators: [
    (Story) => (
      <StoryStack>
        <Story />
      </StoryStack>
    ),
  ],
} satisfies Meta<typeof LabelNotRecognized>;
export default meta;

export const LeadsBackToTheCamera: StoryObj<typeof meta> = {
  async play({ args }) {
    // Wait until the page is drawn, as it takes over the step back only once it is mounted.
    await screen.findByTestId('insert-manually');
    NavigationService.goBack();
    await waitFor(() => expect(args.onClose).toHaveBeenCalledOnce());
    // `onClose` is a mock that doesn't navigate, so the page must still be on top.
    await expect(openPages()).toEqual(['First', 'Before', 'Story']);
  },
};
