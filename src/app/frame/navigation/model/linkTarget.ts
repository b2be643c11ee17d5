import { AuthScreen, Screen } from '@/app/core/Screen';
import { DeepLinkBaseUrl } from './DeepLinkBaseUrl';
import { removeHttps, type LinkParams } from './prepareDeeplink';

const hosts = Object.values(DeepLinkBaseUrl)
  .map((base) => removeHttps(base).split('/')[0])
  .filter(Boolean);

const signInScreens: ReadonlySet<string> = new Set(Object.values(AuthScreen));

/** Parameters that the navigator itself reads, and the app's own flag. A link must not set them. */
const ownNames = new Set(['fromDeepLink', 'initial', 'key', 'merge', 'params', 'path', 'pop', 'screen', 'state']);

/** The screen with exactly this route name; undefined for unknown routes and for the steps of a sign-in. */
export function screenOfRoute(route: string): Screen | undefined {
  const [first = '', ...rest] = route.split('/').filter(Boolean);
  const name = hosts.includes(first) ? rest.join('/') : [first, ...rest].join('/');
  return Object.hasOwn(Screen, name) && !signInScreens.has(name) ? (name as Screen) : undefined;
}

/**
 * The parameters that a link may pass to a screen: strings, and a flag that they come from outside. `state` is also what
 * services call the mark of their request.
 */
export const safeParams = (params: LinkParams) => ({
  ...(params.state && { request_state: params.state }),
  ...Object.fromEntries(Object.entries(params).filter(([name]) => !ownNames.has(name))),
  fromDeepLink: true,
});
