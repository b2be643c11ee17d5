import type { Endpoint } from '@/services/model/endpoint';
import { pathPattern } from '../http/pathPattern';
import type { Request } from '../http/Request';
import { assumedAnswers, statedRequests } from './statedRequests';

const FORM =
  /^(?:(?<method>[A-Z]+) (?<path>[^? ]+)(?:\?(?<query>\S+))? ?)?(?<form>form ?)?(?:\{(?<body>[^}]*)\} ?)?(?:=> (?<answer>.+))?$/;

const listed = (text = '') => text.split(', ').filter(Boolean);

/** "payload{id, name}, found" are the paths payload.id, payload.name and found. */
export const pathsIn = (text = '') =>
  Array.from(text.matchAll(/([\w.*?]+)(?:\{(.+?)\})?/g)).flatMap(([, path = '', members]) =>
    members ? listed(members).map((member) => `${path}.${member}`) : [path],
  );

function readStated(name: string, text: string) {
  const groups = FORM.exec(text)?.groups;
  if (!groups) throw new Error(`What is stated about ${name} can't be read`);
  const { method = '', path, query, form, body, answer } = groups;
  return {
    name,
    method,
    path,
    query: query?.split(',') ?? [],
    isForm: form !== undefined,
    isList: body === '[]',
    members: body === '[]' ? [] : listed(body),
    answer: pathsIn(answer),
  };
}

type Stated = ReturnType<typeof readStated>;

/** A request that the services take: a stated one, or one that the app assumes. */
export interface Operation extends Omit<Stated, 'path'> {
  pattern: ReturnType<typeof pathPattern>;
}

/** The stated requests, each with its whole path. */
const stated = Object.entries(statedRequests).flatMap(([folder, rows]) =>
  Object.entries(rows).map(([name, text]) => {
    const { path, ...rest } = readStated(name, text);
    return { ...rest, address: path && `api/${folder}/${path}` };
  }),
);

/** A row of the app's tables, with its whole path. */
export interface AppRow {
  name: string;
  address: string;
  row: Endpoint;
}

const shapeOf = (address: string) => address.replaceAll(/:\w+/g, ':').replace(/\/+$/, '');

/** Where the maker has stated no address for an operation, the app's own one is taken. */
export const isAssumed = ({ name }: AppRow) => !stated.some((each) => each.name === name && each.address);

/** The stated requests that the app has no row for: none with their name, or one with another method or address. */
export const unusedIn = (rows: readonly AppRow[]) =>
  stated
    .filter(
      ({ name, method, address }) =>
        !rows.some(
          (each) =>
            each.name === name &&
            (address === undefined || (each.row.method === method && shapeOf(each.address) === shapeOf(address))),
        ),
    )
    .map(({ name }) => name);

const assumed = (name: string) => readStated(name, assumedAnswers.has(name) ? '=> *' : '');

/** What a stranger's cloud takes: all that is stated, and the app's assumptions where nothing is. */
export const operationsOf = (rows: readonly AppRow[]): Operation[] => [
  ...stated.flatMap(({ address, ...rest }) => (address ? { ...rest, pattern: pathPattern(address) } : [])),
  ...rows.filter(isAssumed).map(({ name, address, row }) => {
    const known = stated.find((each) => each.name === name && !each.address) ?? assumed(name);
    return { ...known, method: row.method, pattern: pathPattern(address) };
  }),
];

/** What a request lacks, in words; undefined if it's complete. */
export function lackOf({ query, members, isForm, isList }: Operation, request: Request): string | undefined {
  const missing = query.filter((name) => !(name in request.query));
  if (missing.length) return `the query lacks ${missing.join(', ')}`;
  const { body } = request;
  if (isForm) {
    if (!(body instanceof FormData)) return 'the body is no form';
    return members.every((name) => body.has(name)) ? undefined : `the form needs ${members.join(', ')}`;
  }
  if (isList) return Array.isArray(body) ? undefined : 'the body is no list';
  const without = members.filter((name) => body?.[name] === undefined);
  return without.length ? `the body lacks ${without.join(', ')}` : undefined;
}
