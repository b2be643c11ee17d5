/*
 * Gives each WebSocket connection a simulated Bluetooth and Wi-Fi radio whose methods the other
 * end calls by name. A JSON call arrives as a message, `answer` runs it on the named radio, and
 * the result or the error goes back under the same `id`. Bluetooth events share the socket but
 * carry no `id`. A pair of radios is in `all` from connection to close.
 */
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer, type WebSocket } from 'ws';
import type { RadioCall, RadioMessage, Radios } from '@/platform/nearby/types';
import type { Nearby } from './Nearby';
import { PhoneBluetooth } from './PhoneBluetooth';
import { PhoneWifi } from './PhoneWifi';

async function answer(radios: Radios, { id, radio, name, args }: RadioCall): Promise<RadioMessage> {
  try {
    // Thrown inside the `try`, so an unknown radio or an inherited name such as `toString` is
    // answered with an error and the socket stays open.
    if (!Object.hasOwn(radios, radio) || name in Object.prototype) throw new Error(`No call ${radio}.${name}`);
    return { id, result: await Reflect.apply(Reflect.get(radios[radio], name), radios[radio], args) };
  } catch (error) {
    const { message, code } = error as NodeJS.ErrnoException;
    return { id, error: { message, code } };
  }
}

/** The connected phones: each WebSocket is one, with its own Bluetooth and Wi-Fi. */
export class Phones {
  readonly all = new Set<{ ble: PhoneBluetooth; wifi: PhoneWifi }>();
  private readonly sockets = new WebSocketServer({ noServer: true });
  private readonly nearby: Nearby;

  constructor(nearby: Nearby) {
    this.nearby = nearby;
  }

  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
    this.sockets.handleUpgrade(request, socket, head, (webSocket) => this.serve(webSocket));
  }

  close() {
    for (const socket of this.sockets.clients) socket.terminate();
  }

  private serve(socket: WebSocket) {
    const send = (message: RadioMessage) => socket.send(JSON.stringify(message));
    const ble = new PhoneBluetooth(this.nearby, (event, detail) => send({ event, detail }));
    const wifi = new PhoneWifi(this.nearby);
    // `link` and `wifi` are one object, so calls under either name share its state.
    const radios = { ble, wifi, link: wifi };
    this.all.add(radios);
    socket.on('message', async (text: Buffer) => {
      try {
        send(await answer(radios, JSON.parse(text.toString())));
      } catch {
        socket.terminate();
      }
    });
    socket.on('error', () => socket.terminate());
    socket.on('close', () => {
      this.all.delete(radios);
      ble.rest();
    });
  }
}
