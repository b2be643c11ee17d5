import { logger } from '@/app/core/logger';
import type { DemoMessage, MqttEvent, MqttMessage } from './MqttEvent';

type Message = MqttMessage['parsedMsg'];
type ToEvent = (message: Message, topic: string) => MqttEvent | undefined;

const record = (value: unknown) => (typeof value === 'object' && value !== null ? (value as Message) : {});

function notification({ title, eventType, data }: Message): MqttEvent {
  const category = title || (typeof eventType === 'string' ? eventType.toUpperCase() : title);
  return { category: category as string | undefined, data: { ...record(data) } };
}

/** Messages of an oven's camera: the URL of a new picture, or what was recognised on one. */
function cameraEvent({ category, macAddress, payload }: Message): MqttEvent | undefined {
  const { message } = record(payload);
  if (category === 'CEW_IMAGE') return { category, data: { url: record(message).url, macAddress } };
  if (category === 'DONENESS') return { category, data: { doneness: message, macAddress } };
  if (category !== 'EMPTY_CAVITY' && category !== 'FOOD_RECOGNITION') return undefined;
  return { category, data: { classification: record(record(message).data).classification, macAddress } };
}

/** The broker tells whose connection it was by the topic only. One that gives way to the appliance's next isn't missed. */
const presence =
  (category: string): ToEvent =>
  (message, topic) =>
    message.disconnectReason === 'DUPLICATE_CLIENTID'
      ? undefined
      : { category, data: { message: { macAddress: topic.split('/').at(-1), ...message } } };

/** The first matching part of a topic determines the kind of message. */
const byTopic: readonly (readonly [part: string, toEvent: ToEvent])[] = [
  ['$aws/events/presence/connected/', presence('CONNECTED')],
  ['$aws/events/presence/disconnected/', presence('DISCONNECTED')],
  ['/event/appliancestatus/update', (message) => ({ category: 'STATUS_CHANGE', data: { ...message } })],
  ['notify-mobile/', notification],
  ['/event/presignedurl', cameraEvent],
  ['/command/executed', (message) => ({ category: 'EXECUTED_COMMAND', data: { ...message } })],
  ['/event/discovery/update', (message) => ({ category: 'ATTRIBUTE_CHANGE', data: { ...message } })],
];

export function mapMqttMessageToEvent(received: MqttMessage | DemoMessage): MqttEvent | undefined {
  if ('value' in received) return { category: received.value.title, data: { ...received.value.data } };
  const { currentTopic, parsedMsg } = received;
  logger.log('*****current topic***', currentTopic);
  logger.log('*****message***', parsedMsg);
  return byTopic.find(([part]) => currentTopic.includes(part))?.[1](parsedMsg, currentTopic);
}
