/*
 * Types into the field as a person would and checks the text and time that it reports after the
 * last key.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent } from 'storybook/test';
import { timeOfDay } from '@/app/core/dates';
import { TypedTime } from './TypedTime';

function Typed({ onType }: { onType: (text: string, time?: number) => void }) {
  // `TypedTime` keeps no text of its own, so this wrapper has to hand each change back to it.
  const [text, setText] = useState('');
  const type = (typed: string, time?: number) => {
    setText(typed);
    onType(typed, time);
  };
  return <TypedTime text={text} onType={type} earliest={new Date(2026, 2, 9, 12).getTime()} step={30} />;
}

const onType = fn();

const meta = { component: Typed, args: { onType } } satisfies Meta<typeof Typed>;
export default meta;

export const AsPeopleWriteIt: StoryObj<typeof meta> = {
  play: async ({ canvas }) => {
    const field = canvas.getByRole('textbox');
    for (const [typed, time] of [
      ['730', '07:30'],
      ['2330', '23:30'],
      ['7', '07:00'],
      ['7:30', '07:30'],
    ] as const) {
      await userEvent.type(field, typed);
      await expect(timeOfDay(onType.mock.lastCall?.[1])).toBe(time);
      // Without this, the next entry would be added to the text of the last one.
      await userEvent.clear(field);
    }
    // "73" gets a leading zero and a colon but lacks a digit, and "24:00" is complete but no time
    // of day, so both are reported without a time.
    for (const [typed, shown] of [
      ['73', '07:3'],
      ['2400', '24:00'],
    ] as const) {
      await userEvent.type(field, typed);
      await expect(onType).toHaveBeenLastCalledWith(shown, undefined);
      await userEvent.clear(field);
    }
  },
};
