/*
 * Counts what appliances do and answers the statistics requests from those counts. Each appliance
 * has one `Usage`, created when first needed and shared by the listeners and the handlers. Started
 * and ended cycles and status changes feed it; the handlers take its cycles or runs and pass them
 * to functions that work out the answer. Requests for an appliance that the person can't access
 * get empty results rather than an error.
 */
import { statisticsDemoAnswers } from '@/services/clients/StatisticsDemoAnswers';
import { lastYear, rounded } from '@/services/clients/usage/model/chance';
import { modeShares, readingsOf } from '@/services/clients/usage/model/climate';
import {
  loadSizeOf,
  modeChanges,
  programStatistics,
  programUses,
  smartGridSavings,
  temperatureTrend,
} from '@/services/clients/usage/model/cycles';
import { energyMeters } from '@/services/clients/usage/model/energyMeters';
import { solarRecords } from '@/services/clients/usage/model/solarRecords';
import type { CycleSavings, PeriodRequest, SmartAiStatistics, Step } from '@/services/model/records/statistics';
import { smartAiEndpoints, statisticsEndpoints } from '@/services/model/statisticsEndpoints';
import { serve } from '../api/Client';
import type { Call, Handlers } from '../api/Handlers';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Feature } from '../Feature';
import { Usage } from '../usage/Usage';

const KWH_PER_DEGREE = 0.1;
const STEPS: readonly Step[] = ['hour', 'day', 'week', 'month', 'season', 'year'];

/**
 * A missing or unreadable offset becomes 0, since `Number` then gives NaN, which is falsy.
 */
const periodIn = ({ query: { macAddress = '', from = '', to = '', timezoneOffset } }: Call): PeriodRequest => ({
  macAddress,
  from,
  to,
  timezoneOffset: Number(timezoneOffset) || 0,
});

/** The automatic cycle saves more with a smaller load. */
const savingsAt = (load: number): CycleSavings => ({
  waterSaving: rounded(0.7 - 0.5 * load),
  detergentSaving: rounded(0.75 - 0.6 * load),
  timeSaving: rounded(0.6 - 0.45 * load),
  energySaving: rounded(0.45 - 0.3 * load),
});

/**
 * `load` is a share of a full drum, and the weight reaches 8 at a load of 1. Half a load gives,
 * before rounding, an effectiveness of 0.65, an extra care of 0.75 and a weight of 4.
 */
const smartWash = (load: number): SmartAiStatistics => ({
  ...savingsAt(load),
  effectiveness: rounded(0.4 + 0.5 * load),
  extraCare: rounded(1 - 0.5 * load),
  weight: rounded(8 * load, 1),
  texture: 'WASHING_CMD&CTRL.SMART_AI.TEXTURE_MIXED&LIGHT',
  loadSize: loadSizeOf(load),
});

/** Each meter is a list whose last value is the current period. */
function meterHeating(heater: HomeAppliance, degrees: number) {
  // Replaces the text after the last semicolon and leaves earlier periods alone: '12;3.4' heated
  // by 5 degrees becomes '12;3.9'. A meter that the status lacks starts from '0'.
  const grown = (values = '0') =>
    values.replace(/[^;]+$/, (last) => String(rounded(Number(last) + degrees * KWH_PER_DEGREE, 1)));
  const meters = ['energyDaysCp', 'energyMonthsCp', 'energyTotalCp'];
  heater.change(Object.fromEntries(meters.map((name) => [name, grown(heater.status[name])])));
}

/** Appliances of the sample accounts have statistics of a year; newly added ones start without any. */
export const feature: Feature = ({ homes }) => {
  // Weak keys let the counts go together with the appliance once nothing else refers to it.
  const usages = new WeakMap<HomeAppliance, Usage>();

  function usageOf(appliance: HomeAppliance) {
    const usage = usages.get(appliance) ?? new Usage(appliance);
    usages.set(appliance, usage);
    return usage;
  }

  /** Undefined for appliances that the person can't access. */
  function asked({ person, query, body }: Call) {
    // The address comes from the query or else from the body, because the requests differ in where
    // they put it.
    const appliance = homes.find(query.macAddress ?? body?.macAddress, person);
    return appliance && usageOf(appliance);
  }
  const cyclesOf = (call: Call) => asked(call)?.cycles(call.query.unit ?? call.body?.unit) ?? [];
  const runsOf = (call: Call) => asked(call)?.runs() ?? [];

  /** Two of the app's operations send the same request. */
  function programsOf(call: Call) {
    // With `ecoDelayStart` set, just the delayed cycles count; without it, all of them do, delayed
    // ones included.
    const counted = cyclesOf(call).filter(({ isEcoDelayed }) => isEcoDelayed || !call.body.ecoDelayStart);
    return { payload: { ...programStatistics(counted), data: temperatureTrend(counted) } };
  }

  const handlers: Handlers<typeof statisticsEndpoints> = {
    retrieveStatistics: programsOf,
    getTemperatureTrend: programsOf,
    getLastCommandsDetails: ({ person, path }) => ({
      payload: homes.find(path.macAddress, person)?.history.slice(0, 10) ?? [],
    }),
    getOVStatisticsPrograms: (call) => ({ payload: { response: programUses(cyclesOf(call), periodIn(call)) } }),
    retrieveChangeMode: (call) => ({ payload: modeChanges(cyclesOf(call), periodIn(call)) }),
    retrieveSmartGridStatistics: (call) => ({ payload: smartGridSavings(cyclesOf(call), periodIn(call)) }),
    getACStatisticsPrograms: (call) => ({ payload: modeShares(runsOf(call), call.body) }),
    retrieveInfluxStatistics(call) {
      const { filter = '', step } = call.query;
      // A step that isn't in the list, such as 'minute', falls back to 'day'.
      const wanted = { ...periodIn(call), filter, step: STEPS.find((known) => known === step) ?? 'day' };
      return { payload: { payload: readingsOf(runsOf(call), wanted) } };
    },
    retrieveInverterStatistics(call) {
      const usage = asked(call);
      const until = Date.now();
      return {
        payload: { records: usage ? solarRecords({ since: usage.past?.since ?? until, until }, call.body) : [] },
      };
    },
    // Passes straight to the demo answers, so neither the counted usage nor the person plays a
    // part here.
    retrieveRefDoorStats: ({ path, query }) =>
      statisticsDemoAnswers.retrieveRefDoorStats?.(path.macAddress!, query.from!, query.to!) ?? { payload: [] },
  };

  const smartAiHandlers: Handlers<typeof smartAiEndpoints> = {
    retrieveStatisticsSmartAI(call) {
      const last = cyclesOf(call).at(-1);
      if (!last) return { payload: {} };
      // The prefix of the last program's name tells dishes from laundry and so picks the shape of
      // the answer.
      const isOfDishes = last.programName.startsWith('PROGRAMS.DW.');
      return {
        payload: isOfDishes
          ? { statisticsAutoCycle: savingsAt(last.load) }
          : { statisticsAICycle: smartWash(last.load) },
      };
    },
  };

  /** Modes are counted when they are selected, programs when they have ended. */
  const hasModes = ({ record }: HomeAppliance) => ['AC', 'WH'].includes(record.applianceTypeName);

  return {
    clients: [
      serve('commands', statisticsEndpoints, handlers, statisticsDemoAnswers),
      serve('commands', smartAiEndpoints, smartAiHandlers),
    ],
    furnishHome(_, appliances) {
      for (const appliance of appliances) {
        // Gives the appliance its year of history. This is the one place here that sets `past`, so
        // appliances added after the home was furnished have none.
        usageOf(appliance).past = lastYear();
        if (appliance.record.applianceTypeName === 'HW') appliance.change(energyMeters(appliance.macAddress));
      }
    },
    listens: {
      cycleStarted(appliance, activity) {
        // The zones of a hob end at different times, so its programs are counted at their start.
        if (appliance.record.applianceTypeName === 'IH') usageOf(appliance).count(activity);
        if (!hasModes(appliance)) return;
        // Counts the selected mode, then makes it the running one. `switchTo(undefined)` ends that
        // run when the cycle ends or the appliance is switched off.
        usageOf(appliance).count(activity);
        usageOf(appliance).switchTo(activity.programName);
      },
      cycleEnded(appliance, activity, how) {
        // A mode's run is closed however the cycle ended, and isn't counted again. Other programs
        // count when completed, so a cancelled wash leaves no trace in the statistics.
        if (hasModes(appliance)) usageOf(appliance).switchTo(undefined);
        else if (how === 'completed') usageOf(appliance).count(activity);
      },
      statusChanged(appliance, changes) {
        if (appliance.status.onOffStatus === '0') usageOf(appliance).switchTo(undefined);
        const water = changes.find(({ parName }) => parName === 'temp');
        // Without a change of `temp` this is NaN, and NaN > 0 is false, so the meters stay as they
        // are. Cooling adds nothing either. A rise from 48 to 50 adds 2 × 0.1 = 0.2 to each meter.
        const degrees = Number(water?.parNewVal) - Number(water?.parOldVal);
        if (appliance.record.applianceTypeName === 'HW' && degrees > 0) meterHeating(appliance, degrees);
      },
    },
  };
};
