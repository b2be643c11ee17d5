import type { AuthData } from '@/account/model/AuthData';

/** The connection data of one MQTT client. */
export interface ConnectionEntry {
  clientId: string;
  topics: string[];
  sfIdToken: string;
  signature: string;
}

/** The broker's limit of subscriptions per client. */
const TOPICS_PER_CLIENT = 40;

export interface AwsInfo {
  authData: Pick<AuthData, 'sfUserId'>;
  sfIdToken: string;
  topicList: readonly string[];
  signature: string;
}

/**
 * Distributes the topics over as many clients as necessary. A client's id consists of the person's id, the phone's and
 * a number.
 */
export const createConnectionEntries = (
  { authData, sfIdToken, topicList, signature }: AwsInfo,
  uniqueId: string,
): ConnectionEntry[] =>
  Array.from({ length: Math.ceil(topicList.length / TOPICS_PER_CLIENT) }, (_, index) => ({
    clientId: `${authData.sfUserId}/${uniqueId}${index + 1}`,
    topics: topicList.slice(index * TOPICS_PER_CLIENT, (index + 1) * TOPICS_PER_CLIENT),
    sfIdToken,
    signature,
  }));
