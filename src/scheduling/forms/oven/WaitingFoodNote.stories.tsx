/*
 * Renders the note for waits of 120 and 121 minutes, on either side of its limit, and checks that
 * only the longer one warns.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';
import { expect } from 'storybook/test';
import { WaitingFoodNote } from './WaitingFoodNote';

/**
 * The wrapper exists even where the note renders null, which gives the story an element whose
 * emptiness it can check.
 */
const Notes = () =>
  [120, 121].map((minutes) => (
    <View key={minutes} testID={`${minutes} minutes`}>
      <WaitingFoodNote minutes={minutes} />
    </View>
  ));

const meta = { component: Notes } satisfies Meta<typeof Notes>;
export default meta;

export const FoodThatWaitsTooLong: StoryObj<typeof meta> = {
  async play({ canvas }) {
    await expect(canvas.getByTestId('120 minutes')).toBeEmptyDOMElement();
    await expect(canvas.getByTestId('121 minutes')).toHaveTextContent(/without a fridge/);
  },
};
