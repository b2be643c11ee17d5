/*
 * Sets up the slider in four ways: a range in minutes, three named levels, a percentage on part of
 * a track, and a value in watts. The `play` function moves the first by keyboard and the next two
 * by dragging. It mainly counts calls, since the slider must report a value once and not again
 * when the drag ends.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { dragInStory } from '@/_shared/design-system/components/sliders/dragInStory';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconChar } from '../visuals/IconChar';
import { Slider } from './Slider';

/**
 * These bounds give the values 30, 45, 60, 75 and 90, with the thumbs starting on 45 and 90.
 */
const meta = {
  component: Slider,
  args: { min: 30, max: 90, step: 15, unit: 'm', initialValues: { min: 45, max: 90 }, onValueChanged: fn() },
} satisfies Meta<typeof Slider>;
export default meta;

const [onAllergy, onAllergyEnd, onLight] = [fn(), fn(), fn()];

/**
 * The controlled case: `value` comes from state, so the thumb stays where it is unless
 * `onSingleValueChanged` stores the new level. The icon of the current level is drawn larger.
 */
function Allergy() {
  const [level, setLevel] = useState(1);
  return (
    <Slider
      singleSlider
      snapped
      min={0}
      max={2}
      step={1}
      value={level}
      showSelection={false}
      renderStepScale={false}
      customTitles={['Gar nicht', 'Gelegentlich im Frühjahr', 'Stark']}
      svgIcons={[0, 1, 2].map((step) => (
        <IconChar
          key={step}
          iconName="vokra317-load"
          style={{ fontSize: step === level ? 48 : 40, color: step === level ? colors.veniceBlu : undefined }}
        />
      ))}
      onSingleValueChanged={(value) => {
        setLevel(value);
        onAllergy(value);
      }}
      onSingleValueChangeFinish={onAllergyEnd}
    />
  );
}

export const Kinds: StoryObj<typeof meta> = {
  render: (args) => (
    <Box gap={32} maxWidth={360}>
      <Slider {...args} />
      <Allergy />
      <Slider
        singleSlider
        changeOnFinish
        max={100}
        unit="%"
        partialValue={50}
        sliderLength={300}
        onSingleValueChanged={onLight}
      />
      <Slider
        singleSlider
        min={1000}
        max={9000}
        step={500}
        unit=" W"
        renderSingleSelection
        separateBy=" "
        noBorder
        stepsName={[{ name: 'Gentle' }, { name: 'Strong' }]}
      />
    </Box>
  ),
  play: async ({ args, canvas }) => {
    const onValueChanged = args.onValueChanged as ReturnType<typeof fn>;
    const low = await canvas.findByRole('slider', { name: 'Min' });
    // The spies may hold calls from an earlier run, and the checks below compare complete lists of
    // calls.
    for (const mock of [onValueChanged, onAllergy, onAllergyEnd, onLight]) mock.mockClear();
    await canvas.findByText('0h 45m - 1h 30m');
    low.focus();
    await userEvent.keyboard('{ArrowRight}{End}');
    // The arrow takes the lower thumb one step from 45 to 60. End takes it to 90, where the upper
    // thumb stands, and each key press is reported once.
    await expect(onValueChanged.mock.calls).toEqual([
      [60, 90],
      [90, 90],
    ]);
    await expect(canvas.getAllByText('1h 30m')).toHaveLength(2);

    // More than two sliders bear this name. The order on the page makes the first two the levels
    // and the percentage.
    const [allergy, light] = canvas.getAllByRole('slider', { name: 'Value' });
    await expect(allergy).toHaveAttribute('aria-valuetext', 'Gelegentlich im Frühjahr');

    await dragInStory(allergy!, [
      [10, 0],
      [150, 4],
    ]);
    // The end is reported once, with the level reached, 2.
    await waitFor(() => expect(onAllergyEnd.mock.calls).toEqual([[2]]));
    // Level 2 was already told during the drag, so the end of it mustn't tell it again.
    await expect(onAllergy.mock.calls).toEqual([[2]]);

    await dragInStory(light!, [
      [10, 0],
      [40, 0],
      [55, 0],
    ]);
    // With `changeOnFinish` the drag leads to one call, however many points it passes.
    await waitFor(() => expect(onLight).toHaveBeenCalledOnce());
  },
};
