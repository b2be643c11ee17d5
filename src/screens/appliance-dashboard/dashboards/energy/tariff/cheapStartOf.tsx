/*
 * Looks for the next slot in the cheapest price band and compares a run there with one that starts
 * now. Only a cheaper run is returned, with a chart to show and a function that builds its
 * command.
 */
import { getSchedulePayload, getScheduleRun } from '@/scheduling/delayed-start/tariff/getSchedulePayload';
import { getSuggestedTime } from '@/scheduling/delayed-start/tariff/model/getSuggestedTime';
import { cheapestCluster } from '@/scheduling/delayed-start/tariff/model/priceBands';
import { getTimeSlots } from '@/scheduling/delayed-start/tariff/model/timeSlots';
import { SmartTariffSuggestedSchedule } from '@/scheduling/delayed-start/tariff/SmartTariffSuggestedSchedule';
import { priceOf } from '../model/tariffChoice';
import type { TariffHour } from '@/services/configuration/model/Configuration';

type Start = Omit<Parameters<typeof getScheduleRun>[0], 'suggestedTime'>;

/** A start in the next cheap hours, with its text and its command. Undefined if it costs no less than one now. */
export function cheapStartOf(tariff: readonly TariffHour[], start: Start, now = new Date()) {
  const { firstGreenSlot } = getTimeSlots(tariff, 0, 24, cheapestCluster(tariff), true, now);
  const [firstHour] = firstGreenSlot;
  // The hour is reduced to a time of day, so 26 is compared as 2. In a cheap hour that is already
  // running, there is nothing to wait for.
  if (firstHour === undefined || firstHour % 24 === now.getHours()) return undefined;
  const suggested = { ...start, suggestedTime: getSuggestedTime(firstGreenSlot, undefined, false, true, now) };
  const run = getScheduleRun(suggested, now.getTime());
  // The same length, moved to now: 14:00 to 16:30 becomes 9:10 to 11:40 at 9:10. A missing end
  // stays missing.
  const atOnce = { ...run, start: now.getTime(), end: run.end && now.getTime() + run.end - run.start };
  if (priceOf(run, tariff) >= priceOf(atOnce, tariff)) return undefined;
  return {
    start: run.start,
    view: (
      <SmartTariffSuggestedSchedule suggestedTime={run.start} suggestedCycleEnd={run.end} energyTariffList={tariff} />
    ),
    request: () => getSchedulePayload(suggested),
  };
}
