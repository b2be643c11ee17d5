import type { IncomingHttpHeaders, IncomingMessage } from 'node:http';
import { Refusal } from './Refusal';

const MAX_BODY_BYTES = 20_000_000;

export interface Request {
  method: string;
  /** The path, decoded, without a slash at either end. A slash inside a segment stays encoded. */
  address: string;
  query: Record<string, string>;
  headers: IncomingHttpHeaders;
  /** Parsed JSON or form data. Other text stays a string, and a missing body is an empty object. */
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
  const content = Buffer.concat(chunks);
  const type = incoming.headers['content-type'];
  if (type?.startsWith('multipart/form-data'))
    return new Response(content, { headers: { 'content-type': type } }).formData();
  const text = content.toString();
  if (!text) return {};
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const decode = (segment: string) => {
  try {
    return decodeURIComponent(segment).replaceAll('/', '%2F');
  } catch {
    return segment;
  }
};

export async function readRequest(incoming: IncomingMessage): Promise<Request> {
  const { pathname, searchParams } = new URL(incoming.url ?? '/', 'http://cloud');
  return {
    method: incoming.method ?? 'GET',
    address: pathname.split('/').filter(Boolean).map(decode).join('/'),
    query: Object.fromEntries(searchParams),
    headers: incoming.headers,
    body: await readBody(incoming),
  };
}
