/*
 * Lays out the members of Button in their variants, sizes and states, and tests in a browser what
 * a picture can't show. Action and Icon draw their variants from one list. The play functions run
 * once a story is rendered: Action's sends clicks and a key press to a shared mock and then looks
 * at the focused button's colours, while LinkFloatingAndPower's probes the page just above a link.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, userEvent } from 'storybook/test';
import { Box } from '../Box';
import { Button } from './Button';

const meta = {
  component: Button.Action,
  args: { label: 'Start program', onPress: fn() },
} satisfies Meta<typeof Button.Action>;
export default meta;

type Story = StoryObj<typeof meta>;
/**
 * Each entry serves as key, label and variant at once, so the entries must be unique. `as const`
 * keeps them literals instead of plain strings.
 */
const variants = ['primaryNeutral', 'primaryBrand', 'secondary', 'outlined', 'ghost', 'dangerPrimary'] as const;

export const Action: Story = {
  render: (args) => (
    <Box gap={24}>
      <Box flexDirection="row" flexWrap="wrap" gap={12}>
        {variants.map((variant) => (
          <Button.Action key={variant} {...args} label={variant} variant={variant} />
        ))}
      </Box>
      <Box flexDirection="row" flexWrap="wrap" gap={12}>
        {variants.map((variant) => (
          <Button.Action key={variant} {...args} label={variant} variant={variant} size="sm" />
        ))}
      </Box>
      <Box flexDirection="row" flexWrap="wrap" gap={12}>
        <Button.Action {...args} />
        <Button.Action {...args} label="Disabled" isDisabled />
        <Button.Action {...args} label="Loading" isLoading />
        <Button.Action {...args} label="Call support" iconMonochromeName="icon.cross.call" />
        <Button.Action {...args} label="Call" iconMonochromeName="icon.cross.call" size="sm" variant="secondary" />
      </Box>
      <Button.Action {...args} label="Start program as soon as the sun shines on the roof" isFullWidth />
    </Box>
  ),
  play: async ({ args, canvas }) => {
    // These two come first because all the buttons share one mock: after the Enter press below it
    // would no longer be uncalled.
    for (const name of ['Disabled', 'Loading']) {
      // Level 0 switches off user-event's check of `pointer-events`, which would throw on an
      // element that has them turned off.
      await userEvent.click(canvas.getByRole('button', { name }), { pointerEventsCheck: 0 });
    }
    await expect(args.onPress).not.toHaveBeenCalled();

    // A string name has to match in full, so the wide button whose label goes on after 'Start
    // program' isn't a second match, on which `getByRole` would throw.
    const button = canvas.getByRole('button', { name: 'Start program' });
    button.focus();
    await userEvent.keyboard('{Enter}');
    await expect(args.onPress).toHaveBeenCalledOnce();
    // One of the two colours stands out on every ground.
    await expect(button).toHaveStyle({ outlineColor: 'rgb(10, 100, 139)' });
    // A computed shadow holds offsets and blur besides its colour, so only a part of it is
    // compared.
    await expect(getComputedStyle(button).boxShadow).toContain('rgb(255, 255, 255)');
  },
};

export const Icon: Story = {
  render: ({ onPress }) => (
    <Box gap={24}>
      <Box flexDirection="row" flexWrap="wrap" gap={12}>
        {variants.map((variant) => (
          <Button.Icon
            key={variant}
            iconMonochromeName="icon.cross.power-settings"
            accessibilityLabel={variant}
            variant={variant}
            onPress={onPress}
          />
        ))}
      </Box>
      <Box flexDirection="row" flexWrap="wrap" gap={12}>
        <Button.Icon iconMonochromeName="icon.cross.more" accessibilityLabel="More" onPress={onPress} size="sm" />
        <Button.Icon iconMonochromeName="icon.cross.more" accessibilityLabel="Off" onPress={onPress} isDisabled />
        <Button.Icon
          iconMonochromeName="icon.cross.more"
          accessibilityLabel="Loading"
          variant="secondary"
          onPress={onPress}
          isLoading
        />
      </Box>
    </Box>
  ),
};

export const LinkFloatingAndPower: Story = {
  render: ({ onPress }) => (
    <Box gap={24} alignItems="flex-start">
      <Button.Link label="Forgot your password?" onPress={onPress} />
      <Button.Link label="Not available now" onPress={onPress} isDisabled />
      <Box flexDirection="row" gap={12}>
        <Button.FloatingAction iconMonochromeName="icon.commmon.plus" accessibilityLabel="Add" onPress={onPress} />
        <Button.FloatingAction
          iconMonochromeName="icon.commmon.plus"
          accessibilityLabel="Add, disabled"
          onPress={onPress}
          isDisabled
        />
      </Box>
      <Button.Power accessibilityLabel="Switch on" onPress={onPress} />
    </Box>
  ),
  play: async ({ canvas }) => {
    // The link is 20 high, but its touch area is larger.
    const { left, top } = canvas.getByRole('link', { name: 'Forgot your password?' }).getBoundingClientRect();
    // With a top of 40 the point is at 30, outside the link's own box. `closest` then climbs from
    // the element found there to the link.
    const hit = document.elementFromPoint(left + 20, top - 10);
    await expect(hit?.closest('[role=link]')).not.toBeNull();
  },
};
