/*
 * Checks the rules of the water heaters' model, mostly as tables of inputs and expected results.
 * Phases are tested through `heaterPhaseOf` with a made-up appliance, the other rules by direct
 * calls with plain values. Whatever depends on time gets the fixed moment NOON, so results don't
 * change with the day of the run. Tests that check wording first add their own texts.
 */
import { expect, test } from 'vitest';
import { addTexts } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { WhFrequency } from '@/scheduling/model/frequency';
import { daysToHex, hexToDays } from './ecoDays';
import { energySourcesOf } from './energySources';
import { isR4R6C, isR9 } from './heaterModels';
import { heaterPhaseOf, phaseText } from './heaterPhaseOf';
import { getModeToShowWH } from './modes';
import { extractWHNextSchedule, getScheduleTextWH } from './nextSchedule';
import { disabledCards } from './phase';
import { scenarioBounds, scenarioProgress } from './scenarioTexts';
import { getWaterPercentage, waterLook, waterWarnings } from './water';

/** "onOffStatus=1 temp=50" */
function heater(type: 'WH' | 'HW', status: string, more: Partial<Appliance> = {}): Appliance {
  // With "&" for each space the status reads like a URL query, so a value can't contain a space.
  // All values stay strings, as in `HeaterValues`.
  const pairs = [...new URLSearchParams(status.replaceAll(' ', '&'))];
  const parameters = Object.fromEntries(pairs.map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]));
  return {
    macAddress: 'a',
    applianceTypeName: type,
    connectionStatus: { category: 'CONNECTED' },
    lastShadow: { parameters },
    ...more,
  };
}

/**
 * A Wednesday, which is day 2. Without a time zone the text is read as local time, so it's noon
 * wherever the tests run.
 */
const NOON = new Date('2026-03-04T12:00');
/**
 * A slot that is still ahead at NOON. No eco days are given, so the slots of both groups count.
 */
const ECO = 'machMode=2 opp1EcoStartTime1=13:00 opp1EcoEndTime1=15:00';

// Several cases depend on the order of the rules. A heat pump that is off is SCHEDULED, not OFF,
// while an eco slot lies ahead, and STERILIZING comes before SCHEDULED. The temperature 100
// against 55 shows that numbers are compared, as '100' sorts before '55' as text. Dates of
// 2000-01-01 stand for no holiday, so no rule holds and the phase falls back to WORKING.
test.each([
  ['WH', 'onOffStatus=1 machMode=0 heatingStatus=2', 'HEATING'],
  ['WH', 'onOffStatus=1 machMode=1 heatingStatus=1', 'KEEP_WARM'],
  ['WH', 'onOffStatus=1 machMode=3 heatingStatus=2', 'STERILIZING'],
  ['WH', 'onOffStatus=0 machMode=3', 'OFF'],
  ['WH', 'onOffStatus=1 machMode=0 errors=04', 'ERROR'],
  ['WH', 'onOffStatus=1 remoteCtrValid=0', 'REMOTE_CONTROL_OFF'],
  ['HW', 'onOffStatus=1 machMode=1 tempSel=55 temp=49', 'WORKING'],
  ['HW', 'onOffStatus=1 machMode=1 tempSel=55 temp=100', 'KEEP_WARM'],
  ['HW', 'onOffStatus=0 machMode=1', 'OFF'],
  ['HW', `onOffStatus=0 ${ECO}`, 'SCHEDULED'],
  ['HW', `onOffStatus=1 sterilizationCurrentStatus=1 ${ECO}`, 'STERILIZING'],
  ['HW', `onOffStatus=1 ${ECO.replace('13:00', '11:00')}`, 'WORKING'],
  ['HW', 'onOffStatus=1 machMode=4 vacStartDate=2026-03-01 vacEndDate=2026-03-09', 'SCHEDULED'],
  ['HW', 'onOffStatus=1 machMode=4 vacStartDate=2000-01-01 vacEndDate=2000-01-01', 'WORKING'],
] as const)('a %s that reports %s is %s', (type, status, phase) =>
  expect(heaterPhaseOf(heater(type, status), NOON)).toBe(phase),
);

test('a holiday is named from its first day on', () => {
  addTexts({ 'WH.MODE.VAC_MODE': 'Holiday', 'WASHING_CMD&CTRL.PHASE_SCHEDULED.TITLE': 'Scheduled' });
  // Only the start date varies. It's compared with today's date as text, and the first day itself
  // already counts.
  const textFrom = (vacStartDate: string) => phaseText('SCHEDULED', { machMode: '4', vacStartDate }, NOON);
  expect(['2026-03-04', '2026-03-05'].map(textFrom)).toEqual(['Holiday', 'Scheduled']);
});

test('an anode in trouble is a fault only of the series that has one', () => {
  const phaseIn = (series: string) =>
    heaterPhaseOf(heater('WH', 'onOffStatus=1 heatingStatus=1 anodeLowLevelIndicate=1', { series }), NOON);
  // Both heaters report the same values. Where the anode doesn't count, `heatingStatus=1` decides.
  expect(['ub5', 'wq5'].map(phaseIn)).toEqual(['ERROR', 'KEEP_WARM']);
});

/**
 * The start time doubles as the name, so that an expected "14:15 2" tells both which schedule was
 * chosen and on which weekday.
 */
const schedule = (start: string, days: string[], more = {}) => {
  const [hours, minutes] = start.split(':').map(Number);
  return { programName: start, hours, minutes, days, isActive: true, ...more };
};

test.each([
  ['the earliest of today, to the minute', [schedule('14:45', ['2']), schedule('14:15', ['2'])], '14:15 2'],
  ['the running minute', [schedule('12:00', ['2'])], '12:00 2'],
  ['tomorrow’s, before a later time of today next week', [schedule('11:00', ['2', '3'])], '11:00 3'],
  ['the nearest day, not the nearest time', [schedule('06:00', ['5']), schedule('20:00', ['4'])], '20:00 4'],
  ['none that rests', [schedule('14:00', ['2'], { isActive: false })], undefined],
  ['next week’s, if this week has no other', [schedule('14:00', ['0', '1']), schedule('11:00', ['2'])], '14:00 0'],
  ['today’s of next week', [schedule('11:00', ['2'])], '11:00 2 in a week'],
  ['one for once on Tuesday next week', [schedule('14:00', ['1'], { frequencyName: WhFrequency.ONCE })], '14:00 1'],
])('the next schedule is %s', (_, schedules, expected) => {
  const next = extractWHNextSchedule(schedules, NOON);
  // Day 2 is today's weekday. If `isToday` is false all the same, the start has passed and is
  // seven days away.
  const week = next?.day === 2 && !next.isToday ? ' in a week' : '';
  expect(next && `${next.item.programName} ${next.day}${week}`).toBe(expected);
});

test('a schedule on chosen days names them all', () => {
  addTexts({ 'PROGRAMS.WH.EVERY_SCHEDULE': '{{day}} at {{time}}' });
  const item = schedule('07:05', ['0', '2'], { frequencyName: 'WH.SCHEDULE_PROGRAM.CUSTOM_WEEK' });
  // All the item's days are named, although the next start is only on day 2. The hour may be
  // written with or without a leading zero.
  expect(getScheduleTextWH({ item, day: 2, start: '07:05', isToday: true })).toMatch(/^Monday, Wednesday at 0?7:05/);
});

test('how much hot water there is', () => {
  // Levels 0 and 1 share a percentage, and 12 is the last in the table. The four others have no
  // entry.
  expect(['0', '1', '12', '13', '-1', '', undefined].map(getWaterPercentage)).toEqual([
    8,
    8,
    100,
    ...Array<undefined>(4),
  ]);
  // Each upper limit belongs to its own step: 25 is still Low, 26 is MidLow.
  const looks = [0, 25, 26, 50, 51, 65, 66, 83, 84].map((percent) => waterLook(percent).icon.replace('Battery', ''));
  expect(looks.join(' ')).toBe('Empty Low MidLow MidLow Mid Mid FullMid FullMid Full');
});

// The columns are the chosen temperature, the reported values, the warnings and, in some rows, the
// present temperature. The limits are tested on both sides: 60 scalds and 59 doesn't, 54 breeds
// germs and 55 doesn't. Only the chosen temperature counts for germs, so without one there's no
// such warning.
test.each([
  [75, {}, 'SCALDS'],
  [60, { sterilizationMode: '1' }, 'SCALDS'],
  [55, {}, ''],
  [54, {}, 'GERMS'],
  [48, { sterilizationMode: '1' }, ''],
  [48, { sterilizationStatus: '1', sterilizationInterval: '2' }, ''],
  [48, { sterilizationStatus: '1', sterilizationInterval: '3' }, 'GERMS'],
  [48, { sterilizationStatus: '0', sterilizationInterval: '2' }, 'GERMS'],
  // It's still as hot as before.
  [45, {}, 'SCALDS GERMS', 70],
  [45, { sterilizationMode: '1' }, 'SCALDS', 70],
  [undefined, {}, 'SCALDS', 70],
  [45, {}, 'GERMS', 59],
  [70, {}, 'SCALDS', 45],
] as const)('water at %s °C in a tank that reports %j: %s', (celsius, values, warnings, present?: number) => {
  expect(waterWarnings(celsius, values, present).join(' ')).toBe(warnings);
});

test('eco days are a bit mask, also with gaps', () => {
  const masks = ['1f', '60', '41', '15', '00'];
  // Bit 0 is day 0. For example, hexadecimal 41 is 0100 0001 in binary, which sets bits 0 and 6.
  expect(masks.map(hexToDays)).toEqual([[0, 1, 2, 3, 4], [5, 6], [0, 6], [0, 2, 4], []]);
  // The way back gives two digits in upper case, so '1f' returns as '1F' and no days as '00'.
  expect(masks.map((mask) => daysToHex(hexToDays(mask)))).toEqual(['1F', '60', '41', '15', '00']);
  expect(hexToDays(undefined)).toEqual([]);
});

test('a heater that is off, or out of reach, takes no mode', () => {
  const isLocked = { vacModeDisabled: true, optionsDisabled: true, modeDisabled: true };
  expect(disabledCards({ onOffStatus: '0' }, {})).toEqual(isLocked);
  expect(disabledCards({ onOffStatus: '1' }, { all: true })).toEqual(isLocked);
  // This lock spares the holiday card, which only `all` or a heater that is off disables.
  expect(disabledCards({ onOffStatus: '1' }, { modeAndOptions: true })).toEqual({
    ...isLocked,
    vacModeDisabled: false,
  });
});

test('what heats the water, and with what the sun stops', () => {
  const values = { compressorHeatingCurrentStatus: '1', solarHeatingCurrentStatus: '0', externalHeatSource: '2' };
  // ELECTRIC is missing because its status isn't reported, whereas the reported '0' gives false.
  expect(energySourcesOf(values)).toEqual({ HEAT_PUMP: true, PHOTOVOLTAIC: false, EXTERNAL: true });
  const { from, to } = scenarioBounds('Ravenlo+')!;
  // (55 − 35) / (75 − 35) is 0.5. At 90 the quotient would be 1.375, so it's capped at 1.
  expect([from, to, scenarioProgress({ from, to }, 55), scenarioProgress({ from, to }, 90)]).toEqual([35, 75, 0.5, 1]);
  expect(scenarioProgress(scenarioBounds('Standby'), 55)).toBe(0);
});

test('names tell modes and models', () => {
  // The second name contains both BPS and ECO; BPS wins because it's looked for first.
  const modes = ['PROGRAMS.WH.ECO', 'PROGRAMS.WH.BPS_ECO', 'PROGRAMS.WH.NORMAL', undefined].map(getModeToShowWH);
  expect(modes).toEqual(['ECO_MODE', 'BPS_MODE', 'NORMAL_MODE', undefined]);
  // "R90" must not pass for an R9, which the word boundaries in the pattern ensure.
  const models = ['THW 250 R9', 'THW 110 R4', 'R90', undefined].map((modelName) => ({ modelName }));
  expect(models.map(isR9)).toEqual([true, false, false, false]);
  expect(models.map(isR4R6C)).toEqual([false, true, false, false]);
});
