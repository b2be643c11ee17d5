/*
 * Listens for upgrades on one HTTP server, and ends the raw socket when no host has the requested
 * path.
 */
import type { IncomingMessage, Server } from 'node:http';
import type { Duplex } from 'node:stream';

interface SocketHost {
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void;
}

/** Passes each WebSocket to the handler of its path. */
export function routeUpgrades(server: Server, hosts: Record<`/${string}`, SocketHost>) {
  server.on('upgrade', (request: IncomingMessage, socket: Duplex, head: Buffer) => {
    // The query is cut off before the exact comparison, so "/a?x=1" finds the host under "/a".
    const host = Object.entries(hosts).find(([path]) => path === request.url?.split('?')[0])?.[1];
    if (host) host.upgrade(request, socket, head);
    else socket.destroy();
  });
}
