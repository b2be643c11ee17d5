/*
 * Shows three rows that swipe to the left, both ways and to the right, and plays drags and a key
 * press on them. The rows share the same spies, so the call counts add up from step to step and
 * the order of the steps matters.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { dragInStory } from '@/_shared/design-system/components/sliders/dragInStory';
import { CardView } from '../tiles/CardView';
import { TypedText } from '../visuals/TypedText';
import { SwipeableActionButton } from './SwipeableActionButton';

/**
 * The spies let the play function count the actions without any real effect.
 */
const meta = {
  component: SwipeableActionButton,
  args: {
    actionText: 'Start',
    actionIconName: 'play',
    secondActionText: 'Add',
    secondActionIconName: 'heart-outline',
    triggerAction: fn(),
    triggerSecondAction: fn(),
    setStartSwipe: fn(),
    invert: false,
  },
} satisfies Meta<typeof SwipeableActionButton>;
export default meta;

const Program = ({ name }: { name: string }) => (
  <CardView style={{ padding: 24 }}>
    <TypedText type="SUBTITLE">{name}</TypedText>
  </CardView>
);

/**
 * Each row's name is also the handle by which the drags find it.
 */
export const Rows: StoryObj<typeof meta> = {
  render: (args) => (
    <Box gap={8}>
      <SwipeableActionButton {...args}>
        <Program name="To the left" />
      </SwipeableActionButton>
      <SwipeableActionButton {...args} doubleAction>
        <Program name="Both ways" />
      </SwipeableActionButton>
      <SwipeableActionButton {...args} swipeToRight invert>
        <Program name="To the right" />
      </SwipeableActionButton>
    </Box>
  ),
  // Four buttons are expected: one each for the first and third row, and two for the row that goes
  // both ways.
  play: async ({ args, canvas }) => {
    const { triggerAction, triggerSecondAction, setStartSwipe } = args;
    // Turns a distance into a few growing offsets: -250 becomes -25, -50, -150 and -250.
    const drag = (name: string, distance: number) =>
      dragInStory(
        canvas.getByText(name),
        [0.1, 0.2, 0.6, 1].map((share) => [share * distance, 0]),
      );
    // The buttons behind the rows are loaded together with the code for swiping.
    await waitFor(() => expect(canvas.getAllByRole('button')).toHaveLength(4));

    await drag('To the left', -250);
    // The row reports false after it has scheduled its action, so once this call has arrived the
    // action can be checked without waiting.
    await waitFor(() => expect(setStartSwipe).toHaveBeenLastCalledWith(false));
    await expect(triggerAction).toHaveBeenCalledOnce();
    // With two directions a slow drag must pass 150 points, and 250 does.
    await drag('Both ways', 250);
    await waitFor(() => expect(triggerSecondAction).toHaveBeenCalledOnce());
    // This row has no action to the left, so the count stays at one.
    await drag('To the right', -250);
    await expect(triggerAction).toHaveBeenCalledOnce();

    // The distance is measured from the start of the touch. The gesture ends slowly, so that it isn't a fling.
    const creep = (distance: number) =>
      dragInStory(
        canvas.getByText('To the left'),
        [20, ...Array.from({ length: 20 }, (_, step) => distance - 19 + step)].map((x) => [-x, 0]),
      );
    // Moves to 20, then from 30 to 49 one point at a time. As -49 isn't below the threshold of
    // -50, nothing is triggered.
    await creep(49);
    await expect(triggerAction).toHaveBeenCalledOnce();
    // Ends at -52, just past the threshold, for the second call.
    await creep(52);
    await waitFor(() => expect(triggerAction).toHaveBeenCalledTimes(2));

    // The buttons also work by keyboard.
    canvas.getAllByRole('button', { name: 'Start' })[0]!.focus();
    // Enter presses the focused button, which calls the action directly, with no drag involved.
    await userEvent.keyboard('{Enter}');
    await expect(triggerAction).toHaveBeenCalledTimes(3);
  },
};
