import type { Person } from '../accounts/Person';
import type { Records } from '../accounts/Records';
import type { Sessions } from '../accounts/Sessions';
import type { Area } from '../http/httpServer';
import { Refusal } from '../http/Refusal';
import type { Request } from '../http/Request';
import type { Client } from './Client';
import { createRoutes } from './createRoutes';

/** The default behaviour of operations without a handler, by HTTP method. */
const keepers: Record<string, (records: Records, address: string, body: unknown) => unknown> = {
  GET: (records, address) => records.read(address),
  POST: (records, address, body) => records.add(address, body),
  PUT: (records, address, body) => records.replace(address, body),
  PATCH: (records, address, body) => records.merge(address, body),
  DELETE: (records, address) => records.remove(address),
};

/**
 * The maker's REST services. Requests are matched by the same endpoint tables that the app's clients are created from.
 */
export function createApi(clients: readonly Client[], sessions: Sessions): Area {
  const find = createRoutes(clients);

  /** Both tokens have to be valid and belong to the same session. On 403 the app refreshes its tokens. */
  const callerOf = ({ headers }: Request): Person => {
    const session = sessions.ofToken('id_token', headers['id-token']);
    if (session && session === sessions.ofToken('cognito_token', headers['cognito-token'])) return session.person;
    throw new Refusal(403, { message: 'The session is missing or has expired' });
  };

  return async (request) => {
    const { method, address, body } = request;
    const route = find(method, address, 'id-token' in request.headers);
    // An unknown path gets an empty response instead of an error, which the app might take for a lost session.
    if (!route) return { body: { payload: {} } };
    const { row, handle, first, path } = route;
    const person = row.authenticate === false ? undefined : callerOf(request);
    if (row.apiKey && !person && !String(request.headers['x-api-key']).endsWith(row.apiKey))
      throw new Refusal(403, { message: 'The API key is missing, or another client’s' });
    if (handle) return { body: await handle({ ...request, path, person: person! }) };
    const hasSaved = method === 'GET' && person?.records.read(address) !== undefined;
    if (first && !hasSaved) return { body: first({ ...request.query, ...body, ...path }) ?? { payload: {} } };
    return { body: { payload: (person && keepers[method]?.(person.records, address, body)) ?? {} } };
  };
}
