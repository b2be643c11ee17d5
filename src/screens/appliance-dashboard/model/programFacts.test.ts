/*
 * Checks how `valueFacts` words wine cellar programs for one zone or the other.
 */
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { valueFacts } from './programFacts';

// 7 °C is 44.6 °F, shown as 45. With codes for both zones, the lower one isn't named and `tempSel`
// counts.
test('a program for the lower zone of a wine cellar names it, in the unit of its display', () => {
  addTexts({ 'GLOBALS.GENERAL.LOWER_ZONE': 'Lower zone' });
  expect(valueFacts({ prCode: '2', tempSel: '12' })).toBe('12\u00A0°C');
  expect(valueFacts({ prCodeZ2: '3', tempSelZ2: '7' })).toBe('Lower zone · 7\u00A0°C');
  expect(valueFacts({ prCodeZ2: '3', tempSelZ2: '7' }, '°F')).toBe('Lower zone · 45\u00A0°F');
  expect(valueFacts({ prCode: '2', tempSel: '12', prCodeZ2: '3', tempSelZ2: '7' })).toBe('12\u00A0°C');
});
