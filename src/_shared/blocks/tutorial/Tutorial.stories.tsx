/*
 * Shows the tutorial blocks with sample content and plays through their main paths: reaching the
 * end, cancelling an alert, and pressing the next button in quick succession. The blocks leave
 * their state to an owner, so `Hosted` and `LongWalkthrough` hold it here. The mocks then show
 * which callbacks a path has reached.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { TapShield } from '@/_shared/design-system/components/taps/TapShield';
import type { TutorialProps } from './model/TutorialProps';
import { Spotlight } from './Spotlight';
import { Tutorial } from './Tutorial';
import { Walkthrough } from './Walkthrough';

/**
 * Keeps visibility and step in state, so that the tutorial can really advance and close within a
 * story.
 */
function Hosted(props: Omit<TutorialProps, 'isVisible'>) {
  const [isVisible, setIsVisible] = useState(true);
  const [selectedIndex, setSelectedIndex] = useState(0);
  return <Tutorial {...props} {...{ isVisible, setIsVisible, selectedIndex, setSelectedIndex }} />;
}

const meta = {
  title: 'Blocks/Tutorial',
  component: Hosted,
  args: { completeTutorial: fn(), onModalHide: fn() },
} satisfies Meta<typeof Hosted>;
export default meta;
type Story = StoryObj<typeof meta>;

/**
 * Waits for the button to appear, so a step may still be on its way in when this is called.
 */
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

export const Tips: Story = {
  args: {
    items: [
      {
        ownPicture: 'images/TUTORIALS.MW.DASHBOARD.STEP_01',
        title: 'Send a recipe',
        description: 'Power and time are set for you.',
      },
      { ownPicture: 'images/TUTORIALS.MW.DASHBOARD.STEP_02', description: 'We tell you when your food is ready.' },
    ],
  },
};

export const ToTheEnd: Story = {
  args: Tips.args,
  play: async ({ args }) => {
    await press('Next');
    await screen.findByRole('img', { name: 'Step 2 of 2' });
    await press('Got it');
    // Hiding may take a moment after the press, hence the waiting. By then completion must have
    // been reported exactly once.
    await waitFor(() => expect(args.onModalHide).toHaveBeenCalledOnce());
    await expect(args.completeTutorial).toHaveBeenCalledOnce();
  },
};

export const Alert: Story = {
  args: {
    items: [{ illustrationName: 'DANGER', title: 'Remove the cellar?', description: 'Its wine list goes with it.' }],
    isBgRed: true,
    suggestionText: 'You can export the list first.',
    checkboxText: 'I have saved my list',
    checkboxAction: fn(),
    confirmButtonText: 'Remove',
    isConfirmButtonDisabled: true,
    cancelButtonText: 'Cancel',
    cancelButtonAction: fn(),
  },
  // Cancelling must call its own action and not count as completing the tutorial. The checkbox is
  // pressed first to show that its action is independent of that.
  play: async ({ args }) => {
    await userEvent.click(await screen.findByRole('checkbox'));
    await press('Cancel');
    await expect(args.checkboxAction).toHaveBeenCalledOnce();
    await expect(args.cancelButtonAction).toHaveBeenCalledOnce();
    await expect(args.completeTutorial).not.toHaveBeenCalled();
  },
};

/**
 * The rows are made up: the first hole is 64 high and the second 112, so the text below moves down
 * with the step.
 */
export const OverAScreen: StoryObj = {
  render: () => (
    <Box height={600} backgroundColor="#0A648B">
      <Spotlight
        visible
        onDone={() => {}}
        steps={[
          { text: 'Look for a program by its name.', row: { top: 70, height: 64 } },
          { text: 'Tap a program to start it.', row: { top: 190, height: 112 } },
        ]}
      />
    </Box>
  ),
};

/**
 * Stands outside the component so that the play function can check the same mock that the last
 * button calls.
 */
const done = fn();

function LongWalkthrough() {
  const [selectedIndex, setSelectedIndex] = useState(0);
  return (
    <Box height={600}>
      <Walkthrough
        items={['One', 'Two', 'Three', 'Four'].map((title) => ({ title, description: '' }))}
        {...{ selectedIndex, setSelectedIndex }}
        lastStepButtonText="Begin"
        lastStepButtonOnPress={done}
      />
      <TapShield />
    </Box>
  );
}

/**
 * Presses the same spot repeatedly, like a finger that doesn't wait for the steps. Surplus presses
 * must not set off the action of the last step, but a later, deliberate one must.
 */
export const QuickFingers: StoryObj = {
  render: () => <LongWalkthrough />,
  async play({ canvas }) {
    const button = await canvas.findByTestId('walkthrough-next');
    // Measured once, since the taps should stay at this point even if something else comes to lie
    // there.
    const { left, top, width, height } = button.getBoundingClientRect();
    const [x, y] = [left + width / 2, top + height / 2];
    // Looked up anew for each tap, so that a tap hits whatever is on top at that moment instead of
    // going straight to the button.
    const below = () => document.elementFromPoint(x, y)!;
    // Waits until the topmost element at that point belongs to the button, which means that
    // nothing covers it.
    const canBePressed = () => waitFor(() => expect(button).toContainElement(below() as HTMLElement));
    const tap = async () => {
      await userEvent.pointer({ keys: '[MouseLeft]', target: below(), coords: { pageX: x, pageY: y } });
      await new Promise((resolve) => setTimeout(resolve, 100));
    };
    await canBePressed();
    // With four pages, three taps lead from the first to the last, where the button says "Begin".
    for (let count = 0; count < 3; count++) await tap();
    await expect(button).toHaveTextContent('Begin');
    // It was meant for another "Next".
    await tap();
    await expect(done).not.toHaveBeenCalled();
    // Once the button is uncovered again, a single tap has to get through.
    await canBePressed();
    await tap();
    await expect(done).toHaveBeenCalledOnce();
  },
};
