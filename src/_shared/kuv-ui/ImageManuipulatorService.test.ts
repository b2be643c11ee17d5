/*
 * Checks that opening a missing file rejects with an error that contains its address, before any
 * picture is edited.
 */
import { expect, test } from 'vitest';
import { ImageManuipulatorService } from './ImageManuipulatorService';

test('the error names a picture that no longer exists', async () => {
  const uri = 'file:///cache/person/gone.jpg';
  await expect(ImageManuipulatorService.getInstance().manipulateImage(uri)).rejects.toThrow(
    `[ImageManuipulatorService] | Error in manipulateImage | No file at this uri: ${uri}`,
  );
});
