/*
 * Presses an enabled and a disabled key, each by mouse and then by Enter, and checks that every
 * such press ends the wait for an opening page.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, userEvent } from 'storybook/test';
import { awaitOpening } from '@/app/core/awaitOpening';
import { Box } from '../Box';
import { Typography } from '../Typography';
import { HeldKey } from './HeldKey';

function Key({ accessibilityLabel, isDisabled }: { accessibilityLabel: string; isDisabled?: boolean }) {
  const [isHeld, setIsHeld] = useState(false);
  // Without a reason a disabled key would ignore presses, and the wait would go on. With one,
  // `tell` ends it.
  const disabledReason = 'Switch it on first.';
  return (
    <HeldKey
      {...{ accessibilityLabel, isHeld, isDisabled, disabledReason }}
      onHold={() => setIsHeld(true)}
      onRelease={() => setIsHeld(false)}
    >
      <Typography variant="body_sm_bold">{accessibilityLabel}</Typography>
    </HeldKey>
  );
}

const meta = {
  render: () => (
    <Box gap={16}>
      <Key accessibilityLabel="Forwards" />
      <Key accessibilityLabel="Backwards" isDisabled />
    </Box>
  ),
} satisfies Meta;
export default meta;

export const NothingOpensLateOverAHeldKey: StoryObj<typeof meta> = {
  async play({ canvas }) {
    for (const name of ['Forwards', 'Backwards']) {
      const key = canvas.getByRole('button', { name });
      // The click comes first because it also gives the key the focus, which Enter needs to reach
      // it.
      for (const press of [() => userEvent.click(key), () => userEvent.keyboard('{Enter}')]) {
        const isAwaited = awaitOpening('a page');
        await press();
        await expect(isAwaited()).toBe(false);
      }
    }
  },
};
