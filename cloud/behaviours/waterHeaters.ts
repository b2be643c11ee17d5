import { lightFormat } from 'date-fns';
import { ElecWHMachMode, HPWHMachMode } from '@/appliances/model/machineModes';
import type { Behaviour, Behaviours } from '../appliances/Behaviour';
import type { Status } from '../appliances/HomeAppliance';
import { isOn, switched, towards } from '../appliances/usualBehaviours';

/** The water that comes from the mains, °C. */
const COLD = 15;
const FULL = 12;

const isHeating = ({ onOffStatus, temp, tempSel }: Status) => isOn(onOffStatus) && Number(temp) < Number(tempSel);

/** The warmer the tank, the more water can be mixed from it. */
function waterOf({ waterLevel, temp, tempSel }: Status): Status {
  if (waterLevel === undefined) return {};
  const share = (Number(temp) - COLD) / (Number(tempSel) - COLD);
  return { waterLevel: String(Math.max(0, Math.min(FULL, Math.round(FULL * share)))) };
}

const flag = (holds: boolean) => (holds ? '1' : '0');

/** Hygiene mode ends by itself when the tank has been hot. */
const afterHygiene = { machMode: ElecWHMachMode.NORMAL, tempSel: '60' };

const electric: Behaviour = {
  ...switched,
  reacts: (_, status) => ({
    ...waterOf(status),
    heatingStatus: isHeating(status) ? '2' : flag(isOn(status.onOffStatus)),
  }),
  drifts(status) {
    if (!isOn(status.onOffStatus)) return {};
    const isDone = status.machMode === ElecWHMachMode.BPS && status.temp === status.tempSel;
    return isDone ? afterHygiene : towards(status, 1, { temp: status.tempSel });
  },
};

/** A heat pump starts again when the water has cooled by so many degrees. */
const TOLERANCE = 1;

/** A sterilisation can still start so many minutes after its set time. */
const PUNCTUALITY = 5;

/** Once a week is on Sunday, once a month on the first. */
const isSterilisationDay: Readonly<Record<string, (now: Date) => boolean>> = {
  1: () => true,
  2: (now) => now.getDay() === 0,
  3: (now) => now.getDate() === 1,
};

function isSterilisationDue(status: Status, now = new Date()) {
  const [hours = Number.NaN, minutes = Number.NaN] = (status.sterilizationTime ?? '').split(':').map(Number);
  const late = now.getHours() * 60 + now.getMinutes() - hours * 60 - minutes;
  const isDay = isSterilisationDay[status.sterilizationInterval ?? '']?.(now) ?? false;
  return isOn(status.sterilizationStatus) && isDay && late >= 0 && late < PUNCTUALITY;
}

/** The target temperature. That of a sterilisation is above the usual one, and ends it when reached. */
const aimOf = (status: Status) =>
  isOn(status.sterilizationCurrentStatus) ? status.sterilizationTempSel : status.tempSel;

const SLOTS = [1, 2, 3];

/** Eco mode heats in the slots of the day: those of the first group on the eco days, else those of the second. */
function isEcoTime(status: Status, now = new Date()) {
  const isEcoDay = (Number.parseInt(status.opp1EcoDays ?? '7F', 16) >> ((now.getDay() + 6) % 7)) & 1;
  const slotsOf = (group: number) =>
    SLOTS.map(
      (slot) => [status[`opp${group}EcoStartTime${slot}`], status[`opp${group}EcoEndTime${slot}`]] as const,
    ).filter(([start = '00:00']) => start !== '00:00');
  const time = lightFormat(now, 'HH:mm');
  const isWithout = slotsOf(1).length + slotsOf(2).length === 0;
  return isWithout || slotsOf(isEcoDay ? 1 : 2).some(([start = '', end = '']) => start <= time && time <= end);
}

const runs = ({ compressorHeatingCurrentStatus, electricHeatingCurrentStatus }: Status) =>
  isOn(compressorHeatingCurrentStatus) || isOn(electricHeatingCurrentStatus);

function isPumping(status: Status) {
  const missing = Number(aimOf(status)) - Number(status.temp);
  const isTime = status.machMode !== HPWHMachMode.ECO || isOn(status.sterilizationCurrentStatus) || isEcoTime(status);
  return isOn(status.onOffStatus) && isTime && missing > 0 && (runs(status) || missing >= TOLERANCE);
}

const today = () => lightFormat(new Date(), 'yyyy-MM-dd');

/** The target temperature during a holiday. */
const AT_REST = '35';

/** A heater keeps its mode and its temperature until the first day of a holiday. */
const isHolidayAhead = ({ vacStartDate = '' }: Status) => vacStartDate > today();

/**
 * Whether a timed mode is waiting. The water then keeps cooling, because the simulation stops for an appliance whose
 * status doesn't change.
 */
const waits = (status: Status) =>
  isOn(status.sterilizationStatus) ||
  status.machMode === HPWHMachMode.ECO ||
  status.machMode === HPWHMachMode.VAC ||
  isHolidayAhead(status);

const noHoliday = { vacStartDate: '2000-01-01', vacEndDate: '2000-01-01' };

/** A heater begins its holiday by itself on the first day, and ends it on the last one. Without dates it has no end. */
function holidayDrift(status: Status): Status | undefined {
  const { machMode, vacEndDate = noHoliday.vacEndDate } = status;
  const isAway = machMode === HPWHMachMode.VAC;
  if (!isAway && !isHolidayAhead(status) && vacEndDate > today())
    return { machMode: HPWHMachMode.VAC, tempSel: AT_REST };
  const isOver = isAway && vacEndDate !== noHoliday.vacEndDate && vacEndDate <= today();
  return isOver ? { ...noHoliday, machMode: HPWHMachMode.AUTO, tempSel: '55' } : undefined;
}

/** Another mode ends a holiday that has begun, but not one that is still to come. */
function startedWith(values: Status, sent: Status, status: Status): Status {
  const { machMode = '', tempSel = AT_REST } = status;
  if (values.machMode !== HPWHMachMode.VAC)
    return { ...(status.machMode === HPWHMachMode.VAC && noHoliday), ...values };
  return isHolidayAhead(sent) ? { ...values, machMode, tempSel } : { ...values, tempSel: AT_REST };
}

const heatPump: Behaviour = {
  ...switched,
  reports: startedWith,
  reacts(_, status) {
    const isElectric = status.machMode === HPWHMachMode.ELEC;
    return {
      ...waterOf(status),
      compressorHeatingCurrentStatus: flag(isPumping(status) && !isElectric),
      electricHeatingCurrentStatus: flag(isPumping(status) && (isElectric || isOn(status.boostStatus))),
    };
  },
  drifts(status): Status {
    if (!isOn(status.onOffStatus)) return {};
    const holiday = holidayDrift(status);
    if (holiday) return holiday;
    const isHot = Number(status.temp) >= Number(status.sterilizationTempSel);
    if (isOn(status.sterilizationCurrentStatus) && isHot)
      return {
        sterilizationCurrentStatus: '0',
        ...(status.sterilizationInterval === '1' && { sterilizationStatus: '0' }),
      };
    const begins = !isHot && status.machMode !== HPWHMachMode.VAC && isSterilisationDue(status);
    return {
      ...(begins && { sterilizationCurrentStatus: '1' }),
      ...(runs(status) &&
        towards(status, isOn(status.electricHeatingCurrentStatus) ? 1 : 0.5, { temp: aimOf(status) })),
      ...(!runs(status) && waits(status) && towards(status, 0.1, { temp: String(COLD) })),
    };
  },
};

export const behaviours: Behaviours = { WH: electric, HW: heatPump };
