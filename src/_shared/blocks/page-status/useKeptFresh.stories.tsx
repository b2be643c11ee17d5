/*
 * Counts how often `useKeptFresh` calls a mock while its page is covered, the app is returned to,
 * the network comes back or time passes. The page sits in a navigation stack, so that another one
 * can be pushed over it. The stories share the mock, which is why it's cleared before each.
 */
import { StackActions } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { Button } from '@/_shared/design-system/components/button/Button';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { utilsSlice } from '@/services/state/utilsSlice';
import { StoryStack } from '../StoryStack';
import { useKeptFresh } from './useKeptFresh';

/** Like a `dispatch`, it returns something. */
const ask = fn((subject: string) => ({ subject }));

function Page() {
  const [subject, setSubject] = useState('first');
  useKeptFresh(() => ask(subject), subject);
  return <Button.Action label={`Leave the ${subject}`} onPress={() => setSubject('second')} />;
}

const meta = {
  component: Page,
  parameters: { slices: [utilsSlice] },
  decorators: [
    (Story) => (
      <StoryStack>
        <Story />
      </StoryStack>
    ),
  ],
  // `void` is needed: Storybook runs a function returned from here as the cleanup, and `mockClear`
  // returns the mock itself.
  beforeEach: () => void ask.mockClear(),
} satisfies Meta<typeof Page>;
export default meta;

type Story = StoryObj<typeof meta>;

const hasAsked = (times: number) => waitFor(() => expect(ask).toHaveBeenCalledTimes(times));
const returnToApp = () => document.dispatchEvent(new Event('visibilitychange'));

export const AsksForEachSubject: Story = {
  async play() {
    await userEvent.click(await screen.findByText('Leave the first'));
    await screen.findByText('Leave the second');
    await expect(ask.mock.calls).toEqual([['first'], ['second']]);
  },
};

/**
 * Being covered and uncovered doesn't ask again by itself. Two returns to the app below another
 * page lead to a single request, once the page is uncovered.
 */
export const WaitsBelowAnotherPage: Story = {
  async play() {
    await hasAsked(1);
    const cover = async () => {
      NavigationService.getNavigation()?.dispatch(StackActions.push('Before'));
      await waitFor(() => expect(NavigationService.getCurrentRouteName()).toBe('Before'));
    };
    const uncover = async () => {
      NavigationService.goBack();
      await waitFor(() => expect(NavigationService.getCurrentRouteName()).toBe('Story'));
    };
    await cover();
    await uncover();
    await cover();
    returnToApp();
    returnToApp();
    // `hasAsked(1)` would pass at once, so a wrong second call needs time to show up first.
    await new Promise((resolve) => setTimeout(resolve, 100));
    await hasAsked(1);
    await uncover();
    await hasAsked(2);
    returnToApp();
    await hasAsked(3);
    for (const isConnected of [false, true]) {
      getStore().dispatch(utilsSlice.actions.setDeviceIsConnected(isConnected));
      // Lets the page render while it's offline. Without a pause, both changes could end up in one
      // render, and the hook would see none.
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
    await hasAsked(4);
  },
};

export const AsksEachHour: Story = {
  beforeEach() {
    // Taken before the spy replaces it, since the mock would otherwise call itself endlessly.
    const { setTimeout } = globalThis;
    // Shortens only the delay of exactly one hour; all others keep their length.
    spyOn(globalThis, 'setTimeout').mockImplementation(((act: () => void, ms?: number) =>
      setTimeout(act, ms === 3_600_000 ? 200 : ms)) as typeof setTimeout);
  },
  // One call on mounting and two after about 200 and 400 ms, well within the second that `waitFor`
  // allows by default.
  play: () => hasAsked(3),
};
