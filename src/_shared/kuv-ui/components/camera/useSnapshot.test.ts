/*
 * Presses the shutter of `useSnapshot` against a mocked camera under fake timers. `openCamera`
 * gives each test its own store, hook and camera. The tests judge by two signs: how often a photo
 * reaches `prepare`, and whether the store's error flag is set.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Picture } from '@/platform/image/types';
import { useSnapshot, type PreparePicture } from './useSnapshot';

/**
 * The default `prepare` returns this same picture, so the uri doesn't change and no original gets
 * deleted.
 */
const picture = { uri: 'file:///photo.jpg', width: 3000, height: 4000 };

beforeEach(() => void vi.useFakeTimers());

/** A page with a phone's camera: a photo takes a second, and a second press meanwhile is an error. */
function openCamera(prepare = vi.fn<PreparePicture>(async () => picture)) {
  const store = createKuvStore();
  store.register([{ name: 'appliances', slices: [appliancesSlice] }]);
  const { camera, controls } = valueOnce(store, () => useSnapshot(prepare));
  let isBusy = false;
  const takePicture = vi.fn<() => Promise<Picture>>(async () => {
    // If a second press got through, this error would end up in the error flag, as the camera is
    // still in place.
    if (isBusy) throw new Error('Camera is not ready');
    isBusy = true;
    await new Promise((resolve) => setTimeout(resolve, 1000));
    isBusy = false;
    return picture;
  });
  camera.cameraRef.current = { takePicture };
  const hasToldFailure = () => appliancesSlice.selectors.getHttpError(store.getState() as never);
  return { camera, press: controls.capturePhoto, takePicture, prepare, hasToldFailure };
}

test('a second press on the shutter does nothing until the photo is there', async () => {
  const { press, prepare, hasToldFailure } = openCamera();
  press();
  press();
  await vi.advanceTimersByTimeAsync(1000);
  expect([prepare.mock.calls.length, hasToldFailure()]).toEqual([1, false]);
  press();
  await vi.advanceTimersByTimeAsync(1000);
  expect(prepare).toHaveBeenCalledTimes(2);
});

test('a press that the camera never answers blocks the shutter for some seconds only', async () => {
  const { press, takePicture, prepare } = openCamera();
  // This promise never settles, so only the timeout of 5000 ms can free the shutter. The first
  // press never gets as far as `prepare`; the one call comes from the second press.
  takePicture.mockReturnValueOnce(new Promise(() => {}));
  press();
  await vi.advanceTimersByTimeAsync(5000);
  press();
  await vi.advanceTimersByTimeAsync(1000);
  expect(prepare).toHaveBeenCalledOnce();
});

test('who has left hears nothing of a camera that was closed, but of a photo that couldn’t be kept', async () => {
  const { camera, press, takePicture, prepare, hasToldFailure } = openCamera();
  takePicture.mockRejectedValueOnce(new Error('The view is gone'));
  press();
  // The rejection is handled in a microtask, so the ref is already empty by then and the error is
  // dropped.
  camera.cameraRef.current = null;
  await vi.advanceTimersByTimeAsync(0);
  expect(hasToldFailure()).toBe(false);

  prepare.mockRejectedValueOnce(new Error('No room'));
  camera.cameraRef.current = { takePicture };
  press();
  // The ref is empty again, but now the photo arrives and `prepare` fails, which is reported
  // whether or not the camera is still there.
  camera.cameraRef.current = null;
  await vi.advanceTimersByTimeAsync(1000);
  expect(hasToldFailure()).toBe(true);
});
