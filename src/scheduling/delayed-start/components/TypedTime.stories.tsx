import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, userEvent } from 'storybook/test';
import { timeOfDay } from '@/app/core/dates';
import { TypedTime } from './TypedTime';

const onChoose = fn();

const meta = {
  component: TypedTime,
  args: { earliest: new Date(2026, 2, 9, 12).getTime(), step: 30, onChoose },
} satisfies Meta<typeof TypedTime>;
export default meta;

export const WithoutAColonOnTheKeypad: StoryObj<typeof meta> = {
  play: async ({ canvas }) => {
    for (const [typed, time] of [
      ['730', '07:30'],
      ['2330', '23:30'],
    ] as const) {
      await userEvent.type(canvas.getByRole('textbox'), typed);
      await expect(timeOfDay(onChoose.mock.lastCall?.[0])).toBe(time);
      await userEvent.clear(canvas.getByRole('textbox'));
    }
  },
};
