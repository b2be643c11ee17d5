import { expect, test, vi } from 'vitest';
import { locale } from './locale.web';

test.each([
  ['de-AT', 'de', 'AT'],
  // A system without a language, as in a container.
  ['C', 'en', undefined],
])('the browser’s language %s is read as %s', (name, language, country) => {
  vi.stubGlobal('navigator', { language: name });
  expect([locale.language(), locale.country()]).toEqual([language, country]);
});
