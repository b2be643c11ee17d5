/*
 * Runs the pets slice and its epics against a test cloud. Each test dispatches actions to the real
 * store and polls the state until the answer shows in it. The store and the cloud are shared by
 * the tests, so what one leaves behind the next can see. Faults are ordered from the cloud by
 * path, to reach the failure branches.
 */
import type { Action } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../cloud/test/withCloud';
import { PHOTO } from '@/services/test/operations';
import { petsSlice } from './state/petsSlice';

// Vitest hoists these mocks above the imports, so the slice and epics already get the native file
// modules on top of the test's phone library.
vi.mock('expo-file-system', () => import('@/platform/files/test/phoneLibrary'));
vi.mock('@/platform/files/files', () => vi.importActual('@/platform/files/files.native'));
vi.mock('@/platform/files/transfers', () => vi.importActual('@/platform/files/transfers.native'));

const world = withCloud();
const { actions } = petsSlice;
const pets = () => petsSlice.select(world.store.getState());
const send = (...all: Action[]) => all.forEach((action) => world.store.dispatch(action));
/**
 * Reads again until the matcher passes, and fails after five seconds.
 */
const soon = <Value>(read: () => Value) => expect.poll(read, { timeout: 5000 });
const failNext = (path: string) =>
  fetch(`${world.cloud.url}/control/faults`, { method: 'POST', body: JSON.stringify({ path, status: 400 }) });
/**
 * Found by name, as the ids are given by the service.
 */
const pet = (name: string) => pets().userPets.find((each) => each.name === name);
const task = (name: string) => pets().petTasks.find(({ taskName }) => taskName === name);

test('a pet comes with its photo, gets another, and goes only when the service agrees', async () => {
  send(actions.addNewPetData({ name: 'Rex', type: 'dog', image: PHOTO }));
  // The stored image is the uploaded address, no longer the path on the device.
  await soon(() => pets().userPets[0]).toMatchObject({ name: 'Rex', image: expect.stringContaining('/uploads/') });
  const rex = pet('Rex')!;

  send(actions.setSelectedPetImage(PHOTO), actions.editPetData({ petData: { ...rex, weight: 9000 }, editPhoto: true }));
  await soon(() => pet('Rex')?.weight).toBe(9000);
  // Weight and image arrive in one action, so the image needs no polling of its own.
  expect(pet('Rex')?.image).not.toBe(rex.image);
  expect(pets().selectedPetImage).toBeUndefined();

  await failNext(`pet/${rex.petId}`);
  send(actions.deletePet(rex.petId));
  // The loader is on right after the dispatch; its going off marks the end of the refused
  // deletion.
  expect(pets().isLoadingPetData).toBe(true);
  await soon(() => pets().isLoadingPetData).toBe(false);
  expect(pet('Rex')).toBeDefined();

  send(actions.deletePet(rex.petId));
  await soon(() => pet('Rex')).toBeUndefined();
  // The list that is read afterwards must not be the stored one, with the pet still in it.
  send(actions.setPetDataLoading(true), actions.retrievePetData());
  await soon(() => pets().isLoadingPetData).toBe(false);
  expect(pet('Rex')).toBeUndefined();
});

test('a task is added, put off, skipped, ticked off and deleted', async () => {
  const taskDates = ['2031-03-01', '2031-03-08', '2031-03-15'];
  const bath = {
    taskName: 'Bath',
    category: 'GROOMING',
    startDate: taskDates[0],
    taskDates,
    remindOnPreviousDay: true,
  };
  // The error is set beforehand, so that its clearing after the successful add can be seen.
  send(actions.setErrorOnUpdate(true), actions.addPetTask(bath));
  // With `remindOnPreviousDay` a reminder dated 2031-02-28 is stored as 2031-03-01, the day of the
  // task itself.
  await soon(() => task('Bath')?.nextNotificationDate).toBe('2031-03-01');
  await soon(() => pets().errorOnUpdate).toBe(false);
  const { id } = task('Bath')!;

  send(actions.postponePetTask(id));
  await soon(() => task('Bath')?.nextNotificationDate).toBe('2031-03-02');
  send(actions.skipPetTaskDate({ id }));
  // Skipping leads to the next entry of `taskDates`, not to the following day.
  await soon(() => task('Bath')?.nextNotificationDate).toBe('2031-03-08');

  send(actions.updatePetTaskActiveStatus({ id, newStatus: true }));
  await soon(() => task('Bath')?.isDone).toBe(true);
  send(actions.retrievePetTasksHistory());
  await soon(() => pets().petTasksHistory).toMatchObject([{ id }]);

  send(actions.deletePetTask({ id, deleteAll: true }));
  await soon(() => task('Bath')).toBeUndefined();
  expect(pets().errorOnUpdate).toBe(false);
});

test('a change that touches no record is a failure, and moves nothing', async () => {
  // This task is only in the store, so the service finds no record to change and `changing`
  // throws.
  const gone = { id: 'gone', taskName: 'Gone', category: '', nextNotificationDate: '2031-03-01' };
  send(actions.storeUpcomingPetTasks([gone]), actions.postponePetTask('gone'));
  await soon(() => pets().errorOnUpdate).toBe(true);
  expect(pets().petTasks).toEqual([gone]);
});

test('a default task is switched, and the upcoming ones are read again', async () => {
  send(actions.retrieveDefaultPetTasks());
  // Picks a task that is still off, as switching on one that is on would prove nothing.
  const { id } = await vi.waitUntil(() => pets().defaultPetTasks.find(({ isActive }) => !isActive));
  send(actions.updatePetTaskSettings({ id, newStatus: true }));
  await soon(() => task('Brush Milo')).toBeDefined();
  // The default tasks aren't read again, so this shows the local patch.
  expect(pets().defaultPetTasks.find((each) => each.id === id)?.isActive).toBe(true);
  expect(pets()).toMatchObject({ isLoadingPetTasks: false, errorOnUpdate: false });
});
