/*
 * Holds the upkeep plan of each appliance type: its counters, how many programs or days each
 * lasts, and what resets it. Small builders make single plans, and sets used by several types are
 * spread into the table at the end or assigned there whole. Upkeep looks a type up in that table
 * and copies each plan beside a count of its own, so counting doesn't write to the shared sets.
 */
import type { CounterName } from '@/appliances/maintenance/model/ApplianceMaintenance';
import type { LaundryUnit } from '@/appliances/model/laundryUnits';

/** The amount of use after which a maintenance task is due. */
export interface Plan {
  /**
   * Reaching it is enough: with 30, the step from 29 to 30 reports the counter. It also divides in
   * the percentage of the answer, so it must not be 0.
   */
  tot: number;
  per: 'program' | 'day';
  /** The program that does the task, and so resets its counter. */
  doneBy?: RegExp;
  /** The unit of a laundry centre to which the counter belongs. */
  unit?: LaundryUnit;
}

export type Plans = Record<CounterName, Plan>;

const programs = (tot: number, more?: Partial<Plan>): Plan => ({ tot, per: 'program', ...more });
const days = (tot: number): Plan => ({ tot, per: 'day' });

/**
 * Without a unit the counters take any program, as for WM and WD. With one they count just the
 * programs of that unit.
 */
const washer = (unit?: LaundryUnit): Plans => ({
  drumCleaning: programs(90, { doneBy: /AUTOCLEAN$/, unit }),
  filterCleaning: programs(60, { unit }),
  drawerCleaning: programs(40, { unit }),
});

export const CHECK_UP = 'checkUpCounter';
/**
 * It has no unit, so in a laundry centre the programs of both units count towards the 100.
 */
const checkUp: Plans = { [CHECK_UP]: programs(100, { doneBy: /CHECKUP$/ }) };

const weekly: Plans = { cleaningCounter: days(7) };
const monthly: Plans = { cleaningCounter: days(30) };
const airFilter: Plans = { filterCleaning: days(30) };
const coils: Plans = { coilCleaning: days(180) };
const service: Plans = { serviceCounter: days(365) };
const descaling: Plans = { descalingCounter: days(60) };

/**
 * The order within a type matters, because Upkeep.wear hands out its shares by position: for DW
 * the first goes to filterCleaning and the fourth to checkUpCounter. A type that isn't listed gets
 * no counters.
 */
export const plans: Record<string, Plans | undefined> = {
  WM: { ...washer(), ...checkUp },
  WD: { ...washer(), ...checkUp },
  LC: { ...washer('WM'), lintFilter: programs(5, { unit: 'TD' }), ...checkUp },
  TD: { filterCleaning: programs(5), baseFilter: programs(30), ...checkUp },
  NC: { filterCleaning: programs(30), tankCleaning: programs(20) },
  DW: {
    filterCleaning: programs(30),
    sprayArmsCleaning: programs(90),
    limestoneCleaning: programs(60, { doneBy: /DISHWASHER_CARE$/ }),
    ...checkUp,
  },
  OV: { cleaningCounter: programs(30, { doneBy: /CLEAN$/ }) },
  MW: { cleaningCounter: programs(50) },
  IH: weekly,
  HO: { filterCleaning: days(30), carbonFilter: days(120) },
  REF: { waterFilter: days(180), cleaningCounter: days(90), ...coils },
  FRE: { cleaningCounter: days(180), ...coils },
  WC: { carbonFilter: days(365), ...coils },
  AC: airFilter,
  VE: airFilter,
  AS: coils,
  AP: { ...airFilter, mainFilter: days(180) },
  AW: { coilCleaning: days(90), ...service },
  WT: service,
  WH: service,
  HW: { filterCleaning: days(90), ...service },
  CVC: { filterCleaning: days(30), motorFilter: days(90), brushCleaning: days(14) },
  RVC: { filterCleaning: days(14), brushCleaning: days(7) },
  KT: descaling,
  CM: descaling,
  AF: weekly,
  MAF: weekly,
  TO: weekly,
  MB: monthly,
  BL: monthly,
  CH: monthly,
  HB: monthly,
};
