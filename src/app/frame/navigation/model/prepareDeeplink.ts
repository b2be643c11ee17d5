export type LinkParams = Record<string, string | string[]>;

const MOST_PARAMS = 50;

/** The part after the last "://": a link may be wrapped into the URL of a web page that opens the app. */
export const removeHttps = (url: string) => url.slice(url.lastIndexOf('://') + (url.includes('://') ? 3 : 1));

export const splitRouteFromParams = (text: string) => text.split('?');

/** Text with an invalid escape sequence is returned unchanged. */
function decode(text: string) {
  const spaced = text.replaceAll('+', ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

/** Parses a query. A name that occurs several times gets an array of values. */
export function parseRouteParams(query: string): LinkParams {
  const params = new Map<string, string | string[]>();
  for (const pair of query.split('&').filter(Boolean).slice(0, MOST_PARAMS)) {
    const [name = '', ...value] = pair.split('=').map(decode);
    const text = value.join('=');
    const known = params.get(name);
    params.set(name, known === undefined ? text : [known, text].flat());
  }
  return Object.fromEntries(params);
}

/** A link's route, with the host where it has one, and its parameters. */
export function prepareDeeplink(url: string): { route: string; params: LinkParams } {
  const [route = '', query] = splitRouteFromParams(removeHttps(url));
  return { route, params: query === undefined ? {} : parseRouteParams(query) };
}
