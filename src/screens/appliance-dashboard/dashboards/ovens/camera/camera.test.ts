/*
 * Runs the camera and gallery features against a test cloud and the real store: recognition, live
 * pictures, saved photos, timelapses and sharing. Before each test an oven is opened and its
 * connection awaited, since the camera epics work on the active appliance. The tests dispatch
 * actions as the screens do, then poll the selectors until the epics have finished. Faults and
 * camera sights are set through the cloud's control calls before the action that should meet them.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { leaveSession } from '@/account/session/leaveSession';
import { signIn } from '@/account/sign-in/signIn';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { mqttEventReceived } from '@/appliances/live/state/mqttSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { files } from '@/platform/files/files';
import { share } from '@/platform/share/share';
import { getAppGalleryForMacAddressSorted } from '@/screens/content/gallery/gallerySelectors';
import { appGallerySlice } from '@/screens/content/gallery/state/appGallerySlice';
import { HobsMicroservice } from '@/services/clients/HobsMicroservice';
import { builtInClusters } from '@/services/model/builtInClusters';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import { retrieveAllPhotosInAppGallery, saveImageWithIdInCache } from './gallery/photoThunks';
import { shareMedia } from './gallery/shareMedia';
import { fileOf } from './model/galleryMedia';
import { ovenCameraSlice } from './state/ovenCameraSlice';

vi.mock('expo-file-system', () => import('@/platform/files/test/phoneLibrary'));
vi.mock('@/platform/files/files', () => vi.importActual('@/platform/files/files.native'));
vi.mock('@/platform/files/transfers', () => vi.importActual('@/platform/files/transfers.native'));

const world = withCloud();
const { actions, selectors } = ovenCameraSlice;
const gallery = appGallerySlice.actions;
const state = () => world.store.getState();
const until = vi.waitFor;
const { control } = world;
/**
 * Flattens the gallery's days into one list of media of the given type.
 */
const media = (type: string) =>
  getAppGalleryForMacAddressSorted(state())
    .flatMap(({ items }) => items)
    .filter(({ mediaType }) => mediaType === type);
const exists = async (path: string) => (await files.info(path)).exists;

let cewMacAddress = '';

/**
 * The order matters: the oven can only be looked up once the list is loaded, and the live
 * connection is awaited last so that commands sent by a test aren't lost.
 */
async function openOven() {
  await until(() => expect(appliancesSlice.selectors.isListLoaded(state())).toBe(true));
  cewMacAddress = world.applianceOf('OV').macAddress;
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(cewMacAddress));
  await until(() => expect(liveSlice.selectors.isLive(state())).toBe(true));
}

/**
 * Waits for at least two films, as some tests take a pair from the result.
 */
async function loadFilms() {
  world.store.dispatch(gallery.retrieveCewTimelapses());
  await until(() => expect(media('timelapse').length).toBeGreaterThan(1));
  return media('timelapse');
}

beforeEach(openOven);

test('a catalogue that can’t be had is replaced by the built-in one', async () => {
  await control('faults', { path: 'tolvitaste-clusters', status: 400 });
  world.store.dispatch(actions.retrieveTolvitasteClusters());
  // The check is on identity, so an equal copy of the catalogue wouldn't pass.
  await until(() => expect(selectors.getTolvitasteClusters(state())).toBe(builtInClusters));
});

test('a recognition takes the answer of its own camera, and only while it waits', async () => {
  const tell = (macAddress: string) =>
    world.store.dispatch(mqttEventReceived({ category: 'FOOD_RECOGNITION', data: { macAddress, classification: [] } }));
  await control(`cameras/${cewMacAddress}`, { sees: 'EMPTY' });
  world.store.dispatch(actions.startRecognition());
  // This answer has an empty classification and would end the recognition as found if the epic
  // didn't compare MAC addresses. The result must still become empty, from the oven's own camera.
  tell('another camera');
  await until(() => expect(selectors.getRecognition(state())).toEqual({ is: 'empty' }));
  // Now the address is right but the recognition is over, so a late answer mustn't turn empty into
  // found.
  tell(cewMacAddress);
  expect(selectors.getRecognition(state())).toEqual({ is: 'empty' });
});

test('a recognised dish is still there after a notice has opened another appliance above it', async () => {
  await control(`cameras/${cewMacAddress}`, { sees: 'MEAT_POULTRY', seconds: 0 });
  world.store.dispatch(actions.startRecognition());
  await until(() => expect(selectors.getRecognition(state())).toMatchObject({ is: 'found' }));
  // Both changes of the active appliance make an epic dispatch forgetOven, and the finding has to
  // survive them.
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId('another'));
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(cewMacAddress));
  expect(selectors.getRecognition(state())).toMatchObject({ is: 'found' });
});

test('a recognition waits for a connection that is being restored', async () => {
  await control(`cameras/${cewMacAddress}`, { sees: 'EMPTY' });
  // The connection is away for 300 ms. Waiting until the store knows it ensures that the
  // recognition starts while offline, so its command has to be held back until the connection
  // returns.
  await control('mqtt/drop', { awayMs: 300 });
  await until(() => expect(liveSlice.selectors.isLive(state())).toBe(false));
  world.store.dispatch(actions.startRecognition());
  // The longer limit leaves time for reconnecting and for the camera's answer; waitFor gives up
  // after one second by default.
  await until(() => expect(selectors.getRecognition(state())).toEqual({ is: 'empty' }), 8000);
});

test('a picture that arrives between two sessions is not kept for the next one', () => {
  const picture = { url: 'https://camera.example/1.png', receivedAt: 1 };
  // The picture is stored after watching has stopped, like one that was still on its way, and must
  // be dropped.
  [actions.watchCamera(true), actions.watchCamera(false), actions.storeCewImage(picture)].forEach((action) =>
    world.store.dispatch(action),
  );
  expect(selectors.getCewImage(state())).toBeUndefined();
});

test('a live picture becomes a photo that outlives a sign-out, until it’s deleted', async () => {
  // Unwrapping the thunk turns its outcome into a promise that resolves or rejects, so both cases
  // can be checked directly.
  const save = (path?: string) =>
    world.store.dispatch(saveImageWithIdInCache({ cewMacAddress, path, notification: { toastMessage() {} } })).unwrap();
  world.store.dispatch(actions.watchCamera(true));
  await until(() => expect(selectors.getCewImage(state())).toBeDefined());
  await expect(save(`${world.cloud.url}/camera/expired.png`)).rejects.toBe(true);
  await expect(save(selectors.getCewImage(state())?.url)).resolves.toBe(true);

  await world.store.dispatch(leaveSession());
  await world.store.dispatch(signIn(world.cloud.email, world.cloud.password));
  await openOven();
  // Signing in again doesn't list the photos by itself; they appear once they are retrieved from
  // the phone.
  expect(media('photo')).toEqual([]);
  await world.store.dispatch(retrieveAllPhotosInAppGallery());
  expect(media('photo')).toHaveLength(1);
  const photo = media('photo')[0]!;
  expect(await exists(fileOf(photo).path)).toBe(true);

  world.store.dispatch(gallery.checkMediaInAppGallery({ cewMacAddress, ...photo }));
  world.store.dispatch(gallery.deletePhotosInAppGallery({ cewMacAddress }));
  // The file is removed some time after the action is dispatched, hence the polling. The retrieval
  // that follows proves that the photo doesn't come back.
  await until(async () => expect(await exists(fileOf(photo).path)).toBe(false));
  await world.store.dispatch(retrieveAllPhotosInAppGallery());
  expect(media('photo')).toEqual([]);
});

test('a timelapse goes only when the cloud has agreed', async () => {
  const [film] = await loadFilms();
  // Selects the film, asks for its deletion and waits for the given outcome. It returns whether
  // the film is still listed.
  async function remove(outcome: string) {
    world.store.dispatch(gallery.checkMediaInAppGallery({ cewMacAddress, ...film! }));
    world.store.dispatch(gallery.deletePhotosInAppGallery({ cewMacAddress }));
    await until(() => expect(appGallerySlice.selectors.getDeleteNotificationStatus(state())).toBe(outcome));
    return media('timelapse').some(({ id }) => id === film?.id);
  }
  // The first removal meets the fault, so the film must stay in the list; the second is agreed to
  // and takes it out.
  await control('faults', { path: 'timelapses', status: 400 });
  expect(await remove('failure')).toBe(true);
  expect(await remove('success')).toBe(false);
});

test('films that are shared together get a copy each, and none is left after a failure', async () => {
  const [one, other] = (await loadFilms()).map(fileOf);
  const photo = { path: 'file:///photo.png', type: 'photo' } as const;
  const sheet = vi.spyOn(share, 'files').mockRejectedValue(new Error('No sheet'));
  onTestFinished(() => sheet.mockRestore());

  await expect(shareMedia([one!, photo, other!])).rejects.toThrow('No sheet');
  // The share sheet was given the paths in the order of the media: film, photo, film. The films'
  // paths must differ from each other, while the photo goes out under its own path.
  const [first = '', second, third = ''] = sheet.mock.calls[0]?.[0] ?? [];
  expect([first === third, second]).toEqual([false, photo.path]);
  expect([await exists(first), await exists(third)]).toEqual([false, false]);
});

test('a film that came too late for the share sheet is shared at the next press', async () => {
  const film = fileOf((await loadFilms())[0]!);
  // Browsers reject sharing with NotAllowedError when the user's press is no longer recent enough,
  // for example after a long download.
  const late = new DOMException('The press was too long ago', 'NotAllowedError');
  const sheet = vi.spyOn(share, 'files').mockRejectedValueOnce(late).mockResolvedValue();
  onTestFinished(() => sheet.mockRestore());

  await expect(shareMedia([film])).rejects.toThrow(late);
  const [[copy = ''] = []] = sheet.mock.calls[0] ?? [];
  // Unlike after other failures, the copy is kept here, so the next press can share it without
  // fetching the film again.
  expect(await exists(copy)).toBe(true);
  await shareMedia([film]);
  // The second call gets the very same path, and the copy is gone once sharing has succeeded.
  expect([sheet.mock.calls[1]?.[0], await exists(copy)]).toEqual([[copy], false]);
});

test('a timelapse is deleted from its own camera, though another appliance is open while an earlier one goes', async () => {
  const remove = vi.spyOn(HobsMicroservice, 'deleteTimelapses');
  // Two separate deletions are started, so that one may still be waiting when the active appliance
  // changes below.
  for (const film of (await loadFilms()).slice(0, 2)) {
    world.store.dispatch(gallery.checkMediaInAppGallery({ cewMacAddress, ...film }));
    world.store.dispatch(gallery.deletePhotosInAppGallery({ cewMacAddress }));
  }
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId('another'));
  await until(() => expect(remove.mock.calls).toHaveLength(2));
  // Both requests must carry the address given with the action; one read from the state when
  // sending would name the other appliance.
  expect(remove.mock.calls.map(([films]) => films.macAddress)).toEqual([cewMacAddress, cewMacAddress]);
});
