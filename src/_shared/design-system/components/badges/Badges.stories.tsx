/*
 * Shows the badges, tags and avatars side by side in their variants and sizes. The badge story
 * also checks in the browser what assistive technology gets to know. The controls of `meta` only
 * act on the first state badge, as the other examples have fixed properties.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect } from 'storybook/test';
import { translate } from '@/app/core/translate';
import { Box } from '../Box';
import { Avatar } from './Avatar';
import { Badges } from './Badges';
import { Tag } from './Tag';

const meta = {
  component: Badges.State,
  args: { label: 'Running', variant: 'inProgress', isDisabled: false },
} satisfies Meta<typeof Badges.State>;
export default meta;

type Story = StoryObj<typeof meta>;
/**
 * `as const` keeps the literal types, without which `flexDirection` would be a plain string that
 * `Box` doesn't accept.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;

/**
 * The standard badges include "7" as "extended" and "12" as "digit", which shows that the label's
 * length decides on the shape. The long German label at the end shows a text that may need more
 * than one line.
 */
export const AllBadges: Story = {
  render: (args) => (
    <Box gap={24}>
      <Box {...row}>
        {(['remoteControlOn', 'remoteControlOff', 'offline', 'error'] as const).map((variant) => (
          <Badges.ApplianceStatus key={variant} variant={variant} />
        ))}
      </Box>
      <Box {...row}>
        <Badges.State {...args} />
        <Badges.State label="On" variant="enabled" />
        <Badges.State label="Nearly empty" variant="warning" />
        <Badges.State label="Empty" variant="error" />
        <Badges.State label="Off" variant="error" isDisabled accessibilityLabel="Ice maker off" />
      </Box>
      <Box {...row}>
        <Badges.Standard />
        <Badges.Standard type="extended" label="7" />
        <Badges.Standard type="digit" label="12" />
        <Badges.Standard type="extended" label="Owner" />
        <Badges.Eco />
        <Badges.Eco isDisabled />
        <Badges.Promo label="-20 %" />
      </Box>
      <Box {...row}>
        <Tag label="Cotton" />
        <Tag label="Energiesparprogramme" searchString="spar" />
        <Tag label="A category with a long name" maxLength={12} />
      </Box>
      <Badges.State label="Geschwindigkeitsbegrenzung des Kompressors eingeschaltet" variant="warning" />
    </Box>
  ),
  // The offline dot has no text, so it's found by its translated label. "Ice maker off" is found
  // by its `accessibilityLabel`, which replaces the visible "Off".
  play: async ({ canvas }) => {
    const offline = translate('DS.ACCESSIBILITY.BADGE_STATUS_OFFLINE');
    await expect(canvas.getByRole('img', { name: offline })).toBeVisible();
    await expect(canvas.getByRole('img', { name: 'Ice maker off' })).toHaveAttribute('aria-disabled', 'true');
  },
};

/**
 * The index runs from 0 to 3, so the colour keys run from 1 to 4. The cast to 1 only satisfies the
 * type of the key. The last avatar has an `onPress` and so is a button, which needs a label that
 * says more than its letter.
 */
export const Avatars: Story = {
  render: () => (
    <Box {...row}>
      {(['sm', 'md', 'lg', 'xl'] as const).map((size, index) => (
        <Avatar
          key={size}
          size={size}
          letter="M"
          backgroundColorKey={`kuv_sem_color_widgets_${(index + 1) as 1}Light`}
        />
      ))}
      <Avatar type="image" size="lg" source={{ uri: '/missing.png' }} />
      <Avatar letter="A" onPress={() => {}} accessibilityLabel="Your profile" />
    </Box>
  ),
};
