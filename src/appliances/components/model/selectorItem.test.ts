import { expect, test, vi } from 'vitest';
import type { Appliance } from '../../model/Appliance';
import { toSelectorItem } from './selectorItem';

vi.mock('@/app/core/translate', () => ({ translate: (key: string) => key }));

test.each([
  ['dhw', 'WT.NAME'],
  ['heating', 'ATW.NAME'],
])('a heat pump that is set up for "%s" is called %s', (configSetup, label) => {
  const appliance = { macAddress: 'a', applianceTypeName: 'AW' } as Appliance;
  const applianceModel = { attributes: [{ parName: 'configSetup', parValue: configSetup }] };
  expect(toSelectorItem(appliance, { isDemoMode: false, commands: { a: { applianceModel } } }).label).toBe(label);
});

test('an inverter is online while it reports, whatever its connection status says', () => {
  const inverter = (minutesAgo: number) => {
    const lastUpdate = new Date(Date.now() - minutesAgo * 60_000).toISOString();
    const lastShadow = { parameters: { power: { parNewVal: '1', lastUpdate } } };
    return { macAddress: 'a', applianceTypeName: 'IN', lastShadow } as Appliance;
  };
  const isOnline = (minutesAgo: number) =>
    toSelectorItem(inverter(minutesAgo), { isDemoMode: false, commands: {} }).online;
  expect([5, 60].map(isOnline)).toEqual([true, false]);
});
