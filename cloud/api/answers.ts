import type { Call } from './Handlers';

type Answer = (call: Call) => any;

/** Puts a value where an answer holds it: at "payload.items", or as the whole body. */
const place = (at: string, value: unknown) =>
  at.split('.').reduceRight<unknown>((inner, name) => (name ? { [name]: inner } : inner), value);

/** The list that the person keeps below the address. */
export const listed =
  (at = 'payload'): Answer =>
  ({ person, address }) =>
    place(at, person.records.list(address));

/** What the person has saved at the address. */
export const saved =
  (at: string, first: unknown = {}): Answer =>
  ({ person, address }) =>
    place(at, person.records.read(address) ?? first);

/** Keeps the body at the address, in the place of what was there, and answers with it. */
export const kept =
  (at = 'payload'): Answer =>
  ({ person, address, body }) =>
    place(at, person.records.replace(address, body));

/** Adds the changes to what is at the address, and answers with all of it. */
export const merged =
  (at = 'payload'): Answer =>
  ({ person, address, body }) =>
    place(at, person.records.merge(address, body));

/** What a demo answer holds, for furnishing a home with it. */
export const payloadOf = (answer: unknown) => (answer as { payload?: any } | undefined)?.payload;

/** The path without its last segments: an entry's list, say. */
export const above = (address: string, levels = 1) => address.split('/').slice(0, -levels).join('/');
