import { minutesOfTime } from '@/app/core/dates';
import { MINUTE_MS } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { runNearest, runsOf, type Run, type Timing } from '@/scheduling/delayed-start/model/timing';
import { hourPrice } from '@/scheduling/delayed-start/tariff/model/priceBands';
import { atTime, nextTimeOfDay } from '@/scheduling/model/firings';
import type { TariffHour } from '@/services/configuration/model/Configuration';

export const SmartTariffScheduleType = { START: 'START', FINISH: 'FINISH', RANGE: 'RANGE' } as const;
export type SmartTariffScheduleType = keyof typeof SmartTariffScheduleType;

export const getScheduleTypeOptions = () => [
  { id: 0, title: translate('GLOBALS.GENERAL.START_AT'), value: SmartTariffScheduleType.START },
  { id: 1, title: translate('GLOBALS.GENERAL.FINISH_AT'), value: SmartTariffScheduleType.FINISH },
  { id: 2, title: translate('GLOBALS.GENERAL.TIME_RANGE'), value: SmartTariffScheduleType.RANGE },
];

/** When a program should run. Times are "HH:mm"; a range uses both. */
export interface TimeChoice {
  type: SmartTariffScheduleType;
  start: string;
  end: string;
}

const SAMPLE_MS = 5 * MINUTE_MS;
/** Smaller differences between prices are ignored, so that the earlier of two equal runs is used. */
const PRICE_STEP = 1e-6;

/** The average price during a run. Hours without a price count as the most expensive. */
export function priceOf({ start, end = start + 1 }: Run, tariff: readonly TariffHour[]) {
  const prices = Array.from({ length: Math.ceil((end - start) / SAMPLE_MS) }, (_, sample) => {
    const hour = new Date(start + sample * SAMPLE_MS).getHours();
    const slot = tariff.find((each) => each.hour % 24 === hour);
    const price = slot ? hourPrice(slot) : Infinity;
    return Number.isNaN(price) ? Infinity : price;
  });
  return prices.reduce((sum, price) => sum + price, 0) / prices.length;
}

function cheapest(runs: readonly Run[], tariff: readonly TariffHour[]) {
  const prices = runs.map((run) => priceOf(run, tariff));
  const lowest = Math.min(...prices);
  return runs[prices.findIndex((price) => price <= lowest + PRICE_STEP)];
}

/**
 * The possible runs within a range. If the range was yesterday's and still continues, it's used first, then today's,
 * then tomorrow's.
 */
function runsInRange(runs: readonly Run[], { start, end }: TimeChoice, now: Date) {
  const nights = minutesOfTime(end) > minutesOfTime(start) ? 0 : 1;
  const turns = [-1, 0, 1].map((daysLater) => {
    const opening = atTime(now, start, daysLater).getTime();
    const closing = atTime(now, end, daysLater + nights).getTime();
    return runs.filter((run) => run.start >= opening && (run.end ?? run.start) <= closing);
  });
  return turns.find((turn) => turn.length > 0) ?? [];
}

/** The run for a choice; without one, in the cheapest upcoming hours. Undefined if the range is too short. */
export function runOfChoice(
  choice: TimeChoice | undefined,
  timing: Timing,
  tariff: readonly TariffHour[],
  now = Date.now(),
): Run | undefined {
  const runs = runsOf(timing, now);
  if (!choice) return cheapest(runs, tariff);
  if (choice.type === 'RANGE') return cheapest(runsInRange(runs, choice, new Date(now)), tariff);
  if (choice.type === 'START') return runNearest(timing, 'start', nextTimeOfDay(choice.start, new Date(now)), now);
  const soonestEnd = new Date(now + (timing.duration ?? 0) * MINUTE_MS);
  return runNearest(timing, 'end', nextTimeOfDay(choice.end, soonestEnd), now);
}
