/*
 * Connects the app's socket calls, which name a socket by a number, to real WebSocket objects,
 * whose events go back through the engine with the same number. Binary data crosses in both
 * directions as base64.
 */
import type { Engine } from './Engine';

/** A replacement of React Native's WebSocket module that uses real sockets. */
export function socketsOf(engine: Engine) {
  const sockets = new Map<number, WebSocket>();
  const messageOf = (data: string | ArrayBuffer) =>
    typeof data === 'string' ? { type: 'text', data } : { type: 'binary', data: Buffer.from(data).toString('base64') };

  const WebSocketModule = {
    connect(url: string, protocols: string[] | null, _options: unknown, id: number) {
      const socket = new WebSocket(url, protocols ?? []);
      // Without this, binary messages would come as blobs, which `messageOf` can't turn into
      // base64.
      socket.binaryType = 'arraybuffer';
      socket.onopen = () => engine.emit('websocketOpen', { id, protocol: socket.protocol });
      socket.onclose = ({ code, reason }) => engine.emit('websocketClosed', { id, code, reason });
      socket.onmessage = ({ data }) => engine.emit('websocketMessage', { id, ...messageOf(data) });
      // Closed sockets stay in the map, so `openPhone` can still list them as no longer open.
      sockets.set(id, socket);
    },
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    sendBinary: (base64: string, id: number) => sockets.get(id)?.send(Buffer.from(base64, 'base64')),
    close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
  };
  return { WebSocketModule, sockets };
}
