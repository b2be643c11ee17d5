import type { Endpoint } from '@/services/model/endpoint';
import type { ServiceKey } from '@/services/model/microServices';
import { joinNamed } from '../joinNamed';
import type { Call, Handlers } from './Handlers';

/** The cloud's side of one of the app's clients, or of some of its operations. */
export interface Client {
  service: ServiceKey;
  endpoints: Record<string, Endpoint>;
  handlers?: Record<string, ((call: Call) => unknown) | undefined>;
  /** The initial responses: the demo's, returned until the person saves something else. */
  first?: Record<string, ((values: any, ...rest: any[]) => unknown) | undefined>;
}

/**
 * Combines a table of endpoints with handlers. Several features may serve the same table, with handlers for different
 * operations.
 */
export const serve = <Table extends Client['endpoints']>(
  service: ServiceKey,
  endpoints: Table,
  handlers: NoInfer<Handlers<Table>> = {},
  first?: Client['first'],
): Client => ({ service, endpoints, handlers: handlers as Client['handlers'], first });

/** Merges the clients with the same table. */
export const joinClients = (clients: readonly Client[]): Client[] =>
  [...new Set(clients.map(({ endpoints }) => endpoints))].map((endpoints) => {
    const shares = clients.filter((client) => client.endpoints === endpoints);
    return {
      service: shares[0]!.service,
      endpoints,
      handlers: joinNamed(shares.map(({ handlers }) => handlers)),
      first: Object.assign({}, ...shares.map(({ first }) => first)),
    };
  });
