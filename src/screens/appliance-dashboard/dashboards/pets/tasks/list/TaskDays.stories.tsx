/*
 * Shows the past doses of a pet and checks which of them can still be marked. An epic counts the
 * status changes, and each story clicks a checkbox and compares the count.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent } from 'storybook/test';
import { defineEpic } from '@/app/core/defineEpic';
import { petsSlice } from '../../state/petsSlice';
import { pastDays } from '../model/taskList';
import { TaskDays } from './TaskDays';

const drops = { id: 'drops', taskName: 'Ear drops', category: '', petIds: ['luna'], taskTime: '08:00' };
/**
 * Shares its name and its day with a dose of another id, so both rows of 2026-03-18 also show
 * their time.
 */
const evening = { ...drops, id: 'evening', taskTime: '20:00', notificationDate: '2026-03-18', isDone: false };
const past = [
  { ...drops, notificationDate: '2026-03-19', isDone: false },
  { ...drops, notificationDate: '2026-03-18', isDone: true },
  evening,
];
/**
 * Shared by the stories, so each one has to reset it before its click.
 */
let changes = 0;

const meta = {
  component: TaskDays,
  parameters: {
    // What is done, or being saved, is faded.
    a11y: { config: { rules: [{ id: 'color-contrast', enabled: false }] } },
    slices: [petsSlice],
    epics: [
      defineEpic('count', petsSlice.actions.updatePetTaskActiveStatus, 'sideBySide', () => {
        changes += 1;
        // No further action follows, so the tasks stay as they were given.
        return [];
      }),
    ],
  },
  args: {
    days: pastDays(past),
    arePast: true,
    pets: [
      { id: 'luna', petId: 'luna', name: 'Luna', type: 'dog' },
      { id: 'milo', petId: 'milo', name: 'Milo', type: 'cat' },
    ],
    today: '2026-03-20',
    all: [{ ...drops, nextNotificationDate: '2026-03-20' }, ...past],
  },
} satisfies Meta<typeof TaskDays>;
export default meta;

/** A press would mean today's dose. */
export const DosesOfOtherDays: StoryObj<typeof meta> = {
  async play() {
    changes = 0;
    // The time singles out the dose of 2026-03-18, as the one of 2026-03-19 has no twin and is
    // named without it. The task is planned again for 2026-03-20, so this checkbox is disabled and
    // the click counts nothing.
    await userEvent.click(await screen.findByRole('checkbox', { name: /^Ear drops \(0?8:00.*, Luna\): done$/ }));
    await expect(changes).toBe(0);
  },
};

/**
 * Here the entry for 2026-03-20 is left out of all the tasks, so a past day is the latest one and
 * its checkbox can be pressed.
 */
export const LatestDose: StoryObj<typeof meta> = {
  args: { all: past },
  async play() {
    changes = 0;
    await userEvent.click((await screen.findAllByRole('checkbox'))[0]!);
    await expect(changes).toBe(1);
  },
};
