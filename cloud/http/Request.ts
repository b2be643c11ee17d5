import type { IncomingHttpHeaders, IncomingMessage } from 'node:http';
import { Refusal } from './Refusal';

const MAX_BODY_BYTES = 20_000_000;

export interface Request {
  method: string;
  /** The path, decoded, without a slash at either end. */
  address: string;
  query: Record<string, string>;
  headers: IncomingHttpHeaders;
  /** Parsed from JSON; another text stays text, and no body is an empty record. */
  body: any;
}

async function readBody(incoming: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of incoming as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > MAX_BODY_BYTES) throw new Refusal(413, { error: 'The body is too large' });
    chunks.push(chunk);
  }
  const text = Buffer.concat(chunks).toString();
  if (!text) return {};
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const decode = (path: string) => {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
};

export async function readRequest(incoming: IncomingMessage): Promise<Request> {
  const { pathname, searchParams } = new URL(incoming.url ?? '/', 'http://cloud');
  return {
    method: incoming.method ?? 'GET',
    address: decode(pathname).split('/').filter(Boolean).join('/'),
    query: Object.fromEntries(searchParams),
    headers: incoming.headers,
    body: await readBody(incoming),
  };
}
