/*
 * Tries out the standard popup and the tutorial in the browser, with keyboard, pointer and a low
 * window. Most of the checks concern focus: where it goes on opening, that it stays inside, and
 * that it returns to the button that opened the popup. Dialogs are looked up through screen
 * instead of canvas, since they needn't be rendered within the story's own element.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { Dimensions } from 'react-native';
import { expect, fireEvent, fn, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import type { PopupStandardProps } from '../../model/PopupStandardProps';
import { ActionButton } from '../button/ActionButton';
import { Popup } from './Popup';

/**
 * Kept outside the args so that the play function can check the same mock that the primary button
 * calls.
 */
const onConfirm = fn();

/**
 * Holds the visibility that the popup leaves to its parent. The args are spread first, so the
 * state and the close handler here win over values of the same name.
 */
function Opened(props: PopupStandardProps) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <ActionButton label="Open" onPress={() => setIsVisible(true)} />
      <Popup.Standard {...props} isVisible={isVisible} onCloseHandler={() => setIsVisible(false)} />
    </>
  );
}

const meta = {
  component: Popup.Standard,
  render: (args) => <Opened {...args} />,
  args: {
    illustrationName: 'DANGER',
    contents: [
      {
        title: 'Leave the family group?',
        description: ['You will no longer see the appliances that others share with you.', 'Your own stay yours.'],
      },
      {
        checkbox: {
          label: 'I have read this',
          onPress: fn(),
          required: true,
          errorMessage: 'Please tick this box first.',
        },
      },
    ],
    primaryButton: { label: 'Leave group', variant: 'dangerPrimary', onPress: onConfirm },
    ghostButton: { label: 'Cancel', onPress: fn() },
  },
} satisfies Meta<typeof Popup.Standard>;
export default meta;

type Story = StoryObj<typeof meta>;

export const Standard: Story = {
  play: async ({ canvas }) => {
    // Calls of an earlier run would otherwise be counted in the checks below.
    onConfirm.mockClear();
    const opener = canvas.getByRole('button', { name: 'Open' });
    opener.focus();
    // Opening by key leaves the focus on the opener, to which it has to return at the end.
    await userEvent.keyboard('{Enter}');
    const dialog = await screen.findByRole('dialog', { name: 'Leave the family group?' });
    // The focus has to be on the dialog itself and not on one of its buttons, or the next Enter
    // would press that button.
    await waitFor(() => expect(dialog).toHaveFocus());
    // Whoever was typing, or presses Enter twice, doesn't answer what has only just opened.
    await userEvent.keyboard('{Enter} ');
    await expect(dialog).toBeVisible();
    // The person looks at another window, and comes back.
    await fireEvent.focusOut(dialog);
    // The space bar would press a button if the focus had moved to one; the dialog must still have
    // it.
    await userEvent.keyboard(' ');
    await expect(dialog).toHaveFocus();
    // Neither does the dimmed page behind the popup take the focus: a key would close it.
    for (const name of ['Close', 'I have read this', 'Leave group', 'Cancel', 'Close']) {
      // Five presses for four controls: after "Cancel" the focus has to wrap around to "Close".
      await userEvent.tab();
      await expect(document.activeElement).toHaveAccessibleName(name);
    }

    await userEvent.keyboard('{Escape}');
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    // Closing is asynchronous, so both the removal and the return of the focus are waited for.
    await waitFor(() => expect(opener).toHaveFocus());

    await userEvent.click(opener);
    await userEvent.click(await screen.findByRole('button', { name: 'Leave group' }));
    // The required checkbox is still empty, so the button must show the error message instead of
    // confirming. Once it is ticked, the same button confirms exactly once.
    await expect(onConfirm).not.toHaveBeenCalled();
    await screen.findByText('Please tick this box first.');
    await userEvent.click(screen.getByRole('checkbox', { name: 'I have read this' }));
    await userEvent.click(screen.getByRole('button', { name: 'Leave group' }));
    await expect(onConfirm).toHaveBeenCalledOnce();
  },
};

export const LongText: Story = {
  // Rendered without Opened and without isVisible, so the popup has to be open from the start. The
  // same goes for the low window below.
  render: (args) => <Popup.Standard {...args} />,
  args: {
    illustrationName: undefined,
    contents: Array.from({ length: 8 }, (_, index) => ({
      title: `${index + 1}. Energieeffizienzprogrammauswahl`,
      description: 'The content scrolls between the close control and the buttons, which stay in reach.',
    })),
    onCloseHandler: fn(),
  },
  play: async () => {
    // With eight blocks of text the button would be pushed out of the window if it scrolled along
    // with them.
    const button = await screen.findByRole('button', { name: 'Leave group' });
    await waitFor(() => expect(button).toBeVisible());
  },
};

/** As on a phone on its side, where the picture would leave no room for the question. */
export const LowWindow: Story = {
  render: (args) => <Popup.Standard {...args} />,
  args: { illustrationName: undefined, mediaUrl: 'https://kuv.example/door.png', onCloseHandler: fn() },
  beforeEach() {
    // Replaces the window's size before the story renders, as 390 high and 844 wide. The returned
    // function restores the real one, or later stories would be laid out for the low window too.
    const window = spyOn(Dimensions, 'get').mockReturnValue({ width: 844, height: 390, scale: 1, fontScale: 1 });
    return () => window.mockRestore();
  },
  play: async () => {
    const close = (await screen.findByRole('button', { name: 'Close' })).getBoundingClientRect();
    const title = screen.getByRole('heading', { name: 'Leave the family group?' }).getBoundingClientRect();
    // Measures the space between the close control and the title. If the control ends at 60 and
    // the title begins at 110, the 50 between them pass; a picture 200 high in that place would
    // not.
    await expect(title.top - close.bottom).toBeLessThan(100);
  },
};

/**
 * Renders another component than the meta names, hence the plain StoryObj type.
 */
export const Tutorial: StoryObj = {
  render: () => (
    <Popup.Tutorial
      nextLabel="Next"
      finishLabel="Create group"
      onClose={fn()}
      steps={[
        {
          title: 'One home, one group',
          description: 'Share your appliances with those who live with you.',
          illustrationName: 'WELCOME',
        },
        { title: 'You decide', description: 'Choose who may only watch and who may also start programs.' },
      ]}
    />
  ),
  play: async () => {
    // With two steps, a single press leads to the last one, where the button has to carry the
    // finishing label.
    await userEvent.click(await screen.findByRole('button', { name: 'Next' }));
    await screen.findByRole('button', { name: 'Create group' });
  },
};
