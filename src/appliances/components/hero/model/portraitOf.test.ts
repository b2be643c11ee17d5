/*
 * Checks the way from reported parameters through `getApplianceStatus` to the drawn state and
 * variant, so a change in either the phases or `portraitOf` can break a row. The helper `portrait`
 * turns a short text into an appliance and the result back into words. The last table tests the
 * air fryer's picture names on their own.
 */
import { expect, test } from 'vitest';
import type { Appliance } from '@/appliances/model/Appliance';
import { getApplianceStatus } from '@/appliances/model/phases/getApplianceStatus';
import { getAFSkeumorphic } from './getAFSkeumorphic';
import { portraitOf } from './portraitOf';

function portrait(type: Appliance['applianceTypeName'], status: string, more: Partial<Appliance> = {}) {
  // Spaces become `&`, so that the text can be parsed as a query: `machMode=1 errors=12` gives the
  // pairs `machMode`, `1` and `errors`, `12`.
  const pairs = [...new URLSearchParams(status.replaceAll(' ', '&'))];
  const parameters = Object.fromEntries(pairs.map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]));
  // `more` is spread last, so a test can also take something away, as with `connectionStatus:
  // undefined`.
  const appliance: Appliance = {
    macAddress: 'a',
    applianceTypeName: type,
    connectivity: 'wifi',
    connectionStatus: { category: 'CONNECTED' },
    lastShadow: { parameters },
    ...more,
  };
  const { state, variant } = portraitOf(appliance, getApplianceStatus(undefined, parameters, appliance));
  // A missing variant is dropped: `working` alone, but `working heating` with one.
  return [state, variant].filter(Boolean).join(' ');
}

// Some rows pin down precedence. A fault wins over being switched off, as for `WC` with
// `errors=04`, and switched off wins over a type that never rests. `AC` in mode 4 with silent
// sleep is drawn heating because of its mode. `TV` ignores its `errors`.
test.each([
  ['WM', 'machMode=2', 'working'],
  ['WM', 'machMode=3', 'idle'],
  ['WM', 'machMode=5', 'idle'],
  ['WM', 'machMode=1 errors=12', 'faulty'],
  ['TD', 'machMode=6 waterTankStatus=1', 'faulty'],
  ['LC', 'WMmachMode=1 TDmachMode=2', 'working'],
  ['AC', 'onOffStatus=1 machMode=1', 'working'],
  ['AC', 'onOffStatus=1 machMode=6', 'working'],
  ['AC', 'onOffStatus=1 machMode=4 silentSleepStatus=1', 'working heating'],
  ['AC', 'onOffStatus=0 machMode=1', 'idle'],
  ['AC', 'onOffStatus=1 machMode=1 errors=04', 'faulty'],
  ['TV', 'onOffStatus=1 errors=E1', 'working'],
  ['AW', 'onOffStatus=1 machMode=7 workingMode=1', 'working cooling'],
  ['AW', 'onOffStatus=1 machMode=8 workingMode=2', 'working'],
  ['AW', 'onOffStatus=1 machMode=8 workingMode=2 errors=04', 'faulty'],
  ['WT', 'onOffStatus=1 workingMode=2 errors=04', 'faulty'],
  ['RVC', 'machMode=1', 'working'],
  ['RVC', 'machMode=5', 'idle'],
  ['IH', 'powerZ3=4', 'working'],
  ['HO', 'onOffStatus=1 windSpeed=0', 'idle'],
  ['WH', 'onOffStatus=1 machMode=3', 'working'],
  ['TV', 'onOffStatus=1', 'working'],
  ['REF', 'errors=00', 'working'],
  ['REF', 'errors=04', 'faulty'],
  ['WC', 'tempSel=12', 'working'],
  ['WC', 'onOffStatus=0', 'idle'],
  ['WC', 'onOffStatus=0 errors=04', 'faulty'],
  ['IH', 'errorZ6=04', 'faulty'],
] as const)('%s reporting %s is drawn %s', (type, status, drawn) => expect(portrait(type, status)).toBe(drawn));

test('what was last reported counts only while the appliance is connected', () => {
  expect(portrait('WM', 'machMode=2', { connectionStatus: undefined })).toBe('offline');
  // Without connectivity there is no connection to lose, so this refrigerator is idle and not
  // offline.
  expect(portrait('REF', '', { connectionStatus: undefined, connectivity: 'none' })).toBe('idle');
});

test('a refrigerator has the doors of its series', () => {
  expect(portrait('REF', '', { seriesVersion: 'tirrovaneUpright' })).toBe('working oneDoor');
  expect(portrait('REF', '', { seriesVersion: 'monodoorFreezer' })).toBe('working freezer');
});

// The form needs a colour even when the appliance is off, hence `idle coolingDuct`. A series
// without a form of its own adds nothing while cooling.
test('an air conditioner has the form of its series, in the colour of its mode', () => {
  expect(portrait('AC', 'onOffStatus=1 machMode=4', { series: 'cassette' })).toBe('working heatingCassette');
  expect(portrait('AC', 'onOffStatus=0 machMode=1', { series: 'duct' })).toBe('idle coolingDuct');
  expect(portrait('AC', 'onOffStatus=1 machMode=1', { series: 'tessik' })).toBe('working');
});

// The first two rows show that a listed series beats the model, the next two that a listed model
// beats `morvaView`.
test.each([
  ['5l', 'KUT7ME 204', 'SDA_AF_PELVA'],
  ['dobrenDrawer', 'KUT7ME 204', 'SDA_AF_DOBREN_DRAWER'],
  ['morvaView', 'KUT7ME 204', 'SDA_AF_COMPACT'],
  ['morvaView', 'KUT7R 203', 'SDA_AF_SKELV_PROMO'],
  ['morvaView', undefined, 'SDA_AF_MORVA_VIEW'],
  [undefined, undefined, 'SDA_AF'],
])('an air fryer %s %s has the picture %s', (seriesVersion, modelName, key) =>
  expect(getAFSkeumorphic(modelName, seriesVersion)).toBe(key),
);
