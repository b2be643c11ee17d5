/*
 * Opens the drawers for choices, numbers and days and checks what they confirm. Most stories use
 * the wheels or cards like a user would and then press the button, since a tried value reaches
 * `onConfirm` only that way. The wheels load their code when they're first shown, so stories look
 * for them with queries that wait.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { turnWheel } from '@/_shared/kuv-ui/components/pickers/wheelsInStory';
import { ChoiceDrawer } from './ChoiceDrawer';
import { DateDrawer } from './DateDrawer';
import { NumberDrawer } from './NumberDrawer';

/**
 * The first value is 0 on purpose of the check for `undefined` in the drawer: a falsy value still
 * counts as chosen.
 */
const choices = [
  { value: 0, label: 'Off', icon: 'icon.cross.power-settings' },
  { value: 1, label: 'Geräuschreduzierungsnachtbetrieb', description: 'For the bedroom', icon: 'icon.cross.wind' },
  { value: 2, label: 'Turbo', icon: 'icon.cross.turbo', disabledReason: 'Not while it dehumidifies.' },
] as const;

/**
 * Keeps the drawer mounted while it's closed. Reopening it therefore has to reset the tried value,
 * which a new mount would do by itself.
 */
function FanSpeed({ onConfirm }: { onConfirm: (value: number) => void }) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <ActionButton label="Open" onPress={() => setIsOpen(true)} />
      <ChoiceDrawer<number>
        isVisible={isOpen}
        title="Fan speed"
        description="How fast the air moves."
        information={[{ title: 'Turbo', description: 'Full power for 20 minutes, then back to the speed before.' }]}
        choices={choices}
        value={0}
        onConfirm={onConfirm}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const meta = { component: FanSpeed, args: { onConfirm: fn() } } satisfies Meta<typeof FanSpeed>;
export default meta;

type Story = StoryObj<typeof meta>;

const press = async (role: string, name: string | RegExp) => userEvent.click(await screen.findByRole(role, { name }));

export const Choices: Story = {
  play: async () => {
    await press('radio', /^Geräusch/);
    await press('link', 'More information');
  },
};

/**
 * The first selection is dropped by closing, so "Off", the unchanged `value`, is checked again at
 * the next opening.
 */
export const CountsOnlyWhenConfirmed: Story = {
  play: async ({ args }) => {
    await press('radio', /^Geräusch/);
    await press('button', 'Close');
    await waitFor(() => expect(screen.queryByText('Fan speed')).toBeNull());
    await press('button', 'Open');
    await expect(await screen.findByRole('radio', { name: 'Off' })).toBeChecked();
    await press('radio', /^Geräusch/);
    // The first click closes the drawer and confirms. The second one hits the button during the
    // closing animation and must not confirm again.
    await userEvent.dblClick(screen.getByRole('button', { name: 'Confirm' }));
    await expect(args.onConfirm).toHaveBeenCalledOnce();
    await expect(args.onConfirm).toHaveBeenCalledWith(1);
  },
};

/**
 * -12 lies above the range, so the wheel shows -16, the nearest number, and that's confirmed
 * without a turn. The long description pushes the wheel down towards the button.
 */
export const Wheel: Story = {
  render: ({ onConfirm }) => (
    <NumberDrawer
      isVisible
      title="Freezer temperature"
      description={'Colder than needed only costs energy. '.repeat(80)}
      value={-12}
      range={{ min: -24, max: -16 }}
      unit="°C"
      onConfirm={onConfirm}
      onClose={fn()}
    />
  ),
  play: async ({ args }) => {
    const wheel = (await screen.findByRole('slider')).getBoundingClientRect();
    const button = screen.getByRole('button', { name: 'Confirm' }).getBoundingClientRect();
    // Its middle row is in sight, and as much as possible of what's above it.
    const room = button.top - (wheel.top + wheel.height / 2);
    await expect(room).toBeGreaterThan(0);
    // The wheel is 220 high, so showing its whole lower half would take 110. With less than 60,
    // part of that half is hidden in favour of the text above.
    await expect(room).toBeLessThan(60);
    await press('button', 'Confirm');
    await expect(args.onConfirm).toHaveBeenCalledWith(-16);
  },
};

/**
 * 156 is three rows of 52, which leads from -18 to -21. The button is pressed without waiting for
 * the wheel to stop, yet the number it's heading for must be confirmed, and just once.
 */
export const ConfirmedWhileTheWheelTurns: Story = {
  render: ({ onConfirm }) => (
    <NumberDrawer
      isVisible
      title="Freezer temperature"
      value={-18}
      range={{ min: -24, max: -16 }}
      unit="°C"
      onConfirm={onConfirm}
      onClose={fn()}
    />
  ),
  play: async ({ args }) => {
    await turnWheel(await screen.findByRole('slider'), 156);
    await press('button', 'Confirm');
    await waitFor(() => expect(args.onConfirm).toHaveBeenCalledOnce());
    await expect(args.onConfirm).toHaveBeenCalledWith(-21);
  },
};

/**
 * The story's own `onConfirm` takes a number, so the stories with days share this mock.
 */
const confirmDay = fn<(day: string) => void>();

/**
 * The value is before the earliest day, so the drawer begins with 2026-03-09 and can confirm it
 * without any turn.
 */
export const DayThatHasPassed: Story = {
  render: () => (
    <DateDrawer isVisible title="Date" value="2026-02-20" earliest="2026-03-09" onConfirm={confirmDay} onClose={fn()} />
  ),
  play: async () => {
    await screen.findAllByRole('slider');
    await press('button', 'Confirm');
    await expect(confirmDay).toHaveBeenCalledWith('2026-03-09');
  },
};

/**
 * Turning to 2026 moves 3 March to the bound, 29 December. Turning back must bring 3 March again,
 * so the second turn can't start from the day on display, which would lead to 2027-12-29.
 */
export const YearThatPassesBy: Story = {
  render: () => (
    <DateDrawer isVisible title="Date" value="2027-03-03" earliest="2026-12-29" onConfirm={confirmDay} onClose={fn()} />
  ),
  play: async () => {
    const day = await screen.findByRole('slider', { name: 'Day' });
    screen.getByRole('slider', { name: 'Year' }).focus();
    // In the first year no earlier day can be chosen.
    await userEvent.keyboard('{ArrowDown}');
    await waitFor(() => expect(day).toHaveAttribute('aria-valuetext', '29'));
    await userEvent.keyboard('{ArrowUp}');
    await waitFor(() => expect(day).toHaveAttribute('aria-valuetext', '3'));
    await press('button', 'Confirm');
    await waitFor(() => expect(confirmDay).toHaveBeenLastCalledWith('2027-03-03'));
  },
};

/**
 * In 2026 the options of the month begin with December, in 2027 with January. The rows thus change
 * while the wheel still turns, and a late report from it must not replace January.
 */
export const NextMonthByKeyboard: Story = {
  render: () => (
    <DateDrawer isVisible title="Date" value="2026-12-28" earliest="2026-12-28" onConfirm={confirmDay} onClose={fn()} />
  ),
  play: async () => {
    const month = await screen.findByRole('slider', { name: 'Month' });
    month.focus();
    await userEvent.keyboard('{ArrowUp}');
    await waitFor(() => expect(month).toHaveAttribute('aria-valuetext', 'Jan'));
    // As long as a wheel needs to turn by a row and report where it has stopped.
    await new Promise((resolve) => void setTimeout(resolve, 800));
    await press('button', 'Confirm');
    await waitFor(() => expect(confirmDay).toHaveBeenCalledWith('2027-01-28'));
  },
};
