/*
 * Opens a window by a tap and measures how long the spot of that tap stays covered, so that a
 * second tap there can't answer the question by mistake. The button sets the state that shows the
 * window, and its answer fills the space around that spot.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { ActionButton } from '../button/ActionButton';
import { CustomPressable } from '../CustomPressable';
import { OverlayWindow } from '../overlay/OverlayWindow';

function Postponing() {
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <ActionButton label="Postpone" onPress={() => setIsAsking(true)} />
      {isAsking && (
        <OverlayWindow accessibilityLabel="Postpone it to tomorrow?">
          <CustomPressable
            accessibilityLabel="Yes"
            style={{ flex: 1 }}
            onPress={() => setIsAsking(false)}
            testID="answer"
          />
        </OverlayWindow>
      )}
    </>
  );
}

const meta = { render: () => <Postponing /> } satisfies Meta;
export default meta;

export const ASlowDoubleTapAnswersNoQuestion: StoryObj<typeof meta> = {
  async play({ canvas }) {
    const button = canvas.getByRole('button', { name: 'Postpone' });
    const { left, top, width, height } = button.getBoundingClientRect();
    // The middle of the button. `noteTap` ignores a press at 0, 0, so the pointer needs real
    // coordinates.
    const [x, y] = [left + width / 2, top + height / 2];
    const start = performance.now();
    await userEvent.pointer({ keys: '[MouseLeft]', target: button, coords: { pageX: x, pageY: y } });
    const answer = await screen.findByTestId('answer');
    // While a `Cover` lies on top, the element found at this point is outside the answer.
    await waitFor(() => expect(answer).toContainElement(document.elementFromPoint(x, y) as HTMLElement), {
      interval: 10,
    });
    // `lastTap` lasts 500 ms, so 480 is just below that.
    await expect(performance.now() - start).toBeGreaterThan(480);
  },
};
