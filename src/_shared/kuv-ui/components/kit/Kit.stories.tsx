/*
 * Shows the controls and cards of the small kit in Storybook and tests them. The `play` functions
 * find each element by its role and accessible name, press it and check what follows, so a changed
 * label or role breaks them too.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { DSList } from '@/_shared/design-system/components/lists/DSList';
import { KitIcon } from '@/media/icons/KitIcon';
import { Accordion } from './Accordion';
import { ButtonUnderline } from './ButtonUnderline';
import { CheckBoxButton } from './CheckBoxButton';
import { DynamicCard } from './DynamicCard';
import { ExpandableCard } from './ExpandableCard';
import { KitTypography } from './KitTypography';
import { RadioButton } from './RadioButton';
import { SwitchButton } from './SwitchButton';

/**
 * The args feed the first card of `Cards`; `Controls` has a `render` that takes none.
 */
const meta = {
  component: DynamicCard,
  args: {
    title: 'Eco delay',
    description: 'Starts when power is cheap',
    switchDefaultValue: false,
    onSwitchHandler: fn(),
  },
} satisfies Meta<typeof DynamicCard>;
export default meta;

type Story = StoryObj<typeof meta>;

function Choices() {
  const [isOn, setIsOn] = useState(false);
  // Checkbox, radio button and switch share one state, so a press on one shows on the others. The
  // first two report only the press and need the flip here, while the switch hands over the new
  // value itself.
  const choice = { selected: isOn, onPressHandler: () => setIsOn(!isOn) };
  return (
    <Box flexDirection="row" alignItems="center" gap={24}>
      <CheckBoxButton {...choice} accessibilityLabel="Box" />
      <CheckBoxButton accessibilityLabel="Empty box" />
      <RadioButton {...choice} accessibilityLabel="Radio" />
      <SwitchButton value={isOn} onValueChange={setIsOn} accessibilityLabel="Switch" />
      <SwitchButton disabled accessibilityLabel="Disabled switch" />
    </Box>
  );
}

export const Controls: Story = {
  render: () => (
    <Box gap={16}>
      <KitTypography size="20px" lineHeight="28px" weight="bold" colorScheme="blue-100">
        Energy
      </KitTypography>
      <KitTypography uppercase>In capitals</KitTypography>
      <ButtonUnderline onPress={fn()}>More information</ButtonUnderline>
      <Choices />
    </Box>
  ),
  play: async ({ canvas }) => {
    // A name given as a string must match in full, so "Box" doesn't also find "Empty box".
    await userEvent.click(canvas.getByRole('checkbox', { name: 'Box' }));
    // The radio button wasn't pressed: it's checked through the state it shares with the checkbox.
    await expect(canvas.getByRole('radio', { name: 'Radio' })).toBeChecked();
    // Without `selected` the box must still report an unchecked state.
    await expect(canvas.getByRole('checkbox', { name: 'Empty box' })).not.toBeChecked();
  },
};

/**
 * Declared outside the story because both `render` and `play` need the same spy.
 */
const onOpen = fn();

export const Cards: Story = {
  render: (args) => (
    <Box gap={16}>
      <DSList label="Schedule" ignoreHorizontalMargin>
        <DynamicCard {...args} />
        <DynamicCard
          title="Zeitplanübersicht und Programmauswahl"
          icon={<KitIcon name="IconApplianceAc" />}
          onNavigationHandler={onOpen}
        />
        <DynamicCard title="Not now" disabled onNavigationHandler={onOpen} />
      </DSList>
      <ExpandableCard title="Running" description="Shirts, 20 minutes left">
        <KitTypography>The cabinet refreshes and dries.</KitTypography>
      </ExpandableCard>
      <Accordion.Tip title="How do I save water?">
        <KitTypography>Wash full loads.</KitTypography>
      </Accordion.Tip>
      <Accordion.Tip title="Hidden" isVisible={false} />
    </Box>
  ),
  play: async ({ args, canvas }) => {
    // The spy outlives a single run, and calls left from an earlier one would break
    // `toHaveBeenCalledOnce` below.
    onOpen.mockClear();
    await userEvent.click(canvas.getByRole('switch', { name: 'Eco delay' }));
    // The switch starts at false from the args, so the first press reports true.
    await expect(args.onSwitchHandler).toHaveBeenLastCalledWith(true);
    // The pattern fixes only the start of the name, so text that follows it doesn't matter.
    await userEvent.click(canvas.getByRole('button', { name: /^Zeitplan/ }));
    await expect(onOpen).toHaveBeenCalledOnce();

    const tip = canvas.getByRole('button', { name: 'How do I save water?' });
    await userEvent.click(tip);
    // The content unfolds with an animation, so the check is repeated until it passes.
    await waitFor(() => expect(canvas.getByText('Wash full loads.')).toBeVisible());
    await userEvent.click(tip);
    // `queryByText` gives null where `getByText` would throw. The text goes only after the fold of
    // 200 ms has ended, hence the wait.
    await waitFor(() => expect(canvas.queryByText('Wash full loads.')).toBeNull());
    // Leaves this card open when the story ends.
    await userEvent.click(canvas.getByRole('button', { name: /^Running/ }));
  },
};
