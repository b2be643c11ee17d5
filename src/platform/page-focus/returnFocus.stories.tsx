/*
 * Plays through two buttons that are busy while a dialog opens, to see when `returnFocus` gives
 * the focus back. One button stays busy until after its dialog has closed, the other is ready
 * again behind the open dialog. Both have to get the focus after Escape, but not once the page's
 * key has changed.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { CustomModal } from '@/_shared/design-system/components/popup/CustomModal';
import { returnFocus } from './returnFocus';

/**
 * Read anew through the callback given to `returnFocus`, so a new value counts as a change of
 * page.
 */
let page = 'first';

/** A button that works until its question has been answered, or until the question is asked. */
function Start({ label, isBusyMeanwhile }: { label: string; isBusyMeanwhile: boolean }) {
  const [isBusy, setIsBusy] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const start = () => {
    setIsBusy(true);
    setTimeout(setIsAsking, 100, true);
    // The dialog opens at 100 ms and this button is enabled at 200 ms, so it has to wait for the
    // focus until the dialog is gone.
    if (!isBusyMeanwhile) setTimeout(setIsBusy, 200, false);
  };
  const close = () => {
    setIsAsking(false);
    setTimeout(setIsBusy, 100, false);
  };
  return (
    <>
      <ActionButton label={label} onPress={start} isLoading={isBusy} />
      <CustomModal isVisible={isAsking} onClose={close}>
        <ActionButton label="Now" onPress={close} />
      </CustomModal>
    </>
  );
}

const meta = {
  render: () => (
    <>
      <Start label="Start" isBusyMeanwhile />
      <Start label="Plan" isBusyMeanwhile={false} />
    </>
  ),
} satisfies Meta;
export default meta;

export const AfterAQuestion: StoryObj<typeof meta> = {
  async play() {
    returnFocus(() => page);
    const ask = async (name: string) => {
      screen.getByRole('button', { name }).focus();
      await userEvent.keyboard('{Enter}');
      await waitFor(() => expect(screen.getByRole('dialog')).toHaveFocus());
      // For "Plan" this makes sure that the button is enabled while its dialog is still open.
      await waitFor(() => expect(screen.getByRole('button', { name: 'Plan' })).toBeEnabled());
    };
    for (const name of ['Start', 'Plan']) {
      await ask(name);
      await userEvent.keyboard('{Escape}');
      await waitFor(() => expect(screen.getByRole('button', { name })).toHaveFocus());
    }

    await ask('Start');
    // "Start" was left on the page "first", so its stored key no longer matches when it's enabled.
    page = 'second';
    await userEvent.keyboard('{Escape}');
    await waitFor(() => expect(screen.getByRole('button', { name: 'Start' })).toBeEnabled());
    // No focus is expected, so there's nothing to wait for: the pause gives a wrong one time to
    // appear.
    await new Promise((resolve) => setTimeout(resolve, 100));
    await expect(document.activeElement).toBe(document.body);
  },
};
