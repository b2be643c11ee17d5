/*
 * Shows the confirmation dialogs in Storybook and checks them by clicking and typing as a user
 * would. One story takes a dialog through opening, Escape, confirming and reopening, one shows
 * long content with a single answer, and one renders ConfirmModal. The mocks are shared by the
 * stories, so a play function that counts calls clears them first. Dialogs are looked up through
 * screen, which also finds what is rendered outside the story's own element.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { ButtonTextPrimary } from '../text-buttons/ButtonTextPrimary';
import { IconChar } from '../visuals/IconChar';
import { TypedText } from '../visuals/TypedText';
import { Backdrop } from './Backdrop';
import { ConfirmModal } from './ConfirmModal';
import { ConfirmModalContent, type ConfirmModalContentProps } from './ConfirmModalContent';
import { IconContent } from './IconContent';
import { Modal } from './Modal';

const onConfirm = fn();
const onCancel = fn();

/**
 * Holds the state that the dialog content lacks: the button opens the dialog and either answer
 * closes it.
 */
function Opened(props: ConfirmModalContentProps) {
  const [visible, setVisible] = useState(false);
  // Wraps a mock so that an answer first hides the dialog and then reports. The wrapped handlers
  // stand after the spread props below, so they win over handlers from the args.
  const end = (tell: () => void) => () => {
    setVisible(false);
    tell();
  };
  return (
    <>
      <ButtonTextPrimary onPress={() => setVisible(true)}>Open</ButtonTextPrimary>
      <Backdrop visible={visible} transparent>
        <Modal title="Delete this schedule?">
          <ConfirmModalContent {...props} onCancelClick={end(onCancel)} onConfirmClick={end(onConfirm)} />
        </Modal>
      </Backdrop>
    </>
  );
}

const meta = {
  component: ConfirmModalContent,
  render: (args) => <Opened {...args} />,
  args: {
    cancelText: 'Cancel',
    confirmText: 'Delete',
    buttonClose: false,
    buttonColumn: false,
    children: <TypedText style={{ marginTop: 12 }}>Your washing machine will no longer start by itself.</TypedText>,
  },
} satisfies Meta<typeof ConfirmModalContent>;
export default meta;

type Story = StoryObj<typeof meta>;

export const Confirm: Story = {
  play: async ({ canvas }) => {
    for (const mock of [onConfirm, onCancel]) mock.mockClear();
    const opener = canvas.getByRole('button', { name: 'Open' });
    await userEvent.click(opener);
    // The name to be found is the title that Modal hands to the dialog frame.
    await screen.findByRole('dialog', { name: 'Delete this schedule?' });
    // Escape has to end in the cancel handler: the args hold no closeModal, so closing falls back
    // to the first choice.
    await userEvent.keyboard('{Escape}');
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
    await expect(onCancel).toHaveBeenCalledOnce();
    // Once the dialog is gone, the focus must be back on the button that opened it.
    await waitFor(() => expect(opener).toHaveFocus());

    await userEvent.click(opener);
    await userEvent.click(await screen.findByRole('button', { name: 'Delete' }));
    await expect(onConfirm).toHaveBeenCalledOnce();
    // Opening once more shows that a confirmed dialog can appear again.
    await userEvent.click(opener);
    await waitFor(() => expect(screen.getByRole('dialog')).toBeVisible());
  },
};

/** Without a text for "cancel" only the cross and the other button are there. */
export const LongAndAlone: Story = {
  render: (args) => (
    <Backdrop>
      <Modal>
        <ConfirmModalContent {...args} cancelText="" buttonClose onCancelClick={onCancel}>
          <IconContent
            title="Energieeffizienzprogrammauswahl"
            subtitle={'The text scrolls between the cross and the button. '.repeat(24)}
          >
            <IconChar iconName="exclamation-triangle" />
          </IconContent>
        </ConfirmModalContent>
      </Modal>
    </Backdrop>
  ),
  // The first button isn't drawn, yet its handler is still in use: without closeModal the cross
  // runs onClickFirstChoice, which is onCancel here.
  play: async () => {
    onCancel.mockClear();
    await waitFor(() => expect(screen.getByRole('button', { name: 'Delete' })).toBeVisible());
    await userEvent.click(screen.getByRole('button', { name: 'Close' }));
    await expect(onCancel).toHaveBeenCalledOnce();
  },
};

/**
 * There is no onCancelClick, so pressing the cancel button does nothing.
 */
export const WithIcon: StoryObj = {
  render: () => (
    <ConfirmModal
      iconLeftAbsolute
      title="Your oven is offline"
      subtitle="Check that it’s switched on and connected to your Wi-Fi."
      confirmText="Netzwerkeinstellungen überprüfen"
      cancelText="Vorgang abbrechen"
      onConfirmClick={onConfirm}
    >
      <IconChar iconName="antenna-no-signal" />
    </ConfirmModal>
  ),
  play: async () => {
    await waitFor(() => expect(screen.getByRole('dialog', { name: 'Your oven is offline' })).toBeVisible());
  },
};
