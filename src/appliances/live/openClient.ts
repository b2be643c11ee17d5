import { Observable } from 'rxjs';
import { env } from '@/app/core/rootConfig';
import type { MqttClient } from '@/platform/mqtt/types';
import type { ConnectionEntry } from './model/ConnectionEntry';
import type { MqttMessage } from './model/MqttEvent';

/** The broker's check of tokens, by its name there. */
const AUTHORIZER = process.env.EXPO_PUBLIC_MQTT_AUTHORIZER ?? 'kuv-authorizer';
/** The broker takes no more in one request. */
const TOPICS_PER_REQUEST = 8;
const ANSWER_MS = 1500;

/** A client is ready for its topics, or has received something. */
export type ClientEvent = { client: MqttClient } | { message: MqttMessage };

/** The tokens travel in the client's greeting: an address would be logged on the way. */
const userName = ({ sfIdToken, signature }: ConnectionEntry) =>
  `?${new URLSearchParams({
    'x-amz-customauthorizer-name': AUTHORIZER,
    'x-amz-customauthorizer-signature': signature,
    token: sfIdToken,
  }).toString()}`;

function readMessage(currentTopic: string, body: Buffer): MqttMessage | undefined {
  try {
    const parsedMsg = JSON.parse(body.toString()) as MqttMessage['parsedMsg'];
    return typeof parsedMsg === 'object' && parsedMsg !== null ? { currentTopic, parsedMsg } : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Opens one client while it's subscribed to, and fails when its connection ends, however that comes. `check$` asks
 * whether the connection still stands: after a sleep it may be dead without having been closed.
 */
export const openClient = (entry: ConnectionEntry, check$: Observable<void>): Observable<ClientEvent> =>
  new Observable((subscriber) => {
    let client: MqttClient | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const fail = (error: unknown) => subscriber.error(error);

    const subscribeToTopics = async () => {
      for (let start = 0; start < entry.topics.length; start += TOPICS_PER_REQUEST)
        await client!.subscribeAsync(entry.topics.slice(start, start + TOPICS_PER_REQUEST), { qos: 1 });
      subscriber.next({ client: client! });
    };

    void import('@/platform/mqtt/mqtt').then(({ connect }) => {
      if (subscriber.closed) return;
      client = connect(env.MQTT_URL, {
        clientId: entry.clientId,
        username: userName(entry),
        keepalive: 30,
        connectTimeout: 10_000,
        // A new connection needs new tokens, so it isn't the library's to make.
        reconnectPeriod: 0,
        queueQoSZero: false,
      });
      client.on('connect', () => void subscribeToTopics().catch(fail));
      client.on('message', (topic, body) => {
        const message = readMessage(topic, body);
        if (message) subscriber.next({ message });
      });
      client.on('packetreceive', ({ cmd }) => cmd === 'pingresp' && clearTimeout(timer));
      client.on('error', fail);
      client.on('close', () => fail(new Error('The connection has ended')));
    }, fail);

    subscriber.add(
      check$.subscribe(() => {
        if (!client?.connected) return;
        clearTimeout(timer);
        timer = setTimeout(() => fail(new Error('The broker no longer answers')), ANSWER_MS);
        client.sendPing();
      }),
    );
    return () => {
      clearTimeout(timer);
      // Its library writes a moment late: what was said last still gets out.
      setTimeout(() => client?.end(true));
    };
  });
