import type { Person } from '../accounts/Person';
import type { Records } from '../accounts/Records';
import type { Sessions } from '../accounts/Sessions';
import type { Area } from '../http/httpServer';
import { Refusal } from '../http/Refusal';
import type { Request } from '../http/Request';
import type { Client } from './Client';
import { createRoutes } from './createRoutes';

/** What an operation without a handler does. */
const keepers: Record<string, (records: Records, address: string, body: unknown) => unknown> = {
  GET: (records, address) => records.read(address),
  POST: (records, address, body) => records.add(address, body),
  PUT: (records, address, body) => records.replace(address, body),
  PATCH: (records, address, body) => records.merge(address, body),
  DELETE: (records, address) => records.remove(address),
};

/** The maker's REST services. Operations go by the tables from which the app makes its clients. */
export function createApi(clients: readonly Client[], sessions: Sessions): Area {
  const find = createRoutes(clients);

  /** Both tokens must hold and belong together. The app renews its session on 403. */
  const callerOf = ({ headers }: Request): Person => {
    const session = sessions.ofToken('id_token', headers['id-token']);
    if (session && session === sessions.ofToken('cognito_token', headers['cognito-token'])) return session.person;
    throw new Refusal(403, { message: 'The session is missing or has expired' });
  };

  return async (request) => {
    const { method, address, body } = request;
    const route = find(method, address, 'id-token' in request.headers);
    // An address that nobody knows must not look like a lost session.
    if (!route) return { body: { payload: {} } };
    const { row, handle, first, path } = route;
    const person = row.authenticate === false ? undefined : callerOf(request);
    if (handle) return { body: await handle({ ...request, path, person: person! }) };
    const hasSaved = method === 'GET' && person?.records.read(address) !== undefined;
    if (first && !hasSaved) return { body: first({ ...request.query, ...body, ...path }) ?? { payload: {} } };
    return { body: { payload: (person && keepers[method]?.(person.records, address, body)) ?? {} } };
  };
}
