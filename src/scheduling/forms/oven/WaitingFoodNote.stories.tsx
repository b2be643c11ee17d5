import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect } from 'storybook/test';
import { WaitingFoodNote } from './WaitingFoodNote';

const Notes = () => [120, 121].map((minutes) => <WaitingFoodNote key={minutes} minutes={minutes} />);

const meta = { component: Notes } satisfies Meta<typeof Notes>;
export default meta;

export const FoodThatWaitsTooLong: StoryObj<typeof meta> = {
  async play({ canvas }) {
    await expect(canvas.getAllByText(/without a fridge/)).toHaveLength(1);
  },
};
