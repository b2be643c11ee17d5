/*
 * Pins down the rules behind the enrollment's pages, from reading serial numbers and Wi-Fi codes
 * to recognising devices, choosing slides and arriving at home. The functions are called directly
 * with plain values, without a store or a rendered page. Many tables hold values from both sides
 * of a limit, so that a limit moved by one fails a case. Where presence depends on time, the clock
 * is passed in as a number.
 */
import { describe, expect, test } from 'vitest';
import { speak } from '@/app/core/translate';
import type { FoundDevice } from '../radio/model/ScannedDevice';
import { arrivalOf } from './arrivalOf';
import { filterBleDevices } from './bleDevices';
import { countdownText } from './countdown';
import { isExpectedAppliance } from './enrollmentCheck';
import { credentialsProblem, networkChoices, readWifiQrCode, WifiSignalImage } from './networks';
import { changeCell, emptyCells, fillCells } from './serialCells';
import { numberedName } from './numberedName';
import { readSerialNumber } from './serialNumbers';
import { getEnrollmentPrerequisitesData, getSlidesContent, wakeUpSlidesOf } from './slides';
import { isExtraWarrantyEligible } from './warranty';

describe('serial numbers', () => {
  // White space is dropped before the length counts: the second code has 23 characters as written
  // and 19 as read. The lengths 15 and 21 lie just outside of what is accepted.
  test.each([
    [' abcdef1234567890\n', 'ABCDEF1234567890'],
    ['3101 9065 2026 0417 001', '3101906520260417001'],
    ['1'.repeat(15), undefined],
    ['1'.repeat(21), undefined],
    ['ÄBCDEF1234567890', undefined],
    ['https://kuv.example/', undefined],
  ])('the code %j reads as %s', (code, serialNumber) => expect(readSerialNumber(code)).toBe(serialNumber));

  test('a letter among digits is marked and holds the focus, until it is cleared', () => {
    const wrong = changeCell(changeCell(emptyCells, 0, '3'), 1, 'a');
    expect(wrong).toMatchObject({ hasError: true, focus: 1 });
    expect([wrong.serial[1], wrong.states[1]]).toEqual(['A', 'error']);
    const cleared = changeCell(wrong, 1, '');
    expect([cleared.serial.join(''), cleared.hasError]).toEqual(['3', false]);
    // The first character may have been the wrong one.
    const corrected = changeCell(wrong, 0, 'b');
    // With B in front, the A is no longer a letter among digits. Changing cell 0 therefore has to
    // check cell 1 again, too.
    expect([corrected.serial.join(''), corrected.hasError, corrected.states[1]]).toEqual(['BA', false, 'enabled']);
  });

  test('a forbidden letter is marked and passed, a symbol is dropped, and the last cell ends the typing', () => {
    // Unlike the letter among digits above, a forbidden one doesn't hold the focus, which moves on
    // to cell 1.
    const forbidden = changeCell(emptyCells, 0, 'o');
    expect([forbidden.serial[0], forbidden.states[0], forbidden.focus]).toEqual(['O', 'error', 1]);
    expect(changeCell(emptyCells, 3, '-')).toMatchObject({ serial: emptyCells.serial, focus: 3 });
    // Cell 19 is the last of 20, so no cell is left to focus, even though the symbol itself is
    // dropped.
    expect(changeCell(emptyCells, 19, '-').focus).toBeUndefined();
    // The dash and the space take up no cell. AB12 fills four, so only 16 of the 30 digits fit and
    // the rest is cut off.
    expect(fillCells(emptyCells, 0, `ab-12 ${'3'.repeat(30)}`).serial.join('')).toBe(`AB12${'3'.repeat(16)}`);
  });
});

describe('the home network', () => {
  // Fields may come in any order, and a backslash protects the separators. In the second code, a
  // plain split at each semicolon would take a part of the password for the name. Quotes around a
  // name are removed, and a code without a name or without the `WIFI:` prefix gives nothing.
  test.each([
    ['WIFI:T:WPA;S:Home;P:Kitchen-2026;;', { wifiName: 'Home', pwd: 'Kitchen-2026' }],
    [String.raw`WIFI:P:a\;S\:b\\;S:Müller \; Söhne;H:true;;`, { wifiName: 'Müller ; Söhne', pwd: 'a;S:b\\' }],
    ['WIFI:T:nopass;S:"ABCD";;', { wifiName: 'ABCD', pwd: '' }],
    ['WIFI:T:WPA;P:secret;;', undefined],
    ['S:Home;P:secret;', undefined],
  ])('the code %s', (code, credentials) => expect(readWifiQrCode(code)).toEqual(credentials));

  // The last password has just 40 characters, fewer than the accepted 63, but takes 80 bytes in
  // UTF-8. Its length in characters therefore can't be what makes it too long.
  test.each([
    [' ', 'password', 'NO_NAME'],
    ['Home', '', 'NO_PASSWORD'],
    ['Home', 'x'.repeat(7), 'PASSWORD_LENGTH'],
    ['Home', 'x'.repeat(8), undefined],
    ['Home', 'x'.repeat(63), undefined],
    ['Home', 'x'.repeat(64), 'PASSWORD_LENGTH'],
    ['Home', 'ü'.repeat(40), 'TOO_LONG'],
  ])('%j with %j has the problem %s', (wifiName, pwd, problem) =>
    expect(credentialsProblem({ wifiName, pwd })).toBe(problem),
  );

  test('each is listed once, the strongest first', () => {
    const seen = [
      { name: 'A', strength: -70 },
      { name: '', strength: -30 },
      { name: 'B', strength: -60 },
      { name: 'A', strength: -40 },
    ];
    // The stronger A at -40 replaces the one at -70, and the network without a name is left out
    // although it has the best signal.
    expect(networkChoices(seen)).toEqual([seen[3], seen[2]]);
    // The steps lie between -51 and -52 and between -60 and -61. A strength of 0 counts as
    // unknown, not as the best, and gets the lowest sign.
    const signs = [-51, -52, -60, -61, 0, undefined].map((strength) => WifiSignalImage(strength).split('-')[1]);
    expect(signs).toEqual(['high', 'mid', 'mid', 'low', 'low', 'low']);
  });
});

// At 12,000 ms `lastFound` is 8,000, which isn't greater than 20,000 - 12,000, so the device is
// gone; one millisecond less keeps it. The byte 205 is `MARK_BEFORE_LAST` and counts in the place
// before the last, where 204 doesn't.
test.each<[number[], number, boolean]>([
  [[1, 204], 11_999, true],
  [[1, 204], 12_000, false],
  [[205, 0], 0, true],
  [[204, 0], 0, false],
  [[1, 206], 0, false],
  [[], 0, false],
])('a device marked %j, seen %i ms ago, is listed: %s', (bytes, age, isListed) => {
  // Encoded in Base64, as `isMarked` decodes the data with `atob`.
  const manufacturerData = btoa(String.fromCharCode(...bytes));
  const device: FoundDevice = {
    id: 'a',
    name: null,
    localName: 'RE-4F2A',
    mtu: null,
    rssi: -50,
    manufacturerData,
    lastFound: 20_000 - age,
  };
  // Comparing the icon also checks that the type is read from the start of the local name.
  expect(filterBleDevices({ a: device }, 20_000).map(({ icon }) => icon)).toEqual(isListed ? ['REF'] : []);
});

test("a neighbour's appliance isn't taken for the one that was named", () => {
  const answering = { macAddress: 'AA-01', serialNumber: 'S1' };
  const known = [
    {},
    { serialNumber: 'S1' },
    { macAddress: 'aa-01' },
    // Repaired since.
    { ...answering, macAddress: 'aa-02' },
    { serialNumber: 'S2' },
    { macAddress: 'aa-02' },
  ];
  // With a serial number on both sides the address is ignored, so the repaired appliance still
  // fits. The last one has only an address to go by, and `aa02` isn't `aa01`.
  expect(known.map((named) => isExpectedAppliance(named, answering))).toEqual([true, true, true, true, false, false]);
  // An appliance may tell less, or write it in another way.
  const told = [{}, { macAddress: 'aa:01' }, { macAddress: 'aa:02' }];
  // Nothing told means nothing contradicts, so the empty answer fits. `AA-01` and `aa:01` both
  // become `aa01` before they are compared.
  expect(told.map((each) => isExpectedAppliance(answering, each))).toEqual([true, true, false]);
});

describe('slides', () => {
  const data = {
    phases: [
      { type: 'reset', steps: [{ description: 'a' }, { description: 'b' }] },
      { type: 'wakeup', steps: [{ description: 'c' }] },
    ],
  };

  test('waking up goes through all phases, and only its last slide leads on', () => {
    const slides = wakeUpSlidesOf(data, 'velmora3d3');
    // The second slide ends its phase but still has CONTINUE, since another phase follows.
    expect(slides.map(({ id, phaseType }) => `${phaseType} ${id}`)).toEqual([
      'reset CONTINUE',
      'reset CONTINUE',
      'wakeup GOAHEAD',
    ]);
    expect(slides.at(-1)?.button).toBe('REF.ENROLLMENT.START_SEARCHING');
  });

  test('activating takes the wake-up phase, or the two usual slides', () => {
    // The reset phase is left out here, although waking up would show it.
    expect(getSlidesContent('3', {}, data)).toMatchObject([{ description: 'c', id: 'GOAHEAD' }]);
    const assets = { ENROLLMENT: { COMMON: { ACTIVATE_APPLIANCE_SLIDE_2: { assetPath: 'two' } } } };
    // Option 4 keeps to the usual slides even though the data has a wake-up phase. A missing
    // picture leaves its slide in place without one.
    expect(getSlidesContent('4', assets, data).map(({ image }) => image)).toEqual([undefined, 'two']);
    expect(getSlidesContent('2', assets)).toEqual([]);
  });

  test('prerequisites have the pictures that the catalogue has', () => {
    const assets = { ENROLLMENT: { WIFI_PREREQUISITES: { SLIDE_3: { assetPath: 'three' } } } };
    // Slides without a picture aren't dropped, so the third picture stays with the third slide.
    expect(getEnrollmentPrerequisitesData(assets, true).map(({ imagePath }) => imagePath)).toEqual([
      undefined,
      undefined,
      'three',
    ]);
  });
});

test('minutes have two digits, not one more', () => {
  expect(
    [
      { minutes: 0, seconds: 7 },
      { minutes: 10, seconds: 0 },
    ].map(countdownText),
  ).toEqual(['00:07', '10:00']);
});

test('a warranty is offered for a new appliance where a rule fits country, type and brand', () => {
  const config = { CARE: [{ SK: 'warranty#IT#CARE', applianceType: 'WM|DW', brand: 'pelva' }] };
  // The country is given in lower case and still fits the `IT` in the rule's key, and `DW` is one
  // of the types separated by a bar.
  expect(isExtraWarrantyEligible('DW', true, 'it', config, 'pelva')).toBe(true);
  // Each call differs from the fitting one in a single respect: type, newness, country or brand.
  expect([
    isExtraWarrantyEligible('OV', true, 'IT', config, 'pelva'),
    isExtraWarrantyEligible('DW', false, 'IT', config, 'pelva'),
    isExtraWarrantyEligible('DW', true, 'DE', config, 'pelva'),
    isExtraWarrantyEligible('DW', true, 'IT', config, 'tresk'),
  ]).not.toContain(true);
});

test('a second appliance gets a number, and no soft hyphens of the app', () => {
  speak('de', { 'WD.name': 'Wasch\u00ADtrockner' });
  const typed = { macAddress: 'a', applianceTypeName: 'WD', nickName: 'Waschtrockner' } as const;
  // The nickname was typed without the soft hyphen that the translated name contains. The two must
  // still count as equal, or the second appliance would get the same name without a number.
  expect(numberedName({ macAddress: 'b', applianceTypeName: 'WD' }, [typed])).toBe('Waschtrockner 2');
  // Replaces the German texts, so that they don't stay in use after this test.
  speak('en', {});
});

// WM appears twice because `isDosivant` is checked before the type: with it the same appliance
// gets the flag, without it the first tab.
test.each([
  ['WM', true, { isVeskoDosivantBool: true, macAddress: 'm' }],
  ['AC', false, { renameModalAC: true, macAddress: 'm' }],
  ['WC', false, { firstTapOnWineCard: true }],
  ['AS', false, {}],
  ['WM', false, { tabIndex: 0, macAddress: 'm' }],
])('the home is told of a new %s', (applianceTypeName, isDosivant, arrival) => {
  expect(arrivalOf({ applianceTypeName, macAddress: 'm' }, isDosivant)).toEqual(arrival);
});
