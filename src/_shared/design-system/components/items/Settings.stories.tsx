/*
 * Tests how settings rows behave when a value is pending, has failed, can't be changed or lies
 * outside its range. The first story also works with the app's store and with the notification
 * provider, through which the reasons for disabled controls can appear. The other two deal with
 * steppers: what is announced on iOS during quick taps, and which value a button asks for next.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { expect, fireEvent, fn, screen, userEvent, waitFor } from 'storybook/test';
import { getStore } from '@/app/core/storeHandle';
import { IconApplianceRvc } from '@/generated/icons/kit';
import { Detergent, Spin } from '@/generated/icons/laundry';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { utilsSlice } from '@/services/state/utilsSlice';
import { Box } from '../Box';
import { Button } from '../button/Button';
import { Item } from './Item';
import { List } from './List';

/**
 * Passed only to controls that are waiting, failed or disabled in the first story, where it must
 * never be called.
 */
const onPress = fn();
const onChange = fn();

/**
 * Wraps each story in the provider for notifications.
 */
export default {
  decorators: [
    (Story) => (
      <NotificationProvider>
        <Story />
      </NotificationProvider>
    ),
  ],
} satisfies Meta;

export const WaitingFailedDisabled: StoryObj = {
  parameters: { slices: [utilsSlice] },
  render: () => (
    <Box gap={16}>
      <List.Item>
        <Item.Semantic
          title="Auto dose"
          interactionType="toggle"
          leadingIcon={{ iconMonochromeName: Detergent }}
          isSelected
          state="waiting"
          onPress={onPress}
        />
        <Item.Semantic
          title="Spin"
          interactionType="navigation"
          leadingIcon={{ iconMonochromeName: Spin }}
          feedback={{ label: '1200' }}
          state="failed"
          onPress={onPress}
        />
        <Item.Semantic
          title="Mop"
          interactionType="toggle"
          leadingIcon={{ iconMonochromeName: IconApplianceRvc }}
          isEnabledByChildren={false}
          disabledReason="Fill the tank first."
          onPress={onPress}
        />
      </List.Item>
      <Button.Action label="Start" isFullWidth isDisabled disabledReason="Close the door first." onPress={onPress} />
    </Box>
  ),
  play: async ({ canvas }) => {
    // A row that waits for confirmation is announced as busy.
    await expect(canvas.getByRole('switch', { name: 'Auto dose' })).toHaveAttribute('aria-busy', 'true');
    // `getByRole` throws if there are several matches, so only the failed row may show an alert.
    await expect(canvas.getByRole('alert')).toHaveTextContent('Not confirmed');
    // Without a connection the failed row gives advice about the connection. The slice named in
    // the story's parameters holds this flag.
    getStore().dispatch(utilsSlice.actions.setDeviceIsConnected(false));
    await canvas.findByText('Check your internet connection, then try again.');

    // Pressing a disabled control explains why it is disabled, instead of doing nothing or calling
    // `onPress`.
    await userEvent.click(canvas.getByRole('switch', { name: 'Mop' }));
    // Searched in the whole document with `screen`, as a message may be shown outside the story's
    // own element.
    await screen.findByText('Fill the tank first.');
    await userEvent.click(canvas.getByRole('button', { name: 'Start' }));
    await screen.findByText('Close the door first.');
    // A new reason takes the place of the previous one, so that they don't pile up.
    await expect(screen.queryByText('Fill the tank first.')).toBeNull();
    await expect(onPress).not.toHaveBeenCalled();
  },
};

/**
 * Starts at 59, so the first tap reaches 60 and brings up the description. Three taps end at 62.
 */
function Heater() {
  const [value, setValue] = useState(59);
  const description = value >= 60 ? 'Can scald' : undefined;
  return <Item.Stepper title="Water" unit="°C" {...{ value, description }} onChange={setValue} />;
}

/** They ignore `aria-live`. What is tapped in between would delay the last value. */
export const IPhonesReadOutWhatAStepChanges: StoryObj = {
  render: () => <Heater />,
  async play({ canvas }) {
    const announceForAccessibilityWithOptions = fn();
    // The real platform is kept, to be put back after the taps.
    const { OS } = Platform;
    Object.assign(AccessibilityInfo, { announceForAccessibilityWithOptions });
    // Has to be set before the taps, because the announcement is meant for iOS only.
    Object.assign(Platform, { OS: 'ios' });
    const plus = canvas.getByRole('button', { name: 'Increase: Water' });
    // The taps follow each other without waiting, as from a quick finger. `void` marks the
    // promises as left alone on purpose.
    for (const tap of [plus, plus, plus]) void fireEvent.click(tap);
    // Put back before the first `await`, so that only the synchronous taps run as iOS.
    Object.assign(Platform, { OS });
    const said = () => announceForAccessibilityWithOptions.mock.calls.map(([text]) => text);
    // The first value and the new description are read out, 61 is passed over, and the last value
    // follows. Value and unit are joined by a no-break space.
    await waitFor(() => expect(said()).toEqual(['60\u00A0°C', 'Can scald', '62\u00A0°C']));
  },
};

/**
 * Reported values with what each button should ask for, in a range of 16 to 30. A missing `less`
 * or `more` means that the button is disabled. From 22.5 the steps lead to the whole numbers 22
 * and 23, from 10 up to the minimum, from 35 down to the maximum, and from an unknown value either
 * way to 16.
 */
const offTheScale = [
  { title: 'Between', value: 22.5, shown: '22.5 °C', less: 22, more: 23 },
  { title: 'Below', value: 10, shown: '10 °C', more: 16 },
  { title: 'Above', value: 35, shown: '35 °C', less: 30 },
  { title: 'Unknown', value: undefined, shown: '--', less: 16, more: 16 },
];

/**
 * The value is shown as reported, even outside the range, and is not clamped to 16 or 30.
 */
export const SteppersShowWhatIsReported: StoryObj = {
  render: () => (
    <List.Item>
      {offTheScale.map(({ title, value }) => (
        <Item.Stepper key={title} {...{ title, value, onChange }} min={16} max={30} unit="°C" />
      ))}
    </List.Item>
  ),
  play: async ({ canvas }) => {
    for (const { title, shown, less, more } of offTheScale) {
      await expect(canvas.getByText(shown)).toBeVisible();
      for (const [word, aim] of [
        ['Decrease', less],
        ['Increase', more],
      ] as const) {
        const button = canvas.getByRole('button', { name: `${word}: ${title}` });
        if (aim === undefined) await expect(button).toBeDisabled();
        else {
          // The spy doesn't change the value, so both buttons of a row start from the same
          // reported one.
          await userEvent.click(button);
          await expect(onChange).toHaveBeenLastCalledWith(aim);
        }
      }
    }
  },
};
