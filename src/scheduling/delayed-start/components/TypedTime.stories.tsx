import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, userEvent } from 'storybook/test';
import { timeOfDay } from '@/app/core/dates';
import { TypedTime } from './TypedTime';

const onChoose = fn();
const onUnfinishedChange = fn();

const meta = {
  component: TypedTime,
  args: { earliest: new Date(2026, 2, 9, 12).getTime(), step: 30, onChoose, onUnfinishedChange },
} satisfies Meta<typeof TypedTime>;
export default meta;

export const AsPeopleWriteIt: StoryObj<typeof meta> = {
  play: async ({ canvas }) => {
    for (const [typed, time] of [
      ['730', '07:30'],
      ['2330', '23:30'],
      ['7', '07:00'],
      ['7:30', '07:30'],
    ] as const) {
      await userEvent.type(canvas.getByRole('textbox'), typed);
      await expect(timeOfDay(onChoose.mock.lastCall?.[0])).toBe(time);
      await expect(onUnfinishedChange).toHaveBeenLastCalledWith(false);
      await userEvent.clear(canvas.getByRole('textbox'));
    }
    await userEvent.type(canvas.getByRole('textbox'), '73');
    await expect(onUnfinishedChange).toHaveBeenLastCalledWith(true);
  },
};
