import { AuthScreen, Screen } from '@/app/core/Screen';
import { DeepLinkBaseUrl } from './DeepLinkBaseUrl';
import { prepareDeeplink, removeHttps, type LinkParams } from './prepareDeeplink';

const hosts = Object.values(DeepLinkBaseUrl)
  .map((base) => removeHttps(base).split('/')[0])
  .filter(Boolean);

const signInScreens: ReadonlySet<string> = new Set(Object.values(AuthScreen));

/** Names that steer the navigator itself, and the mark that the app sets. No link sets them. */
const ownNames = new Set(['fromDeepLink', 'initial', 'key', 'merge', 'params', 'path', 'pop', 'screen', 'state']);

/** The screen that a link's route names, exactly; nothing for any other route and for the steps of a sign-in. */
export function screenOfRoute(route: string): Screen | undefined {
  const [first = '', ...rest] = route.split('/').filter(Boolean);
  const name = hosts.includes(first) ? rest.join('/') : [first, ...rest].join('/');
  return Object.hasOwn(Screen, name) && !signInScreens.has(name) ? (name as Screen) : undefined;
}

/** What a screen may be told by a link: texts, and the mark that they come from outside. */
export const safeParams = (params: LinkParams) => ({
  ...Object.fromEntries(Object.entries(params).filter(([name]) => !ownNames.has(name))),
  fromDeepLink: true,
});

/** Whether a link leads into the app. */
export const checkIsValidDeeplink = (url: string) => screenOfRoute(prepareDeeplink(url).route) !== undefined;
