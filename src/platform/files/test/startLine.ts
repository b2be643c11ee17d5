/*
 * Stands between a client and a server and passes bytes both ways until an allowance is used up. A
 * test sets `bytesLeft` on the returned line, and all connections and both directions draw on it.
 */
import { once } from 'node:events';
import { connect, createServer, type AddressInfo, type Socket } from 'node:net';

/** A proxy to a server, which closes the connection after a given number of bytes. */
export async function startLine(url: string) {
  const { port, hostname } = new URL(url);
  const sockets = new Set<Socket>();
  const line = { url: '', bytesLeft: Infinity, close: () => {} };

  const server = createServer((near) => {
    const far = connect(Number(port), hostname);
    for (const [from, to] of [
      [near, far],
      [far, near],
    ] as const) {
      sockets.add(from);
      from.on('data', (chunk) => {
        // With 10 bytes left, a chunk of 100 passes 10 and closes the connection. A chunk of
        // exactly 10 passes whole, and the next one closes it.
        const allowed = chunk.subarray(0, Math.min(chunk.length, line.bytesLeft));
        line.bytesLeft -= allowed.length;
        to.write(allowed);
        if (allowed.length < chunk.length) near.destroySoon();
      });
      from.on('error', () => to.destroy());
      from.on('close', () => to.destroy());
    }
  }).listen(0, '127.0.0.1');
  await once(server, 'listening');
  line.url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  line.close = () => {
    // This only stops new connections; open ones have to be destroyed.
    server.close();
    for (const socket of sockets) socket.destroy();
  };
  return line;
}
