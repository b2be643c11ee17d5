import { renderToStaticMarkup } from 'react-dom/server';
import { createElement } from 'react';
import { expect, test, vi } from 'vitest';

const { WebView } = vi.hoisted(() => ({ WebView: vi.fn<(props: object) => null>(() => null) }));
vi.mock('react-native-webview', () => ({ WebView }));

/** The name is built at run time, as the browser's form would be imported otherwise. */
const native = (name: string) => import(`./Web${name}.tsx`);

test('on a phone a web page keeps nothing of its person for the next one', async () => {
  const { WebPage } = await native('Page');
  renderToStaticMarkup(createElement(WebPage, { address: 'https://assistant.example/link', title: 'Link' }));
  expect(WebView.mock.calls[0]?.[0]).toMatchObject({ incognito: true });
});
