/*
 * Works out the status of a solar scenario or an energy rule, and describes when a scenario is
 * due. Both results for a scenario start from slotOf, which treats an incomplete slot as none. The
 * status compares the slot with the time it is given, then with what the appliance reports; the
 * description first converts the moment to the scenario's time zone.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { slotText } from '@/_shared/blocks/schedule/model/timeSlots';
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { parameterOf } from '@/appliances/model/parameterOf';
import { members } from '@/appliances/model/phases/members';
import type { Phase } from '@/appliances/model/phases/Phase';
import { atTime } from '@/scheduling/model/firings';
import { homeClock } from '@/scheduling/model/homeClock';
import type { InverterPreset, RuleEngineRecord, ScenarioSlot } from '@/services/model/records/scenarios';
import { isCycleRunning } from '@/screens/appliance-dashboard/dashboards/laundry/model/runningCycle';

export const ScenarioStatus = members('ONGOING', 'NOT_EXECUTED', 'SCHEDULED', 'COMPLETED');
export type ScenarioStatus = keyof typeof ScenarioStatus;

export type Running = Pick<Appliance, 'lastActivity' | 'lastShadow'>;

/** Undefined if a part is missing. */
export function slotOf({ timeSlot }: InverterPreset): ScenarioSlot | undefined {
  const { date, start, end } = timeSlot ?? {};
  return date && start && end ? { date, start, end } : undefined;
}

/** Several programs may have the same code, so it's only compared if the appliance doesn't report the name. */
function isProgramMatch({ lastActivity, lastShadow }: Running, { command }: InverterPreset) {
  if (lastActivity?.programName) return lastActivity.programName === command?.programName;
  const prCode = command?.parameters?.prCode;
  // Without the check for a code, a scenario and an appliance that both lack one would match,
  // since undefined equals undefined.
  return !!prCode && parameterOf(lastShadow?.parameters ?? {}, 'prCode')?.parNewVal === prCode;
}

export function getScenarioStatus(
  scenario: InverterPreset,
  appliance: Running | undefined,
  phase: Phase | undefined,
  now = new Date(),
): ScenarioStatus {
  const slot = slotOf(scenario);
  // The answer whenever the slot can't show a running program: a scenario that is still active
  // wasn't executed, and an inactive one is completed.
  const afterwards = scenario.isActive ? ScenarioStatus.NOT_EXECUTED : ScenarioStatus.COMPLETED;
  if (!slot) return afterwards;
  // Without seconds, times compare by whole minutes: for a slot from 10:00 to 12:00, 09:59:40 is
  // still scheduled, and 12:00:00 is past the end. The time isn't converted here, so it must
  // already be on the scenario's clock.
  const minute = new Date(now).setSeconds(0, 0);
  const [start, end] = [atTime(slot.date, slot.start).getTime(), atTime(slot.date, slot.end).getTime()];
  if (minute < start) return ScenarioStatus.SCHEDULED;
  if (minute === start || minute >= end || !appliance || !isCycleRunning(phase)) return afterwards;
  return isProgramMatch(appliance, scenario) ? ScenarioStatus.ONGOING : ScenarioStatus.NOT_EXECUTED;
}

export const getRuleEngineStatus = ({ isActive }: RuleEngineRecord): ScenarioStatus =>
  isActive ? ScenarioStatus.SCHEDULED : ScenarioStatus.COMPLETED;

function dayText(days: number) {
  if (days === 0) return translate('GLOBALS.GENERAL.TODAY');
  if (Math.abs(days) === 1) return translate(days > 0 ? 'GLOBALS.GENERAL.TOMORROW' : 'GLOBALS.GENERAL.YESTERDAY');
  const count = Math.abs(days);
  // The packaged texts are counted; the cloud's own name the variable "days".
  return translate(days > 0 ? 'GLOBALS.GENERAL.DAYS_LEFT' : 'GLOBALS.GENERAL.DAYS_AGO', { count, days: count });
}

/** "Today, 10:00 – 12:00", by the scenario's own clock; undefined without a slot. */
export function getScenarioDescription(scenario: InverterPreset, moment: Date): string | undefined {
  const slot = slotOf(scenario);
  if (!slot) return undefined;
  const now = homeClock(scenario.timezoneOffset, moment).read(moment);
  // Counts calendar days, not spans of 24 hours: at 23:00 on the 10th, a slot on the 11th is 1 day
  // ahead and reads as tomorrow.
  const days = differenceInCalendarDays(atTime(slot.date, '12:00'), now);
  return `${dayText(days)}, ${slotText(slot)}`;
}
