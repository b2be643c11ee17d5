/*
 * Cuts a window of hours out of a tariff and finds the green ones in it. getSmartTariffTimeSlots
 * keeps the tariff's order and collects each green hour. getTimeSlots first rotates the tariff to
 * the current hour, then hides what precedes the next green hour and returns one run. In both, a
 * start hour above the end hour means that the window crosses midnight, and fillers stand in for
 * the hours after it.
 */
import { colors } from '@/_shared/design-system/model/legacyColors';
import { dateOf, type Moment } from '@/app/core/dates';
import type { TariffHour } from '@/services/configuration/model/Configuration';

/** An hour on the time bar. Some tariffs count midnight as hour 24. */
export interface TariffSlot extends TariffHour {
  isVisible?: boolean;
  /**
   * Set on the priced hours before midnight in a window that crosses it, not on the fillers after
   * it.
   */
  isPastMidnight?: boolean;
}

/** Consecutive hours in one price band. */
interface Run {
  hours: number[];
  cluster: number;
  isVisible?: boolean;
}

const MIDNIGHT = 24;

/** Placeholders for hours whose price isn't known yet. */
const fillers = (first: number, last: number): TariffSlot[] =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => ({
    hour: first + index,
    PUN: '',
    cluster: 0,
    color: colors.doveGrey,
    colorLabel: 'grey',
    isVisible: true,
  }));

/** The next 24 hours, starting with the current one. */
export function fromNow<Slot extends TariffHour>(tariff: readonly Slot[], now: Moment): Slot[] {
  // At 00:10 hour 24 matches, so hours 1 to 24 become 24, 1, 2 and so on to 23. If the current
  // hour is missing, -1 is raised to 0 and the order stays.
  const present = Math.max(
    0,
    tariff.findIndex(({ hour }) => hour % MIDNIGHT === dateOf(now).getHours()),
  );
  return [...tariff.slice(present), ...tariff.slice(0, present)];
}

function visibleFromMark(slots: readonly TariffHour[], markCluster: number | undefined): TariffSlot[] {
  // Without a mark everything is visible. With a mark that no slot has, nothing is.
  const first = markCluster === undefined ? 0 : slots.findIndex(({ cluster }) => cluster === markCluster);
  return slots.map((slot, index) => ({ ...slot, isVisible: first >= 0 && index >= first }));
}

/**
 * A run takes its visibility from its first hour. That holds for the whole run, as visibility
 * starts at the first marked hour, and the hour before it is in another band.
 */
function visibleRuns(slots: readonly TariffSlot[]): Run[] {
  const runs: Run[] = [];
  for (const { hour, cluster, isVisible } of slots) {
    const last = runs.at(-1);
    if (last?.cluster === cluster) last.hours.push(hour);
    else runs.push({ hours: [hour], cluster, isVisible });
  }
  return runs.filter(({ isVisible }) => isVisible);
}

function slotsOfWindow(tariff: readonly TariffHour[], startHour: number, endHour: number): TariffSlot[] {
  if (startHour > endHour) {
    const evening = tariff.filter(({ hour }) => hour > startHour).map((slot) => ({ ...slot, isPastMidnight: true }));
    return [...evening, ...fillers(1, endHour)];
  }
  // Hour 24 is then the midnight at the beginning, so it's renumbered 0 and put first. In a window
  // from 0 to 24 it stays last.
  const beginsAtMidnight = startHour === 0 && endHour < MIDNIGHT;
  return [
    ...tariff.filter(({ hour }) => beginsAtMidnight && hour === MIDNIGHT).map((slot) => ({ ...slot, hour: 0 })),
    ...tariff.filter(({ hour }) => startHour <= hour && hour <= endHour),
  ];
}

/** The hours of a window in the tariff's own order, and all the green ones among them. */
export function getSmartTariffTimeSlots(
  energyTariffList: readonly TariffHour[],
  startHour: number,
  endHour: number,
  markCluster?: number,
) {
  const timeSlotsVisible = slotsOfWindow(energyTariffList, startHour, endHour);
  const green = timeSlotsVisible.filter(({ cluster }) => cluster === markCluster);
  return { timeSlotsVisible, firstGreenSlot: green.map(({ hour }) => hour) };
}

/** The hours of a window starting with the next green one, and the uninterrupted run of green hours from there. */
export function getTimeSlots(
  energyTariffList: readonly TariffHour[],
  startHour: number,
  endHour: number,
  markCluster?: number,
  checkAlsoPreviousHours = false,
  now = new Date(),
) {
  const crossesMidnight = startHour > endHour;
  // A window over midnight has no upper limit here, because only its evening comes from the
  // tariff.
  const isInWindow = ({ hour }: TariffHour) =>
    checkAlsoPreviousHours || (hour >= startHour && (crossesMidnight || hour <= endHour));
  // Rotate before marking. Otherwise the first green hour of the day would be found, even if it
  // has passed.
  const ahead = visibleFromMark(fromNow(energyTariffList, now).filter(isInWindow), markCluster);
  const midnight = energyTariffList.filter(({ hour }) => startHour === 0 && hour === MIDNIGHT);
  const kept: TariffSlot[] = [
    ...midnight.map((slot) => ({ ...slot, isVisible: true })),
    ...ahead,
    ...(crossesMidnight ? fillers(0, endHour) : []),
  ];
  // The fillers already start with hour 0, so keeping hour 24 would show midnight twice.
  const visible = kept.filter(({ hour, isVisible }) => isVisible && !(crossesMidnight && hour === MIDNIGHT));
  return { timeSlotsVisible: visible.length > 0 ? visible : kept, firstGreenSlot: visibleRuns(ahead)[0]?.hours ?? [] };
}
