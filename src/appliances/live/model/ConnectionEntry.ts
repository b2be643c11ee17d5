import type { AuthData } from '@/account/model/AuthData';

/** What one client of the broker connects with. */
export interface ConnectionEntry {
  clientId: string;
  topics: string[];
  sfIdToken: string;
  signature: string;
}

/** The broker lets a client subscribe to no more. */
const TOPICS_PER_CLIENT = 40;

export interface AwsInfo {
  authData: Pick<AuthData, 'sfUserId'>;
  sfIdToken: string;
  topicList: readonly string[];
  signature: string;
}

/** As many clients as the topics need, each under the person's id, the phone's and its own number. */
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
