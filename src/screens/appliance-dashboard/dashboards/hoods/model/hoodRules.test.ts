/*
 * Checks the hood's rules with tables and round trips. It covers the status derived from reported
 * values, the conversion of coloured lights to and from the values that are sent, and the order of
 * the toasts.
 */
import { expect, test } from 'vitest';
import { numbersOf } from '@/_shared/blocks/option-drawer/model/numberRange';
import { readValues } from '@/appliances/catalogue/readValues';
import { BRIGHTNESS, colouredLightOf, hoodRgbColors, rgbValueOf } from './colouredLight';
import { getHoodStatus } from './HoodStatus';
import { toastOf } from './hoodToasts';

// The rows also pin how brands differ. With `errors=04` a connected pelva hood is Working, whereas
// a connected tresk hood without any `errors` value is in Error. At speed 2 the fourth column
// turns an unconnected tresk hood from NotConnected into Working.
test.each([
  ['pelva', 'errors=04', true, false, '0', 'Working'],
  ['pelva', 'windSpeed=0 errors=04', true, false, '3', 'Ready'],
  ['pelva', 'windSpeed=3 onOffStatus=0', true, false, '0', 'Ready'],
  ['pelva', 'windSpeed=2', false, true, '2', 'NotConnected'],
  ['tresk', 'errors=04', false, true, '2', 'Working'],
  ['tresk', 'errors=04', false, false, '2', 'NotConnected'],
  ['tresk', 'onOffStatus=1', true, false, '2', 'Error'],
  ['tresk', 'errors=00 onOffStatus=0', true, false, '3', 'Ready'],
  ['tresk', 'errors=00 onOffStatus=1 machMode=0', true, false, '3', 'Working'],
  ['tresk', 'errors=00 onOffStatus=1 machMode=0', true, false, '0', 'NotConnected'],
  ['tresk', 'errors=00 onOffStatus=1 machMode=1', true, false, '0', 'Ready'],
] as const)('%s with %s, connected %s, speed only %s, at %s: %s', (brand, values, isOn, speedOnly, speed, status) => {
  // Wraps each value the way a shadow reports it, so '04' becomes { parNewVal: '04' }.
  const shadow = Object.entries(readValues(values)).map(([name, parNewVal]) => [name, { parNewVal }]);
  expect(getHoodStatus(Object.fromEntries(shadow), isOn, speedOnly, speed, brand)).toBe(status);
});

test('every colour and brightness that is sent is read back as itself', () => {
  const lights = hoodRgbColors.flatMap((colour) =>
    numbersOf(BRIGHTNESS).map((brightness) => ({ ...colour, brightness })),
  );
  expect(lights.map((light) => colouredLightOf(rgbValueOf(light)))).toEqual(lights);
  expect(rgbValueOf({ ...hoodRgbColors[6], brightness: 10 })).toBe('00040b');
  // A reported value needn't match a listed colour exactly: #E05050 is read as #e5524e.
  expect(colouredLightOf('#E05050')).toMatchObject({ color: '#e5524e', brightness: 100 });
  expect(colouredLightOf('0')).toBeUndefined();
});

test('the toast of the delayed switch-off comes first, and others wait', () => {
  // Both flags are true and the watchdog is named first, so only the table's order can decide.
  expect(toastOf({ showWatchdogToast: true, timerIsOver: true })?.name).toBe('timerIsOver');
  expect(toastOf({ showWatchdogToast: true, timerIsOver: false })?.name).toBe('showWatchdogToast');
});
