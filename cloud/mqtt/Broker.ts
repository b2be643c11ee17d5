import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { Aedes, type Client } from 'aedes';
import { createWebSocketStream, WebSocketServer, type WebSocket } from 'ws';
import { inMakersWords, inOurWords } from '@/services/model/makerWords';
import { sign } from '../accounts/createTokens';
import type { Person } from '../accounts/Person';
import type { Session, Sessions } from '../accounts/Sessions';

const NOT_AUTHORIZED = 5;

interface Rules {
  mayHear(person: Person, topic: string): boolean;
  /** Handles a published message; returns false when the client isn't allowed to publish it. */
  receive(person: Person, topic: string, message: Record<string, unknown>, cloudUrl: string): boolean;
}

const parse = (payload: string | Buffer): Record<string, unknown> => {
  try {
    return Object(JSON.parse(inOurWords(payload.toString())));
  } catch {
    return {};
  }
};

/** The MQTT user name is a query string with the token and the signature from the auth service. */
function credentialsOf(username = '') {
  const values = new URLSearchParams(username.split('?')[1]);
  return { token: values.get('token') ?? '', signature: values.get('x-amz-customauthorizer-signature') };
}

/** Aedes writes the fields of a packet one by one between cork and uncork, and each would become a message of its own. */
function streamOf(webSocket: WebSocket) {
  return createWebSocketStream(webSocket, {
    writev: (writes, done) => webSocket.send(Buffer.concat(writes.map(({ chunk }) => Buffer.from(chunk))), done),
  });
}

/**
 * The MQTT broker, over WebSocket. Clients have to be signed in, and only receive messages about their own appliances.
 */
export class Broker {
  private readonly sockets = new WebSocketServer({ noServer: true });
  private readonly sessionOf = new WeakMap<Client, Session>();
  private readonly personalTopics = new Map<Client, Set<string>>();
  private readonly aedes: Aedes;
  private awayUntil = 0;

  private constructor(aedes: Aedes, sessions: Sessions, { mayHear, receive }: Rules) {
    this.aedes = aedes;
    aedes.authenticate = (client, username, _password, done) => {
      const { token, signature } = credentialsOf(username);
      const session = signature === sign(token) ? sessions.ofToken('id_token', token) : undefined;
      if (session) this.sessionOf.set(client, session);
      done(session ? null : Object.assign(new Error('No valid token'), { returnCode: NOT_AUTHORIZED }), !!session);
    };
    /** Undefined when the session has ended. */
    const personOf = (client: Client | null) => sessions.find(client && this.sessionOf.get(client)?.id)?.person;
    aedes.authorizeForward = (client, packet) => {
      const person = personOf(client);
      return person && mayHear(person, packet.topic) ? packet : null;
    };
    aedes.authorizePublish = (client, { topic, payload }, done) => {
      const person = personOf(client);
      const isTaken = person && receive(person, topic, parse(payload), `http://${client?.req?.headers.host}`);
      done(isTaken ? null : new Error(`Nobody may publish to ${topic}`));
    };
    aedes.on('subscribe', (subscriptions, client) => {
      const known = this.personalTopics.get(client) ?? new Set();
      subscriptions.forEach(({ topic }) => known.add(topic));
      this.personalTopics.set(client, known);
    });
    aedes.on('clientDisconnect', (client) => this.personalTopics.delete(client));
  }

  static async start(sessions: Sessions, rules: Rules) {
    return new Broker(await Aedes.createBroker(), sessions, rules);
  }

  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
    if (Date.now() < this.awayUntil) return void socket.destroy();
    this.sockets.handleUpgrade(request, socket, head, (webSocket) => {
      const stream = streamOf(webSocket);
      stream.on('error', () => stream.destroy());
      this.aedes.handle(stream, request);
    });
  }

  /** A string is published unchanged, so that tests can send malformed messages. */
  publish(topic: string, message: unknown) {
    const payload = typeof message === 'string' ? message : inMakersWords(JSON.stringify(message));
    this.aedes.publish({ cmd: 'publish', topic, payload, qos: 0, retain: false, dup: false }, () => {});
  }

  /** Sends a notice to every phone of a person that is connected now. */
  notify({ identityId }: Person, message: unknown) {
    const own = `notify-mobile/${identityId}/`;
    const phones = [...this.personalTopics.values()].flatMap((topics) =>
      [...topics].filter((topic) => topic.startsWith(own) && !/[#+]|\/retrieveViewDataAsync$/.test(topic)),
    );
    for (const topic of new Set(phones)) this.publish(topic, message);
  }

  /** Closes all connections, and rejects new ones for a time. */
  dropConnections(awayMs = 0) {
    this.awayUntil = Date.now() + awayMs;
    for (const socket of this.sockets.clients) socket.terminate();
  }

  /** Of clients that receive messages: one that has only just connected would miss them. */
  get connections() {
    return this.personalTopics.size;
  }

  async close() {
    this.dropConnections(Infinity);
    await new Promise<void>((done) => this.aedes.close(done));
  }
}
