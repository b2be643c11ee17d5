/*
 * Checks the rules for outdoor air and allergies as pure functions, without rendering anything.
 * Small builders create allergens, live pollen and past days, and the tests pass them through
 * advice, chart data, gradients and the saved profile. Many cases sit right at a band's threshold,
 * where a value still belongs to the lower band. History is dated relative to the current day,
 * because the chart data reads the clock itself.
 */
import { subDays } from 'date-fns';
import { expect, test } from 'vitest';
import { isoDay } from '@/app/core/dates';
import type { AirQuality, AirValues, AllergicProfile } from '@/services/model/records/air';
import { answersOf, pollenLevelOf, saveRequestOf, withChosen, type AllergyAnswers } from './allergicProfile';
import { scales } from './bands';
import { adviceValuesOf, checkHealthAdvice, foremostAdvice } from './checkHealthAdvice';
import { dayAxis } from './dayAxis';
import { buildForecastObjectsAQI_POLLENS, buildGeneralObjectsAQI_POLLENS, isAllergyFree } from './outdoorAir';
import { setGraphGradient } from './setGraphGradient';

/**
 * The level defaults to 0, which is `MEDIUM`, so only an explicit 1 makes the allergy a strong
 * one.
 */
const allergen = (allergyId: string, val = 0) => ({ allergyId, val, title: allergyId, question: '' });
const withBirch = (value_gpm: number | string): AirQuality => ({ livePollen: { values: { birch: { value_gpm } } } });
const daysAgo = (days: number, values: AirValues) => ({ day: isoDay(subDays(new Date(), days)), values });

// The columns are grains, profile, the end of the text key and the expected band. 30 isn't above
// the threshold of 30 and stays in band 0, while 31 reaches band 1. A strong birch allergy raises
// that to 2, but 400 is already in band 3 and can't go higher.
test.each<[number | string, AllergicProfile | undefined, string, number]>([
  [30, undefined, 'POLLEN_0', 0],
  ['31', undefined, 'POLLEN_1', 1],
  [31, { allergic: true, pollens: [allergen('grass', 1)] }, 'POLLEN_1', 1],
  [31, { allergic: true, pollens: [allergen('birch')] }, 'ALLERGY_1', 1],
  [31, { allergic: true, pollens: [allergen('birch', 1)] }, 'ALLERGY_2', 2],
  [31, { allergic: false, pollens: [allergen('birch', 1)] }, 'POLLEN_1', 1],
  [400, { allergic: true, pollens: [allergen('birch', 1)] }, 'ALLERGY_3', 3],
  ['', { allergic: true, pollens: [allergen('birch', 1)] }, 'NO_POLLEN', 0],
])('%j grains of birch with the profile %j: %s', (grains, profile, text, level) => {
  expect(checkHealthAdvice(adviceValuesOf(withBirch(grains)), { name: 'birch' }, profile)).toMatchObject({
    renderDescriptionPollen: `AP.HEALTH_ADVICE.${text}`,
    renderColorPollen: scales.POLLEN.bands[level]?.color,
  });
});

test('few grains of ragweed weigh more than many of grass, while their number stays as it is', () => {
  // Ragweed counts five times: 25 × 5 = 125, which is above 70 and so in band 2. Grass stays at
  // 60.
  const air = { livePollen: { values: { ragweed: { value_gpm: 25 }, grass: { value_gpm: 60 } } } };
  // The level is `MEDIUM`, so band 2 results from the weight alone and not from a raised level.
  const allergic = { allergic: true, pollens: [allergen('ragweed')] };
  expect(checkHealthAdvice(adviceValuesOf(air), { name: 'ragweed' }, allergic)).toMatchObject({
    renderDescriptionPollen: 'AP.HEALTH_ADVICE.ALLERGY_2',
  });
  const [together] = buildGeneralObjectsAQI_POLLENS(air, 'POLLEN', false);
  expect(together.days).toMatchObject([{ value: 25, load: 125 }]);
});

test('the foremost advice is on what is worst for this person, and on nothing that was not measured', () => {
  // Birch at 40 and PM25 at 70 are both in band 1 of their scales. Without a profile the stable
  // sort keeps particles first; with the allergy birch weighs 1.5 against 1.
  const air = { ...withBirch(40), livePollution: { values: { PM25: { aqi: 70 } } } };
  expect(foremostAdvice(air, undefined)?.name).toBe('PM25');
  expect(foremostAdvice(air, { allergic: true, pollens: [allergen('birch')] })?.name).toBe('birch');
  expect(foremostAdvice({}, undefined)).toBeUndefined();
  expect(Object.values(adviceValuesOf(undefined))).toEqual([0, 0, 0, 0, 0, 0]);
});

// The colours share the lower half of the gradient. 150 is above 0, 50 and 100 but not above 150,
// which gives three colours at a distance of 0.5 / 2 = 0.25.
test.each([
  [0, []],
  [50, [0]],
  [51, [0, 0.5]],
  [150, [0, 0.25, 0.5]],
])('a bar of %d has colours at %j', (value, offsets) => {
  expect(setGraphGradient(value, 'a', 'AQI').stops.map(({ offset }) => offset)).toEqual(offsets);
});

test('a period ends with today, and is free of pollen only when that was measured on every day', () => {
  // The entries run from 39 days ago to today. Grass is 9 until 20 days ago, so it falls within
  // the month but not within the week.
  const history = Array.from({ length: 40 }, (_, place) =>
    daysAgo(39 - place, { birch: 0, grass: place < 20 ? 9 : 0 }),
  );
  const daysOf = (air: AirQuality, choosedMonth: boolean) =>
    buildGeneralObjectsAQI_POLLENS(air, 'POLLEN', choosedMonth)[0].days;
  const air = { ...withBirch(0), history };
  // Six or thirty past days, plus today.
  expect([daysOf(air, false).length, daysOf(air, true).length]).toEqual([7, 31]);
  // The history has an entry for today as well, with 0. The 5 shows that the live value replaces
  // it.
  expect(daysOf({ ...withBirch(5), history }, false).map(({ value }) => value)).toEqual([0, 0, 0, 0, 0, 0, 5]);
  // In order: a clean week, a month with grass, a week whose today wasn't measured, and a single
  // day, which isn't enough.
  expect(
    [daysOf(air, false), daysOf(air, true), daysOf({ history }, false), daysOf(withBirch(0), false)].map(isAllergyFree),
  ).toEqual([true, false, false, false]);
  // Months count from 0, so this is 3 March. Steps of five days lead back to 1 February.
  expect(dayAxis(true, new Date(2026, 2, 3))).toEqual(['01', '06', '11', '16', '21', '26', '03']);
});

test('an answer of the wrong shape costs its days only', () => {
  // `JSON.parse` returns `any`, which lets these shapes past the type check, as a real answer
  // could.
  const air: AirQuality = JSON.parse(
    '{ "history": "<html>", "forecast": [null, { "day": "2026-05-01" }], "livePollen": null }',
  );
  expect(buildGeneralObjectsAQI_POLLENS(air, 'POLLEN', true)[0].days).toEqual([
    { day: isoDay(Date.now()), value: undefined },
  ]);
  // The null entry has no day and the other one has no values, so both are dropped.
  expect(buildForecastObjectsAQI_POLLENS(air, 'POLLEN')).toEqual([]);
  expect(answersOf(JSON.parse('{ "pollens": 3 }'))).toEqual({ val: undefined, pollens: [] });
});

// The columns are answers, saved flag, completion and pollen level. Denying an allergy completes
// the profile, while confirming one does so only with at least one allergen.
test.each<[AllergyAnswers, boolean, number, string]>([
  [{ val: 'no_allergic', pollens: [] }, false, 100, '0'],
  [{ val: 'no_allergic', pollens: [allergen('olive')] }, false, 100, '0'],
  [{ val: 'allergic', pollens: [] }, true, 33, '1'],
  [{ val: 'allergic', pollens: [allergen('olive')] }, true, 100, '1'],
  [{ val: undefined, pollens: [] }, false, 33, '0'],
])('%j is saved as allergic: %s, %d per cent', (answers, allergic, completion, pollenLevel) => {
  expect(pollenLevelOf(answers)).toBe(pollenLevel);
  // The appliance id is passed in but expected as null, because `isFromOption` is set.
  expect(saveRequestOf(answers, { isFromOption: true, activeApplianceId: 'a' })).toMatchObject({
    allergicProfile: { allergic, pollens: answers.pollens },
    completion,
    activeApplianceId: null,
  });
});

// The order is that of the ids. Olive keeps its level of 1, grass is dropped, and birch comes from
// the catalogue with 0.
test('chosen allergens keep their order and their levels', () => {
  expect(withChosen([allergen('olive', 1), allergen('grass', 1)], ['olive', 'birch'])).toMatchObject([
    { allergyId: 'olive', val: 1 },
    { allergyId: 'birch', val: 0 },
  ]);
});
