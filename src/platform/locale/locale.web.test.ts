/*
 * Checks how the language, country and clock format are read from what a browser reports.
 */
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

test.each([
  ['en-US', 'America/Chicago', false],
  ['en-US', 'Europe/Rome', true],
  ['fr-CA', 'America/Toronto', true],
])('a browser in %s at %s has a clock of 24 hours: %s', async (language, timeZone, is24) => {
  // Taken before the spy is set, so these are the real options for the row's time zone.
  const options = new Intl.DateTimeFormat(language, { hour: 'numeric', timeZone }).resolvedOptions();
  vi.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions').mockReturnValueOnce(options);
  vi.resetModules();
  // American English alone would mean 12 hours, so in Rome the time zone decides.
  expect((await import('./localeSettings.web')).userSet24hFormat()).toBe(is24);
});
