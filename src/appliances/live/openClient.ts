import { Observable } from 'rxjs';
import { env } from '@/app/core/rootConfig';
import type { MqttClient } from '@/platform/mqtt/types';
import { inOurWords } from '@/services/model/makerWords';
import { sift, withoutAnyNulls } from '@/services/model/shape';
import type { ConnectionEntry } from './model/ConnectionEntry';
import type { MqttMessage } from './model/MqttEvent';

/** The name of the broker's function that checks the tokens. */
const AUTHORIZER = process.env.EXPO_PUBLIC_MQTT_AUTHORIZER || 'kuv-authorizer';
/** The broker's limit of topics in one subscribe request. */
const TOPICS_PER_REQUEST = 8;
const ANSWER_MS = 1500;

/** A client is connected and can subscribe, or has received a message. */
export type ClientEvent = { client: MqttClient } | { message: MqttMessage };

/** The tokens are sent as the user name of the MQTT connect packet: a URL could be logged on the way. */
const userName = ({ sfIdToken, signature }: ConnectionEntry) =>
  `?${new URLSearchParams({
    'x-amz-customauthorizer-name': AUTHORIZER,
    'x-amz-customauthorizer-signature': signature,
    token: sfIdToken,
  }).toString()}`;

function readMessage(currentTopic: string, body: Buffer): MqttMessage | undefined {
  try {
    const read = sift(JSON.parse(inOurWords(body.toString())), withoutAnyNulls({}));
    return read ? { currentTopic, parsedMsg: read[0] as MqttMessage['parsedMsg'] } : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Connects one client while it's subscribed, and errors when the connection ends for any reason. `check$` triggers a
 * check of the connection: after the device has slept it may be dead without a close event.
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

    const open = ({ connect }: typeof import('@/platform/mqtt/mqtt')) => {
      if (subscriber.closed) return;
      client = connect(env.MQTT_URL, {
        clientId: entry.clientId,
        username: userName(entry),
        keepalive: 30,
        connectTimeout: 10_000,
        // Disables the library's own reconnect, since a new connection needs new tokens.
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
    };
    import('@/platform/mqtt/mqtt').then(open).catch(fail);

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
      // Deferred, since the library writes asynchronously: the last published message still has to be sent.
      setTimeout(() => client?.end(true));
    };
  });
