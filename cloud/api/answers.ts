import type { Call } from './Handlers';

type Answer = (call: Call) => any;

/** Puts a value into a response body: at a path such as "payload.items", or as the whole body. */
const place = (at: string, value: unknown) =>
  at.split('.').reduceRight<unknown>((inner, name) => (name ? { [name]: inner } : inner), value);

/** A handler that returns the list of the person's records at this path. */
export const listed =
  (at = 'payload'): Answer =>
  ({ person, address }) =>
    place(at, person.records.list(address));

/** A handler that returns the person's record at this path. */
export const saved =
  (at: string, first: unknown = {}): Answer =>
  ({ person, address }) =>
    place(at, person.records.read(address) ?? first);

/** A handler that stores the body at this path, replacing the former record, and returns it. */
export const kept =
  (at = 'payload'): Answer =>
  ({ person, address, body }) =>
    place(at, person.records.replace(address, body));

/** A handler that merges the body into the record at this path, and returns the result. */
export const merged =
  (at = 'payload'): Answer =>
  ({ person, address, body }) =>
    place(at, person.records.merge(address, body));

/** The payload of a demo response, to create a home's data from it. */
export const payloadOf = (answer: unknown) => (answer as { payload?: any } | undefined)?.payload;
