/*
 * Checks that the drawer stays open with the typed name when saving is refused, and closes once it
 * succeeds. A small epic answers the rename action in place of the real one.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { answerChange } from '@/app/frame/sendChange';
import { RenameDrawer } from './RenameDrawer';

const rename = createAction<string>('story/RENAME');
const onClose = fn();
/**
 * The epic reads this when a rename arrives, so the story can change the answer between two
 * clicks.
 */
let isRefused = true;

const meta = {
  component: RenameDrawer,
  args: { name: 'Washer', rename, onClose },
  parameters: { epics: [defineEpic('rename', rename, 'latest', (action) => answerChange(action, !isRefused))] },
} satisfies Meta<typeof RenameDrawer>;
export default meta;

export const KeepsTheNameUntilItIsSaved: StoryObj<typeof meta> = {
  play: async () => {
    // The mock is shared by the module, and calls from an earlier run would spoil the counts
    // below.
    onClose.mockClear();
    isRefused = true;
    const field = await screen.findByRole('textbox');
    await userEvent.clear(field);
    await userEvent.type(field, 'Cellar');
    await userEvent.click(screen.getByRole('button', { name: 'Confirm' }));
    await expect(onClose).not.toHaveBeenCalled();
    await expect(field).toHaveValue('Cellar');

    isRefused = false;
    await userEvent.click(screen.getByRole('button', { name: 'Confirm' }));
    await waitFor(() => expect(onClose).toHaveBeenCalledOnce());
  },
};
