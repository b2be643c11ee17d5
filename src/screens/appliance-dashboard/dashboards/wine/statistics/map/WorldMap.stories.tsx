/*
 * Shows the map with six countries and tests that zooming moves the markers apart and that a
 * marker reports its country when pressed.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn } from 'storybook/test';
import { WorldMap } from './components/WorldMap';
import { getCoordinatesList } from './model/mapPoints';

const bottles = { fr: 21, it: 8, de: 4, pt: 1, nz: 3, ar: 12 };

const meta = {
  component: WorldMap,
  args: {
    points: getCoordinatesList(Object.entries(bottles).map(([country, count]) => ({ country, bottles: count }))),
    nameOf: (code) => code.toUpperCase(),
    onPress: fn(),
    width: 358,
    height: 340,
  },
} satisfies Meta<typeof WorldMap>;
export default meta;

type Story = StoryObj<typeof meta>;

export const MarkersComeApart: Story = {
  play: async ({ canvas, userEvent, args }) => {
    const distance = () => {
      // Both countries must stay in sight after zooming, as the map doesn't render markers outside
      // its view.
      const [france, germany] = ['FR: 21', 'DE: 4'].map((name) =>
        canvas.getByRole('button', { name }).getBoundingClientRect(),
      );
      return Math.hypot(france!.x - germany!.x, france!.y - germany!.y);
    };
    const before = distance();
    await userEvent.click(canvas.getByRole('button', { name: 'Nearer' }));
    // The button scales by 1.6, but corners of markers of unequal size are measured, so their
    // distance needn't grow by exactly that.
    await expect(distance()).toBeGreaterThan(before * 1.4);
    await userEvent.click(canvas.getByRole('button', { name: 'DE: 4' }));
    await expect(args.onPress).toHaveBeenCalledWith('de');
  },
};
