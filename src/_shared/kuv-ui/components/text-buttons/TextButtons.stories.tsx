/*
 * Shows the text buttons, links and chips in Storybook and checks their presses in `play`
 * functions. The stories share the `onPress` mock from the meta's args, while callbacks outside
 * those args are mocks at module level, which `render` passes on and `play` inspects. Those mocks
 * outlive a single run, so each `play` clears the ones it checks before it acts. Two small
 * components hold the state that the loader and the chips leave to their callers.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Btn } from './Btn';
import { ButtonBase } from './ButtonBase';
import { ButtonLoader } from './ButtonLoader';
import { ButtonTextDark } from './ButtonTextDark';
import { ButtonTextPill } from './ButtonTextPill';
import { ButtonTextPrimary } from './ButtonTextPrimary';
import { ButtonTextPrimaryEmoji } from './ButtonTextPrimaryEmoji';
import { ButtonTextTransparentUnderlined } from './ButtonTextTransparentUnderlined';
import { ButtonTextTransparentUnderlinedIcon } from './ButtonTextTransparentUnderlinedIcon';
import { ButtonTextWarn } from './ButtonTextWarn';

/**
 * The args fit `ButtonTextPrimary`, and every story inherits them unless it sets its own.
 */
const meta = {
  component: ButtonTextPrimary,
  args: { children: 'Save', onPress: fn(), disabled: false, iconName: 'play', reverse: false, withShadow: false },
} satisfies Meta<typeof ButtonTextPrimary>;
export default meta;

type Story = StoryObj<typeof meta>;

/**
 * The keys serve as labels too, so each row of buttons names its component.
 */
const kinds = { ButtonTextPrimary, ButtonTextPrimaryEmoji, ButtonTextDark, ButtonTextWarn };
/**
 * Long words with few places to break, to show how labels wrap or shorten.
 */
const long = 'Hauswirtschaftsraumbeleuchtung jetzt zeitgesteuert ausschalten';
const onDisablePress = fn();

export const Colored: Story = {
  // Only the first button takes all the args and so follows the controls; the others get just
  // `onPress` from them.
  render: ({ onPress, ...args }) => (
    <Box gap={4}>
      <ButtonTextPrimary onPress={onPress} {...args} />
      {Object.entries(kinds).map(([name, Kind]) => (
        <Box key={name}>
          <Kind onPress={onPress}>{name}</Kind>
          <Box flexDirection="row" flexWrap="wrap" gap={8}>
            <Kind onPress={onPress} iconName="time-schedule">
              Plan
            </Kind>
            <Kind onPress={onPress} iconName="chevron-right" reverse>
              Next
            </Kind>
            <Kind onPress={onPress} disabled iconName="stop">
              Stop
            </Kind>
          </Box>
        </Box>
      ))}
      <ButtonTextPrimary onPress={onPress} withShadow iconName="add-circle">
        {long}
      </ButtonTextPrimary>
      <ButtonTextPrimaryEmoji onPress={onPress} afterTextEmoji="party">
        Well done
      </ButtonTextPrimaryEmoji>
      <Box flexDirection="row" alignItems="center" gap={8}>
        <ButtonBase sign onPress={onPress} style={{ width: 44, backgroundColor: colors.jaggedIce }}>
          +
        </ButtonBase>
        <Button.Action label="The newer one" variant="primaryBrand" onPress={onPress!} />
      </Box>
    </Box>
  ),
  play: async ({ args, canvas }) => {
    // Each of the four kinds has a "Stop" button, hence the first of several. Without
    // `pointerEventsCheck: 0`, user-event would throw if the disabled button has `pointer-events:
    // none`, instead of trying the click.
    await userEvent.click(canvas.getAllByRole('button', { name: 'Stop' })[0]!, { pointerEventsCheck: 0 });
    await expect(args.onPress).not.toHaveBeenCalled();
    await userEvent.click(canvas.getByRole('button', { name: 'Save' }));
    // Exactly once also shows that the click on "Stop" added nothing.
    await expect(args.onPress).toHaveBeenCalledOnce();
  },
};

export const DisabledWithReason: Story = {
  // The design gives it the colours of a disabled button although it can be pressed, so their contrast isn't checked.
  parameters: { a11y: { config: { rules: [{ id: 'color-contrast', enabled: false }] } } },
  render: ({ onPress }) => (
    <ButtonTextDark disabled onDisablePress={onDisablePress} onPress={onPress}>
      Explains itself
    </ButtonTextDark>
  ),
  play: async ({ args, canvas }) => {
    // Drops calls from an earlier run, which would break the exact comparison below.
    onDisablePress.mockClear();
    await userEvent.click(canvas.getByRole('button', { name: 'Explains itself' }));
    // One call with an empty list of arguments: the press event must not be passed on.
    await expect(onDisablePress.mock.calls).toEqual([[]]);
    await expect(args.onPress).not.toHaveBeenCalled();
  },
};

const onEndLoading = fn();

/**
 * Plays the caller of a `ButtonLoader`: it raises the flag on a press and lowers it after 300 ms.
 */
function Saving({ onPress }: { onPress?: () => void }) {
  const [isSaving, setIsSaving] = useState(false);
  const save = () => {
    onPress?.();
    setIsSaving(true);
    // The delay leaves time for a second click while the button is still loading.
    setTimeout(() => setIsSaving(false), 300);
  };
  return <ButtonLoader text="Save changes" onPress={save} isButtonPressed={isSaving} onEndLoading={onEndLoading} />;
}

export const WithLoader: Story = {
  render: ({ onPress }) => (
    <Box gap={12}>
      <Saving onPress={onPress} />
      <ButtonLoader text="Saving" isButtonPressed />
      <ButtonLoader text="Disabled" disabled />
      <ButtonLoader text="Disabled, but white" disabled ignoreDisableStyle style={{ backgroundColor: 'white' }} />
      <ButtonLoader text={long} style={{ backgroundColor: colors.mineShaft }} />
    </Box>
  ),
  play: async ({ args, canvas }) => {
    onEndLoading.mockClear();
    // The name can still be found during loading, as the button has `text` as its accessibility
    // label even when the visible text is gone.
    const button = canvas.getByRole('button', { name: 'Save changes' });
    await userEvent.click(button);
    // Falls into the loading time, when the button is disabled, so `onPress` must stay at one
    // call.
    await userEvent.click(button, { pointerEventsCheck: 0 });
    await expect(args.onPress).toHaveBeenCalledOnce();
    // Has to run before the 300 ms are over: the end may be reported only once the flag has
    // fallen.
    await expect(onEndLoading).not.toHaveBeenCalled();
    // Retries until the timer has lowered the flag and the loader's effect has run.
    await waitFor(() => expect(onEndLoading).toHaveBeenCalledOnce());
  },
};

const remove = fn();

/**
 * Keeps the selection that the chips don't hold themselves; several can be chosen at once.
 */
function Categories() {
  const [chosen, setChosen] = useState(['Soups']);
  // Removes a chosen name and appends any other: from Soups, pressing Cakes gives Soups and Cakes,
  // and pressing it again gives Soups.
  const toggle = (name: string) =>
    setChosen(chosen.includes(name) ? chosen.filter((other) => other !== name) : [...chosen, name]);
  return ['Soups', 'Cakes', 'Hauptgerichte mit Fleisch'].map((name) => (
    <ButtonTextPill key={name} selected={chosen.includes(name)} onPress={() => toggle(name)}>
      {name}
    </ButtonTextPill>
  ));
}

export const LinksAndPills: Story = {
  render: ({ onPress }) => (
    <Box gap={12} alignItems="flex-start">
      <ButtonTextTransparentUnderlined onPress={onPress} textStyle={{ color: colors.veniceBlu }}>
        Skip for now
      </ButtonTextTransparentUnderlined>
      <ButtonTextTransparentUnderlined onPress={onPress} hideUnderline>
        Without a line
      </ButtonTextTransparentUnderlined>
      <ButtonTextTransparentUnderlinedIcon
        onPress={onPress}
        iconName="phone-handset-signal"
        iconStyle={{ color: colors.veniceBlu }}
        textStyle={{ color: colors.veniceBlu }}
      >
        Call support
      </ButtonTextTransparentUnderlinedIcon>
      <ButtonTextTransparentUnderlined onPress={onPress} numberOfLines={0}>
        {long}
      </ButtonTextTransparentUnderlined>
      <Box flexDirection="row" flexWrap="wrap" gap={10}>
        <Categories />
        <ButtonTextPill selected onPress={onPress} onXPress={remove}>
          12 May
        </ButtonTextPill>
        <ButtonTextPill iconName="checkmark" onPress={onPress}>
          Done
        </ButtonTextPill>
        <ButtonTextPill disabled dotColor={colors.madang}>
          Only a tag
        </ButtonTextPill>
      </Box>
      <Btn onPress={onPress} accessibilityLabel="Bare" style={{ width: 120, backgroundColor: colors.cararra }} />
    </Box>
  ),
  play: async ({ args, canvas }) => {
    remove.mockClear();
    const cakes = canvas.getByRole('checkbox', { name: 'Cakes' });
    // Goes to `toggle` in `Categories`, not to the story's `onPress`, which the last check relies
    // on.
    await userEvent.click(cakes);
    await expect(cakes).toBeChecked();
    // Only the "12 May" chip has `onXPress`, so there is a single button of this name.
    await userEvent.click(canvas.getByRole('button', { name: 'Remove' }));
    await expect(remove).toHaveBeenCalledOnce();
    // That chip has an `onPress` as well, so this shows that removing it doesn't also select it.
    await expect(args.onPress).not.toHaveBeenCalled();
  },
};
