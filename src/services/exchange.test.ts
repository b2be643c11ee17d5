/*
 * Checks that joinAddress translates whole words of the query, also inside JSON text, but neither
 * the path nor parts of longer values.
 */
import { expect, test, vi } from 'vitest';
import { joinAddress } from './exchange';

vi.mock(import('./model/makerWords'), async (original) => {
  const module = await original();
  // Only this export is replaced, with a two-word vocabulary; the others stay real.
  return { ...module, inMakersWords: module.translator({ POTS: 'PANS', drawerType: 'drawer' }) };
});

test('an address has the maker\'s words after the "?", also in JSON', () => {
  const filter = JSON.stringify({ drawerType: 'POTS', text: 'POTS & more' });
  const address = new URL(joinAddress('https://a.example', 'POTS', { drawerType: 'POTS', filter, text: 'my POTS' }));
  expect(address.pathname).toBe('/POTS');
  expect(Object.fromEntries(address.searchParams)).toEqual({
    drawer: 'PANS',
    filter: JSON.stringify({ drawer: 'PANS', text: 'POTS & more' }),
    text: 'my POTS',
  });
});
