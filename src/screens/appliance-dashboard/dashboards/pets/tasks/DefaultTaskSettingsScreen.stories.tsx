/*
 * Shows the settings screen for suggested tasks when the stored state is out of date. The store
 * starts with one task switched off, and an epic answers the screen's request with the same task
 * switched on. The story passes once the switch on the screen has followed the answer.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, waitFor } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { PetTaskDefaultCategory } from '../model/petTaskEnums';
import { petsSlice } from '../state/petsSlice';
import { DefaultTaskSettingsScreen } from './DefaultTaskSettingsScreen';

const { retrieveDefaultPetTasks, storeDefaultPetTasks, setPetTasksLoading } = petsSlice.actions;

const walk = { id: 'walk', taskName: 'PET.DEFAULT_TASKS_TITLE.WALK', category: PetTaskDefaultCategory.CLEANING };

const meta = {
  component: DefaultTaskSettingsScreen,
  parameters: {
    slices: [demoSlice, petsSlice],
    epics: [
      defineEpic('read', retrieveDefaultPetTasks, 'latest', () => [
        storeDefaultPetTasks([{ ...walk, isActive: true }]),
        setPetTasksLoading(false),
      ]),
    ],
  },
  decorators: [asPage],
  // Without a stored task that is off, the story couldn't tell a refreshed switch from one that
  // was on from the start.
  beforeEach: () => void getStore().dispatch(storeDefaultPetTasks([{ ...walk, isActive: false }])),
} satisfies Meta<typeof DefaultTaskSettingsScreen>;
export default meta;

export const SwitchedOnAnotherPhone: StoryObj<typeof meta> = {
  async play() {
    const control = await screen.findByRole('switch');
    // The switch may be found while it still shows the stored value, so the check is repeated
    // until the answer has arrived.
    await waitFor(() => expect(control).toBeChecked());
  },
};
