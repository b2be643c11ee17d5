/*
 * Turns method calls into JSON messages and matches the replies to them by number. A call waits
 * for the shared socket, sends its message and leaves its promise in a map, from which the reply
 * or the closing of the socket settles it. Messages with an event have no number and go to the
 * listeners instead.
 */
import type { Ble, BleEvents } from '../ble/types';
import { NotPossibleHere } from '../NotPossibleHere';
import type { RadioCall, RadioMessage, Radios } from './types';

type Listener = (detail: never) => void;

/** Radios whose calls are sent over one WebSocket, which is opened by the first call. */
export function remoteRadios(address: () => string) {
  const listeners = new Map<Listener, keyof BleEvents>();
  const waiting = new Map<number, { resolve(result: unknown): void; reject(error: Error): void }>();
  let opening: Promise<WebSocket> | undefined;
  let calls = 0;

  function receive(message: RadioMessage) {
    if ('event' in message) {
      // Goes through a copy, so a listener that is added during the round doesn't hear this same
      // event.
      for (const [listener, event] of Array.from(listeners))
        if (event === message.event) listener(message.detail as never);
      return;
    }
    const { id, result, error } = message;
    // The code is put back on the error, as JSON carries only plain fields.
    if (error) waiting.get(id)?.reject(Object.assign(new Error(error.message), { code: error.code }));
    else waiting.get(id)?.resolve(result);
    waiting.delete(id);
  }

  const open = () =>
    new Promise<WebSocket>((resolve, reject) => {
      if (!address()) throw new NotPossibleHere();
      const socket = new WebSocket(address());
      socket.onopen = () => resolve(socket);
      socket.onmessage = ({ data }) => receive(JSON.parse(data));
      // Also called when the connection couldn't be made. Rejecting a promise that has already
      // been resolved does nothing, so the opening one can be included in both cases. Since
      // `opening` is emptied, the next call opens a new socket.
      socket.onclose = () => {
        opening = undefined;
        for (const each of [{ reject }, ...waiting.values()]) each.reject(new NotPossibleHere());
        waiting.clear();
      };
    });

  async function call(wish: Omit<RadioCall, 'id'>) {
    // The promise is kept, not the socket, so calls made while it's still opening share it.
    const socket = await (opening ??= open());
    const id = ++calls;
    socket.send(JSON.stringify({ id, ...wish }));
    // Nothing is awaited between sending and this entry, so a reply can't come before it.
    return new Promise((resolve, reject) => waiting.set(id, { resolve, reject }));
  }

  // Builds one function for each name: the first call of `link.request(x)` sends
  // {"id":1,"radio":"link","name":"request","args":[x]}.
  const remote = <Radio extends keyof Radios, Name extends keyof Radios[Radio] & string>(radio: Radio, names: Name[]) =>
    Object.fromEntries(names.map((name) => [name, (...args: unknown[]) => call({ radio, name, args })])) as Pick<
      Radios[Radio],
      Name
    >;

  const bleCalls = remote('ble', [
    'state',
    'requestAccess',
    'enable',
    'startScan',
    'stopScan',
    'connect',
    'disconnect',
    'discover',
    'read',
    'write',
    'setNotifying',
  ]);

  const ble: Ble = {
    ...bleCalls,
    // Unlike the other calls this one doesn't reject: without a connection, Bluetooth counts as
    // unsupported.
    state: () => bleCalls.state().catch(() => 'Unsupported'),
    on(event, listener) {
      // The function itself is the key, so the same one can't listen to two events at a time.
      listeners.set(listener, event);
      return () => void listeners.delete(listener);
    },
  };

  return {
    ble,
    wifi: remote('wifi', [
      'isEnabled',
      'enable',
      'requestLocationAccess',
      'isLocationOn',
      'promptForLocation',
      'networks',
      'join',
      'joinByPrefix',
      'preferCurrent',
      'leave',
      'currentSsid',
    ]),
    link: remote('link', ['request']),
  };
}
