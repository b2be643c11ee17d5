/*
 * Checks partOf() with a file of ten bytes in which each digit equals its position.
 */
import { expect, test } from 'vitest';
import { partOf } from './partOf';

// Each row has the header, then the expected status, body and Content-Range.
test.for([
  [undefined, undefined, '0123456789', undefined],
  ['bytes=0-1', 206, '01', 'bytes 0-1/10'],
  ['bytes=7-', 206, '789', 'bytes 7-9/10'],
  ['bytes=8-99', 206, '89', 'bytes 8-9/10'],
  ['bytes=-2', 206, '89', 'bytes 8-9/10'],
  ['bytes=10-', 416, '', 'bytes */10'],
] as const)('the range %s', ([range, ...expected]) => {
  const { status, body, headers } = partOf(Buffer.from('0123456789'), range);
  expect([status, String(body), headers?.['Content-Range']]).toEqual(expected);
});
