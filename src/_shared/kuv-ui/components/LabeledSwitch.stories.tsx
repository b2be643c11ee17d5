/*
 * Shows LabeledSwitch in its states, next to a BaseSwitch that really flips, and tests both by
 * mouse and keyboard. The labelled switches have fixed values, so only Flipping can show a change
 * after a press.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { BaseSwitch } from './BaseSwitch';
import { LabeledSwitch } from './LabeledSwitch';

const meta = {
  component: LabeledSwitch,
  args: { value: true, description: 'Remote control', onValueChange: fn() },
} satisfies Meta<typeof LabeledSwitch>;
export default meta;

/**
 * Holds the value that BaseSwitch leaves to its parent, and passes each change on so that the play
 * function can observe it.
 */
function Flipping({ onValueChange }: { onValueChange?: (value: boolean) => void }) {
  const [value, setValue] = useState(false);
  const change = (next: boolean) => {
    setValue(next);
    onValueChange?.(next);
  };
  return <BaseSwitch value={value} onValueChange={change} accessibilityLabel="Child lock" />;
}

/**
 * Stands outside the args because just one of the switches gets it.
 */
const disabledOnPress = fn();

export const States: StoryObj<typeof meta> = {
  render: (args) => (
    <Box gap={16} alignItems="flex-start">
      <LabeledSwitch {...args} />
      <LabeledSwitch {...args} value={false} description="Off" />
      <LabeledSwitch {...args} disabled description="Disabled" />
      <LabeledSwitch {...args} disabled disabledOnPress={disabledOnPress} description="Explains itself" />
      <Flipping onValueChange={args.onValueChange} />
    </Box>
  ),
  play: async ({ args, canvas }) => {
    // The mock lives as long as the module, so calls from an earlier run would break the check for
    // exactly one call.
    disabledOnPress.mockClear();
    await userEvent.click(canvas.getByRole('switch', { name: 'Explains itself', checked: true }));
    await expect(disabledOnPress).toHaveBeenCalledOnce();
    // A press on the disabled switch must reach its explanation alone. This has to come before the
    // child lock is clicked, as both share the same onValueChange.
    await expect(args.onValueChange).not.toHaveBeenCalled();

    const childLock = canvas.getByRole('switch', { name: 'Child lock' });
    await userEvent.click(childLock);
    await expect(args.onValueChange).toHaveBeenCalledWith(true);
    await expect(childLock).toBeChecked();
    // The click turned the lock on, so the space key has to turn it off again.
    childLock.focus();
    await userEvent.keyboard(' ');
    await expect(childLock).not.toBeChecked();
  },
};
