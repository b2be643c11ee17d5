/*
 * Counts the warnings about missing slots that the eco section draws for different days, slots and
 * kinds. The text is replaced by a single word, so each occurrence in the page stands for one
 * group of days.
 */
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import type { EcoKind } from '../model/ModeDraft';
import { EcoSection } from './EcoSection';

const noon = [{ start: '12:00', end: '16:00' }];
const workdays = [0, 1, 2, 3, 4];
const everyDay = [...workdays, 5, 6];

// In the first row the workdays have a slot and the weekend has none, which gives one warning. The
// second row is its mirror image.
test.each([
  ['TIMES', workdays, noon, [], 1],
  ['TIMES', workdays, [], noon, 1],
  ['TIMES', workdays, noon, noon, 0],
  // Most heaters then heat all day.
  ['TIMES', workdays, [], [], 0],
  // The other days' times don't count, and aren't shown.
  ['TIMES', everyDay, [], noon, 0],
  ['SMART_SOLAR', workdays, noon, [], 0],
] as const)('%s on the days %j at %j, else at %j, leave so many groups of days cold: %i', (...row) => {
  const [ecoKind, days, first, second, warnings] = row;
  addTexts({ 'HPWH.MODE_SETTINGS.SLOT_MISSING': 'Cold' });
  // Group 1 holds the slots of the eco days, group 2 those of the remaining days.
  const ecoPlan = { days, slots: { 1: first, 2: second } };
  const draft = { ecoKind: ecoKind as EcoKind, ecoPlan, solarPlan: {} } as never;
  const heater = { macAddress: 'a', applianceTypeName: 'HW' } as never;
  const page = drawOnce(
    createKuvStore(),
    <EcoSection heater={heater} draft={draft} onChange={() => undefined} hasSolar={false} />,
  );
  // `match` gives null rather than an empty list if nothing is found, which would break the rows
  // that expect 0.
  expect(page.match(/Cold/g) ?? []).toHaveLength(warnings);
});
