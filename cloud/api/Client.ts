import type { Endpoint } from '@/services/model/endpoint';
import type { ServiceKey } from '@/services/model/microServices';
import { joinNamed } from '../joinNamed';
import type { Call, Handlers } from './Handlers';

/** A client of the app, or some of its operations, as the cloud answers it. */
export interface Client {
  service: ServiceKey;
  endpoints: Record<string, Endpoint>;
  handlers?: Record<string, ((call: Call) => unknown) | undefined>;
  /** What the app answers in the demo: everybody gets the same here until they save something else. */
  first?: Record<string, ((values: any, ...rest: any[]) => unknown) | undefined>;
}

/** Answers a table of endpoints. Several features may serve one table, each with handlers for other operations. */
export const serve = <Table extends Client['endpoints']>(
  service: ServiceKey,
  endpoints: Table,
  handlers: NoInfer<Handlers<Table>> = {},
  first?: Client['first'],
): Client => ({ service, endpoints, handlers: handlers as Client['handlers'], first });

/** One client for each table. */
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
