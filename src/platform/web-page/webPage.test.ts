/*
 * Checks the phone's form of `WebPage` through the props that it passes on. The web view is a mock
 * that draws nothing, so one static render is enough to record them, and the tests then call the
 * handlers among them by hand. A static render runs no effects, so the listener for Android's Back
 * isn't part of these tests.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { createElement } from 'react';
import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';

/**
 * Just what the tests touch themselves. The ref is read like any other prop, so that a test can
 * fill it.
 */
interface Props {
  ref: { current: unknown };
  onShouldStartLoadWithRequest?: (request: object) => boolean;
  onContentProcessDidTerminate?: () => void;
}

/**
 * Vitest moves `vi.mock` above the imports, so the mock has to exist before them, too.
 */
const { WebView } = vi.hoisted(() => ({ WebView: vi.fn<(props: Props) => null>(() => null) }));
vi.mock('react-native-webview', () => ({ WebView }));

/** The name is built at run time, as the browser's form would be imported otherwise. */
const native = (name: string) => import(`./Web${name}.tsx`);

test('on a phone a web page keeps nothing of its person for the next one, nor learns where they are', async () => {
  const { WebPage } = await native('Page');
  renderToStaticMarkup(createElement(WebPage, { address: 'https://assistant.example/link', title: 'Link' }));
  expect(WebView.mock.calls[0]?.[0]).toMatchObject({ incognito: true, geolocationEnabled: false });
});

test('on a phone a web page goes to other web pages, but opens no app on its own', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const { WebPage } = await native('Page');
  renderToStaticMarkup(createElement(WebPage, { address: 'https://assistant.example/link', title: 'Link' }));
  // The tests share one mock, and the last call is the one of this test's render.
  const [props] = WebView.mock.lastCall!;
  // The library itself hands all others to the system.
  expect(props).toMatchObject({ originWhitelist: ['*'], setSupportMultipleWindows: false });
  const addresses = ['https://a.example', 'about:srcdoc', 'kuv://Profile', 'sms:1', 'intent://a#Intent;end', 'tel:1'];
  // The first two pass, by `isWebAddress` and by the `about:` check. The other four are refused,
  // and of those only `tel:1` also reaches `openURL`, as `sms:` isn't among the schemes that are
  // handed over.
  expect(addresses.filter((url) => props.onShouldStartLoadWithRequest?.({ url }))).toEqual(addresses.slice(0, 2));
  expect(openURL.mock.calls).toEqual([['tel:1']]);
});

test('a page that an iPhone has ended is loaded again in its view, but only once', async () => {
  const { WebPage } = await native('Page');
  const [reload, onFailure] = [vi.fn<() => void>(), vi.fn<() => void>()];
  const page = { address: 'https://assistant.example/link', title: 'Link', onFailure };
  renderToStaticMarkup(createElement(WebPage, page));
  const [{ ref, onContentProcessDidTerminate: end }] = WebView.mock.lastCall!;
  // A static render attaches no ref, so the view that `loadAgain` reloads is put in here.
  ref.current = { reload };
  end?.();
  expect([reload, onFailure].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  // By now `hasEnded` is set, so the second end reports a failure and the count of reloads stays
  // at 1.
  end?.();
  expect([reload, onFailure].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
