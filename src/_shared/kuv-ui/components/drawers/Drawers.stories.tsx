/*
 * Shows the older drawers in Storybook and checks how they open, close and report presses. The
 * drawers are controlled, so the stories either hold the open state in a small wrapper or pass a
 * fixed value and check only the calls. Overlays are looked up through `screen`, which searches
 * the whole document, while the drawer that is part of its page is found in the story's own
 * canvas. The mocks live at module level and keep their calls between runs, so a play function
 * that counts calls clears its mock first.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { TemperaturePicker } from '../pickers/TemperaturePicker';
import { turnWheel, wheelsAtRest } from '../pickers/wheelsInStory';
import { ButtonTextDark } from '../text-buttons/ButtonTextDark';
import { ButtonTextPrimary } from '../text-buttons/ButtonTextPrimary';
import { IconChar } from '../visuals/IconChar';
import { TypedText } from '../visuals/TypedText';
import { BottomFixedDrawer } from './BottomFixedDrawer';
import { MultioptionBottomDrawer } from './MultioptionBottomDrawer';
import { SwipeableBottomDrawer } from './SwipeableBottomDrawer';
import type { SwipeableBottomDrawerProps } from './SwipeableBottomDrawerProps';

const closeAction = fn();

/**
 * Plays the parent that a controlled drawer needs. `visible` and `closeAction` come after the
 * spread props, so the wrapper's own values win over any from the story's args.
 */
function Opened(props: SwipeableBottomDrawerProps) {
  const [visible, setVisible] = useState(false);
  const close = () => {
    setVisible(false);
    closeAction();
  };
  return (
    <>
      <ButtonTextPrimary onPress={() => setVisible(true)}>Open</ButtonTextPrimary>
      <SwipeableBottomDrawer {...props} visible={visible} closeAction={close} />
    </>
  );
}

const meta = {
  component: SwipeableBottomDrawer,
  render: (args) => <Opened {...args} />,
  args: {
    headerTitle: 'Start time',
    notUseUC: false,
    fixedBottomComponent: <ButtonTextDark>Confirm</ButtonTextDark>,
    renderFooter: <TypedText type="SMALL_LABEL">Prices come from your provider.</TypedText>,
    children: <TypedText>{'The program starts when power is cheap. '.repeat(30)}</TypedText>,
  },
} satisfies Meta<typeof SwipeableBottomDrawer>;
export default meta;

export const Swipeable: StoryObj<typeof meta> = {
  play: async ({ canvas }) => {
    closeAction.mockClear();
    await userEvent.click(canvas.getByRole('button', { name: 'Open' }));
    // The sheet's module is loaded when a drawer first opens, so the dialog has to be awaited. Its
    // name comes from `headerTitle`, which the drawer passes on as its accessibility label.
    await screen.findByRole('dialog', { name: 'Start time' });
    await userEvent.keyboard('{Escape}');
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    // Exactly one call: Escape must not report the closing a second time when the sheet has gone.
    await expect(closeAction).toHaveBeenCalledOnce();
    // Opening it again checks that the first closing left nothing behind that keeps the drawer
    // shut.
    await userEvent.click(canvas.getByRole('button', { name: 'Open' }));
    await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm' })).toBeVisible());
  },
};

const setTemperature = fn();

/** The usual content of a drawer. */
export const WithWheel: StoryObj = {
  render: () => (
    <SwipeableBottomDrawer
      visible
      headerTitle="Temperature"
      fixedBottomComponent={<ButtonTextDark>Confirm</ButtonTextDark>}
    >
      <TemperaturePicker
        initialTemperature={180}
        minTemperature={30}
        maxTemperature={280}
        increment={5}
        typeDegrees="°C"
        setTemperature={setTemperature}
      />
    </SwipeableBottomDrawer>
  ),
  play: async () => {
    const wheel = await screen.findByRole('slider', { name: 'Temperature' });
    await expect(wheel).toHaveAttribute('aria-valuetext', '180 °C');
    // Drops calls made before the wheel is turned, so that the list below holds only what the turn
    // caused.
    setTemperature.mockClear();
    await turnWheel(wheel, -84);
    // With an increment of 5 the step after 180 is 185. Comparing the whole list also checks that
    // the turn is reported once and without values in between.
    await waitFor(() => expect(setTemperature.mock.calls).toEqual([[185]]));
    await wheelsAtRest(document.body);
  },
};

const calls = fn();

/**
 * `isVisible` is fixed here and `onClose` only records, so the drawer stays open however often it
 * asks to be closed.
 */
export const Options: StoryObj = {
  render: () => (
    <MultioptionBottomDrawer
      isVisible
      cancelText="Cancel"
      onClose={() => calls('close')}
      options={[
        { label: 'Take a picture', icon: <IconChar iconName="camera" />, action: () => calls('camera') },
        { label: 'Aus der Fotobibliothek auswählen', icon: <IconChar iconName="file-upload" /> },
      ]}
    />
  ),
  play: async () => {
    calls.mockClear();
    await userEvent.click(await screen.findByRole('button', { name: 'Take a picture' }));
    // Each call is recorded as a list of arguments, and `flat` joins [['camera'], ['close']] into
    // one list. The order matters: the action comes before the closing.
    await expect(calls.mock.calls.flat()).toEqual(['camera', 'close']);
    // It stays open, since the parent component hasn't hidden it.
    await userEvent.click(screen.getByRole('button', { name: 'Cancel' }));
    // Two calls came from the option and the third is the "close" of the cancel button.
    await expect(calls).toHaveBeenCalledTimes(3);
  },
};

/**
 * The header's button is the only thing that changes the state, since a drawer in its page doesn't
 * report taps outside it.
 */
function Fixed() {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <Box height={600}>
      <BottomFixedDrawer
        variant="header-fixed"
        isExpanded={isExpanded}
        header={<ButtonTextPrimary onPress={() => setIsExpanded(!isExpanded)}>2 programs</ButtonTextPrimary>}
      >
        <TypedText>Cotton 40 °C</TypedText>
      </BottomFixedDrawer>
    </Box>
  );
}

export const AtTheFoot: StoryObj = {
  render: () => <Fixed />,
  play: async ({ canvas }) => {
    // Folded content must be absent and not merely hidden, because `queryByText` would find hidden
    // text too.
    await expect(canvas.queryByText(/Cotton/)).toBeNull();
    await userEvent.click(canvas.getByRole('button', { name: '2 programs' }));
    await waitFor(() => expect(canvas.getByText(/Cotton/)).toBeVisible());
  },
};

/**
 * The normal variant, held open without `onCollapse`. Its content is awaited because the overlay
 * is loaded on demand.
 */
export const Kit: StoryObj = {
  render: () => (
    <BottomFixedDrawer isExpanded header={<TypedText type="SUBTITLE">Energy</TypedText>} accessibilityLabel="Energy">
      <TypedText>Your panels make 2,4 kW now.</TypedText>
    </BottomFixedDrawer>
  ),
  play: async () => {
    await waitFor(() => expect(screen.getByText(/panels/)).toBeVisible());
  },
};
