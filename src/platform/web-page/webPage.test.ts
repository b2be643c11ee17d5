import { renderToStaticMarkup } from 'react-dom/server';
import { createElement } from 'react';
import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';

const { WebView } = vi.hoisted(() => ({
  WebView: vi.fn<(props: { onShouldStartLoadWithRequest?: (request: object) => boolean }) => null>(() => null),
}));
vi.mock('react-native-webview', () => ({ WebView }));

/** The name is built at run time, as the browser's form would be imported otherwise. */
const native = (name: string) => import(`./Web${name}.tsx`);

test('on a phone a web page keeps nothing of its person for the next one', async () => {
  const { WebPage } = await native('Page');
  renderToStaticMarkup(createElement(WebPage, { address: 'https://assistant.example/link', title: 'Link' }));
  expect(WebView.mock.calls[0]?.[0]).toMatchObject({ incognito: true });
});

test('on a phone a web page goes to other web pages, but opens no app on its own', async () => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const { WebPage } = await native('Page');
  renderToStaticMarkup(createElement(WebPage, { address: 'https://assistant.example/link', title: 'Link' }));
  const [props] = WebView.mock.lastCall!;
  // The library itself hands all others to the system.
  expect(props).toMatchObject({ originWhitelist: ['*'], setSupportMultipleWindows: false });
  const addresses = ['https://a.example', 'about:srcdoc', 'kuv://Profile', 'sms:1', 'intent://a#Intent;end', 'tel:1'];
  expect(addresses.filter((url) => props.onShouldStartLoadWithRequest?.({ url }))).toEqual(addresses.slice(0, 2));
  expect(openURL.mock.calls).toEqual([['tel:1']]);
});
