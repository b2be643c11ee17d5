/*
 * Writes a request as the bytes of an HTTP/1.1 message, and reads a response from all that has
 * been received so far. Nothing is kept between calls: `answerIn` starts from the first byte each
 * time, splits head from body, and leaves it to the head how the body's end is found. One
 * character stands for one byte throughout, so that lengths and offsets count bytes.
 */
import { Buffer } from 'buffer';
import type { LinkAnswer, LinkRequest } from './types';

const LINE_END = '\r\n';
const HEAD_END = '\r\n\r\n';

export function requestBytes(host: string, { path, body }: Pick<LinkRequest, 'path' | 'body'>): Buffer {
  // Decoded before the head is written, because Content-Length counts these bytes and not the
  // Base64 characters: "AP8NCg==" gives 4.
  const content = Buffer.from(body ?? '', 'base64');
  const head = [
    `${body === undefined ? 'GET' : 'POST'} ${path} HTTP/1.1`,
    `Host: ${host}`,
    'Connection: close',
    ...(body === undefined ? [] : ['Content-Type: application/octet-stream', `Content-Length: ${content.length}`]),
  ];
  return Buffer.concat([Buffer.from(head.join(LINE_END) + HEAD_END), content]);
}

/** Much more than an appliance has to say. Whatever else poses as one mustn't fill the phone's memory. */
const MOST_BYTES = 1_000_000;

function joinChunks(chunks: string): string | undefined {
  const pieces: string[] = [];
  for (let from = 0; ;) {
    const lineEnd = chunks.indexOf(LINE_END, from);
    if (lineEnd < 0) return undefined;
    // The size is hexadecimal and may have an extension: "1;a=b" is 1. `parseInt` alone would also
    // accept "-6", which leads `from` back to 0 and the loop round for ever.
    const [, digits] = /^([\da-f]+)[ \t]*(;|$)/i.exec(chunks.slice(from, lineEnd)) ?? [];
    if (!digits) throw new Error('The appliance’s answer can’t be read');
    const start = lineEnd + LINE_END.length;
    const end = start + parseInt(digits, 16);
    if (end === start) return pieces.join('');
    // The last piece may be cut short. `from` then lies at or beyond the end of the text, no
    // further line end is found, and the result is undefined.
    pieces.push(chunks.slice(start, end));
    from = end + LINE_END.length;
  }
}

function bodyOf(head: string, rest: string, hasEnded: boolean) {
  if (/^transfer-encoding: *chunked/im.test(head)) return joinChunks(rest);
  const length = /^content-length: *(\d+)/im.exec(head)?.[1];
  // With neither chunks nor a length, only the closing of the connection marks the end.
  if (length === undefined) return hasEnded ? rest : undefined;
  return rest.length < Number(length) ? undefined : rest.slice(0, Number(length));
}

/** Parses a response; undefined while it's incomplete. `received` has one character for each byte. Throws if it's none. */
export function answerIn(received: string, hasEnded: boolean): LinkAnswer | undefined {
  if (received.length > MOST_BYTES) throw new Error('The appliance’s answer is too long');
  const headEnd = received.indexOf(HEAD_END);
  const status = /^HTTP\/1\.[01] (\d{3})/.exec(received)?.[1];
  if (headEnd < 0 || !status) return undefined;
  const body = bodyOf(received.slice(0, headEnd), received.slice(headEnd + HEAD_END.length), hasEnded);
  // Decoded as UTF-8 only now that the chunks are joined, as one may end in the middle of a
  // character.
  return body === undefined ? undefined : { status: Number(status), data: Buffer.from(body, 'latin1').toString() };
}
