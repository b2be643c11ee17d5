import { parseRouteParams } from './prepareDeeplink';

/** Longer values are left out, since servers refuse long URLs. */
const LONGEST_VALUE = 4000;

function read(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const write = (value: unknown): string | undefined =>
  typeof value === 'string' && read(value) === value ? value : JSON.stringify(value);

/** "/Route?name=text&count=2&record={…}": a value is parsed as JSON where possible, else it's a string. */
export function routeOfAddress(address: string): { name: string; params: Record<string, unknown> } {
  const [path = '', ...query] = address.split('?');
  const pairs = Object.entries(parseRouteParams(query.join('?')));
  return { name: path.slice(1), params: Object.fromEntries(pairs.map(([name, text]) => [name, read(String(text))])) };
}

export function addressOfRoute(name: string, params: object = {}): string {
  const pairs = Object.entries(params).flatMap(([key, value]) => {
    const text = write(value);
    return text === undefined || text.length > LONGEST_VALUE ? [] : [`${key}=${encodeURIComponent(text)}`];
  });
  return pairs.length > 0 ? `/${name}?${pairs.join('&')}` : `/${name}`;
}
