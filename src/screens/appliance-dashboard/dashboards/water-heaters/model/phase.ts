import { timeOfDay, type Moment } from '@/app/core/dates';
import { ElecWHMachMode } from '@/appliances/model/machineModes';
import type { Phase } from '@/appliances/model/phases/Phase';
import type { ModeType } from './modes';
import type { HeaterType, HeaterValues } from './parameters';

/** Two times ("HH:mm") or two dates ("2026-03-12"). */
export interface Span {
  startTime?: string;
  endTime?: string;
  /** False if the times are for a later day. */
  isToday?: boolean;
}

interface ModeFacts {
  type: HeaterType;
  mode: ModeType | undefined;
  /** The current or next slot of eco mode. */
  slot?: Span;
  holiday?: Span;
}

const NO_DATE = '2000-01-01';
const isDate = (date: string | undefined) => !!date && date !== NO_DATE;

/** Whether a mode is currently in effect: eco mode only within its slot, a holiday only between its dates. */
export function getActiveValue({ type, mode, slot, holiday }: ModeFacts, now: Moment): boolean {
  if (!mode) return false;
  if (type === 'WH' || mode === 'AUTO_MODE' || mode === 'ELEC_MODE') return true;
  if (mode === 'VAC_MODE') return isDate(holiday?.startTime) && isDate(holiday?.endTime);
  if (mode !== 'ECO_MODE') return false;
  const { startTime = '', endTime = '', isToday = true } = slot ?? {};
  return !slot || (isToday && startTime <= timeOfDay(now) && timeOfDay(now) <= endTime);
}

interface HeaterFacts extends Omit<ModeFacts, 'holiday'> {
  values: HeaterValues;
  isConnected: boolean;
  hasError: boolean;
  isRemoteControlOff: boolean;
  /** The heater is waiting for a scheduled start. */
  hasSchedule?: boolean;
}

/** The first rule that applies is used. */
type Rules = readonly (readonly [holds: boolean, phase: Phase])[];

const outOfReach = ({ isConnected, hasError, isRemoteControlOff }: HeaterFacts): Rules => [
  [!isConnected, 'NOTCONNECTED'],
  [hasError, 'ERROR'],
  [isRemoteControlOff, 'REMOTE_CONTROL_OFF'],
];

function electricRules({ values, hasSchedule = false }: HeaterFacts): Rules {
  const { onOffStatus, machMode, heatingStatus } = values;
  return [
    [onOffStatus !== '1', 'OFF'],
    [machMode === ElecWHMachMode.BPS, 'STERILIZING'],
    [heatingStatus === '2', 'HEATING'],
    [heatingStatus === '1', 'KEEP_WARM'],
    [hasSchedule, 'SCHEDULED'],
  ];
}

function heatPumpRules({ values, ...facts }: HeaterFacts, now: Moment): Rules {
  const { onOffStatus, tempSel, temp, sterilizationCurrentStatus, vacStartDate, vacEndDate } = values;
  const isOnHoliday = facts.mode === 'VAC_MODE' && isDate(vacStartDate) && isDate(vacEndDate);
  const isActive = facts.mode !== 'VAC_MODE' && getActiveValue(facts, now);
  const waits = !isActive && !!facts.slot?.startTime;
  return [
    [onOffStatus !== '1' && !waits, 'OFF'],
    [isActive && Number(tempSel) < Number(temp), 'KEEP_WARM'],
    [isActive, 'WORKING'],
    [sterilizationCurrentStatus === '1', 'STERILIZING'],
    [waits || isOnHoliday, 'SCHEDULED'],
  ];
}

/** Determines a water heater's current phase. */
export function getActiveStatus(facts: HeaterFacts, now: Moment): Phase {
  const isElectric = facts.type === 'WH';
  const rules = [...outOfReach(facts), ...(isElectric ? electricRules(facts) : heatPumpRules(facts, now))];
  return rules.find(([holds]) => holds)?.[1] ?? (isElectric ? 'HEATING' : 'WORKING');
}

interface Locks {
  /** Disables everything, for example while the heater is offline. */
  all?: boolean;
  modeAndOptions?: boolean;
  mode?: boolean;
}

/** The cards that are currently disabled. No mode can be selected while the heater is off. */
export function disabledCards({ onOffStatus }: HeaterValues, locks: Locks) {
  const vacModeDisabled = !!locks.all || onOffStatus === '0';
  const optionsDisabled = vacModeDisabled || !!locks.modeAndOptions;
  return { vacModeDisabled, optionsDisabled, modeDisabled: optionsDisabled || !!locks.mode };
}
