/*
 * Shows the round buttons side by side in Storybook and checks which of them react to a press. The
 * buttons share one spy from the args, so its call count tells how many presses got through in
 * total. The second story shows menu rows and has no checks of its own.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, userEvent } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { IconChar } from '../visuals/IconChar';
import { TypedText } from '../visuals/TypedText';
import { ButtonCircle } from './ButtonCircle';
import { ButtonCircleGradient } from './ButtonCircleGradient';
import { ButtonCircleIcon } from './ButtonCircleIcon';
import { DrawerButton } from './DrawerButton';
import { GradientButton } from './GradientButton';
import { Hr } from './Hr';
import { IconCircleButton } from './IconCircleButton';

/**
 * `satisfies` checks the args without widening their type, so `StoryObj` still sees which ones are
 * already set and doesn't ask for them again in a story.
 */
const meta = {
  component: ButtonCircleIcon,
  args: {
    accessibilityLabel: 'Back',
    iconName: 'arrow-left',
    onPress: fn(),
    disabled: false,
    withShadow: false,
    isBgRed: false,
    counter: 0,
  },
} satisfies Meta<typeof ButtonCircleIcon>;
export default meta;

type Story = StoryObj<typeof meta>;

/**
 * Spread into a Box for each line of buttons. Without `as const`, 'row' and 'wrap' would widen to
 * plain strings.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;
const blue = [colors.easternBlu, colors.veniceBlu];

/**
 * Each group shows variants next to each other, including disabled ones. Among the three fabrics,
 * index 1 is selected, so "Synthetics" is blue with white text and its neighbours have dark text.
 */
export const Round: Story = {
  // The controls of Storybook reach the first button through `args`. The others have fixed props
  // and share just `onPress`.
  render: ({ onPress, ...args }) => (
    <Box gap={12}>
      <Box {...row}>
        <ButtonCircleIcon onPress={onPress} {...args} />
        <ButtonCircleIcon accessibilityLabel="Close" iconName="x-close" isBgRed onPress={onPress} />
        <ButtonCircleIcon accessibilityLabel="Warning" iconName="exclamation-triangle" isRed onPress={onPress} />
        <ButtonCircleIcon accessibilityLabel="Favourite" iconName="heart-outline" withShadow onPress={onPress} />
        <ButtonCircleIcon
          accessibilityLabel="Filter"
          iconName="funnel"
          gradientColors={blue}
          color={colors.solidWhite}
          counter={3}
          onPress={onPress}
        />
        <ButtonCircleIcon accessibilityLabel="Copy" iconName="copy" disabled onPress={onPress} />
        <ButtonCircleIcon
          accessibilityLabel="Refresh"
          isSvgIconComponent
          iconSvgName="RefreshIcon"
          color={colors.veniceBlu}
          onPress={onPress}
        />
        <Button.Icon accessibilityLabel="The newer one" iconMonochromeName="icon.common.close" onPress={onPress!} />
      </Box>
      <Box {...row}>
        <ButtonCircle accessibilityLabel="More" onPress={onPress} withShadow>
          <TypedText type="SUBTITLE">+</TypedText>
        </ButtonCircle>
        <ButtonCircle accessibilityLabel="Less" onPress={onPress} background={false} withShadow>
          <TypedText type="SUBTITLE">−</TypedText>
        </ButtonCircle>
        <IconCircleButton accessibilityLabel="Go back" iconName="arrow-left" style={{ fontSize: 40 }} />
        <IconCircleButton accessibilityLabel="Play" svgName="play" svgColor={colors.solidWhite} gradientColors={blue} />
        <IconCircleButton accessibilityLabel="Information" iconName="info-circle" disabled noShadow />
        <IconCircleButton text="Dock" iconName="quenix-dock" style={{ fontSize: 40 }} />
      </Box>
      <Box {...row}>
        <ButtonCircleGradient accessibilityLabel="Filters" gradientColors={blue} onPress={onPress}>
          <IconChar iconName="funnel" style={{ color: colors.solidWhite, fontSize: 40 }} />
        </ButtonCircleGradient>
        <ButtonCircleGradient square width={96} gradientColors={blue} onPress={onPress}>
          <TypedText type="DESCRIPTION_BOLD" color={colors.solidWhite}>
            Eco
          </TypedText>
        </ButtonCircleGradient>
        <ButtonCircleGradient square width={96} gradientColors={blue} onPress={onPress} disabled>
          <TypedText type="DESCRIPTION_BOLD" color={colors.solidWhite}>
            Turbo
          </TypedText>
        </ButtonCircleGradient>
      </Box>
      {['Cotton', 'Synthetics', 'Funktionswäsche und Sportbekleidung mit Membran'].map((title, index) => (
        <GradientButton key={title} selected={index === 1} onPress={onPress} style={shadows.little}>
          <TypedText type="DESCRIPTION_BOLD" color={index === 1 ? colors.solidWhite : colors.mineShaft}>
            {title}
          </TypedText>
        </GradientButton>
      ))}
      <GradientButton disabled onPress={onPress}>
        <TypedText type="DESCRIPTION_BOLD">Wool</TypedText>
      </GradientButton>
    </Box>
  ),
  // The order matters, because the spy adds up its calls: the disabled buttons have to be checked
  // while the count is still zero.
  play: async ({ args, canvas }) => {
    // With `pointerEventsCheck: 0`, user-event clicks even where the styles switch off pointer
    // events. Otherwise it would throw for such an element, and the test would end before it could
    // show that nothing was called.
    await userEvent.click(canvas.getByRole('button', { name: 'Copy' }), { pointerEventsCheck: 0 });
    await userEvent.click(canvas.getByRole('button', { name: 'Turbo' }), { pointerEventsCheck: 0 });
    await expect(args.onPress).not.toHaveBeenCalled();
    // The name contains the counter, so this also checks that the 3 is announced. A string has to
    // match the whole name, which keeps the button called "Filters" out.
    await userEvent.click(canvas.getByRole('button', { name: 'Filter, 3' }));
    // Found as a checkbox, since GradientButton sets that role. Its name comes from the text
    // inside.
    await userEvent.click(canvas.getByRole('checkbox', { name: 'Cotton' }));
    // Two disabled presses add 0, then "Filter, 3" and "Cotton" add 1 each, which makes 2.
    await expect(args.onPress).toHaveBeenCalledTimes(2);
  },
};

/**
 * Covers a counter, a "new" badge and a long title that has to share its row with a badge. The
 * last row has a counter of 0 and so shows no badge. It also leaves out `isLastItem`, so the line
 * below it comes from Hr.
 */
export const DrawerRows: Story = {
  // Takes nothing but `onPress`, as the other args describe a ButtonCircleIcon.
  render: ({ onPress }) => (
    <Box>
      <DrawerButton icon="time-schedule" title="Schedules" onPress={onPress} isLastItem badgeCounterValue={4} />
      <DrawerButton icon="tips" title="Tips and hints" onPress={onPress} isLastItem showBadgeNew />
      <DrawerButton
        icon="wrench"
        title="Wartungserinnerungen und Entkalkung"
        onPress={onPress}
        isLastItem
        showBadgeNew
      />
      <DrawerButton icon="question-mark-circle" title="Help" onPress={onPress} badgeCounterValue={0} />
      <Hr />
    </Box>
  ),
};
