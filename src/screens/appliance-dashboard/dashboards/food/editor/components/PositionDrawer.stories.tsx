/*
 * Plays the creation of a position in the drawer against a real store. The epic answers the create
 * action with success but adds nothing to the list, so the story itself dispatches the list that
 * contains the new position. That separates the two moments the drawer has to handle: the
 * confirmation and the arrival.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { answerChange } from '@/app/frame/sendChange';
import { asPage } from '@/notifications/asPage';
import { WIDGET } from '../../model/inventoryKey';
import { smartInventorySlice } from '../../state/smartInventorySlice';
import { PositionDrawer } from './PositionDrawer';

const { createSmartInventoryPosition, storeSmartInventoryCustomPositions } = smartInventorySlice.actions;
/**
 * The numeric id comes back as text when the place is confirmed, which is why id 2 is expected as
 * '2'.
 */
const place = (id: number, customName: string) =>
  ({ id, customName, type: 'custom', preservationType: 'custom' }) as const;

const meta = {
  component: PositionDrawer,
  args: {
    macAddress: WIDGET,
    request: { type: 'NEW_POSITION' },
    isVisible: true,
    onConfirm: fn(),
    onClose: fn(),
  },
  parameters: {
    slices: [smartInventorySlice],
    epics: [defineEpic('create', createSmartInventoryPosition, 'inTurn', (action) => answerChange(action, true))],
  },
  decorators: [asPage],
} satisfies Meta<typeof PositionDrawer>;
export default meta;

/** The service may only confirm the position, which is then read a moment later. */
export const ChoosesTheNewPosition: StoryObj<typeof meta> = {
  async play({ args }) {
    const { dispatch } = getStore();
    dispatch(storeSmartInventoryCustomPositions([place(1, 'Attic')]));
    await userEvent.type(await screen.findByRole('textbox'), 'Cellar');
    await userEvent.click(screen.getByTestId('create-position'));
    // The drawer empties the field once the creation is confirmed. Waiting for that gives the next
    // check its meaning, as before it nothing could have been selected anyway.
    await waitFor(() => expect(screen.getByRole('textbox')).toHaveValue(''));
    await expect(args.onConfirm).not.toHaveBeenCalled();
    // The new position comes first and the old one stays, so the drawer has to find it by its
    // name.
    dispatch(storeSmartInventoryCustomPositions([place(2, 'Cellar'), place(1, 'Attic')]));
    await waitFor(() => expect(args.onConfirm).toHaveBeenCalledWith('2'));
  },
};
