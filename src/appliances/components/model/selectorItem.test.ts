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
