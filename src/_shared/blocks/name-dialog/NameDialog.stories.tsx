/*
 * Types into the dialog as soon as it has opened, without clicking the field. The play function
 * first waits for the focus, since keys go to whatever has it. The typed text then follows the
 * existing name, and Enter confirms.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { NameDialog } from './NameDialog';

const meta = {
  component: NameDialog,
  args: {
    title: 'Name the group',
    name: 'Attic',
    field: { label: 'Name' },
    button: { label: 'Save' },
    missingText: 'It needs a name.',
    onConfirm: fn(),
    onClose: fn(),
  },
} satisfies Meta<typeof NameDialog>;
export default meta;

export const TypedAtOnce: StoryObj<typeof meta> = {
  async play({ args }) {
    await waitFor(() => expect(screen.getByRole('textbox', { name: 'Name' })).toHaveFocus());
    await userEvent.keyboard(' room{Enter}');
    await expect(args.onConfirm).toHaveBeenCalledWith('Attic room');
  },
};
