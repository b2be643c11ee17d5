/*
 * Shows how a lazily loaded view behaves when its entry arrives, fails to load, throws while
 * rendering or isn't registered. Each press moves on to the next key, and the play function
 * follows one full round, expecting the fallback for the three keys that can't be drawn. It then
 * expects the first component again.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState, type ComponentType } from 'react';
import { Pressable, Text } from 'react-native';
import { expect, spyOn } from 'storybook/test';
import { defineLazyPoint } from './defineLazyPoint';
import { LazyEntryView } from './LazyEntryView';

const meta: Meta = { title: 'Frame/Lazy entry' };
export default meta;

const lines = defineLazyPoint<ComponentType<{ name: string }>>('lines');
const Cellar = ({ name }: { name: string }) => <Text>{name} holds 12 bottles</Text>;
const Broken = () => {
  throw new Error('It cannot be drawn');
};
lines.with({ for: ['cellar'], load: async () => Cellar }).bring();
lines.with({ for: ['oven'], load: () => Promise.reject(new Error('It does not come')) }).bring();
lines.with({ for: ['kettle'], load: async () => Broken }).bring();

const types = ['cellar', 'oven', 'kettle', 'hood'];

function Line() {
  const [index, setIndex] = useState(0);
  // The index only grows, and the remainder wraps it: the fourth press gives 4 % 4 = 0, which is
  // the cellar again.
  const name = types[index % types.length] ?? '';
  return (
    <Pressable accessibilityRole="button" onPress={() => setIndex(index + 1)}>
      <LazyEntryView point={lines} for={name} props={{ name }} fallback={<Text>{name} is ready</Text>} />
    </Pressable>
  );
}

/** The fallback is shown for an entry that can't be loaded, throws while rendering, or doesn't exist. */
export const WithFallback: StoryObj = {
  render: () => <Line />,
  beforeEach() {
    // React logs errors that a boundary has caught.
    const reports = spyOn(console, 'error').mockImplementation(() => {});
    // Storybook runs the returned function after the story, so other stories get the real console
    // back.
    return () => reports.mockRestore();
  },
  play: async ({ canvas, userEvent }) => {
    for (const line of ['cellar holds 12 bottles', 'oven is ready', 'kettle is ready', 'hood is ready']) {
      await expect(await canvas.findByText(line)).toBeVisible();
      await userEvent.click(canvas.getByRole('button'));
    }
    // Earlier failures must not stick to a key that works.
    await expect(canvas.getByText('cellar holds 12 bottles')).toBeVisible();
  },
};
