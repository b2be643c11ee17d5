/*
 * Shows the loaders in their settings: inline, over the window, over a page and in place of
 * content. Only the one over the window has a test, which drives it through the global
 * `GeneralFullSpinner` as other code would.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { GeneralFullSpinner } from '../../GeneralFullSpinner';
import { FullScreenLoader } from './FullScreenLoader';
import { GeneralFullSpinnerView } from './GeneralFullSpinnerView';
import { LoaderContainer } from './LoaderContainer';
import { ViewBackgroundLoader } from './ViewBackgroundLoader';

/**
 * With `noModal` the loader renders inline, without an overlay window.
 */
const meta = {
  component: FullScreenLoader,
  args: { isLoading: true, noModal: true, logoOnly: true },
} satisfies Meta<typeof FullScreenLoader>;
export default meta;

type Story = StoryObj<typeof meta>;

export const AtTheStart: Story = {};

export const OverTheWindow: Story = {
  render: () => (
    <>
      <Typography variant="title_md">The page below</Typography>
      <GeneralFullSpinnerView />
    </>
  ),
  // Searches through `screen`, because the overlay needn't lie within the story's canvas.
  play: async () => {
    GeneralFullSpinner.show();
    // Calls aren't counted: both set the same flag to true, so the single `hide` below must be
    // enough.
    GeneralFullSpinner.show();
    await screen.findByRole('progressbar', { name: 'Loading' });
    GeneralFullSpinner.hide();
    await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
    // Checks that it can be shown again after hiding, and leaves it visible.
    GeneralFullSpinner.show();
    await screen.findByRole('progressbar', { name: 'Loading' });
  },
};

/**
 * The page stays mounted under the overlay.
 */
export const OverAPage: Story = {
  render: () => (
    <ViewBackgroundLoader loading>
      <Typography variant="title_md">Hidden</Typography>
    </ViewBackgroundLoader>
  ),
};

/**
 * The large spinner, the small one, and the children once loading is over.
 */
export const InPlace: Story = {
  render: () => (
    <Box gap={16}>
      <LoaderContainer loading />
      <LoaderContainer loading size="small" />
      <LoaderContainer loading={false}>
        <Typography variant="body_md_regular">Loaded</Typography>
      </LoaderContainer>
    </Box>
  ),
};
