/*
 * Tests which monitoring cards are shown and in what order. Small sample cards differ in status,
 * installer type and dealer, and the table feeds them in combinations to `filterCardsByPriority`;
 * sorting and the removal of cancelled cards follow in a test of their own.
 */
import { expect, test } from 'vitest';
import {
  filterCardsByPriority,
  filterOutCanceledCards,
  sortCards,
  type RemoteMonitoringCard,
} from './remoteMonitoringCards';

/**
 * Leaves `dealer` out unless it is given, because null and absent differ: null means no dealer,
 * while an absent one counts as a dealer who isn't told.
 */
const card = (status: string, type?: 'STANDARD' | 'DEALER' | 'IPER_INSTALLER', dealer?: object | null) =>
  ({ status, installer: type && { type, ...(dealer !== undefined && { dealer }) } }) as RemoteMonitoringCard;

const dealers = card('AUTHORIZED', 'STANDARD', { id: 1 });
const unnamedDealer = card('AUTHORIZED', 'STANDARD');
const own = card('AUTHORIZED', 'STANDARD', null);
const dealerHimself = card('AUTHORIZED', 'DEALER', null);
const pending = card('PENDING', 'STANDARD', { id: 1 });
const pendingIper = card('PENDING', 'IPER_INSTALLER');
/**
 * Has no installer at all, so the exclusion by type lets it through.
 */
const withoutInstaller = card('PENDING');

test.each<[string, RemoteMonitoringCard[], RemoteMonitoringCard[]]>([
  ['the first of two that a dealer stands behind', [own, dealers, unnamedDealer], [dealers]],
  ['one whose dealer is not told', [own, unnamedDealer], [unnamedDealer]],
  ['all that work without a dealer', [pending, own, dealerHimself], [own, dealerHimself]],
  ['what is open, but no super installers', [pending, pendingIper, withoutInstaller], [pending, withoutInstaller]],
  ['nothing of nothing', [], []],
])('shows %s', (_, cards, shown) => {
  expect(filterCardsByPriority(cards)).toEqual(shown);
});

test('the newest comes first; a card without a time stays where it is', () => {
  const at = (lastUpdate?: number | string) => ({ status: 'PENDING', lastUpdate });
  expect(sortCards([at(1), at('3'), at(2)]).map(({ lastUpdate }) => lastUpdate)).toEqual(['3', 2, 1]);
  // `Number(undefined)` makes the difference NaN, which `|| 0` turns into a tie, and a stable sort
  // keeps ties in place.
  expect(sortCards([at(), at(5)]).map(({ lastUpdate }) => lastUpdate)).toEqual([undefined, 5]);
  expect(filterOutCanceledCards([card('CANCELED'), pending])).toEqual([pending]);
});
