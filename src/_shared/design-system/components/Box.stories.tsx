/*
 * Shows `Box` as a card, as a pressable card, with a background picture and hidden, and then
 * checks in `play` that the hidden one isn't rendered and that pressing adds a layer for a while.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, waitFor } from 'storybook/test';
import { Box } from './Box';
import { Typography } from './Typography';

/**
 * Lives outside the story because both `render` and `play` need the same spy.
 */
const onPress = fn();

const meta = {
  component: Box,
  args: { padding: 16, borderRadiusKey: 'kuv_sem_border_radius_lg', testID: 'box' },
} satisfies Meta<typeof Box>;
export default meta;

/**
 * The SVG has to be encoded: a bare `#` in its colours would start the URL's fragment and cut off
 * the rest.
 */
const picture =
  'data:image/svg+xml,' +
  encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 3"><path fill="#69C3E8" d="M0 0h4v3H0z"/><path fill="#FFD52C" d="M0 3l2-2 2 2z"/></svg>',
  );

/**
 * The inner boxes spread `args` first, so their own props, such as the `testID` of the pressable
 * one, take precedence.
 */
export const Grounds: StoryObj<typeof meta> = {
  render: (args) => (
    <Box gap={16}>
      <Box {...args} backgroundColorKey="kuv_sem_color_surface_containerLow">
        <Typography variant="body_md_regular">A card</Typography>
      </Box>
      <Box {...args} backgroundColorKey="kuv_sem_color_surface_containerLow" testID="pressable" onPress={onPress}>
        <Typography variant="body_md_regular">A card to press</Typography>
      </Box>
      <Box {...args} height={200} justifyContent="flex-end" backgroundImage={{ uri: picture }}>
        <Typography variant="title_md" color="#FFFFFF">
          Text on a picture
        </Typography>
      </Box>
      <Box {...args} isVisible={false}>
        <Typography variant="body_md_regular">Never seen</Typography>
      </Box>
    </Box>
  ),
  play: async ({ canvas, userEvent }) => {
    // `queryByText` returns null when nothing matches, where `getByText` would throw.
    await expect(canvas.queryByText('Never seen')).toBeNull();
    // The layer lies over the content exactly as long as the press.
    const card = canvas.getByTestId('pressable');
    // Counted before the press, as the baseline for both checks below.
    const parts = card.childElementCount;
    card.focus();
    // The `>` holds the key down, so the pressed state lasts long enough to be checked; the
    // release follows separately.
    await userEvent.keyboard('{Enter>}');
    await waitFor(() => expect(card.childElementCount).toBe(parts + 1));
    await userEvent.keyboard('{/Enter}');
    await waitFor(() => expect(card.childElementCount).toBe(parts));
    await expect(onPress).toHaveBeenCalled();
  },
};
