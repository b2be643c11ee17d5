/*
 * Answers the statistics service's calls in the demo. Most answers are calculated from simulated
 * past cycles, climate runs and solar days over the period from lastYear, which the functions in
 * usage/model then sum up as requested. A few parts are fixed tables, such as the most used
 * programs and the loads. Dates are counted back from now, so the demo never looks out of date.
 */
import { eachDayOfInterval, format, isToday, isWeekend, parseISO, subDays } from 'date-fns';
import type { DoorOpeningRecord } from '../model/records/statistics';
import type { DemoAnswers } from '../model/endpoint';
import type { statisticsEndpoints } from '../model/statisticsEndpoints';
import { lastYear } from './usage/model/chance';
import { modeShares, pastRuns, readingsOf } from './usage/model/climate';
import {
  modeChanges,
  pastCycles,
  programStatistics,
  programUses,
  smartGridSavings,
  temperatureTrend,
} from './usage/model/cycles';
import { demoHabits } from './usage/model/demoHabits';
import { BRIGHT_MORNING } from './usage/model/inverterReadings';
import { solarDay } from './usage/model/solarHouse';
import { solarRecords } from './usage/model/solarRecords';

/** `deltaProgram` marks programs that were used since the last request. */
const used = (prCode: string, prPosition: string, name: string, count: number, deltaProgram?: true) => ({
  programType: 'W',
  prCode,
  prPosition,
  programName: `PROGRAMS.WM_WD.${name}`,
  count,
  deltaProgram,
});
const mostUsedPrograms = [
  used('9', '10', 'CARE_14', 41, true),
  used('2', '7', 'DRAIN_SPIN', 21, true),
  used('9', '10', 'IOT_WASH_PERFECT_WHITE', 5),
  used('9', '10', 'IOT_WASH_RAPID_14', 1),
  used('49', '17', 'ACTIVE_WASH', 1),
];
/**
 * The position is the number of days ago: today's load is 0.9 of 1, yesterday's 5 of 7.
 */
const loads = [
  { current: 0.9, max: 1 },
  { current: 5, max: 7 },
  { current: 0.6, max: 1 },
  { current: 0.6, max: 1 },
];

/** One entry per day, starting with today. */
const climateModes = [
  { percentage: 100, programName: 'IOT_COOL' },
  { percentage: 80, programName: 'IOT_FAN' },
  { percentage: 50, programName: 'IOT_HEAT' },
  { percentage: 60, programName: 'IOT_DRY' },
  { percentage: 75, programName: 'IOT_AUTO' },
];

/** A record for each door and day until today. The values are fixed for each day, and higher on weekends. */
const doorOpenings = (from: string, to: string): DoorOpeningRecord[] =>
  eachDayOfInterval({ start: parseISO(from), end: parseISO(to) })
    .filter((day) => day <= new Date())
    .flatMap((day) => {
      const date = format(day, 'yyyy-MM-dd');
      // A number from 0 to 10 that depends only on the day and month. For 15 March, (225 * 7 + 2 *
      // 5) % 11 is 1, so doorZ1 gets 11, or 18 on a weekend, and doorZ2 gets 3.
      const mood = (day.getDate() ** 2 * 7 + day.getMonth() * 5) % 11;
      return [
        { date, doorKey: 'doorZ1', value: 10 + mood + (isWeekend(day) ? 7 : 0) },
        { date, doorKey: 'doorZ2', value: 2 + (mood % 4) },
      ];
    });

/** The total number of cycles that the demo's machines report. */
const DEMO_CYCLES = 60;

/**
 * The defaults apply only to undefined, so an empty type is passed on as it is.
 */
const cyclesOf = (macAddress = '', type = 'WM') => pastCycles(macAddress, demoHabits(type), lastYear());

/** Moves a time to today. */
const today = (time: Date) => new Date(new Date().setHours(time.getHours(), time.getMinutes(), 0, 0));

/** The demo's inverter always reports a bright morning, so that's also what its statistics show for today. */
const demoEnergyOn = (day: Date) =>
  isToday(day) ? solarDay(BRIGHT_MORNING).map((step) => ({ ...step, at: today(step.at) })) : solarDay(day);

export const statisticsDemoAnswers: DemoAnswers<typeof statisticsEndpoints> = {
  // Only the temperature trend depends on the appliance; the other values are the same for any
  // request.
  getTemperatureTrend: (wanted) => ({
    payload: {
      data: temperatureTrend(cyclesOf(wanted?.macAddress)),
      resultCode: '0',
      programsCounter: 84,
      mostUsedPrograms,
      temperatureUsage: { temp0to30: 50, temp40: 30, temp60to90: 20 },
      loadingPercentage: loads.map(({ current, max }, daysAgo) => ({
        current,
        max,
        date: subDays(new Date(), daysAgo),
      })),
    },
  }),
  // An empty unit falls back to the appliance type. The negative slice keeps the last 60 cycles,
  // or the whole list if it is shorter.
  retrieveStatistics: ({ macAddress, applianceType, unit }) => ({
    payload: programStatistics(cyclesOf(macAddress, unit || applianceType).slice(-DEMO_CYCLES)),
  }),
  // For a day filter, the answer is an object with a dd/MM key for each of the last five days,
  // today included. Other filters get the shares calculated from the past runs.
  getACStatisticsPrograms: (wanted) => ({
    payload:
      wanted.filter === 'day'
        ? Object.fromEntries(
            climateModes.map((mode, daysAgo) => [format(subDays(new Date(), daysAgo), 'dd/MM'), [mode]]),
          )
        : modeShares(pastRuns(wanted.macAddress, lastYear()), wanted),
  }),
  retrieveInfluxStatistics: (wanted) => ({
    payload: { payload: readingsOf(pastRuns(wanted.macAddress, lastYear()), wanted) },
  }),
  // Days after now are left out, so a range that ends in the future gives records only up to
  // today.
  retrieveRefDoorStats: (_, from, to) => ({ payload: doorOpenings(from, to) }),
  // Without an appliance type, the cycles are those of an oven, not the WM default of cyclesOf.
  getOVStatisticsPrograms: (wanted) => ({
    payload: { response: programUses(cyclesOf(wanted.macAddress, wanted.applianceType ?? 'OV'), wanted) },
  }),
  retrieveChangeMode: (wanted) => ({ payload: modeChanges(cyclesOf(wanted.macAddress, 'WH'), wanted) }),
  retrieveSmartGridStatistics: (wanted) => ({ payload: smartGridSavings(cyclesOf(wanted.macAddress), wanted) }),
  getInverterStatistics: () => ({ payload: {} }),
  // The period is based on today at the time of BRIGHT_MORNING, and demoEnergyOn supplies the
  // energy of a day, so today's records agree with the demo's inverter.
  retrieveInverterStatistics: (wanted) => ({
    payload: { records: solarRecords(lastYear(today(BRIGHT_MORNING).getTime()), wanted, demoEnergyOn) },
  }),
};
