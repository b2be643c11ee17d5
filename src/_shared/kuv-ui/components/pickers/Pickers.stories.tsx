/*
 * Shows the pickers in Storybook and checks them by turning wheels and pressing keys. The play
 * functions read what a wheel offers from its slider role and value text, and what a picker
 * reports from mocks. Pickers may report their starting value on mounting, so the mocks are
 * cleared before calls are counted. Turns are measured in distance: in these checks 84 moves a
 * large wheel by one value, and a negative distance leads to later values.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { DateTimeSpinner } from './DateTimeSpinner';
import { HourMinutePicker } from './HourMinutePicker';
import { SlotMachineDate } from './SlotMachineDate';
import { TemperaturePicker } from './TemperaturePicker';
import { turnWheel, wheelsAtRest } from './wheelsInStory';
import { ValuePicker } from './ValuePicker';

const meta = {
  component: TemperaturePicker,
  args: {
    initialTemperature: 42,
    minTemperature: 30,
    maxTemperature: 95,
    increment: 10,
    typeDegrees: '° C',
    setTemperature: fn(),
  },
} satisfies Meta<typeof TemperaturePicker>;
export default meta;

type Story = StoryObj<typeof meta>;

/**
 * Declared outside the story, because these mocks belong to pickers that don't get their props
 * from the args.
 */
const [setHumidity, setProbe] = [fn(), fn()];

/** The range of the second wheel gets smaller while it's on screen. */
function Shrinking() {
  // At first the wheel runs from 30 to 80 in steps of 5 and holds the initial 70. With a maximum
  // of 50 that value is no longer on offer.
  const [maxHumidity, setMaxHumidity] = useState(80);
  return (
    <>
      <ValuePicker
        minHumidity={30}
        maxHumidity={maxHumidity}
        increment={5}
        initialHumidity={70}
        typeDegrees="%"
        setHumidity={setHumidity}
      />
      <ActionButton label="Dry air" variant="secondary" onPress={() => setMaxHumidity(50)} />
    </>
  );
}

export const Values: Story = {
  render: (args) => (
    <Box gap={16}>
      <TemperaturePicker {...args} />
      <Shrinking />
      <TemperaturePicker
        isProbe
        initialTemperature={Number.NaN}
        temperatures={['-18', -20, 'cold']}
        minTemperature={-20}
        maxTemperature={-16}
        setTemperature={setProbe}
      />
    </Box>
  ),
  play: async ({ args, canvas, canvasElement }) => {
    // The args type this as the component's plain callback; the cast gives access to the recorded
    // calls.
    const setTemperature = args.setTemperature as ReturnType<typeof fn>;
    for (const mock of [setTemperature, setHumidity, setProbe]) mock.mockClear();
    const [wheel, probe] = await canvas.findAllByRole('slider', { name: 'Temperature' });
    // 42 isn't on the wheel, and NaN is no temperature.
    await expect(wheel).toHaveAttribute('aria-valuetext', '40 ° C');
    // This picker gets no typeDegrees, so the number stands alone. The fallback for NaN is the
    // minimum, -20.
    await expect(probe).toHaveAttribute('aria-valuetext', '-20');

    await wheelsAtRest(canvasElement);
    // The distance is -148, which is 20 short of two whole values. The wheel has to settle on the
    // nearer one, from 40 to 60, and report neither the 50 it passes nor a position in between.
    await turnWheel(wheel!, -84 * 2 + 20);
    await waitFor(() => expect(setTemperature.mock.calls).toEqual([[60]]));
    // It stops at the last value, even though that isn't a multiple of the step.
    await turnWheel(wheel!, -2000);
    await waitFor(() => expect(setTemperature).toHaveBeenLastCalledWith(95));
    wheel!.focus();
    // From 95 the first key leads to 90 and Home to 30. The last key finds no lower value, so it
    // must not cause a report.
    await userEvent.keyboard('{ArrowDown}{Home}{ArrowDown}');
    // The first two calls are the 60 and the 95 from the turns. Any extra report during the long
    // turn would shift this slice and fail the check.
    await expect(setTemperature.mock.calls.slice(2)).toEqual([[90], [30]]);

    await userEvent.click(canvas.getByRole('button', { name: 'Dry air' }));
    // The chosen 70 gives way to the new last value, and the parent is told of it exactly once.
    await waitFor(() => expect(setHumidity.mock.calls).toEqual([[50]]));
    await wheelsAtRest(canvasElement);
  },
};

export const KeyWhileItIsLaidOut: Story = {
  play: async ({ canvas, canvasElement }) => {
    const wheel = await canvas.findByRole('slider');
    // The scrolling element is recognised by content that is taller than its visible part.
    const scroller = [...wheel.children].find(({ scrollHeight, clientHeight }) => scrollHeight > clientHeight)!;
    await wheelsAtRest(canvasElement);
    // The key is pressed after the size has changed, but before the wheel's observer is notified.
    const observer = new ResizeObserver(() => {
      // Disconnecting first limits the story to a single key press.
      observer.disconnect();
      // React handles keydown at the root of its tree, so the event has to bubble to reach an
      // onKeyDown handler.
      wheel.dispatchEvent(new KeyboardEvent('keydown', { key: 'End', bubbles: true }));
    });
    wheel.style.width = '200px';
    // A ResizeObserver also notifies once when it starts to observe an element that has a size, so
    // starting after the width was set still gets the callback run.
    observer.observe(scroller);

    await waitFor(() => expect(wheel).toHaveAttribute('aria-valuetext', '95 ° C'));
    // The announced value and the scroll position have to agree: the wheel must really stand at
    // its end, not just say so.
    await waitFor(() => expect(scroller.scrollTop).toBe(scroller.scrollHeight - scroller.clientHeight));
    await wheelsAtRest(canvasElement);
  },
};

const [setHour, setMinutes, setDate, onDateChange] = [fn(), fn(), fn(), fn()];

export const DateAndTime: StoryObj = {
  render: () => (
    <Box gap={16}>
      <HourMinutePicker
        initialHour={18}
        initialMinutes={30}
        setHour={setHour}
        setMinutes={setMinutes}
        warning="This is later than usual"
      />
      <SlotMachineDate initialSelectedDate="2028-03-31" minYear={2026} maxYear={2031} setSelectedDate={setDate} />
      <Box flexDirection="row">
        <SlotMachineDate setSelectedDate={fn()} onlyAvailableDates smallContainer style={{ width: '50%' }} />
        <HourMinutePicker setHour={fn()} setMinutes={fn()} smallContainer style={{ flex: 1 }} />
      </Box>
      <DateTimeSpinner
        variant="DATE"
        startYear={2020}
        endYear={2030}
        endDate={new Date(2026, 8, 10)}
        selectedDate={new Date(2026, 8, 30)}
        onDateChange={onDateChange}
      />
    </Box>
  ),
  play: async ({ canvas, canvasElement }) => {
    // HourMinutePicker reports 18 and 30 on mounting. Left in the mocks, those calls would break
    // the exact checks on minutes and hour below.
    for (const mock of [setHour, setMinutes, setDate, onDateChange]) mock.mockClear();
    const month = (await canvas.findAllByRole('slider', { name: 'Month' }))[0]!;
    await turnWheel(month, 84);
    // One month back from 31 March 2028 is February, which has 29 days in that leap year, so the
    // day moves as well.
    await waitFor(() => expect(setDate).toHaveBeenLastCalledWith('2028-02-29T00:00:00.000Z'));

    await turnWheel(canvas.getAllByRole('slider', { name: 'Minutes' })[0]!, -84);
    await waitFor(() => expect(setMinutes.mock.calls).toEqual([[31]]));
    // Turning the minutes leaves the hour as it was, so the effect that reports the hour must not
    // run again.
    await expect(setHour).not.toHaveBeenCalled();

    // The two date pickers above come first, so index 2 is the day wheel of DateTimeSpinner.
    canvas.getAllByRole('slider', { name: 'Day' })[2]!.focus();
    await userEvent.keyboard('{ArrowDown}');
    // Month 8 is September. The selected 30th lies after endDate, so the wheel stands at the 10th
    // and one step down gives the 9th.
    await waitFor(() => expect(onDateChange).toHaveBeenCalledWith(new Date(2026, 8, 9)));
    await wheelsAtRest(canvasElement);
  },
};
