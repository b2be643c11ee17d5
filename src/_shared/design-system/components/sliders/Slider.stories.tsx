import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { Platform } from 'react-native';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { BottomSheet } from '../sheet/BottomSheet';
import { Typography } from '../Typography';
import { dragInStory } from './dragInStory';
import { Slider } from './Slider';

const onRange = fn();
const onMove = fn();
const onRelease = fn();
const onTouch = fn();

const meta = {
  component: Slider.Horizontal,
  args: { min: -2, max: 2, initialValues: [0], type: 'numbered', variant: 'discrete', onChange: fn() },
} satisfies Meta<typeof Slider.Horizontal>;
export default meta;

type Story = StoryObj<typeof meta>;

const valueOf = (marker: Element) => Number(marker.getAttribute('aria-valuenow'));

export const Horizontal: Story = {
  render: (args) => (
    <Box gap={24} maxWidth={360}>
      <Slider.Horizontal {...args} withDefaultBackground accessibilityLabel="Offset" />
      <Slider.Horizontal min={0} max={100} initialValues={[30]} accessibilityLabel="Brightness" />
      <Slider.Horizontal min={0} max={1} step={0.1} initialValues={[0.3]} type="numbered" accessibilityLabel="Share" />
      <Slider.Horizontal min={Number.NaN} max={-1} initialValues={[]} type="numbered" accessibilityLabel="Odd" />
    </Box>
  ),
  play: async ({ args, canvas }) => {
    const onChange = args.onChange as ReturnType<typeof fn>;
    onChange.mockClear();
    const marker = await canvas.findByRole('slider', { name: 'Offset' });

    // A vertical gesture that starts on the marker scrolls the page, even if it leans, or then turns sideways.
    await dragInStory(marker, [
      [5, 11],
      [7, 20],
      [90, 60],
    ]);
    // On a phone the slider stays below the finger that scrolls.
    await dragInStory(marker, [[2, 14]], [100, 0]);
    await expect(valueOf(marker)).toBe(0);
    await expect(onChange).not.toHaveBeenCalled();

    // From one step to the next it's 80 points.
    await dragInStory(marker, [
      [10, 0],
      [60, 2],
      [90, 2],
    ]);
    await waitFor(() => expect(onChange.mock.calls).toEqual([[1, undefined]]));

    // A marker that is touched at its edge and nudged moves as the finger does.
    const brightness = canvas.getByRole('slider', { name: 'Brightness' });
    await dragInStory(brightness, [[7, 0]], [-12, 0]);
    await waitFor(() => expect(valueOf(brightness)).toBe(32));

    marker.focus();
    await userEvent.keyboard('{ArrowRight}{ArrowRight}{Home}');
    await expect(onChange.mock.calls.slice(1)).toEqual([
      [2, undefined],
      [-2, undefined],
    ]);

    // Steps with fractions don't accumulate rounding errors.
    canvas.getByRole('slider', { name: 'Share' }).focus();
    await userEvent.keyboard('{ArrowRight}{ArrowRight}{ArrowRight}{ArrowRight}');
    await expect(valueOf(canvas.getByRole('slider', { name: 'Share' }))).toBe(0.7);

    // An iPhone gets the number as text.
    const { OS } = Platform;
    Object.assign(Platform, { OS: 'ios' });
    marker.focus();
    await userEvent.keyboard('{ArrowRight}');
    Object.assign(Platform, { OS });
    await expect(marker).toHaveAttribute('aria-valuetext', '-1');
  },
};

export const Range: Story = {
  render: () => (
    <Box gap={24} maxWidth={360}>
      <Slider.Horizontal
        min={10}
        max={30}
        initialValues={[20, 20]}
        type="numbered"
        withDefaultBackground
        step={1}
        onChange={onRange}
      />
      <Slider.Horizontal min={0} max={10} initialValues={[8, 3]} variant="discrete" accessibilityLabel="Both ends" />
    </Box>
  ),
  play: async ({ canvas }) => {
    onRange.mockClear();
    const low = await canvas.findByRole('slider', { name: 'Min' });
    // Both markers have the same position: the drag moves the one that can go in its direction.
    await dragInStory(low, [
      [-10, 0],
      [-72, 0],
    ]);
    await waitFor(() => expect(onRange.mock.calls).toEqual([[15, 20]]));

    // Back at the same position, a tap beside them does so, too.
    await dragInStory(low, [
      [10, 0],
      [72, 0],
    ]);
    await waitFor(() => expect(onRange).toHaveBeenLastCalledWith(20, 20));
    await dragInStory(low, [], [-72, 0]);
    await waitFor(() => expect(onRange.mock.calls.slice(2)).toEqual([[15, 20]]));

    const field = canvas.getByRole('textbox', { name: 'Min' });
    await userEvent.clear(field);
    await userEvent.type(field, '25');
    await userEvent.tab();
    // A value above the maximum stays in the field to be corrected, and isn't reported.
    await expect(field).toHaveAttribute('aria-invalid', 'true');
    await expect(onRange).toHaveBeenCalledTimes(3);
    await userEvent.clear(field);
    await userEvent.type(field, '12');
    await userEvent.tab();
    await expect(field).toHaveAttribute('aria-invalid', 'false');
    await expect(onRange).toHaveBeenLastCalledWith(12, 20);
  },
};

export const InADrawer: Story = {
  render: (args) => (
    <BottomSheet.Standard isVisible title="Power" onClose={fn()}>
      <Slider.Horizontal {...args} accessibilityLabel="Power" />
    </BottomSheet.Standard>
  ),
};

function Thermostat() {
  const { colors } = useDesignSystem().semanticTkn;
  const [temperature, setTemperature] = useState(20);
  return (
    <Box gap={16}>
      <Typography variant="title_lg" textAlign="center">
        {temperature} °C
      </Typography>
      <Box flexDirection="row" justifyContent="center" gap={16}>
        <Slider.Vertical
          min={15}
          max={25}
          stepSize={0.5}
          initialVal={20}
          backgroundColor={colors.kuv_sem_color_temperature_warmContainer}
          onPanResponderGrant={onTouch}
          onPanResponderMove={(value) => {
            onMove(value);
            setTemperature(value);
          }}
          onChange={onRelease}
          valueText={(value) => `${value} °C`}
          accessibilityLabel="Temperature"
        />
        <Slider.Vertical min={5} max={5} initialVal={Number.NaN} onChange={onRelease} accessibilityLabel="Odd" />
      </Box>
    </Box>
  );
}

export const Vertical: Story = {
  render: () => <Thermostat />,
  play: async ({ canvas }) => {
    for (const mock of [onMove, onRelease, onTouch]) mock.mockClear();
    const slider = await canvas.findByRole('slider', { name: 'Temperature' });

    // The handle is near the middle: a tap on it doesn't change the value, but calls the callback.
    await dragInStory(slider, []);
    await waitFor(() => expect(onRelease.mock.calls).toEqual([[20]]));
    await expect(onTouch).toHaveBeenCalledOnce();
    await expect(onMove).not.toHaveBeenCalled();

    // Who scrolls the page with a finger on the track sets nothing.
    const scroll = [0, -20, -60].map((y) => [0, y] as const);
    for (const begin of [-150, 100]) await dragInStory(slider, scroll, [0, begin]);
    await expect(onTouch).toHaveBeenCalledOnce();
    await expect(onMove).not.toHaveBeenCalled();

    // A tap near its top edge, as beside the heading above it, doesn't set the highest value.
    const { height } = slider.getBoundingClientRect();
    await dragInStory(slider, [], [0, 22 - height / 2]);
    await waitFor(() => expect(onTouch).toHaveBeenCalledTimes(2));
    await expect(onMove).not.toHaveBeenCalled();
    await expect(onRelease).toHaveBeenLastCalledWith(20);

    // A tap further down sets the value there.
    await dragInStory(slider, [], [0, 100]);
    await waitFor(() => expect(onMove).toHaveBeenCalledWith(17.5));
    await expect(slider).toHaveAttribute('aria-valuetext', '17.5 °C');

    // Beyond the end it stops at the highest value.
    await dragInStory(
      slider,
      [
        [0, -50],
        [0, -500],
      ],
      [0, 88],
    );
    await waitFor(() => expect(onRelease).toHaveBeenLastCalledWith(25));

    slider.focus();
    await userEvent.keyboard('{ArrowDown}');
    await expect(onRelease).toHaveBeenLastCalledWith(24.5);

    // The browser may still scroll the page, also after the slider was drawn again.
    await expect(slider.parentElement).toHaveStyle({ touchAction: 'pan-y' });
  },
};
