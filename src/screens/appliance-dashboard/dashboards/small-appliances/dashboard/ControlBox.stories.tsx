/*
 * Plays the case that a program ends just as its button is tapped. `Blender` holds the state that
 * `ControlBox` only receives, and reports each press that gets through as 'stop' or 'start'. The
 * steps build on each other, since the calls are counted across all of them.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, waitFor } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { ControlBox } from './ControlBox';

function Blender({ onPress }: { onPress: (wish: 'start' | 'stop') => void }) {
  const [isAtWork, setIsAtWork] = useState(true);
  const [isStarting, setIsStarting] = useState(false);
  const stops = isAtWork || isStarting;
  function press() {
    // A stop leaves `isAtWork` as it is. Only the other button ends the program, so the test
    // decides when that happens.
    onPress(stops ? 'stop' : 'start');
    setIsStarting(!stops);
  }
  return (
    <>
      <ControlBox isAtWork={isAtWork} isStarting={isStarting} isSending={false} onPress={press}>
        {null}
      </ControlBox>
      <ActionButton label="The program ends" onPress={() => setIsAtWork(false)} />
    </>
  );
}

const meta = { component: Blender, args: { onPress: fn() } } satisfies Meta<typeof Blender>;
export default meta;

export const PressedJustAsTheProgramEnds: StoryObj<typeof meta> = {
  play: async ({ args, canvas }) => {
    const button = canvas.getByTestId('play-stop');
    const end = canvas.getByRole('button', { name: 'The program ends' });
    // At once, also on a busy machine.
    const press = async (element: HTMLElement) => element.click();
    await press(button);
    await expect(args.onPress).toHaveBeenLastCalledWith('stop');

    await press(end);
    await press(button);
    // Still the one call from before: the button has just turned into a start button, so this tap
    // is dropped.
    await expect(args.onPress).toHaveBeenCalledOnce();
    // Taps until one counts. That one ends the loop at once, so it adds exactly one call.
    await waitFor(async () => {
      await press(button);
      await expect(args.onPress).toHaveBeenLastCalledWith('start');
    });
    // The second tap of a double tap doesn't stop it again, a later one does.
    await press(button);
    await expect(args.onPress).toHaveBeenCalledTimes(2);
    await waitFor(async () => {
      await press(button);
      await expect(args.onPress).toHaveBeenLastCalledWith('stop');
    });
  },
};
