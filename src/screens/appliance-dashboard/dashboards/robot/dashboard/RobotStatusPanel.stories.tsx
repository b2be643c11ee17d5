/*
 * Checks that a button can't be pressed by mistake when the robot's status changes just before the
 * tap. `Robot` feeds the panel one report after the other, moving on with an extra button. The
 * play function then tests what lies on top at the middle of each button, straight after a change
 * and again a little later.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, waitFor } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import type { Phase } from '@/appliances/model/phases/Phase';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { RobotStatusPanel } from './RobotStatusPanel';

/**
 * The play function depends on this order. Between the last two reports only the fault goes away,
 * which is enough to move the buttons while the phase stays the same.
 */
const reports: [phase: Phase, errorCode: string][] = [
  ['PAUSE', '00'],
  ['CLEANING', '00'],
  ['STANDBY', '12'],
  ['STANDBY', '00'],
];

function Robot() {
  const [place, setPlace] = useState(0);
  // The three presses in the play function take `place` from 0 to 3, the last report. One more
  // would find no entry, and taking it apart would throw.
  const [phase, errorCode] = reports[place]!;
  return (
    <>
      <RobotStatusPanel phase={phase} errorCode={errorCode} isStale={false} isStarting={false} buttonClicked={fn()} />
      <ActionButton label="It goes on" onPress={() => setPlace(place + 1)} />
    </>
  );
}

const meta = { component: Robot, parameters: { slices: [appliancesSlice, popupsSlice] } } satisfies Meta<typeof Robot>;
export default meta;

export const PressedJustAsItGoesOn: StoryObj<typeof meta> = {
  async play({ canvas }) {
    // The button counts as in reach when the topmost element at its centre is the button itself or
    // lies inside it. Anything laid over it, such as a shield, makes this false.
    const isInReach = (name: string) => {
      const button = canvas.getByTestId(name);
      const { left, top, width, height } = button.getBoundingClientRect();
      return button.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    };
    const comesIntoReach = (name: string) => waitFor(() => expect(isInReach(name)).toBe(true));
    const goOn = canvas.getByRole('button', { name: 'It goes on' });
    // At once, also on a busy machine.
    const press = async () => goOn.click();

    // The panel's first view is shielded as well, so the start waits until its shield has gone.
    await comesIntoReach('robot-backToDock');
    await press();
    // The first has come to where "Resume" was. A stop never waits.
    await expect(['robot-backToDock', 'robot-stopProgram'].map(isInReach)).toEqual([false, true]);
    // Waits out the shield of this view, so that the next check can't be met by a leftover of it.
    await comesIntoReach('robot-backToDock');

    await press();
    await comesIntoReach('robot-startProgram');
    await press();
    // Without the fault it has come to where "Schedule" was.
    await expect(isInReach('robot-startProgram')).toBe(false);
    await comesIntoReach('robot-startProgram');
  },
};
