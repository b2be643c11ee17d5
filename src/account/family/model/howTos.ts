import { matchesSearch } from '@/app/core/search';
export const HowToTopic = { START: 'START', MEMBERS: 'MEMBERS', APPLIANCES: 'APPLIANCES' } as const;
export type HowToTopic = keyof typeof HowToTopic;

/** An explanation in the reader's language. */
export interface HowTo {
  id: string;
  topic?: HowToTopic;
  title: string;
  text: string;
}

const own: readonly (readonly [id: string, topic: HowToTopic])[] = [
  ['INVITE', 'START'],
  ['JOIN', 'START'],
  ['REQUESTS', 'MEMBERS'],
  ['REMOVE', 'MEMBERS'],
  ['OWNER', 'MEMBERS'],
  ['SEE', 'APPLIANCES'],
  ['LEAVE', 'APPLIANCES'],
];

/** Those that come with the app. */
export const ownHowTos = (translate: (key: string) => string): HowTo[] =>
  own.map(([id, topic]) => ({
    id,
    topic,
    title: translate(`MULTI_ACCOUNT.HOW_TO.${id}_TITLE`),
    text: translate(`MULTI_ACCOUNT.HOW_TO.${id}_TEXT`),
  }));

/** Those that the cloud adds, as far as they can be read. */
export const cloudHowTos = (list: readonly unknown[] = []): HowTo[] =>
  list.flatMap((entry) => {
    const { title, description } = Object(entry) as Record<string, unknown>;
    return typeof title === 'string' && typeof description === 'string'
      ? [{ id: `cloud-${title}`, title, text: description }]
      : [];
  });

/** Those of the chosen topics, or of all, that hold every word looked for. */
export function findHowTos(all: readonly HowTo[], search: string, topics: readonly HowToTopic[]): HowTo[] {
  return all.filter(
    ({ topic, title, text }) =>
      (topics.length === 0 || (!!topic && topics.includes(topic))) && matchesSearch(`${title} ${text}`, search),
  );
}
