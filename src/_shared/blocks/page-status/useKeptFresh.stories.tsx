import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, screen, userEvent } from 'storybook/test';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useKeptFresh } from './useKeptFresh';

/** Like a `dispatch`, it returns something. */
const ask = fn((subject: string) => ({ subject }));

function Page() {
  const [subject, setSubject] = useState('first');
  useKeptFresh(() => ask(subject), subject);
  return <Button.Action label={`Leave the ${subject}`} onPress={() => setSubject('second')} />;
}

const meta = { component: Page, beforeEach: () => void ask.mockClear() } satisfies Meta<typeof Page>;
export default meta;

export const AsksForEachSubject: StoryObj<typeof meta> = {
  async play() {
    await userEvent.click(await screen.findByText('Leave the first'));
    await screen.findByText('Leave the second');
    await expect(ask.mock.calls).toEqual([['first'], ['second']]);
  },
};
