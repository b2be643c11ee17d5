/*
 * Checks how an appliance becomes a row of the selector: which label it gets, and when an inverter
 * counts as online. Each label is also compared with getApplianceLabel, so that both ways of
 * naming an appliance agree.
 */
import { expect, test, vi } from 'vitest';
import type { Appliance } from '../../model/Appliance';
import { getApplianceLabel } from '../../model/applianceNames';
import { toSelectorItem } from './selectorItem';

// Texts come out as their translation keys, so the expected labels don't depend on a language.
vi.mock('@/app/core/translate', () => ({ translate: (key: string) => key }));

test.each([
  ['AW', undefined, 'dhw', 'WT.NAME'],
  ['AW', undefined, 'heating', 'ATW.NAME'],
  ['AW', 'Boiler', 'dhw', 'Boiler'],
  ['LC', 'Cellar', '', 'Cellar'],
] as const)('a %s that is named %s and set up for %s is called %s everywhere', (type, nickName, parValue, label) => {
  const appliance = { macAddress: 'a', applianceTypeName: type, nickName } as Appliance;
  const commands = { applianceModel: { attributes: [{ parName: 'configSetup', parValue }] } };
  expect(toSelectorItem(appliance, { isDemoMode: false, commands: { a: commands } }).label).toBe(label);
  expect(getApplianceLabel(appliance, commands)).toBe(label);
});

test('an inverter is online while it reports, whatever its connection status says', () => {
  const inverter = (minutesAgo: number) => {
    const lastUpdate = new Date(Date.now() - minutesAgo * 60_000).toISOString();
    const lastShadow = { parameters: { power: { parNewVal: '1', lastUpdate } } };
    return { macAddress: 'a', applianceTypeName: 'IN', lastShadow } as Appliance;
  };
  const isOnline = (minutesAgo: number) =>
    toSelectorItem(inverter(minutesAgo), { isDemoMode: false, commands: {} }).online;
  // The two ages lie on either side of the limit. The inverter has no connection status here, so
  // the time of its last value decides.
  expect([5, 60].map(isOnline)).toEqual([true, false]);
});
