/*
 * Checks which cells `programCells` makes and in what order, by comparing their texts. The type is
 * 'WD' unless a test passes another.
 */
import { expect, test } from 'vitest';
import { translate } from '@/app/core/translate';
import { specialProgramKeys } from '@/appliances/model/phases/specialPrograms';
import { mapCommandValuesToLabels } from '@/programs/engine/model/labels/optionLabels';
import { programCells, type ProgramValues } from './programCells';

const texts = (card: ProgramValues) => programCells({ applianceType: 'WD', ...card }).map(({ text }) => text);
const label = (id: string, value: string) => mapCommandValuesToLabels({ applianceType: 'WD', label: id, value });

// Drying and steam are off at '0' and vanish, while the energy level '0' fails the check for a
// level above 0.
test('the spin has no unit, and what is not chosen has no cell', () => {
  const data = { temp: '40', spinSpeed: '1200', dryLevel: '0', steamLevel: '0', loadCapacity: '2.5' };
  expect(texts({ data, energyValue: '0' })).toEqual(['40\u00A0°C', '1200', '2.5\u00A0kg']);
});

// 'H3' is longer than one character and so is labelled as fabrics, whereas '3' remains a plain
// drying level.
test("the steam program's drying level tells the fabrics where it has a letter", () => {
  const of = (dryLevel: string) => texts({ cardId: specialProgramKeys.E_STROVA, data: { dryLevel } });
  expect([of('H3'), of('3')]).toEqual([[label('eStrova', 'H3')], [label('dryLevel', '3')]]);
});

// 'NaN' is not above 0 either, but a photo's proposal then shows a text instead of dropping the
// cell.
test('a proposal from a photo has no drying level, and says when its efficiency is unknown', () => {
  expect(texts({ isSnapAndDry: true, data: { dryLevel: '3' }, duration: '45m', energyValue: 'NaN' })).toEqual([
    '45m',
    translate('GLOBALS.GENERAL.NOT_DEFINED'),
  ]);
});
