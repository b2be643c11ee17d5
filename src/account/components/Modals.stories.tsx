/*
 * Shows the full-screen modals in Storybook and tests some of them by playing through them in a
 * browser. The stories cover a success, a failure, a text too long for the window and a
 * walkthrough of two pages. Elements are looked up through screen, which searches the whole
 * document, so they are found even where an overlay is rendered outside the story's own element.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { Modals } from './Modals';

export default { title: 'Account/Modals' } satisfies Meta;

/**
 * Shared by the stories, so calls add up across them. A story that counts calls has to clear its
 * mock first.
 */
const close = fn();
const done = fn();

export const Success: StoryObj = {
  render: () => (
    <Modals.Feedback
      modalType="brand"
      illustrationName="SUCCESS"
      title="Your password is changed"
      description="Sign in with your new password."
      primaryButton={{ label: 'Sign in', onPress: done }}
      onClose={close}
    />
  ),
  play: async () => {
    close.mockClear();
    // findByRole waits for the button to appear, which getByRole wouldn't do.
    await userEvent.click(await screen.findByRole('button', { name: 'Close' }));
    await expect(close).toHaveBeenCalledOnce();
  },
};

export const Failure: StoryObj = {
  render: () => (
    <Modals.Feedback
      modalType="error"
      illustrationName="GET_FEEDBACK"
      title="Feedback isn’t available"
      description="Try again later. Whatever you have written is kept until then."
      primaryButton={{ label: 'Got it', onPress: done }}
      onClose={close}
    />
  ),
};

/**
 * Repeats a sentence of 32 characters 60 times, 1920 in all, to push the button below the window's
 * edge.
 */
export const HigherThanTheWindow: StoryObj = {
  render: () => (
    <Modals.Feedback
      modalType="brand"
      illustrationName="SUCCESS"
      title="Your password is changed"
      description={'Sign in with your new password. '.repeat(60)}
      primaryButton={{ label: 'Sign in', onPress: done }}
      onClose={close}
    />
  ),
  play: async () => {
    const button = await screen.findByRole('button', { name: 'Sign in' });
    // Proves that the button starts out of sight. Without this the last check would also pass for
    // content that fits.
    await expect(button.getBoundingClientRect().top).toBeGreaterThan(window.innerHeight);
    let room = button.parentElement;
    // Climbs from the button to the nearest ancestor that scrolls. If there is none, room ends as
    // null, nothing is scrolled and the last check fails.
    while (room && getComputedStyle(room).overflowY !== 'auto') room = room.parentElement;
    if (room) room.scrollTop = room.scrollHeight;
    // After scrolling to the end the whole button has to lie within the window, with some space
    // below it.
    await expect(button.getBoundingClientRect().bottom).toBeLessThan(window.innerHeight);
  },
};

export const Walkthrough: StoryObj = {
  render: () => (
    <Modals.Walkthrough
      pages={[
        { illustrationName: 'WELCOME', title: 'Welcome', description: 'Your appliances are waiting for you.' },
        { illustrationName: 'SEARCH', title: 'Find a program', description: 'Tell us what is in the drum.' },
      ]}
      nextLabel="Next"
      doneLabel="Start"
      onDone={done}
      onClose={close}
    />
  ),
  play: async () => {
    done.mockClear();
    // Both pages are in the document from the start, so the test compares their positions rather
    // than their presence.
    const first = await screen.findByText('Your appliances are waiting for you.');
    const second = screen.getByText('Tell us what is in the drum.');
    // Pages can only be turned once their width is known. Until then they lie on top of each other.
    await waitFor(() =>
      expect(second.getBoundingClientRect().left).toBeGreaterThan(first.getBoundingClientRect().right),
    );
    await userEvent.click(screen.getByRole('button', { name: 'Next' }));
    // The same place offers "Next" until the last page is reached, so the wait for "Start" also
    // waits for the page to turn.
    await waitFor(() => expect(screen.getByRole('button', { name: 'Start' })).toBeVisible());
    await userEvent.click(screen.getByRole('button', { name: 'Start' }));
    await expect(done).toHaveBeenCalledOnce();
  },
};
