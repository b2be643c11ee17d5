import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { readRequest, type Request } from './Request';
import { Refusal } from './Refusal';

/** A response: an object is sent as JSON, a string or bytes unchanged. */
export interface Reply {
  status?: number;
  body?: unknown;
  contentType?: string;
  /** The URL of a redirect. */
  location?: string;
  headers?: Record<string, string>;
}

/**
 * Handles all requests below one first path segment, such as "api". If it returns undefined, the request is never
 * answered.
 */
export type Area = (request: Request) => Reply | undefined | Promise<Reply | undefined>;

/** CORS headers for any origin, including cross-origin isolated pages. */
const openHeaders = (incoming: IncomingMessage) => ({
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE, OPTIONS',
  'Access-Control-Allow-Headers': incoming.headers['access-control-request-headers'] ?? '*',
  'Access-Control-Expose-Headers': '*',
  'Access-Control-Max-Age': '600',
  'Cross-Origin-Resource-Policy': 'cross-origin',
  'Cache-Control': 'no-store',
});

function send(outgoing: ServerResponse, { status = 200, body = {}, contentType, location, headers }: Reply) {
  const isReady = typeof body === 'string' || Buffer.isBuffer(body);
  outgoing.writeHead(status, {
    'Content-Type': contentType ?? (isReady ? 'text/plain' : 'application/json'),
    ...(location && { Location: location }),
    ...headers,
  });
  outgoing.end(isReady ? body : JSON.stringify(body));
}

const refusalOf = (error: unknown): Reply => {
  if (error instanceof Refusal) return error;
  console.error('[cloud] a request failed', error);
  return { status: 500, body: { error: String(error) } };
};

export const createHttpServer = (areas: Record<string, Area>) =>
  // A busy client would otherwise use a connection that has just been closed for being idle.
  createServer({ keepAliveTimeout: 0 }, async (incoming, outgoing) => {
    for (const [name, value] of Object.entries(openHeaders(incoming))) outgoing.setHeader(name, value);
    if (incoming.method === 'OPTIONS') return void outgoing.writeHead(204).end();
    try {
      const request = await readRequest(incoming);
      const area = areas[request.address.split('/')[0]!];
      const reply = area
        ? await area(request)
        : { status: 404, body: { error: 'Nothing here', areas: Object.keys(areas) } };
      if (reply) send(outgoing, reply);
    } catch (error) {
      send(outgoing, refusalOf(error));
    }
  });
