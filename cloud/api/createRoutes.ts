import { addressOf } from '@/services/model/microServices';
import { pathPattern } from '../http/pathPattern';
import { joinClients, type Client } from './Client';

const routesOf = ({ service, endpoints, handlers = {}, first = {} }: Client) =>
  Object.entries(endpoints).map(([name, row]) => {
    const { pathname } = new URL(addressOf({ service: row.service ?? service, version: row.version }));
    const address = `${pathname.slice(1)}${row.path.split('?')[0]}`;
    return { name, row, address, handle: handlers[name], first: first[name], pattern: pathPattern(address) };
  });

/** All operations of the clients, each with its whole path. */
export const allRoutes = (clients: readonly Client[]) => joinClients(clients).flatMap(routesOf);

/**
 * Finds the operation of a request in the clients' tables. If two patterns match, the one with fewer placeholders is
 * used. Some paths exist with and without a session.
 */
export function createRoutes(clients: readonly Client[]) {
  const routes = allRoutes(clients).sort((a, b) => a.pattern.names - b.pattern.names);
  return (method: string, address: string, hasSession: boolean) => {
    const fitting = routes.flatMap(({ pattern, ...route }) => {
      const path = route.row.method === method ? pattern.read(address) : undefined;
      return path ? [{ ...route, path }] : [];
    });
    return fitting.find(({ row }) => (row.authenticate !== false) === hasSession) ?? fitting[0];
  };
}
