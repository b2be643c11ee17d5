/*
 * Runs the pets slice and its epics against a test cloud, from a dispatched action through the
 * request to the resulting state. `send` only dispatches, and `soon` then polls the state until it
 * is as expected. `change` waits for the outcome instead: true if the service accepted it, false
 * if it was refused, and null if the answer was lost. Another phone is imitated by calling the
 * HTTP clients directly, which leaves the store outdated on purpose.
 */
import type { Action } from '@reduxjs/toolkit';
import { firstValueFrom } from 'rxjs';
import { beforeAll, expect, test, vi } from 'vitest';
import { holdBack } from '../../../../../cloud/test/holdBack';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { loadPicture } from '@/_shared/kuv-ui/components/animation/loadMedia';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { sendChange } from '@/app/frame/sendChange';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { PHOTO } from '@/services/test/operations';
import type { PetTexts } from './fields/model/PetField';
import type { PetPart } from './fields/model/petParts';
import type { StoredPet } from './model/getPetDataFromApiResult';
import { wholePet } from './model/wholePet';
import { petsSlice } from './state/petsSlice';

vi.mock('expo-file-system', () => import('@/platform/files/test/phoneLibrary'));
// Names the native variants outright, so that the file code of the phone is what runs here.
vi.mock('@/platform/files/files', () => vi.importActual('@/platform/files/files.native'));
vi.mock('@/platform/files/transfers', () => vi.importActual('@/platform/files/transfers.native'));

const world = withCloud();
const { actions } = petsSlice;
/**
 * A function, as each change replaces the state and a value read once would go stale.
 */
const pets = () => petsSlice.select(world.store.getState());
const send = (...all: Action[]) => all.forEach((action) => world.store.dispatch(action));
/** Whether the service has accepted it. */
const change = (action: Action) => world.store.dispatch(sendChange(action));
/**
 * Takes a function because the value has to be read again at each try.
 */
const soon = <Value>(read: () => Value) => expect.poll(read);
const edit = (petData: StoredPet, part: PetPart, texts: PetTexts) =>
  change(actions.editPetData({ petData, changes: { part, texts } }));
/**
 * The fault holds for one request: several tests repeat the same request straight afterwards and
 * expect it to succeed.
 */
const failNext = (path: string) => world.control('faults', { path, status: 400 });
const pet = (name: string) => pets().userPets.find((each) => each.name === name);
const task = (name: string) => pets().petTasks.find(({ taskName }) => taskName === name);

// Otherwise the home's first data come during any of these tests, and replace what it has just read.
beforeAll(() => void world.store.dispatch(appliancesSlice.actions.setHomeInitialised(true)));

test('a history that has never come is a failure, and a failed reload keeps it', async () => {
  await failNext('pet-tasks/history');
  send(actions.retrievePetTasksHistory());
  await soon(() => pets().taskHistoryProgress).toBe('failed');
  send(actions.retrievePetTasksHistory());
  // The retry must leave 'failed' at once, before any answer arrives.
  expect(pets().taskHistoryProgress).toBe('loading');
  await soon(() => pets().taskHistoryProgress).toBe('ready');
  // Dispatches the failure itself, as only the slice's reaction matters here.
  send(actions.taskHistoryFailed());
  expect(pets().taskHistoryProgress).toBe('ready');
});

test('a pet comes with its photo, gets another, and goes only when the service agrees', async () => {
  send(actions.addNewPetData({ name: 'Rex', type: 'dog', image: PHOTO }));
  // The stored image must be the uploaded one, not the local path that was sent.
  await soon(() => pets().userPets[0]).toMatchObject({ name: 'Rex', image: expect.stringContaining('/uploads/') });
  const rex = pet('Rex')!;

  const weigh = (weight: string) => edit(rex, 'about', { weight });
  // The photo is still under way when the weight follows. As edits run in turn, the second one
  // reads the pet with its new photo and doesn't bring back the old one from `rex`.
  send(actions.setSelectedPetImage(PHOTO), actions.editPetData({ petData: rex, editPhoto: true }));
  expect(await weigh('9000')).toBe(true);
  expect(pet('Rex')?.weight).toBe(9000);
  expect(pet('Rex')?.image).not.toBe(rex.image);
  expect(pets().selectedPetImage).toBeUndefined();

  // An emptied weight must reach the service as 0, which the fresh read below confirms. If it were
  // merely left out, 9000 could remain.
  expect(await weigh('')).toBe(true);
  // Loading is set by hand, so that its return to false shows that the list has been read.
  send(actions.setPetDataLoading(true), actions.retrievePetData());
  await soon(() => pets().isLoadingPetData).toBe(false);
  expect(pet('Rex')).toMatchObject({ petId: rex.petId });
  expect(pet('Rex')?.weight).toBe(0);

  // The first deletion is refused: the loading state must end and the pet must still be there.
  await failNext(`pet/${rex.petId}`);
  send(actions.deletePet(rex.petId));
  expect(pets().isLoadingPetData).toBe(true);
  await soon(() => pets().isLoadingPetData).toBe(false);
  expect(pet('Rex')).toBeDefined();

  send(actions.deletePet(rex.petId));
  await soon(() => pet('Rex')).toBeUndefined();
  // The following request must not return the cached list, which still contains the pet.
  send(actions.setPetDataLoading(true), actions.retrievePetData());
  await soon(() => pets().isLoadingPetData).toBe(false);
  expect(pet('Rex')).toBeUndefined();
});

test('a photo is saved for its own pet, and is kept when the name changes meanwhile', async () => {
  send(actions.retrievePetData());
  await soon(() => pet('Milo')).toBeDefined();
  const [milo, luna] = [pet('Milo')!, pet('Luna')!];
  send(actions.setSelectedPet(milo.petId), actions.setSelectedPetImage(PHOTO));
  // Records the progress at each change of the store, as the final state no longer shows the steps
  // between.
  const progress = vi.fn<(share: number | undefined) => void>();
  world.store.subscribe(() => progress(pets().photoProgress));
  // Luna is opened in the same moment as Milo's photo is sent, so the photo must not depend on
  // which pet is selected.
  send(actions.editPetData({ petData: milo, editPhoto: true }), actions.setSelectedPet(luna.petId));
  // Sending moves the photo at once from the selection to an entry under its pet's id.
  expect(pets()).toMatchObject({ selectedPetImage: undefined, sentPhotos: { [milo.petId]: PHOTO } });

  // Not awaited, since the name is to change while the upload is running. The next line waits for
  // both under the new name.
  void edit(milo, 'about', { name: 'Milo II' });
  await soon(() => pet('Milo II')?.image).toContain('/uploads/');
  expect(pet('Luna')?.image).toBe(luna.image);
  // Exactly 1, as the progress is rounded down to tenths and reaches it only with the complete
  // share.
  expect(progress).toHaveBeenCalledWith(1);
  expect(pets()).toMatchObject({ photoProgress: undefined, sentPhotos: { [milo.petId]: undefined } });

  // After a failure it's kept, and sent again.
  await failNext('pet-photo');
  send(actions.setSelectedPetImage(PHOTO));
  expect(await change(actions.editPetData({ petData: luna, editPhoto: true }))).toBe(false);
  expect(pets().sentPhotos[luna.petId]).toBe(PHOTO);
  // No photo is chosen again here; the one kept under Luna's id is used.
  send(actions.editPetData({ petData: luna, editPhoto: true }));
  await soon(() => pet('Luna')?.image).toContain('/uploads/');
  expect(pets().sentPhotos[luna.petId]).toBeUndefined();

  // A photo that is pending when another pet is opened must not be saved for that pet.
  send(actions.setSelectedPetImage(PHOTO), actions.setSelectedPet(milo.petId));
  expect(pets().selectedPetImage).toBeUndefined();
});

test('cards that show a photo at once load it once, and a later page anew', async () => {
  const fetched = vi.spyOn(FileSystemService.getInstance(), 'fetch');
  // A document will do, as only the number of fetches and the result are checked.
  const image = `${world.cloud.url}/assets/documents/example.pdf`;
  const [photo] = await Promise.all([loadPicture(image), loadPicture(image)]);
  // Both calls started before the first had finished, so they share one fetch.
  expect(fetched).toHaveBeenCalledOnce();
  expect(await loadPicture(image)).toBe(photo);
  // The call after that fetched again, so the sharing ends with the load.
  expect(fetched).toHaveBeenCalledTimes(2);
});

test('what another phone has entered meanwhile stays, until it deletes the pet', async () => {
  send(actions.retrievePetData());
  const luna = await vi.waitUntil(() => pet('Luna'));
  const distemper = { name: 'PET.DOG_VACCINES.DISTEMPER', date: '2026-05-06' };
  const { petId, ...known } = luna;
  // Changes the weight, the vaccines and the contacts at once, so that each kind of entry can be
  // checked for survival.
  const elsewhere = { ...known, weight: 12000, professionals: null, medicalInfo: { vaccines: [distemper] } };
  // Bypasses the store, so `luna` and the state still hold the former values.
  await firstValueFrom(httpClients.utilityMicroService.editPet(wholePet(elsewhere)));

  const rabies = { name: 'PET.DOG_VACCINES.RABIES', date: '2026-07-08' };
  // This edit and the next ones start from the outdated `luna`. If they sent that copy, the weight
  // of 12000 and the first vaccine would be lost.
  await edit(luna, 'medical', { [rabies.name]: rabies.date });
  await edit(luna, 'GROOMER', { name: 'Wet Nose' });
  await edit(luna, 'about', { breed: 'Beagle' });
  send(actions.setSelectedPetImage(PHOTO));
  // An edit of the photo alone also sends a whole pet, so it has to start from the fresh one too.
  await change(actions.editPetData({ petData: luna, editPhoto: true }));
  expect(pet('Luna')).toMatchObject({
    weight: 12000,
    breed: 'Beagle',
    medicalInfo: { vaccines: [distemper, rabies] },
    professionals: [{ profession: 'GROOMER', name: 'Wet Nose' }],
  });

  await firstValueFrom(httpClients.utilityMicroService.deletePet(petId));
  // The edit finds no such pet in the fresh list and fails. The pets are then read again, which
  // removes Luna here as well.
  expect(await edit(luna, 'about', { breed: '' })).toBe(false);
  await soon(() => pet('Luna')).toBeUndefined();
});

test('a pet whose confirmation is lost is read again before it could be added twice', async () => {
  const fail = (fault: object) => world.control('faults', fault);
  // The service carries out the change, but its answer is cut off, so the app can't know whether
  // it succeeded.
  await fail({ path: 'v3/pet', isChange: true, answer: 'cut' });
  expect(await change(actions.addNewPetData({ name: 'Nala', type: 'cat' }))).toBeNull();
  // Nala appears without a further action, because the list is read again after an unclear
  // outcome.
  await soon(() => pet('Nala')).toBeDefined();

  // A status of 400 is a clear refusal, hence false and not null.
  await fail({ path: 'v3/pet', isChange: true, status: 400 });
  expect(await change(actions.addNewPetData({ name: 'Nala', type: 'cat' }))).toBe(false);
});

test('a task is added, put off, skipped, ticked off and deleted', async () => {
  const bath = {
    taskName: 'Bath',
    category: 'GROOMING',
    startDate: '2091-03-01',
    frequencyType: 'WEEKLY',
    remindOnPreviousDay: true,
  };
  // The flag starts as true, so its change to false proves that the success was stored.
  send(actions.setErrorOnUpdate(true), actions.addPetTask(bath));
  // The reminder comes a day early, yet the task must be shown on its own day.
  await soon(() => task('Bath')?.nextNotificationDate).toBe('2091-03-01');
  await soon(() => pets().errorOnUpdate).toBe(false);
  const { id } = task('Bath')!;

  send(actions.postponePetTask(id));
  await soon(() => task('Bath')?.nextNotificationDate).toBe('2091-03-02');
  // The list is requested again, and none of the task's later days is missing.
  await soon(() => task('Bath')?.taskDates?.slice(0, 3)).toEqual(['2091-03-02', '2091-03-08', '2091-03-15']);
  // Skipping drops the postponed 2 March, and the next weekly date, 8 March, moves up.
  send(actions.skipPetTaskDate({ id }));
  await soon(() => task('Bath')?.nextNotificationDate).toBe('2091-03-08');

  send(actions.updatePetTaskActiveStatus({ id, newStatus: true }));
  await soon(() => task('Bath')?.isDone).toBe(true);
  // Ticking a task off also reads the history, where it must now appear.
  await soon(() => pets().petTasksHistory).toContainEqual(expect.objectContaining({ id }));

  send(actions.deletePetTask({ id, deleteAll: true }));
  await soon(() => task('Bath')).toBeUndefined();
  expect(pets().errorOnUpdate).toBe(false);
});

test('a change that updates no record is a failure, after which the tasks are read again', async () => {
  const gone = { id: 'gone', taskName: 'Gone', category: '', nextNotificationDate: '2091-03-01' };
  // The task exists only in the store, so the service finds no record to update.
  send(actions.storeUpcomingPetTasks([gone]), actions.skipPetTaskDate({ id: 'gone' }));
  await soon(() => pets().errorOnUpdate).toBe(true);
  await soon(() => task('Gone')).toBeUndefined();
  // Still true after the reload, as reading the tasks again must not hide that the change failed.
  expect(pets().errorOnUpdate).toBe(true);
});

test('a task is put off from the day in sight, however often and by whomever that’s asked for', async () => {
  const pill = { taskName: 'Pill', category: 'MEDICINE', startDate: '2091-05-01', remindOnPreviousDay: true };
  await change(actions.addPetTask(pill));
  const { id } = await vi.waitUntil(() => task('Pill'));
  const day = () => task('Pill')?.nextNotificationDate;
  // Moves the task to 2 May at the service while the store still shows 1 May.
  await firstValueFrom(httpClients.notificationsMicroService.postponePetTask(id));
  // The day in sight is outdated, so nothing is sent. Otherwise the task would move on to 3 May
  // unseen.
  expect(await change(actions.postponePetTask(id))).toBe(false);
  await soon(day).toBe('2091-05-02');

  // This time the service postpones the task to 3 May, but the answer is lost.
  await world.control('faults', { path: `${id}/postpone`, answer: 'cut' });
  expect(await change(actions.postponePetTask(id))).toBeNull();
  // A second press still means the day that was in sight, 2 May, and must not put the task off
  // twice.
  expect(await change(actions.postponePetTask(id))).toBe(false);
  await soon(day).toBe('2091-05-03');

  // A deletion whose answer is lost is cleared up by the reload too.
  await world.control('faults', { path: id, isChange: true, answer: 'cut' });
  expect(await change(actions.deletePetTask({ id, deleteAll: true }))).toBeNull();
  await soon(() => task('Pill')).toBeUndefined();
});

test.each([
  ['delete', (id: string) => actions.deletePetTask({ id, deleteAll: true })],
  ['edit', (id: string) => actions.editPetTask({ id, taskName: 'Other', category: '' })],
])('a refusal to %s a task is told, and others go on beside it', async (_, changeOf) => {
  send(actions.retrieveUpcomingPetTasks());
  const [first, second] = await vi.waitUntil(() => pets().petTasks.length > 1 && pets().petTasks);
  // The fault matches the first task's id, so the request for the second one is untouched.
  await failNext(`pet-tasks/${first!.id}`);
  // Both start before either is awaited; the refusal of one must neither stop nor delay the other.
  const results = [change(changeOf(first!.id)), change(actions.postponePetTask(second!.id))];
  expect(await Promise.all(results)).toEqual([false, true]);
  // Looks for the former name, so it covers both cases: the task is neither deleted nor renamed.
  expect(task(first!.taskName)).toBeDefined();
});

test('a default task is switched, and the upcoming ones are read again', async () => {
  send(actions.retrieveDefaultPetTasks());
  const { id } = await vi.waitUntil(() => pets().defaultPetTasks.find(({ isActive }) => !isActive));
  send(actions.updatePetTaskSettings({ id, newStatus: true }));
  await soon(() => pets().defaultPetTasks.find((each) => each.id === id)?.isActive).toBe(true);
  // Polls the whole state, so that the end of loading and the absence of an error hold at the same
  // time.
  await soon(pets).toMatchObject({ isLoadingPetTasks: false, errorOnUpdate: false });
  expect(task('Brush Milo')).toBeDefined();
});

test('tasks can be opened by their ids, also if the service numbers them', () => {
  // A number as id would never equal the string that other actions pass, so all three lists must
  // store '12'.
  const numbered = [{ id: 12, taskName: 'Walk', category: 'WALK' }];
  send(
    actions.storeUpcomingPetTasks(numbered),
    actions.storeDefaultPetTasks(numbered),
    actions.storePetTasksHistory(numbered),
  );
  const { petTasks, defaultPetTasks, petTasksHistory } = pets();
  expect([petTasks, defaultPetTasks, petTasksHistory].flat().map(({ id }) => id)).toEqual(['12', '12', '12']);
});

test('also the last pet goes when it was deleted on another phone', async () => {
  send(actions.retrievePetData());
  await soon(() => pets().userPets.length).toBeGreaterThan(0);
  // Deletes the pets directly at the service, so the store still holds all of them.
  for (const { petId } of pets().userPets) await firstValueFrom(httpClients.utilityMicroService.deletePet(petId));
  send(actions.retrievePetData());
  // An empty list is a valid answer and must replace the pets, not be passed over as if nothing
  // had come.
  await expect.poll(() => pets().userPets).toEqual([]);
});

test('a task stays that is added while the home’s data are still on their way', async () => {
  const { answered, release } = holdBack('POST unified/home');
  const home = change(appliancesSlice.actions.initHomepage());
  // Waits until the service has answered the home request, so that the answer held back dates from
  // before the new task.
  await vi.waitFor(() => expect(answered).toHaveBeenCalled());
  await change(actions.addPetTask({ category: 'WALK', taskName: 'Long walk', startDate: '2091-03-01' }));
  await soon(() => task('Long walk')).toBeDefined();
  // Now the older answer arrives last, and its tasks must not replace the newer list.
  release();
  await home;
  expect(task('Long walk')).toBeDefined();
});
