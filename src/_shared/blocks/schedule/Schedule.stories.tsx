/*
 * Shows the schedule rows, the weekday picker and the slot editor around one shared state, and
 * drives them by role and name as a user would. The editor reports changes to Schedules, which
 * stores them and passes them on to the onSlots spy that the stories check. Most slot stories open
 * the drawer for a new slot, turn its wheels and confirm. Whether an overlap is refused or
 * replaces the other slot depends on givesWay.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { turnWheel } from '@/_shared/kuv-ui/components/pickers/wheelsInStory';
import { overlaps, type TimeSlot } from './model/timeSlots';
import { ScheduleRow } from './ScheduleRow';
import { SlotTimes } from './SlotDrawer';
import { TimeSlotEditor } from './TimeSlotEditor';
import { WeekdayPicker } from './WeekdayPicker';

/**
 * The default new slot of 07:00 to 09:00 overlaps this night, so the editor proposes 08:00 to
 * 10:00, one hour later, which only touches it. The expected times below start from that proposal.
 */
const night = { start: '22:00', end: '08:00' };

interface Props {
  onSlots: (slots: TimeSlot[]) => void;
  /**
   * Without it an overlapping slot is refused; with it the slots for which it returns true are
   * dropped on confirming.
   */
  givesWay?: (other: TimeSlot, confirmed: TimeSlot) => boolean;
}

function Schedules({ onSlots, givesWay }: Props) {
  const [days, setDays] = useState([1, 3]);
  const [isOn, setIsOn] = useState(true);
  const [slots, setSlots] = useState<TimeSlot[]>([night]);
  return (
    <Box gap={24}>
      <WeekdayPicker days={days} onChange={setDays} />
      <ListItem>
        <ScheduleRow
          title="Warmwasserspeicheraufheizung"
          start="06:30"
          end="08:00"
          days={days}
          onPress={fn()}
          toggle={{ isOn, onChange: setIsOn }}
        />
        <ScheduleRow
          title="Cooling, 22 °C"
          start="13:00"
          days={[5, 6]}
          onPress={fn()}
          toggle={{ isOn: false, onChange: fn(), state: 'failed' }}
        />
        <ScheduleRow title="Kitchen and hall" start="09:15" days="Once, 12 March" onPress={fn()} />
      </ListItem>
      <TimeSlotEditor
        slots={slots}
        newSlot={{ start: '07:00', end: '09:00' }}
        maxSlots={2}
        givesWay={givesWay}
        minuteStep={15}
        onChange={(changed) => {
          // The editor keeps no slots of its own, so without this the list would stay as it was.
          setSlots(changed);
          onSlots(changed);
        }}
      />
    </Box>
  );
}

const meta = { component: Schedules, args: { onSlots: fn() } } satisfies Meta<typeof Schedules>;
export default meta;

type Story = StoryObj<typeof meta>;

const press = async (role: string, name: string) => userEvent.click(await screen.findByRole(role, { name }));
/**
 * Changes the hour with a key and waits until the wheel announces another value. Without the wait,
 * the next step could still meet the old time.
 */
const turnHour = async (key: string) => {
  const wheel = await screen.findByRole('slider', { name: 'Hour' });
  const before = wheel.getAttribute('aria-valuetext')!;
  wheel.focus();
  await userEvent.keyboard(key);
  await waitFor(() => expect(wheel).not.toHaveAttribute('aria-valuetext', before));
};

/**
 * The days start as Tuesday and Thursday, 1 and 3. Adding 0 and removing 3 leaves 0 and 1, which
 * the first row shows because it shares the picker's state.
 */
export const Days: Story = {
  play: async () => {
    await press('checkbox', 'Monday');
    await press('checkbox', 'Thursday');
    await screen.findByText('Mon, Tue');
  },
};

export const Overlap: Story = {
  play: async ({ args }) => {
    await press('button', 'Add time slot');
    // The start goes from 08:00 to 07:00, an hour before the night ends.
    await turnHour('{ArrowDown}');
    await screen.findByText(/^This overlaps with/);
    await press('button', 'Confirm');
    await press('button', 'Close');
    // The text must match as a whole, so this finds the drawer's title but not the "Add time slot"
    // action.
    await waitFor(() => expect(screen.queryByText('Time slot')).toBeNull());
    await expect(args.onSlots).not.toHaveBeenCalled();
  },
};

export const Added: Story = {
  play: async ({ args }) => {
    await press('button', 'Add time slot');
    await turnHour('{ArrowUp}');
    await press('button', 'Confirm');
    // The wheel comes to rest first.
    await waitFor(() => expect(args.onSlots).toHaveBeenCalledWith([{ start: '09:00', end: '10:00' }, night]));
    await waitFor(() => expect(screen.queryByText('Time slot')).toBeNull());
    // Two slots reach maxSlots, which hides the action.
    await expect(screen.queryByText('Add time slot')).toBeNull();
  },
};

export const OtherEndWhileTheWheelsTurn: Story = {
  play: async ({ args }) => {
    await press('button', 'Add time slot');
    for (const name of ['Hour', 'Minutes']) await turnWheel(await screen.findByRole('slider', { name }), -52);
    // The story doesn't wait for the wheels before it switches to the end. The start must still
    // arrive at 09:15, one hour and one step of 15 minutes after 08:00.
    await press('radio', 'Until 10:00');
    await screen.findByRole('radio', { name: 'From 09:15' });
    // The wheels are keyed by the end they edit, so this is a new hour wheel, which has to show
    // the hour of 10:00.
    await waitFor(() => expect(screen.getByRole('slider', { name: 'Hour' })).toHaveAttribute('aria-valuetext', '10'));
    await press('button', 'Confirm');
    await waitFor(() => expect(args.onSlots).toHaveBeenCalledWith([{ start: '09:15', end: '10:00' }, night]));
  },
};

export const Replaced: Story = {
  args: { givesWay: overlaps },
  play: async ({ args }) => {
    await press('button', 'Add time slot');
    await turnHour('{ArrowDown}');
    await screen.findByText('This replaces 22:00 – 08:00.');
    await press('button', 'Confirm');
    // The night overlaps 07:00 to 10:00 and gives way, so only the confirmed slot is left.
    await waitFor(() => expect(args.onSlots).toHaveBeenCalledWith([{ start: '07:00', end: '10:00' }]));
  },
};

export const PastMidnight: Story = {
  // Rendered without the drawer, which would refuse an end before the start. The slot lasts 19
  // hours, and 18 + 19 = 37 is past 24, hence the note.
  render: () => <SlotTimes slot={{ start: '18:00', end: '13:00' }} onChange={fn()} />,
  play: async () => {
    await screen.findByText('Ends the next day');
  },
};
