/*
 * Checks the words and icons that options get at their values, through the public mapping
 * functions. The rows are picked so that one code reads differently by type of appliance, series
 * or flag, and the expected words are English.
 */
import { beforeAll, expect, test } from 'vitest';
import { checkTranslationAccuracy } from '@/app/core/translate';
import { optionRows } from '../options/optionRows';
import { mapCommandIconNames } from './optionIcons';
import { mapCommandValuesToLabels } from './optionLabels';
import { speakEnglish } from '../../test/speakEnglish';

// Has to run before the cases, since they compare translated text.
beforeAll(speakEnglish);

// The filter keeps the keys that fail, so a failing run lists them.
test('every option has a title and a description', () => {
  expect(
    optionRows
      .flatMap(({ label, description }) => [label, description])
      .filter((key) => !checkTranslationAccuracy(key)),
  ).toEqual([]);
});

// The two rows with level 13 differ only in the series. Code 2 of dryTime becomes 90 by the table
// of minutes.
test.each([
  [{ label: 'temp', value: '40', withUnit: true }, '40\u00A0°C'],
  [{ label: 'spinSpeed', value: '0' }, 'No spin'],
  [{ label: 'dryLevel', value: '13', applianceType: 'TD' }, 'Cupboard dry'],
  [{ label: 'dryLevel', value: '13', applianceType: 'TD', series: 'kw63' }, 'Ready to wear'],
  [{ label: 'dryTime', value: '2', withUnit: true }, '90\u00A0min'],
  [{ label: 'steamLevel', value: '2' }, 'Steam'],
  [{ label: 'steamLevel', value: '2', withSteamLevels: true }, 'Delicates'],
  [{ label: 'rinseIterations', value: '1' }, '1'],
  [{ label: 'prewash', value: '1' }, 'On'],
  [{ label: 'temp', value: undefined }, ''],
])('%o reads "%s"', (shown, text) => expect(mapCommandValuesToLabels(shown)).toBe(text));

// Level 9 is in no table: a dryer falls back to the sun, a washer-dryer gets undefined.
test.each([
  [{ commandId: 'dryLevel', applianceType: 'TD', value: '15' }, 'vokra317-extra-dry'],
  [{ commandId: 'dryLevel', applianceType: 'TD', value: '9' }, 'vokra317-weather-sunny'],
  [{ commandId: 'dryLevel', applianceType: 'WD', value: '9' }, undefined],
  [{ commandId: 'dryLevel', value: '1', isPlovendar: true }, 'vokra317-cupboard'],
  [{ commandId: 'steamLevel', value: '2' }, 'vokra317-steam-on'],
  [{ commandId: 'spinSpeed' }, 'vokra317-spin'],
])('%o has the icon %s', (shown, icon) => expect(mapCommandIconNames(shown)).toBe(icon));
