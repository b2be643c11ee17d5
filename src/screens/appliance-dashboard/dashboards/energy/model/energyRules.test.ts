/*
 * Checks the rules behind the energy pages with tables of cases: a scenario's status and texts,
 * the cheapest start for a program, the page a provider leads to and whether a schedule meets a
 * scenario. Nearly all of them are plain functions that are given the current time, so no clock
 * has to be faked. Only the last test needs a store, to read linked providers from the state.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { timeOfDay } from '@/app/core/dates';
import { addTexts } from '@/app/core/translate';
import { dryers } from '@/appliances/catalogue/families/dryers';
import { machineOf } from '@/programs/engine/test/machineOf';
import { demoTariff } from '@/services/clients/SmartgridDemoAnswers';
import { configSlice } from '@/services/configuration/state/configSlice';
import { createKuvStore } from '@/app/shell/store';
import { getScenarioDescription, getScenarioStatus } from '@/scheduling/smart-energy/model/scenarioStatus';
import { getScenarioCardData } from '../scenarios/scenarioCards';
import { getSolarProvider } from '../state/getSolarProvider';
import { cheapStartOf } from '../tariff/cheapStartOf';
import { formOfScenario, meetsSchedule } from './acScenario';
import { providerRoute } from './providerRoute';
import { getBadge } from './scenarioBadges';
import { runOfChoice } from './tariffChoice';

// The New York test changes the time zone. Left in place, it would shift the local times that the
// later tests build.
afterEach(() => vi.unstubAllEnvs());

/**
 * One price is written with a decimal point and the other with a comma, so both spellings reach
 * the code under test.
 */
const [CHEAP, DEAR] = [
  { PUN: '0.05', cluster: 1 },
  { PUN: '0,2', cluster: 2 },
];
/**
 * Without a zone in the text, the time is parsed as local time, the same reading that `timeOfDay`
 * gives back.
 */
const at = (time: string) => new Date(`2026-03-04T${time}`);

// The first minute is special: at 10:00:30 a pending scenario isn't ongoing yet although the
// appliance washes, at 10:01 it is. At 11:00 with an idle appliance, `isActive` decides between
// not executed and completed, and another program than the planned one counts as not executed. The
// end is exclusive: at 12:00 the scenario is completed even if the appliance still washes.
test.each([
  ['09:59:59', true, 'READY', 'ECO', 'SCHEDULED'],
  ['10:00:30', true, 'WASHING', 'ECO', 'NOT_EXECUTED'],
  ['10:00', false, 'WASHING', 'ECO', 'COMPLETED'],
  ['10:01', true, 'WASHING', 'ECO', 'ONGOING'],
  ['10:01', false, 'WASHING', 'ECO', 'ONGOING'],
  ['11:00', true, 'READY', 'ECO', 'NOT_EXECUTED'],
  ['11:00', false, 'READY', 'ECO', 'COMPLETED'],
  ['11:00', false, 'WASHING', 'WOOL', 'NOT_EXECUTED'],
  ['11:00', false, undefined, 'ECO', 'COMPLETED'],
  ['12:00', false, 'WASHING', 'ECO', 'COMPLETED'],
] as const)(
  'at %s a scenario from 10 to 12, pending: %s, its appliance %s with %s: %s',
  (time, isActive, phase, programName, status) => {
    const scenario = {
      isActive,
      command: { programName: 'ECO' },
      timeSlot: { date: '2026-03-04', start: '10:00', end: '12:00' },
    };
    expect(getScenarioStatus(scenario, { lastActivity: { programName } }, phase, at(time))).toBe(status);
  },
);

// An offset of 300 minutes is UTC minus local time, so 14 to 16 in New York is 20 to 22 in Rome.
// At 17:00 in Rome the scenario is still ahead. At 03:00 the next day it's 21:00 in New York: the
// hours are over, but there it's still the same day, hence "Today".
test.each([
  ['2026-03-04T17:00', 'SCHEDULED', 'Today'],
  ['2026-03-05T03:00', 'NOT_EXECUTED', 'Today'],
] as const)('in Rome at %s the card of a New York scenario for 14 to 16 says: %s, %s', (now, status, day) => {
  // Has to come before `new Date(now)`, which reads its text in the current zone.
  vi.stubEnv('TZ', 'Europe/Rome');
  const timeSlot = { date: '2026-03-04', start: '14:00', end: '16:00' };
  const scenario = { isActive: true, timeSlot, timezoneOffset: 300 };
  const appliance = { macAddress: 'a', applianceTypeName: 'WM' } as const;
  const { badge, description } = getScenarioCardData(appliance, scenario, 'READY', new Date(now));
  expect(badge).toEqual([getBadge(status)]);
  expect(description?.split(',')[0]).toBe(day);
});

test('a scenario’s day is told in the packaged words and in those of the cloud, which name the number differently', () => {
  // Each turn replaces the text under the same key and then formats three days, from 4 to 7 March.
  // The number must be passed under both names, or one placeholder would stay unfilled.
  const told = ['In {{count}} days', 'Noch {{days}} Tage'].map((text) => {
    addTexts({ 'GLOBALS.GENERAL.DAYS_LEFT': text });
    const timeSlot = { date: '2026-03-07', start: '10:00', end: '12:00' };
    return getScenarioDescription({ timeSlot }, at('09:00'))?.split(',')[0];
  });
  expect(told).toEqual(['In 3 days', 'Noch 3 Tage']);
});

/** Cheap until 5, from 10 to 15, and from 22. */
test.each([
  ['07:00', undefined, '10:00'],
  ['14:00', undefined, '22:00'],
  ['07:00', { type: 'START', start: '18:10', end: '' }, '18:00'],
  ['07:00', { type: 'FINISH', start: '', end: '18:00' }, '16:00'],
  // It can't be finished by eight today, so tomorrow is meant.
  ['07:00', { type: 'FINISH', start: '', end: '08:00' }, '06:00'],
  ['07:00', { type: 'RANGE', start: '13:00', end: '20:00' }, '13:00'],
  ['01:00', { type: 'RANGE', start: '20:00', end: '06:00' }, '01:30'],
  ['07:00', { type: 'RANGE', start: '13:00', end: '14:30' }, undefined],
] as const)('at %s a program of two hours with the choice %o starts at %s', (now, choice, start) => {
  // All in minutes: starts lie on half hours and at most 23.5 hours ahead. From 07:00 that reaches
  // 06:30 the next day, so finishing by 08:00 can still mean 06:00. At 14:00 only one cheap hour
  // is left until 15, too short for 120 minutes, so 22:00 is next. The range from 13:00 to 14:30
  // can't hold the program at all.
  const timing = { step: 30, longestDelay: 1410, duration: 120, reckoned: 0 };
  const run = runOfChoice(choice, timing, demoTariff, at(now).getTime());
  expect(run && timeOfDay(run.start)).toBe(start);
});

/** Only the hour from 12 is cheap. */
test.each([
  ['09:00', '12:00'],
  ['11:55', undefined],
])('at %s a dryer that runs for an hour is proposed to start at %s', (now, start) => {
  // The hours of the tariff may run on past 23, so the remainder marks noon on each day. A cycle
  // of 60 minutes fits the cheap hour only if it starts at exactly 12:00.
  const tariff = demoTariff.map((slot) => ({ ...slot, ...(slot.hour % 24 === 12 ? CHEAP : DEAR) }));
  const { appliance, commands } = machineOf(dryers.kw5);
  const selectedCommand = { command: { programName: 'PROGRAMS.TD.COTTON' } };
  const asked = { selectedCommand, cycleDuration: 60, activeAppliance: appliance, applianceCommands: commands };
  const proposed = cheapStartOf(tariff, asked, at(now))?.start;
  expect(proposed && timeOfDay(proposed)).toBe(start);
});

// The category is matched regardless of case. The type of appliance then matters too: with a
// tariff, a water heater or an air conditioner leads to a schedule and a dishwasher to the tariff
// page. An unknown category has no route.
test.each([
  ['EDF', 'smartsolar', 'WM', true, 'comingSoon'],
  ['EDF', 'smartsolar', 'WM', false, 'plan'],
  ['TATE', 'SmartTariff', 'WH', true, 'schedule'],
  ['IBERDROLA', 'SMARTTARIFFPLUS', 'AC', true, 'schedule'],
  ['TATE', 'SMARTTARIFF', 'DW', true, 'tariff'],
  ['TATE', 'gas', 'DW', true, undefined],
])('%s (%s) for a %s, in production: %s, leads to %s', (name, category, type, isProduction, to) => {
  expect(providerRoute({ name, category }, {}, type, isProduction)?.to).toBe(to);
});

test('only a schedule that is on and starts within its hours meets an air conditioner’s scenario', () => {
  // Without a stored scenario the form falls back to 11:00 to 16:00. Both ends belong to it, so
  // 16:00 meets it and 16:01 doesn't.
  const meets = (start: string, isActive = true) => meetsSchedule(formOfScenario(null), [{ start, isActive }]);
  expect([meets('11:00'), meets('16:00'), meets('16:01'), meets('12:00', false)]).toEqual([true, true, false, false]);
});

test('solar energy is offered with a provider that plans with it, not with one that only has prices', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [configSlice] }]);
  // Each call stores a new set of providers. Their names equal their categories, so the result
  // tells which one was picked.
  const linked = (...categories: string[]) => {
    const providers = categories.map((category) => ({ name: category, category }));
    store.dispatch(configSlice.actions.storeSmartSolar({ count: providers.length, providers } as never));
    return getSolarProvider(store.getState());
  };
  expect([linked('SMARTTARIFF'), linked('SMARTTARIFF', 'smartsolar')]).toEqual([undefined, 'smartsolar']);
});
