/** The markers that begin a JPEG's frame, behind which its size stands. */
const isFrame = (marker: number) => marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);

/**
 * Goes from segment to segment, starting behind the two bytes that open the file. A segment's
 * length counts its own two bytes but not the marker's, so a length of 16 at offset 2 leads to
 * offset 20. Throws if the bytes end before a frame is found.
 */
export function sizeOfJpeg(bytes: Uint8Array) {
  // The array may be a window into a larger buffer, so its offset has to be passed on.
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  for (let at = 2; at + 9 < bytes.length; at += 2 + view.getUint16(at + 2))
    if (isFrame(bytes[at + 1]!)) return { height: view.getUint16(at + 5), width: view.getUint16(at + 7) };
  throw new Error('Not a JPEG');
}

/**
 * Gives one byte per letter, which holds for codes below 256, so lengths in letters are lengths in
 * bytes.
 */
const ascii = (text: string) => Uint8Array.from(text, (letter) => letter.charCodeAt(0));

/** A document with a page for each JPEG, as large as the picture. */
export function pdfOfPhotos(photos: readonly Uint8Array[]): Uint8Array {
  // Objects 1 and 2 are the catalog and the page list. Each photo then takes three numbers, for
  // its page, drawing and picture: 3 to 5 for the first, 6 to 8 for the second, so the list reads
  // "3 0 R 6 0 R".
  const pages = photos.map((_, index) => `${3 + index * 3} 0 R`).join(' ');
  const objects: (readonly [head: string, content?: Uint8Array])[] = [
    ['<< /Type /Catalog /Pages 2 0 R >>'],
    [`<< /Type /Pages /Count ${photos.length} /Kids [${pages}] >>`],
    ...photos.flatMap((photo, index) => {
      const { width, height } = sizeOfJpeg(photo);
      const number = 3 + index * 3;
      // An image fills a unit square in PDF, and this matrix stretches it to the whole page.
      const drawing = ascii(`${width} 0 0 ${height} 0 0 cm /Photo Do`);
      const picture = `/Type /XObject /Subtype /Image /Width ${width} /Height ${height} /ColorSpace /DeviceRGB`;
      return [
        [
          `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}] /Contents ${number + 1} 0 R ` +
            `/Resources << /XObject << /Photo ${number + 2} 0 R >> >> >>`,
        ],
        [`<< /Length ${drawing.length} >>`, drawing],
        [`<< ${picture} /BitsPerComponent 8 /Filter /DCTDecode /Length ${photo.length} >>`, photo],
      ] as const;
    }),
  ];

  const parts: Uint8Array[] = [];
  let length = 0;
  const add = (part: Uint8Array | string) => {
    const bytes = typeof part === 'string' ? ascii(part) : part;
    parts.push(bytes);
    length += bytes.length;
  };
  add('%PDF-1.4\n');
  const places = objects.map(([head, content], index) => {
    // Noted before anything is added, as the table needs the offset at which the object begins.
    // The first begins at 9, behind the header's nine bytes. Table entries must be exactly 20
    // bytes long, hence the padding and the blank before the line break.
    const place = length;
    add(`${index + 1} 0 obj\n${head}\n`);
    if (content) for (const part of ['stream\n', content, '\nendstream\n']) add(part);
    add('endobj\n');
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  // Counts the free entry 0 as well.
  const count = objects.length + 1;
  // The text is built before `add` raises the length, so startxref gets the offset of "xref"
  // itself.
  add(
    `xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}` +
      `trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${length}\n%%EOF\n`,
  );

  const file = new Uint8Array(length);
  parts.reduce((at, part) => (file.set(part, at), at + part.length), 0);
  return file;
}
