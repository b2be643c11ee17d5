/*
 * Uploads a real temporary file to the test cloud through the store, and checks that clearing the
 * photo also discards an upload under way. Dispatching `uploadPhoto` with an address starts an
 * upload; without one it resets the state.
 */
import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { expect, test, vi } from 'vitest';
import { onceIn, withCloud } from '../../../../../../cloud/test/withCloud';
import { wineCellarSlice } from '../state/wineCellarSlice';

vi.mock('expo-file-system', () => import('@/platform/files/test/phoneLibrary'));
vi.mock('@/platform/files/files', () => vi.importActual('@/platform/files/files.native'));
vi.mock('@/platform/files/transfers', () => vi.importActual('@/platform/files/transfers.native'));

const world = withCloud();
const { actions, selectors } = wineCellarSlice;
const address = () => selectors.getUploadedPhoto(world.store.getState());
const isLoading = () => selectors.getUploadImageLoading(world.store.getState());

test('a photo that is still uploading when its form is closed isn’t added to another bottle', async () => {
  const path = join(tmpdir(), 'bottle.jpg');
  writeFileSync(path, 'A bottle');
  const photo = pathToFileURL(path).href;

  // Starts to listen before the dispatch, so that the start of loading can't be missed.
  const begun = onceIn(world.store, selectors.getUploadImageLoading);
  world.store.dispatch(actions.uploadPhoto(photo));
  await begun;
  // What closing the form amounts to: loading must end at once, not when the upload does.
  world.store.dispatch(actions.uploadPhoto());
  expect(isLoading()).toBe(false);
  // Gives the abandoned upload time to finish; a late answer that was still accepted would show up
  // as an address.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(address()).toBeUndefined();

  // The same photo again: the reset must not keep later uploads from succeeding.
  world.store.dispatch(actions.uploadPhoto(photo));
  await vi.waitFor(() => expect(address()).toMatch(/^http/));
  world.store.dispatch(actions.uploadPhoto());
  expect(address()).toBeUndefined();
});
