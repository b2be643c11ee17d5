import { expect, test } from 'vitest';
import { ImageManuipulatorService } from './ImageManuipulatorService';

test('a picture that is gone is named in the failure', async () => {
  const uri = 'file:///cache/person/gone.jpg';
  await expect(ImageManuipulatorService.getInstance().manipulateImage(uri)).rejects.toThrow(
    `[ImageManuipulatorService] | Error in manipulateImage | No file at this uri: ${uri}`,
  );
});
