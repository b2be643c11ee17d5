import type { Endpoint } from '@/services/model/endpoint';
import { addressOf, type ServiceKey } from '@/services/model/microServices';
import { pathPattern } from '../http/pathPattern';
import type { Call } from './Handlers';

export interface Client {
  service: ServiceKey;
  endpoints: Record<string, Endpoint>;
  handlers?: Record<string, ((call: Call) => unknown) | undefined>;
}

const routesOf = ({ service, endpoints, handlers = {} }: Client) =>
  Object.entries(endpoints).map(([name, row]) => {
    const { pathname } = new URL(addressOf({ service: row.service ?? service, version: row.version }));
    return { row, handle: handlers[name], pattern: pathPattern(`${pathname.slice(1)}${row.path.split('?')[0]}`) };
  });

/** Finds the operation of a request in the clients' tables. Of two that fit, the one with fewer names wins. */
export function createRoutes(clients: readonly Client[]) {
  const routes = clients.flatMap(routesOf).sort((a, b) => a.pattern.names - b.pattern.names);
  return (method: string, address: string) => {
    for (const { row, handle, pattern } of routes) {
      const path = row.method === method ? pattern.read(address) : undefined;
      if (path) return { row, handle, path };
    }
    return undefined;
  };
}
