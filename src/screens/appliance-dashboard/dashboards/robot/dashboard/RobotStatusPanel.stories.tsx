import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, waitFor } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import type { Phase } from '@/appliances/model/phases/Phase';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { RobotStatusPanel } from './RobotStatusPanel';

function Robot() {
  const [phase, setPhase] = useState<Phase>('PAUSE');
  return (
    <>
      <RobotStatusPanel phase={phase} errorCode="00" isStale={false} isStarting={false} buttonClicked={fn()} />
      <ActionButton label="It goes on" onPress={() => setPhase('CLEANING')} />
    </>
  );
}

const meta = { component: Robot, parameters: { slices: [appliancesSlice, popupsSlice] } } satisfies Meta<typeof Robot>;
export default meta;

export const PressedJustAsItGoesOn: StoryObj<typeof meta> = {
  async play({ canvas }) {
    const isInReach = (name: string) => {
      const button = canvas.getByTestId(name);
      const { left, top, width, height } = button.getBoundingClientRect();
      return button.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    };
    await waitFor(() => expect(isInReach('robot-backToDock')).toBe(true));
    const goOn = canvas.getByRole('button', { name: 'It goes on' });
    // At once, also on a busy machine.
    const press = async () => goOn.click();
    await press();
    // The first has come to where "Resume" was. A stop never waits.
    await expect(['robot-backToDock', 'robot-stopProgram'].map(isInReach)).toEqual([false, true]);
    await waitFor(() => expect(isInReach('robot-backToDock')).toBe(true));
  },
};
