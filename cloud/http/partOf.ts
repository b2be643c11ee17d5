import type { Reply } from './httpServer';

/** The bytes that a "Range" header requests, or else the whole file. The video players of phones require this. */
export function partOf(file: Buffer, range: string | undefined): Reply {
  const { length } = file;
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from && !to) return { body: file, headers: { 'Accept-Ranges': 'bytes', 'Content-Length': `${length}` } };

  // Without a beginning, the number counts from the end.
  const first = from ? Number(from) : Math.max(0, length - Number(to));
  const last = from && to ? Math.min(Number(to), length - 1) : length - 1;
  if (first > last) return { status: 416, body: '', headers: { 'Content-Range': `bytes */${length}` } };
  const body = file.subarray(first, last + 1);
  const headers = {
    'Accept-Ranges': 'bytes',
    'Content-Length': `${body.length}`,
    'Content-Range': `bytes ${first}-${last}/${length}`,
  };
  return { status: 206, body, headers };
}
