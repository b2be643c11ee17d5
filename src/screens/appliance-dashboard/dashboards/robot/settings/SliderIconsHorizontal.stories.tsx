/*
 * Tries the slider with a small parent that holds its value, as a real screen would. The play
 * function first steps with the keyboard and then changes the value from outside the slider.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, screen, userEvent } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { SliderIconsHorizontal } from './SliderIconsHorizontal';

function Volume() {
  // From 3, two steps of 1 to the right give the 5 expected below.
  const [value, setValue] = useState(3);
  return (
    <>
      <SliderIconsHorizontal
        title="Volume"
        text=""
        min={0}
        max={10}
        step={1}
        value={value}
        onChange={setValue}
        icons={[null, null]}
      />
      <ActionButton label="At the robot" onPress={() => setValue(9)} />
    </>
  );
}

const meta = { component: Volume } satisfies Meta<typeof Volume>;
export default meta;

/** It keeps the focus from step to step, and follows what is set elsewhere. */
export const ByKeyboard: StoryObj<typeof meta> = {
  async play() {
    (await screen.findByRole('slider')).focus();
    await userEvent.keyboard('{ArrowRight}');
    // The focus was set only once, so this press counts only if the slider kept it after the first
    // change.
    await userEvent.keyboard('{ArrowRight}');
    await expect(screen.getByRole('slider')).toHaveAttribute('aria-valuenow', '5');
    await userEvent.click(screen.getByRole('button', { name: 'At the robot' }));
    await expect(screen.getByRole('slider')).toHaveAttribute('aria-valuenow', '9');
  },
};
