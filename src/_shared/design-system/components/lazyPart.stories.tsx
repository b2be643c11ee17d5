/*
 * Checks two promises of `lazyPart`: a press survives although the code arrives in the middle of
 * it, and a failed download is tried again. The first story controls the arrival through a
 * promise, the second makes its loader throw once and counts the calls.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { ActionButton } from './button/ActionButton';
import { lazyPart } from './lazyPart';

interface RowProps {
  onPress: () => void;
}

/**
 * The loader of `Row` waits for this promise, so the fallback stays on screen until the story
 * calls `arrive`.
 */
const { promise: code, resolve: arrive } = Promise.withResolvers<void>();
const Row = lazyPart<RowProps>(
  'Row',
  async () => {
    await code;
    return ({ onPress }) => <ActionButton label="With gestures" onPress={onPress} />;
  },
  ({ onPress }) => <ActionButton label="At once" onPress={onPress} />,
);

const meta = { component: Row, args: { onPress: fn() } } satisfies Meta<typeof Row>;
export default meta;

/** The code arrives while a finger is on the button. */
export const PressedMeanwhile: StoryObj<typeof meta> = {
  play: async ({ args }) => {
    const user = userEvent.setup();
    await user.pointer({ keys: '[MouseLeft>]', target: await screen.findByRole('button', { name: 'At once' }) });
    arrive();
    // Leaves time for a swap while the button is still held down; the release must count as one
    // press all the same.
    await new Promise((resolve) => setTimeout(resolve, 200));
    await user.pointer('[/MouseLeft]');
    await expect(args.onPress).toHaveBeenCalledOnce();
    await waitFor(() => screen.getByRole('button', { name: 'With gestures' }));
  },
};

let attempts = 0;
const Late = lazyPart<RowProps>('Late', async () => {
  attempts += 1;
  // Only the first call throws, so the second one, with `attempts` at 2, delivers the component.
  if (attempts === 1) throw new Error('no network');
  return ({ onPress }) => <ActionButton label="Here after all" onPress={onPress} />;
});

/** The first download fails, as without a network. */
export const LoadedAtSecondAttempt: StoryObj<typeof meta> = {
  render: (args) => <Late {...args} />,
  play: async () => {
    await screen.findByRole('button', { name: 'Here after all' }, { timeout: 6000 });
    await expect(attempts).toBe(2);
  },
};
