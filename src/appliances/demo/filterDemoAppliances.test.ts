/*
 * Runs one home of four appliances through the demo's filter and compares the addresses that come
 * out, in order, as one string. Each case is spread over that home, so it can even replace the
 * list itself. The language is set before the call because the filter reads it from the shared
 * service.
 */
import { afterEach, expect, test } from 'vitest';
import { HttpService } from '@/services/HttpService';
import { filterDemoAppliances } from './filterDemoAppliances';

const hidden = { WD: { sections: { demo: true } } };
/**
 * TD is listed once, so only the first of the two dryers comes out; OV is listed twice and comes
 * out twice.
 */
const ovenAndDryer = { key: 'de', value: 'OV|TD||OV' };
const home = ['WD', 'TD-1', 'TD-2', 'OV'].map((macAddress) => ({
  macAddress,
  applianceTypeName: macAddress.slice(0, 2),
}));

afterEach(() => HttpService.destroyInstance());

test.each([
  ['the demo hides types whose section says so', { isDemoMode: true, applianceConfigurations: hidden }, 'TD-1 TD-2 OV'],
  ['a real home shows them', { isDemoMode: false, applianceConfigurations: hidden }, 'WD TD-1 TD-2 OV'],
  ["a language's list sets types and order", { isDemoMode: true, demoExclusionLanguage: [ovenAndDryer] }, 'OV TD-1 OV'],
  [
    'a list for another spelling of the language does not count',
    { isDemoMode: true, demoExclusionLanguage: [{ ...ovenAndDryer, key: 'DE' }] },
    'WD TD-1 TD-2 OV',
  ],
  ['what is no list shows nothing', { isDemoMode: true, appliances: { WD: home[0] } }, ''],
])('%s', (_, selection, shown) => {
  HttpService.getInstance().setLocalLanguage('de');
  const appliances = filterDemoAppliances({ appliances: home, ...selection });
  expect(appliances.map(({ macAddress }) => macAddress).join(' ')).toBe(shown);
});
