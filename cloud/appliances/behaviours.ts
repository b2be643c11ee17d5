/*
 * Describes as data how each type of appliance behaves, for the simulation to act out. Types with
 * programs share the states and rest values of `withPrograms` and add a duration, and mostly
 * phases; simpler ones are running whenever they are switched on. At a start the simulation asks a
 * row for the duration, then works out the phase from the shares as the minutes pass. The state is
 * the first entry in `states` whose values all match, so an empty entry matches any status.
 */
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import { MachineMode, TOMachineMode } from '@/appliances/model/machineModes';
import { RVCMachModes } from '@/appliances/model/phases/homePhases';
import { programPhases } from '@/appliances/model/phases/programPhases';
import type { Behaviour, Phase } from './Behaviour';
import type { Status } from './HomeAppliance';
import { laundryMinutes, minutesIn } from './programMinutes';

type Family = keyof typeof programPhases;

/** The phases of a program with their shares, by name; those without a share are left out. */
const phases = (family: Family, shares: Record<string, number | false>): Phase[] =>
  Object.entries(shares).flatMap(([name, share]) => {
    // The table is keyed by code, so the name is looked up in reverse. A name that the family
    // doesn't have is dropped without an error.
    const code = Object.entries(programPhases[family]).find(([, phase]) => phase === name)?.[0];
    return share && code ? [[code, share] as const] : [];
  });

/**
 * A missing or non-numeric value counts as off, since NaN is not greater than 0.
 */
const isOn = (value: string | undefined) => Number(value) > 0;

/**
 * Spreading this is shallow: a row that names `states` again replaces all of them. `atRest` leaves
 * out `machMode`, which the simulation sets along with it from the state that follows.
 */
const withPrograms: Pick<Behaviour, 'status' | 'states' | 'atRest'> = {
  status: {
    onOffStatus: '1',
    machMode: MachineMode.SELECTION_MODE,
    remoteCtrValid: '1',
    doorStatus: '0',
    errors: '00',
  },
  states: {
    ready: { machMode: MachineMode.SELECTION_MODE },
    scheduled: { machMode: MachineMode.DELAY_START_EXECUTION_MODE },
    running: { machMode: MachineMode.EXECUTION_MODE },
    paused: { machMode: MachineMode.PAUSE_MODE },
    ended: { machMode: MachineMode.END_MODE },
  },
  atRest: { prPhase: '0', remainingTimeMM: '0', delayTime: '0' },
};

const washing: Behaviour = {
  ...withPrograms,
  minutes: laundryMinutes,
  // Gets the values with which the program was started, not the current status. Shares are
  // weights, not percentages: a phase that is left out makes the others longer. At 30 degrees
  // there is no heating phase, at 40 there is.
  phases: ({ prewash, temp, spinSpeed, steamLevel, dryLevel, dryTimeMM }) =>
    phases('washing', {
      WEIGHTING: 3,
      PRE_WASHING: isOn(prewash) && 12,
      HEATING: Number(temp) > 30 && 12,
      WASHING: 45,
      RINSE: 25,
      SPIN: isOn(spinSpeed) && 12,
      STEAM: isOn(steamLevel) && 10,
      DRYING: (isOn(dryLevel) || isOn(dryTimeMM)) && 90,
    }),
};

const dishes: Behaviour = {
  ...withPrograms,
  minutes: minutesIn('duration'),
  // The shares add up to 100, or to 110 with extra drying. In a program of 60 minutes, drying then
  // grows from 15 minutes to about 19, at the expense of the other phases.
  phases: ({ extraDry }) =>
    phases('washing', { PRE_WASHING: 10, HEATING: 15, WASHING: 35, HOT_RINSE: 15, DRYING: isOn(extraDry) ? 35 : 25 }),
};

const garments: Behaviour = {
  ...withPrograms,
  minutes: minutesIn('cycleTime'),
  // Of 20 minutes, steam takes about the first 8, and the other two phases about 6 each.
  phases: () => phases('washing', { STEAM: 40, REFRESH: 30, DRYING: 30 }),
};

const drying: Behaviour = {
  ...withPrograms,
  minutes: laundryMinutes,
  // Cooling down takes the last tenth, about 6 minutes of 60, whatever the values of the program.
  phases: () => phases('drying', { DRYING: 90, COOLDOWN: 10 }),
};

const cooking = (perMinute: number): Behaviour => ({
  ...withPrograms,
  minutes: minutesIn('prTime', perMinute),
  // With preheating, a program of 50 minutes preheats for about the first 10; with 30 left, 40 of
  // 100 shares have passed and it is cooking. Without it, cooking takes the whole time.
  phases: ({ preheatStatus }) => phases('cooking', { PREHEATING: isOn(preheatStatus) && 20, COOKING: 80 }),
});

/**
 * Has its own mode codes and no scheduled state, so a start with a delay begins at once. Without
 * `phases`, no `prPhase` is derived while it runs.
 */
const toaster: Behaviour = {
  ...withPrograms,
  states: {
    ready: { machMode: TOMachineMode.SELECTION_MODE },
    running: { machMode: TOMachineMode.EXECUTION_MODE },
    paused: { machMode: TOMachineMode.PAUSE_MODE },
    ended: { machMode: TOMachineMode.END_MODE },
  },
  minutes: minutesIn('prTime'),
};

/** Works while it's on, as it was last told. */
const switched = (status: Status = {}): Behaviour => ({
  status: { onOffStatus: '1', errors: '00', ...status },
  states: { ready: { onOffStatus: '0' }, running: { onOffStatus: '1' } },
});

const HOB_ZONES = ['1', '2', '3', '4'];
/**
 * Two values per zone, such as `powerZ2` and `prCodeZ2`. As the rest values they turn off all four
 * zones when a program stops, not just the one it was started on.
 */
const coldHob = Object.fromEntries(
  HOB_ZONES.flatMap((zone) => [
    [`powerZ${zone}`, '0'],
    [`prCodeZ${zone}`, '0'],
  ]),
);

/** What each type does. A type without a row takes its settings and does nothing else. */
export const behaviours: Partial<Record<ApplianceType, Behaviour>> = {
  WM: washing,
  WD: washing,
  NC: garments,
  TD: drying,
  DW: dishes,

  OV: cooking(1),
  AF: cooking(1),
  MW: cooking(60),
  BL: cooking(60),
  TO: toaster,
  KT: { ...withPrograms, minutes: () => 4 },
  IH: {
    status: { ...coldHob, remoteCtrValid: '1', powerManagement: '5', errors: '00' },
    states: { ready: {}, running: {} },
    atRest: coldHob,
    // Turns a start into the values of one zone: zone 3 with power 7 reports `powerZ3` "7" and
    // `prCodeZ3` "0". The zone is 1 if none is given, and the program's other values don't reach
    // the status.
    reports: ({ zone = '1', prPhase1_Power = '0', prCode = '0' }) => ({
      [`powerZ${zone}`]: prPhase1_Power,
      [`prCodeZ${zone}`]: prCode,
    }),
  },
  HO: switched({ windSpeed: '0' }),

  AC: switched({ machMode: '1', tempIndoor: '25', tempAirOutdoor: '31' }),
  AP: switched({ machMode: '2', airQuality: '1', pm2p5ValueIndoor: '8', temp: '22', humidityIndoor: '48' }),
  AW: switched({ machMode: '6', workingMode: '2', tempDhw: '46', tempZ1: '20.5', tempOutdoor: '7' }),
  WH: switched({ machMode: '0', heatingStatus: '2', temp: '52' }),
  HW: switched({ machMode: '2', workingMode: '2', temp: '51' }),
  TV: switched({ channel: '69', displayedApp: '1' }),
  VE: switched(),
  RVC: {
    status: { machMode: RVCMachModes.CHARGING, batteryStatus: '100', errors: '00' },
    states: {
      ready: { machMode: RVCMachModes.CHARGING },
      running: { machMode: RVCMachModes.AUTO_CLEAN },
      paused: { machMode: RVCMachModes.PAUSE },
    },
  },
  REF: {
    status: {
      tempZ1: '5',
      tempZ2: '-16',
      tempZ3: '5',
      doorStatusZ1: '0',
      door2StatusZ1: '0',
      humidityEnv: '60',
      tempEnv: '22',
      errors: '00',
    },
    states: { ready: {}, running: {} },
  },
  WC: switched({
    machMode: '1',
    prCode: '2',
    temp: '12.2',
    tempZ2: '18.2',
    tempEnv: '20.6',
    humidityZ1: '60',
    humidityZ2: '60',
  }),
};
