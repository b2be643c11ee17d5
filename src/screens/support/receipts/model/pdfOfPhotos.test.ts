/*
 * Builds documents from JPEGs that sharp draws, and checks their page sizes and the byte offsets
 * in their tables.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { pdfOfPhotos } from './pdfOfPhotos';

const jpeg = async (width: number, height: number) =>
  new Uint8Array(
    await sharp({ create: { width, height, channels: 3, background: '#fff' } })
      .jpeg()
      .toBuffer(),
  );

test('photos become the pages of a document, each as large as its photo', async () => {
  // Latin-1 turns each byte into one character, so positions in the text are byte offsets in the
  // file.
  const file = Buffer.from(pdfOfPhotos([await jpeg(540, 720), await jpeg(720, 300)])).toString('latin1');
  expect(file.match(/MediaBox \[[^\]]+/g)).toEqual(['MediaBox [0 0 540 720', 'MediaBox [0 0 720 300']);

  // A viewer finds each object where the table at the end says that it begins.
  const table = Number(/startxref\n(\d+)/.exec(file)![1]);
  // The pattern skips the table's free entry, which ends in "f". Two photos make eight objects:
  // two for the document and three for each photo.
  const places = Array.from(file.slice(table).matchAll(/^(\d{10}) 00000 n/gm), ([, place]) => Number(place));
  expect(places.map((place) => /^\d+ 0 obj/.exec(file.slice(place))?.[0])).toEqual(
    [1, 2, 3, 4, 5, 6, 7, 8].map((number) => `${number} 0 obj`),
  );
});

test('what is no photo is refused', () => {
  expect(() => pdfOfPhotos([new TextEncoder().encode('%PDF-1.4 and so on')])).toThrow('Not a JPEG');
});
