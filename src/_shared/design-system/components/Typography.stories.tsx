/*
 * Shows `Typography` in each font variant, with a highlighted match, truncated and in a narrow
 * row, and tests how its own font size grows with the system's.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Dimensions } from 'react-native';
import { expect, screen, spyOn } from 'storybook/test';
import { fontVariants, type FontVariant } from '../model/fontVariants';
import { createDesignTokens } from '../model/tokens/createDesignTokens';
import { Box } from './Box';
import { Typography } from './Typography';

const meta = {
  component: Typography,
  args: { variant: 'body_md_regular', children: 'Cotton 40 °C, gentle spin', searchString: 'gentle' },
} satisfies Meta<typeof Typography>;
export default meta;

/**
 * Taken from the keys of `fontVariants`, so a new variant appears in the story without a change
 * here.
 */
const variants = Object.keys(fontVariants(createDesignTokens('light').semanticTkn)) as FontVariant[];

export const Variants: StoryObj<typeof meta> = {
  render: (args) => (
    <Box gap={8}>
      {variants.map((variant) => (
        <Typography key={variant} variant={variant}>
          {variant}
        </Typography>
      ))}
      <Typography {...args} />
      <Typography {...args} maxLength={12} />
      <Box width={160} gap={8} flexDirection="row">
        <Typography variant="body_md_regular">40 °C</Typography>
        <Typography variant="body_md_bold">Feinwäscheschonschleuderprogramm</Typography>
      </Box>
    </Box>
  ),
};

export const OfItsOwnSizeInALargeSystemFont: StoryObj<typeof meta> = {
  args: { children: '5 °C', fontSize: 30, lineHeight: 36 },
  beforeEach() {
    // The inner `Dimensions.get` still reaches the real function, as the spy has no return value
    // yet. So only the font scale is changed.
    spyOn(Dimensions, 'get').mockReturnValue({ ...Dimensions.get('window'), fontScale: 2 });
  },
  // Both sizes grow by 1.6 although the font scale is 2: 30 × 1.6 = 48, and 36 × 1.6 = 57.6, which
  // is expected as 58.
  async play() {
    await expect(screen.getByText('5 °C')).toHaveStyle({ fontSize: '48px', lineHeight: '58px' });
  },
};
