/*
 * Checks the message for a refused permission, a finished save and a full disk. Only the phone's
 * media library and the platform are faked, so the code from saveToCameraRoll down to the
 * library's calls is real. The tests share their fakes, and the first one expects that nothing has
 * been stored yet, so it stands before the one that stores.
 */
import { expect, test, vi } from 'vitest';
import { translate } from '@/app/core/translate';
import { saveToCameraRoll } from './saveToCameraRoll';

/**
 * Vitest moves the mock factories above the imports, so the fakes they use must be hoisted too.
 */
const phone = vi.hoisted(() => ({
  requestPermissionsAsync: vi.fn<() => Promise<object>>(),
  Asset: { create: vi.fn<(path: string) => Promise<object>>() },
}));
vi.mock('expo-media-library', () => ({ ...phone, Album: {} }));
vi.mock('react-native', async (original) => ({ ...(await original<object>()), Platform: { OS: 'ios' } }));
vi.mock('@/platform/files/photoLibrary', () => vi.importActual('@/platform/files/photoLibrary.native'));

const photo = { path: 'file:///documents/photo.png', type: 'photo' } as const;

/**
 * Starts a save without waiting for it, so a test can look at the messages while it is still
 * running. `messages` is a function because it has to read the calls at that moment.
 */
function save() {
  const toastMessage = vi.fn<(id: string, toast: object) => void>();
  const saved = saveToCameraRoll({ checkedItemsPath: [photo], notification: { toastMessage } });
  return { saved, messages: () => toastMessage.mock.calls.map(([, toast]) => toast) };
}
/**
 * Stands for exactly one message with this text, whatever its other fields are.
 */
const saying = (key: string) => [expect.objectContaining({ message: translate(key) })];

test('a refused permission is told, and nothing is stored', async () => {
  phone.requestPermissionsAsync.mockResolvedValue({ granted: false });
  const { saved, messages } = save();
  await saved;
  expect(messages()).toEqual(saying('BLOCKS.WEBCAM.NOT_ALLOWED'));
  expect(phone.Asset.create).not.toHaveBeenCalled();
});

test('a picture is only said to be saved when the phone has stored it', async () => {
  phone.requestPermissionsAsync.mockResolvedValue({ granted: true });
  // Resolved by hand below, which holds the save halfway and shows that no message comes too
  // early.
  const storing = Promise.withResolvers<object>();
  phone.Asset.create.mockReturnValueOnce(storing.promise);
  const { saved, messages } = save();
  // The save passes several asynchronous steps before it reaches the library, so the call has to
  // be waited for.
  await vi.waitFor(() => expect(phone.Asset.create).toHaveBeenCalledWith(photo.path, undefined));
  expect(messages()).toEqual([]);
  storing.resolve({});
  await saved;
  expect(messages()).toEqual(saying('APP_GALLERY.TOASTS.SAVED_ITEM'));

  // The text holds the number by which a full disk is recognised on iOS, so the message has to be
  // the one about memory, not the general one.
  phone.Asset.create.mockRejectedValueOnce(new Error('(PHPhotosErrorDomain error 3305.)'));
  const failed = save();
  await failed.saved;
  expect(failed.messages()).toEqual(saying('GENERAL.APP_GALLERY.DOWNLOAD_MEMORY_FAIL'));
});
