/*
 * Feeds whole, cut and malformed responses to the parser, and checks the bytes of a request with a
 * body. Responses are strings with one character for each byte. The second argument of `answerIn`
 * says whether the connection has closed, which matters most for a response that gives no length.
 */
import { expect, test } from 'vitest';
import { answerIn, requestBytes } from './httpMessages';

/**
 * "ü" takes two bytes in UTF-8, so "Müller" counts 7 here, and its chunks "Mü" and "ller" count 3
 * and 4.
 */
const asBytes = (text: string) => Buffer.from(text).toString('latin1');

test.each([
  ['a length', 'Content-Length: 7\r\n\r\nMüller'],
  ['chunks', 'transfer-encoding: chunked\r\n\r\n3\r\nMü\r\n4\r\nller\r\n0\r\n'],
])('a response with %s is only read when it’s complete', (_, rest) => {
  const received = asBytes(`HTTP/1.1 200 OK\r\n${rest}`);
  expect(answerIn(received, false)).toEqual({ status: 200, data: 'Müller' });
  // Even a closed connection doesn't make a cut response complete when its length or chunks say
  // that more should come.
  for (let cut = 0; cut < received.length; cut++) expect(answerIn(received.slice(0, cut), true)).toBeUndefined();
});

test('many chunks, a size that is none and an endless response do no harm', () => {
  const chunked = (rest: string) => answerIn(`HTTP/1.1 200 OK\r\ntransfer-encoding: chunked\r\n\r\n${rest}`, false);
  expect(chunked(`${'1;a=b\r\nx\r\n'.repeat(50_000)}0\r\n`)?.data).toHaveLength(50_000);
  expect(() => chunked('-6\r\n')).toThrow('be read');
  expect(() => chunked('x'.repeat(1_000_000))).toThrow('too long');
});

test('a response without a length ends when the connection closes', () => {
  const received = 'HTTP/1.0 404 Not Found\r\n\r\nNo';
  expect([answerIn(received, false), answerIn(received, true)]).toEqual([undefined, { status: 404, data: 'No' }]);
});

test('a file is sent byte for byte', () => {
  const file = Buffer.of(0, 0xff, 0x0d, 0x0a);
  const bytes = requestBytes('host', { path: '/file', body: file.toString('base64') });
  expect(bytes.toString('latin1')).toMatch(/^POST \/file HTTP\/1.1\r\n.*Content-Length: 4\r\n\r\n/s);
  expect(bytes.subarray(-4)).toEqual(file);
});
