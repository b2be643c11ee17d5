import { Buffer } from 'buffer';
import type { LinkAnswer, LinkRequest } from './types';

const LINE_END = '\r\n';
const HEAD_END = '\r\n\r\n';

export function requestBytes(host: string, { path, body }: Pick<LinkRequest, 'path' | 'body'>): Buffer {
  const content = Buffer.from(body ?? '', 'base64');
  const head = [
    `${body === undefined ? 'GET' : 'POST'} ${path} HTTP/1.1`,
    `Host: ${host}`,
    'Connection: close',
    ...(body === undefined ? [] : ['Content-Type: application/octet-stream', `Content-Length: ${content.length}`]),
  ];
  return Buffer.concat([Buffer.from(head.join(LINE_END) + HEAD_END), content]);
}

function joinChunks(chunks: string): string | undefined {
  const start = chunks.indexOf(LINE_END) + LINE_END.length;
  const size = parseInt(chunks, 16);
  if (start < LINE_END.length || Number.isNaN(size)) return undefined;
  if (size === 0) return '';
  const rest = joinChunks(chunks.slice(start + size + LINE_END.length));
  return rest === undefined ? undefined : chunks.slice(start, start + size) + rest;
}

function bodyOf(head: string, rest: string, hasEnded: boolean) {
  if (/^transfer-encoding: *chunked/im.test(head)) return joinChunks(rest);
  const length = /^content-length: *(\d+)/im.exec(head)?.[1];
  if (length === undefined) return hasEnded ? rest : undefined;
  return rest.length < Number(length) ? undefined : rest.slice(0, Number(length));
}

/** Parses a response; undefined while it's incomplete. `received` has one character for each byte. */
export function answerIn(received: string, hasEnded: boolean): LinkAnswer | undefined {
  const headEnd = received.indexOf(HEAD_END);
  const status = /^HTTP\/1\.[01] (\d{3})/.exec(received)?.[1];
  if (headEnd < 0 || !status) return undefined;
  const body = bodyOf(received.slice(0, headEnd), received.slice(headEnd + HEAD_END.length), hasEnded);
  return body === undefined ? undefined : { status: Number(status), data: Buffer.from(body, 'latin1').toString() };
}
