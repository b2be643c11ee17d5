/*
 * Plays the confirmation hook in a small component with one button that asks before removing and
 * one that stores settings. The slices are the real ones, while spies take the place of the
 * deletion and of the request that saves a setting. The plays therefore check two things: when the
 * deletion runs, and what is sent for a ticked box.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { useAppDispatch } from '@/app/core/hooks';
import { getStore } from '@/app/core/storeHandle';
import { requestEpic } from '@/app/frame/requestEpic';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { WIDGET } from '../model/inventoryKey';
import { useListQuestion } from './useListQuestion';

/**
 * Both spies outlive a story, so a play clears the one it checks before it clicks.
 */
const remove = fn();
const send = fn();

function List({ macAddress = 'fridge' }) {
  const dispatch = useAppDispatch();
  const { ask, dialog } = useListQuestion(macAddress);
  const settings = { deleteShoppingListAlert: false };
  const load = () => dispatch(notificationsSlice.actions.storeNotificationSettings({ macAddress: 'fridge', settings }));
  return (
    <>
      <ActionButton label="Remove" onPress={() => ask('DELETE', [{ id: 1, name: 'Weekly shop' }], remove)} />
      <ActionButton label="Load the settings" onPress={load} />
      {dialog}
    </>
  );
}

/**
 * The epic hands the payload of the setting action to `send`, where the second story reads it.
 */
const meta = {
  component: List,
  parameters: {
    slices: [notificationsSlice, popupsSlice],
    epics: [requestEpic('send', { on: notificationsSlice.actions.setNotificationSettings, call: send })],
  },
} satisfies Meta<typeof List>;
export default meta;

export const AsksWhileTheSettingsAreUnknown: StoryObj<typeof meta> = {
  play: async ({ canvas }) => {
    remove.mockClear();
    await userEvent.click(canvas.getByRole('button', { name: 'Remove' }));
    await userEvent.click(await screen.findByRole('button', { name: 'Cancel' }));
    await expect(remove).not.toHaveBeenCalled();

    await userEvent.click(canvas.getByRole('button', { name: 'Load the settings' }));
    // The stored alert is `false` now, so this click runs `remove` without a dialog in between.
    await userEvent.click(canvas.getByRole('button', { name: 'Remove' }));
    await expect(remove).toHaveBeenCalledOnce();
  },
};

/** Another phone may have changed the other settings since they were read. */
export const OnlyTheTickedQuestionIsSwitchedOff: StoryObj<typeof meta> = {
  play: async ({ canvas }) => {
    const settings = { deleteShoppingListAlert: true, completeShoppingListAlert: true };
    const load = notificationsSlice.actions.storeNotificationSettings({ macAddress: 'fridge', settings });
    // The first round has no stored settings, the second has both alerts on, and the same data
    // must be sent in both. The mark left by the first round is cleared when the question is asked
    // again, so one click ticks the box each time.
    for (const prepare of [() => {}, () => void getStore().dispatch(load)]) {
      prepare();
      send.mockClear();
      await userEvent.click(canvas.getByRole('button', { name: 'Remove' }));
      await userEvent.click(await screen.findByRole('checkbox'));
      await userEvent.click(screen.getByTestId('confirm-list-action'));
      // `toEqual` fails on an additional defined key, so sending `completeShoppingListAlert` along
      // would be noticed.
      await expect(send.mock.lastCall?.[0]).toEqual({
        data: { deleteShoppingListAlert: false },
        applianceId: 'fridge',
      });
    }
  },
};

/** The home's own lists have no settings that could leave the question out. */
export const AsksForTheHome: StoryObj<typeof meta> = {
  args: { macAddress: WIDGET },
  play: async ({ canvas }) => {
    remove.mockClear();
    await userEvent.click(canvas.getByRole('button', { name: 'Remove' }));
    await expect(remove).not.toHaveBeenCalled();
    const confirm = await screen.findByTestId('confirm-list-action');
    await expect(screen.queryByRole('checkbox')).toBeNull();
    await userEvent.click(confirm);
    await expect(remove).toHaveBeenCalledOnce();
  },
};
