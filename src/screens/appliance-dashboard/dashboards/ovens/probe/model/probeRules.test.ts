/*
 * Checks the rules of the probe's model without a radio or a screen: readings and their alerts,
 * the encoding, the stages of a cooking, plans, reports, and the choice of alerts, icons, contacts
 * and names. Most cases go through the public functions with small hand-made data, and times are
 * passed in as numbers, so nothing waits for a clock. `roast` and `at` supply the cooking and the
 * readings that several tests share. Many values sit right at a limit, so changing a constant in
 * the model is likely to need a change here too.
 */
import { describe, expect, test } from 'vitest';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { applianceOf } from './applianceOf';
import { batteryStatusIcon, kitBatteryIcon } from './batteryIcons';
import { buildCurve, detailRows, targetsText } from './cookingReport';
import { stageOf } from './cookingStage';
import { followReading } from './followReading';
import { getFilteredAssistance } from './getFilteredAssistance';
import { hasCookingLevel } from './hasCookingLevel';
import { guidedPlan, planOf } from './plans';
import { getProbeAlertType, getProbeModalsError } from './probeAlertTypes';
import { ALL_ARMED, type ProbeProgram, type Sample } from './ProbeProgram';
import { PROBE_SERVICE, readAdvertisement, readReading, writeAdvertisement } from './probeProtocol';

const meat = { category: 'MEAT', cookingMode: 'PAN' };
/**
 * With a first target of 40 and a final one of 63, the alerts are due at 40, 58, 63 and 68. The
 * start at 8 °C lets each of them count as warmed up to.
 */
const roast: ProbeProgram = {
  ...guidedPlan(meat, 63, 40),
  startTemp: 8,
  startTimeStamp: 1000,
  stepsCooking: [],
};
/**
 * A battery level of 80 triggers no error, so a case only has to name what is special about it.
 */
const at = (temperature: number, more = {}) => ({ temperature, batteryLevel: 80, ...more });

describe('a reading', () => {
  test.each([
    [
      'each alert once, also when the food cools in between',
      [39.9, 40, 35, 41, 57.9, 58, 63, 60, 64, 68, 90],
      ['40 firstTarget', '58 tempIncreased', '63 finalTarget', '68 overcooking'],
    ],
    ['only the most urgent after a gap', [20, 64, 65], ['64 finalTarget']],
  ])('calls %s', (_, temperatures, expected) => {
    // The flags are carried from one reading to the next, while the cooking stays the same. So
    // it's the flags alone that keep an alert from being repeated when 40 is passed again at 41.
    let armed = ALL_ARMED;
    const calls = temperatures.flatMap((temperature) => {
      const { call } = followReading(at(temperature), 1001, roast, armed);
      // A reading without a call returns no flags, so the earlier ones stay in force.
      armed = call?.flags ?? armed;
      return call ? `${temperature} ${call.alert}` : [];
    });
    expect(calls).toEqual(expected);
  });

  test('that finds the probe hot asks for a look, and does so again if nobody has heard it for long', () => {
    // The start at 66 is above the thresholds 40, 58 and 63, so none of them counts as warmed up
    // to.
    const start = { ...roast, startTemp: 66 };
    const first = followReading(at(66), 1001, start);
    const soon = followReading(at(65), 1010, first.cooking);
    // This continues from the sample at 1001, so the silence lasted 6999 seconds, far more than
    // the 300 that make a break.
    const late = followReading(at(64), 8000, first.cooking);
    expect([first, soon, late].map(({ call }) => call?.alert)).toEqual(['alreadyHot', undefined, 'alreadyHot']);
    // The reading of 64 has lowered the start temperature from 66 to 64. The rise to 68 is
    // therefore real warming and triggers the alert.
    expect(followReading(at(68), 8010, late.cooking).call?.alert).toBe('overcooking');
  });

  test('of a faulty sensor is neither shown nor taken for the goal', () => {
    // Without the fault, 99 °C would be far above the target and trigger the most urgent alert.
    const { scan, status, cooking, call } = followReading(at(99, { fault: 'probeShortFailure' }), 1001, roast);
    expect([scan.temperature, scan.error, status, call]).toEqual([
      undefined,
      'probeShortFailure',
      'COOKING',
      undefined,
    ]);
    // `toBe` compares identity: a reading without a temperature must return the same object, as no
    // sample was added.
    expect(cooking).toBe(roast);
  });

  test.each([
    [at(20), 'NO_ACTIVITY', undefined],
    [at(101), 'ERROR', 'probeOverTemperature'],
    [at(-18), 'ERROR', 'probeUnderTemperature'],
    [at(20, { batteryLevel: 3 }), 'ERROR', 'probeUncharged'],
    [at(20, { batteryLevel: 15 }), 'NO_ACTIVITY', 'probeLowCharge'],
    [at(20, { rssi: -95 }), 'NO_ACTIVITY', 'probeFar'],
  ])('%o is %s, %s', (reading, status, error) => {
    // No cooking is passed, so the status shows whether an error is mild: low charge and a weak
    // signal leave it at 'NO_ACTIVITY'. The levels 3 and 15 are themselves still within their
    // limits.
    expect(followReading(reading, 0)).toMatchObject({ status, scan: { error } });
  });

  test('is encoded completely, and data of other devices are ignored', () => {
    // A negative value with a decimal tests the sign and the tenths: -7.5 is sent as -75 in two
    // bytes.
    const sent = writeAdvertisement('02-4b-55-56-7c-01', at(-7.5));
    expect(readAdvertisement(sent, [PROBE_SERVICE])).toEqual({ id: '02-4b-55-56-7c-01', ...at(-7.5) });
    // The service in the data has to be the beginning of one of the UUIDs offered.
    expect(readAdvertisement(sent, ['180d'])).toBeUndefined();
    expect(readAdvertisement(Uint8Array.of(1, 2), [PROBE_SERVICE])).toBeUndefined();
    // The temperature of 20 °C and the level of 80 are valid, but there is no fault with the
    // number 9.
    expect(readReading(Uint8Array.of(0, 200, 80, 9))).toBeUndefined();
  });
});

/** Minutes and temperatures, with a goal of 60 °C. */
test.each<[string, string, ...[minute: number, temp: number][]]>([
  ['food that was never ready is still awaited', 'heating', [0, 8], [40, 50], [45, 30], [90, 21]],
  ['food that stays hot is watched', 'heating', [0, 8], [40, 60], [50, 64], [180, 56]],
  ['it may be put back within half an hour', 'cooling', [0, 8], [40, 60], [45, 54], [60, 40], [74, 30]],
  ['then it’s eaten', 'over', [0, 8], [40, 60], [45, 54], [60, 40], [75, 30]],
  ['unless it slowly gets warmer', 'cooling', [0, 8], [40, 60], [45, 22], [60, 27], [80, 33]],
  ['washing the probe isn’t cooking', 'cooling', [0, 8], [40, 60], [45, 22], [46, 45]],
  ['not even when it has been lying there', 'cooling', [0, 8], [40, 60], [45, 22], [55, 22], [55.5, 45]],
  ['nor when it stays warm for minutes', 'cooling', [0, 8], [40, 60], [45, 22], [50, 50], [51, 47], [53, 41]],
  ['nor with warm water after a cold rinse', 'cooling', [0, 8], [40, 60], [45, 10], [50, 22], [50.5, 45]],
  ['food that was put back is', 'heatedAgain', [0, 8], [40, 60], [45, 54], [60, 40], [66, 43], [68, 44]],
  ['unless the probe was out', 'nextDish', [0, 8], [40, 60], [45, 22], [50, 22], [50.2, 56], [53, 57]],
  ['a rinsed probe only warms up to the room', 'cooling', [0, 8], [40, 60], [45, 18], [50, 24]],
  ['so does one that was rinsed cold', 'cooling', [0, 8], [40, 60], [45, 10], [45.5, 16], [50, 24]],
  ['even if that takes minutes', 'cooling', [0, 8], [40, 60], [45, 10], [46, 12], [47.2, 14.5]],
  ['and one that is rinsed again later', 'cooling', [0, 8], [40, 60], [45, 10], [46, 20], [50, 10]],
  ['raw food is another dish, with a goal of its own', 'nextDish', [0, 8], [40, 60], [45, 40], [50, 6], [52, 7]],
  ['also when it’s thin', 'nextDish', [0, 8], [40, 60], [45, 40], [50, 6], [51, 36], [53, 64]],
  ['or as warm as the room at first', 'nextDish', [0, 8], [40, 60], [45, 40], [50, 20], [54, 35], [56, 42]],
  ['a hot pan that the probe touches isn’t food', 'heatedAgain', [0, 8], [0.5, 62], [0.7, 9]],
  ['nor is hot oil, however long', 'heatedAgain', [0, 8], [0.2, 40], [0.5, 62], [5, 90], [6, 9]],
  ['nor is a hot tray, after minutes at one temperature', 'heatedAgain', [38, 44], [40, 45], [41.9, 80], [42, 46]],
  ['a thin steak is, though it’s off the heat at once', 'cooling', [0, 8], [5, 44], [5.1, 46], [6.5, 60], [6.8, 40]],
  ['also if the probe was silent before', 'cooling', [0, 8], [5, 44], [7.5, 60], [7.8, 40]],
])('%s', (_, stage, ...curve) => {
  const samples = curve.map(([minute, temp]) => ({ time: minute * 60, temp }));
  // As in a real cooking, only the first sample at the goal is marked. If none gets there, the
  // index is -1 and no sample matches.
  const reached = samples.findIndex(({ temp }) => temp >= 60);
  const stepsCooking = samples.map((sample, place) => ({ ...sample, isTargetTemp: place === reached }));
  // With a goal of 60, food has left the heat below 55. If it does so at minute 45, a last sample
  // at minute 75 makes 1800 seconds and thus 'over', while minute 74 makes 1740 and is still
  // 'cooling'.
  expect(stageOf({ ...roast, targetTemperature: 60, stepsCooking })).toBe(stage);
});

test('a first target counts only on the way to the final one', () => {
  expect(guidedPlan(meat, 63, 55)).toMatchObject({
    firstTargetTemperature: 55,
    guidedCookingSelected: { targets: [55, 63] },
  });
  // The key itself has to be absent, not merely undefined.
  expect(guidedPlan(meat, 63, 0)).not.toHaveProperty('firstTargetTemperature');
  // The first target of 40 isn't below the new goal of 38, so it's dropped.
  expect(planOf(roast, 38).guidedCookingSelected?.targets).toEqual([38]);
});

describe('a report', () => {
  // Draws with a start at 0 and 10 seconds per place. Each point becomes text: '1:65P' is place 1
  // with 65 °C, and T, P and E stand for target, peak and end.
  const drawn = (samples: Sample[], peak?: number, startTemp?: number) =>
    buildCurve(
      samples,
      samples.find(({ time }) => time === peak),
      0,
      { startTemp },
      10,
    ).map(
      ({ x, y, isTargetTemp, isPeakTemp, isEndTemp }) =>
        `${x}:${y}${isTargetTemp ? 'T' : ''}${isPeakTemp ? 'P' : ''}${isEndTemp ? 'E' : ''}`,
    );

  test('keeps its marks where samples meet', () => {
    // Even without samples there is a starting point, and a start temperature of 0 is replaced by
    // the usual 10.
    expect(drawn([], undefined, 0)).toEqual(['0:10']);
    expect(
      drawn(
        [
          { time: 12, temp: 31 },
          { time: 10, temp: 30 },
        ],
        undefined,
        8,
      ),
    ).toEqual(['0:8', '1:30']);
    expect(
      drawn([
        { time: 0, temp: 50 },
        { time: 2, temp: 60, isTargetTemp: true },
        { time: 4, temp: 59, isEndTemp: true },
      ]),
    ).toEqual(['0:59TE']);
    // The peak at 5 seconds finds place 0 taken and moves to 1, which pushes the end from 1 to 2.
    // The target at 15 seconds would also belong to place 1, but after a moved end it may not
    // replace the peak.
    const moved = [
      { time: 0, temp: 50 },
      { time: 5, temp: 65 },
      { time: 12, temp: 64, isEndTemp: true },
      { time: 15, temp: 60, isTargetTemp: true },
    ];
    expect(drawn(moved, 5)).toEqual(['0:50', '1:65P', '2:64E']);
  });

  test('tells only what it knows, in the probe’s scale', () => {
    const told = (report: ProbeProgram) => detailRows(report, 'fahrenheit').map(({ subTitle }) => subTitle);
    // Nothing has been recorded yet, so the end equals the start. The row for the time over target
    // is missing, while the one for the date stays with an empty text.
    expect(told(roast)).toEqual(['0s', '', '104°F', '145°F']);
    // Built from local parts, as the report formats local time, so the expected text holds in any
    // time zone. Month 2 is March.
    const end = new Date(2026, 2, 5, 19, 4, 9).getTime() / 1000;
    const stepsCooking = [{ time: end - 180, temp: 63, isTargetTemp: true }];
    // A first target of 0 counts as none and gets no row. The 4200 seconds give 1h 10m, and the
    // target was reached 180 seconds before the end.
    const done = { ...roast, firstTargetTemperature: 0, startTimeStamp: end - 4200, endTimerValue: end, stepsCooking };
    expect(told(done)).toEqual(['1h 10m', '3m', '05/03/26 - 19:04:09', '145°F']);
    // An empty list falls back to 0 for its first target.
    expect([[55, 63], [63], []].map((targets) => targetsText(targets, 'celsius'))).toEqual(['55-63°C', '63°C', '0°C']);
  });
});

test('the safety notice comes first and an error last', () => {
  // The arguments are positional, so each line switches off the conditions of higher rank to
  // reveal the next alert expected.
  expect(getProbeAlertType(true, true, true, true, true, true)).toBe('securityModal');
  expect(getProbeAlertType(false, false, false, true, true, true)).toBe('stopCooking');
  expect(getProbeAlertType(false, false, false, false, false, true)).toBe('modalProbeError');
  expect(getProbeModalsError('probeOpenFailure')?.solution).toBe('');
  expect(getProbeModalsError('toString')).toBeUndefined();
});

test('batteries change their icons at their own limits', () => {
  // Strips the parts that the icon names have in common, so the expected texts show only the
  // steps.
  const shortly = (names: string[]) => names.join(' ').replace(/Icon|Battery|Status/g, '');
  expect(shortly([90, 89, 60, 59, 40, 39, 10, 9].map(kitBatteryIcon))).toBe(
    'Full High High Medium Medium Low Low Empty',
  );
  // Only exactly 0 counts as empty, and 25 and 75 still belong to the lower step.
  expect(shortly([0, 1, 25, 26, 75, 76, undefined].map(batteryStatusIcon))).toBe('0 25 25 50 75 Full Full');
});

test('only the first blank of a food is dropped', () => {
  // Given a text as its pattern, `replace` changes the first match only. 'PORK RIBS' becomes
  // 'PORKRIBS', which isn't in the list, and ' ENTRECOTE ' keeps its blank at the end.
  expect(['ENTRECOTE ', 'PORK_RIBS', 'PORK RIBS', ' ENTRECOTE ', undefined].map(hasCookingLevel)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});

test('a probe has the contacts of the washing machines', () => {
  const entries = ['OV', undefined, 'WM'].map((applianceType) => ({
    country: 'gb',
    applianceType,
    phone: applianceType ?? 'general',
  }));
  // 'TD' has no entry of its own and gets the one without a type.
  expect(['SP', 'OV', 'TD'].map((type) => getFilteredAssistance(entries, type)?.phone)).toEqual([
    'WM',
    'OV',
    'general',
  ]);
  // Only the 'OV' entry is left, so there are no general contacts to fall back on.
  expect(getFilteredAssistance(entries.slice(0, 1), 'TD')).toBeUndefined();
});

test('two probes are told apart by the name above their dashboards', () => {
  const names = ['02-4b-7c-01', '02-4b-7c-02'].map((id) =>
    getApplianceLabel(applianceOf({ id, applianceTypeName: 'SP' }, 'NO_ACTIVITY')),
  );
  // Only the ending is checked, the last four characters of the id without hyphens and in
  // capitals, so the type's name in front may change.
  expect(names).toEqual([expect.stringMatching(/ 7C01$/), expect.stringMatching(/ 7C02$/)]);
});
