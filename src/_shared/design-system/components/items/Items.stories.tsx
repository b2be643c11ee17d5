/*
 * Shows the different rows of `Item` and tests how they react to clicks and keys. Most rows report
 * to one shared spy, so a play that counts calls clears it first and then acts on elements found
 * by their role and accessible name. `Settings` and `Steppers` are components because their rows
 * are controlled: a row changes only when state that is held outside it changes. The remaining
 * rows get fixed props and are there to be looked at.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent } from 'storybook/test';
import { awaitOpening } from '@/app/core/awaitOpening';
import { ItemProgramType } from '../../model/ItemProgramType';
import type { TimeSlotVariant } from '../../model/itemTimeSlotVariants';
import { Badges } from '../badges/Badges';
import { Box } from '../Box';
import { Item } from './Item';
import { ItemImageSkeleton } from './ItemImageSkeleton';

/**
 * Shared by all stories here. A count is meaningful only after `mockClear` and only for rows that
 * are given this spy rather than a state setter.
 */
const onPress = fn();
/**
 * `as const` keeps the icon name a literal type instead of widening it to `string`.
 */
const action = { iconMonochromeName: 'icon.cross.delete', onPress } as const;

/**
 * The args reach only the first story, which spreads them into its action rows. The others render
 * without args.
 */
const meta = {
  component: Item.Action,
  args: { title: 'Remove appliance', iconMonochromeName: 'icon.cross.delete', onPress },
} satisfies Meta<typeof Item.Action>;
export default meta;

type Story = StoryObj<typeof meta>;
/**
 * Words too long to break at a space, for checking how a row copes with a title that doesn't fit.
 */
const long = 'Energieverbrauchskennzeichnungsverordnung und Datenschutzeinstellungen';

/**
 * The args are spread first, so that the title and variant of each row override them. Using the
 * variant as the title also gives each button the name by which the play finds it.
 */
export const ActionAlertInline: Story = {
  render: (args) => (
    <Box gap={8}>
      {(['standard', 'destructive', 'warning', 'success'] as const).map((variant) => (
        <Item.Action key={variant} {...args} title={variant} variant={variant} />
      ))}
      <Item.Action {...args} title="Disabled" variant="destructive" isDisabled />
      <Item.Action {...args} title={long} />
      <Item.Alert title="The water is off" />
      <Item.Alert
        title="Filter"
        description="It needs to be cleaned before the next program."
        feedback="Since yesterday"
        leadingIcon={{ variant: 'warning' }}
        trailingAction={{ iconMonochromeName: 'icon.common.close', accessibilityLabel: 'Close', onPress }}
        onPressMoreInfo={onPress}
      />
      <Item.Inline title="Serial number" feedback="31 0042 7719" />
      <Item.Inline title={long} feedback="An" />
      <Item.Inline title="Hidden" isVisible={false} />
    </Box>
  ),
  play: async ({ canvas }) => {
    onPress.mockClear();
    // The check of pointer events is turned off because user-event would otherwise throw on an
    // element that has `pointer-events: none`, instead of showing that a click does nothing.
    await userEvent.click(canvas.getByRole('button', { name: 'Disabled' }), { pointerEventsCheck: 0 });
    await expect(onPress).not.toHaveBeenCalled();
    await userEvent.click(canvas.getByRole('button', { name: 'warning' }));
    // Exactly one call means that the click on the disabled row added none and the click on
    // `warning` added one.
    await expect(onPress).toHaveBeenCalledOnce();
    // `queryByText` gives null when nothing is found, where `getByText` would throw before the
    // expectation is checked.
    await expect(canvas.queryByText('Hidden')).toBeNull();
  },
};

/**
 * Holds the state of the night mode switch and of the two radio rows. The other rows have fixed
 * values and don't change when pressed.
 */
function Settings() {
  // Starts switched on, so in the play the first click gives `false` and the space key then gives
  // `true` again.
  const [isOn, setIsOn] = useState(true);
  // Index of the chosen unit: 0 is Celsius, 1 is Fahrenheit.
  const [choice, setChoice] = useState(0);
  return (
    <Box gap={8}>
      <Item.Info
        title="Firmware"
        description="Up to date"
        leadingIcon={{ iconMonochromeName: 'icon.cross.info' }}
        trailingAction={{ iconMonochromeName: 'icon.common.chevron-right', onPress }}
      />
      <Item.Info
        title="Anna Lindqvist"
        description="anna@kuv.example"
        trailingAction={{ ...action, accessibilityLabel: 'Remove Anna' }}
        feedback={{ label: 'Since 3 May', badges: [<Badges.Standard key="owner" type="extended" label="Owner" />] }}
      />
      <Item.Info title="On the page's colour" backgroundColorKey="kuv_sem_color_surface_high" />
      <Item.Semantic
        title="Night mode"
        description="Quieter from 22:00 to 6:00"
        interactionType="toggle"
        isSelected={isOn}
        onPress={() => setIsOn(!isOn)}
        leadingIcon={{ iconMonochromeName: 'icon.wash.no-sound' }}
      />
      <Item.Semantic title="Off" interactionType="toggle" onPress={onPress} />
      <Item.Semantic
        title="Temperature"
        interactionType="navigation"
        onPress={onPress}
        feedback={{ label: '21 °C' }}
        leadingIcon={{ iconMonochromeName: 'icon.cross.temperature' }}
      />
      <Item.Semantic
        title="Ice maker"
        interactionType="navigation"
        onPress={onPress}
        feedback={{ badges: [<Badges.State key="on" label="On" variant="enabled" />] }}
      />
      <Item.Semantic
        title="Not available"
        interactionType="toggle"
        isSelected
        isEnabledByChildren={false}
        onPress={onPress}
      />
      <Item.Semantic
        title={long}
        interactionType="navigation"
        onPress={onPress}
        feedback={{ label: 'Ausgeschaltet' }}
      />
      {['Celsius', 'Fahrenheit'].map((title, index) => (
        <Item.Select
          key={title}
          title={title}
          description={index ? undefined : 'Used nearly everywhere'}
          interactionType="radio"
          isSelected={choice === index}
          onPress={() => setChoice(index)}
        />
      ))}
    </Box>
  );
}

export const InfoSemanticSelect: Story = {
  render: () => <Settings />,
  play: async ({ canvas }) => {
    onPress.mockClear();
    // Matched by its beginning only, so that further text of the row may follow the title in the
    // accessible name.
    const toggle = canvas.getByRole('switch', { name: /^Night mode/ });
    await userEvent.click(toggle);
    await expect(toggle).toHaveAttribute('aria-checked', 'false');

    // Set up before the key is pressed, so that the check afterwards covers what the space key
    // sets off. Flipping a switch must not count as opening a page.
    const isAwaited = awaitOpening('a page');
    // Keys go to the focused element, so the switch needs the focus before the space key is sent.
    toggle.focus();
    await userEvent.keyboard(' ');
    await expect(toggle).toHaveAttribute('aria-checked', 'true');
    await expect(isAwaited()).toBe(false);

    // Enter has to select a radio row as well. The choice goes from 0 to 1, which moves the
    // selection from Celsius to Fahrenheit.
    canvas.getByRole('radio', { name: 'Fahrenheit' }).focus();
    await userEvent.keyboard('{Enter}');
    await expect(canvas.getByRole('radio', { name: 'Fahrenheit' })).toHaveAttribute('aria-checked', 'true');

    // A row with a chevron can be pressed anywhere.
    await userEvent.click(canvas.getByText('Up to date'));
    // The switch and the radio rows call state setters, not the spy, so the single call comes from
    // the click on the description and was passed on to the chevron's `onPress`.
    await expect(onPress).toHaveBeenCalledOnce();
  },
};

/**
 * The first stepper is controlled and starts one below its maximum, so a single increase reaches
 * the limit. The second one reports to the spy and stays at 42.5.
 */
function Steppers() {
  const [rinses, setRinses] = useState(6);
  return (
    <>
      <Item.Stepper title="Rinses" value={rinses} min={0} max={7} onChange={setRinses} />
      <Item.Stepper
        title="Waschmitteldosierungsmenge"
        description="Von der Waschmaschine empfohlen"
        value={42.5}
        step={0.5}
        unit="ml"
        size="md"
        onChange={onPress}
      />
    </>
  );
}

/**
 * Each of the five variants is repeated four times, which makes 20 slots. Hours 0 to 3 are empty,
 * 4 to 7 negative, 8 to 11 neutral negative, 12 to 15 positive and 16 to 19 neutral positive, in
 * line with the label that calls 12 to 16 the cheapest.
 */
const day = (['emptyState', 'negative', 'neutralNegative', 'positive', 'neutralPositive'] as TimeSlotVariant[]).flatMap(
  (slot) => [slot, slot, slot, slot],
);

export const StepStepperProgramTimeSlots: Story = {
  render: () => (
    <Box gap={8}>
      {(['badge', 'basic', 'success', 'error'] as const).map((type, index) => (
        <Item.Step key={type} step={{ label: `${index + 1}`, type }} description="Hold the button for three seconds." />
      ))}
      <Steppers />
      <Item.Program
        title="Sport"
        description="For what has been worn outside"
        type={ItemProgramType.HIGHLIGHT}
        trailingAction={{
          iconMonochromeName: 'icon.common.favorite-outline',
          accessibilityLabel: 'Favourite',
          onPress,
        }}
      />
      <Item.Program
        title="Cotton 40 °C"
        description="Your most used program"
        type={ItemProgramType.PROMOTION}
        action={{ label: 'Start', onPress }}
      />
      <Item.TimeSlots title="Cheap energy today" slots={day} accessibilityLabel="Energy is cheapest from 12 to 16" />
    </Box>
  ),
  play: async ({ canvas }) => {
    // Takes the rinses from 6 to 7, which is the maximum.
    await userEvent.click(canvas.getByRole('button', { name: 'Increase: Rinses' }));
    await expect(canvas.getByText('7')).toBeVisible();
    // At the limit the button is marked by `aria-disabled`, so it can still be found by its role
    // and name.
    await expect(canvas.getByRole('button', { name: 'Increase: Rinses' })).toHaveAttribute('aria-disabled', 'true');
    // There are no data for the last four hours of the day.
    const slots = canvas.getByRole('img', { name: /cheapest/ }).lastElementChild!;
    // The cells are the last child of the picture because the axis comes before them. The 20 slots
    // of `day` are filled up with 4 empty ones to 24.
    await expect(slots.children).toHaveLength(24);
  },
};

/**
 * One source for the image row, the gallery and the promotion, since the play looks only at
 * labels.
 */
const photo = { uri: '/missing.png' };

export const NotificationImageGalleryPromo: Story = {
  render: () => (
    <Box gap={8}>
      <Item.Notification
        title="Your laundry is done"
        message="Take it out within half an hour, so that it doesn't crease."
        date="12:40"
        leadingIcon={{ iconMonochromeName: 'icon.wash.applinace-wm', variant: 'success' }}
        onPress={onPress}
        primaryAction={{ label: 'Keep it fresh', onPress }}
        secondaryAction={{ label: 'Later', onPress }}
      />
      <Item.Notification
        title="An icon that this app doesn't know yet"
        date="3 May"
        leadingIcon={{ iconMonochromeName: 'icon.cross.from-the-future' }}
        isRead
      />
      <Item.Image
        image={photo}
        category="Dessert"
        title="Apple crumble"
        description="45 minutes, for four people"
        onPress={onPress}
      />
      <ItemImageSkeleton image title description category />
      <Item.Gallery
        title="Last baked"
        images={['Bread', 'Cake', 'Pizza', 'Rolls', 'Quiche'].map((label) => ({ source: photo, label }))}
        onPressImage={onPress}
      />
      <Item.Promo
        title="Detergent for half a year"
        description="Delivered before you run out"
        image={photo}
        badge="-20 %"
        action={{ label: 'See the offer', onPress }}
      />
    </Box>
  ),
  play: async ({ canvas }) => {
    onPress.mockClear();
    await userEvent.click(canvas.getByRole('button', { name: 'Cake' }));
    // The gallery reports the index of the pressed image and not its label: `Cake` is the second
    // of five, hence 1.
    await expect(onPress).toHaveBeenCalledWith(1);
  },
};
