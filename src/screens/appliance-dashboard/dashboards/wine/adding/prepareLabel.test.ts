/*
 * Runs the preparation of a label against real files in a temporary folder, with an image editor
 * that merely writes files of a given size. This makes the repeated saving at lower quality, and
 * the removal of each former version, visible on the disk.
 */
import { mkdirSync, mkdtempSync, readdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { expect, test, vi } from 'vitest';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { prepareLabel } from './prepareLabel';

vi.mock('expo-file-system', () => import('@/platform/files/test/phoneLibrary'));
vi.mock('@/platform/files/files', () => vi.importActual('@/platform/files/files.native'));

const cache = join(mkdtempSync(join(tmpdir(), 'label-')), 'cache');
mkdirSync(cache);
let count = 0;
/**
 * The mocked editor calls this while the test runs, by which time `cache` has been set, although
 * vitest moves the mocks to the top.
 */
function photoOf(bytes: number) {
  const path = join(cache, `${(count += 1)}.jpg`);
  writeFileSync(path, Buffer.alloc(bytes));
  return { uri: pathToFileURL(path).href, width: 3000, height: 4000 };
}

/** An editor whose files shrink with their quality. */
vi.mock('@/platform/image/pictureEditor', () => {
  const context = { resize: () => context, crop: () => context, reset: () => context };
  return {
    pictureEditor: {
      open: () => context,
      // At a quality of 0.6 a file has 600,000 bytes, still above the limit of 524,288; at 0.5 it
      // has 500,000, which ends the loop.
      save: async (_: unknown, { compress }: { compress: number }) => photoOf(compress * 1_000_000),
    },
  };
});

test('of all versions of a label only the last one stays on the phone', async () => {
  // `false` stands for a photo from the camera, so the album plays no part here.
  const { uri } = await prepareLabel(photoOf(5_000_000), false);
  const folder = fileURLToPath(`${FileSystemService.getInstance().appDirs.CacheDir}pictures`);
  expect(readdirSync(folder).map((name) => join(folder, name))).toEqual([fileURLToPath(uri)]);
});
