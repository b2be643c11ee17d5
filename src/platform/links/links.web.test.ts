/*
 * Feeds addresses to takeLaunchUrl through a stubbed window. A link comes back whole and the
 * address bar is reset once; otherwise the result is null and the address stays.
 */
import { expect, test, vi } from 'vitest';
import { links } from './links.web';

test.each([
  ['/', false],
  ['/?utm_source=newsletter', false],
  ['/?campaignSlug=spring', true],
  ['/Help', true],
  ['/signed-in?code=1', false],
])('the page’s address %s is opened as a link: %s', async (address, isLink) => {
  const location = new URL(address, 'https://app.kuv.example');
  const replaceState = vi.fn<History['replaceState']>();
  vi.stubGlobal('window', { location, history: { replaceState } });
  expect(await links.takeLaunchUrl()).toBe(isLink ? location.href : null);
  expect(replaceState).toHaveBeenCalledTimes(isLink ? 1 : 0);
  vi.unstubAllGlobals();
});
