import { AuthScreen, Screen } from '@/app/core/Screen';
import { checkTranslationAccuracy } from '@/app/core/translate';
import { DeepLinkBaseUrl } from './DeepLinkBaseUrl';
import { removeHttps, type LinkParams } from './prepareDeeplink';

const hosts = Object.values(DeepLinkBaseUrl)
  .map((base) => removeHttps(base).split('/')[0])
  .filter(Boolean);

/** The steps of a sign-in, a page without a way out, and those that connect an appliance as soon as they open. */
const closedScreens: ReadonlySet<string> = new Set<string>([
  ...Object.values(AuthScreen),
  Screen.OutDatedAppBlockScren,
  Screen.ApplianceConnectionStatusAutomatically,
  Screen.ApplianceConnectionStatusWaiting,
]);

/** Parameters that the navigator itself reads, and the app's own flag. A link must not set them. */
const ownNames = new Set(['fromDeepLink', 'initial', 'key', 'merge', 'params', 'path', 'pop', 'screen', 'state']);

/** Files and pictures that a page would send or show, an owner's address, and what clears the dishes that were chosen. */
const innerNames = new Set(['assetPath', 'imagePath', 'photo', 'ownerEmail', 'isNewSession']);

/** Pages show them as they are. A link may only name the app's own texts there: anybody can write one. */
const shownNames = new Set([
  'title',
  'subtitle',
  'prTitle',
  'header',
  'headerName',
  'headerTitle',
  'buttonTextNext',
  'buttonTextDone',
]);

/** A name given twice has a list, which a page could take for a record. Only faults may be several. */
function isSafe(name: string, value: string | string[]) {
  if (name === 'errorCode' || name === 'errorCodesHex') return [value].flat().every((code) => /^\w*$/.test(code));
  if (typeof value !== 'string' || ownNames.has(name) || innerNames.has(name)) return false;
  return !shownNames.has(name) || checkTranslationAccuracy(value);
}

/** The screen with exactly this route name; undefined for unknown routes and for those that a link must not open. */
export function screenOfRoute(route: string): Screen | undefined {
  const [first = '', ...rest] = route.split('/').filter(Boolean);
  const name = hosts.includes(first) ? rest.join('/') : [first, ...rest].join('/');
  return Object.hasOwn(Screen, name) && !closedScreens.has(name) ? (name as Screen) : undefined;
}

/**
 * The parameters that a link may pass to a screen: strings, a list of fault codes, and a flag that they come from outside.
 * `state` is also what services call the mark of their request.
 */
export const safeParams = (params: LinkParams) => ({
  ...(params.state && { request_state: params.state }),
  ...Object.fromEntries(Object.entries(params).filter(([name, value]) => isSafe(name, value))),
  fromDeepLink: true,
});
